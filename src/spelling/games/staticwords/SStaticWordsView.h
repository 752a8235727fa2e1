#pragma once

#include "spelling/games/WordCarriersView.h"

namespace spelling {

// Static Words: the heard word is carried by one of the crabs on the sea floor.
class SStaticWordsView : public WordCarriersView {
 public:
  SStaticWordsView();

 protected:
  void setupStage() override;
  stage::Ref<WordCarrierComponent> createCarrier(const std::string& word,
                                                 const stage::Point& position) override;
};

}  // namespace spelling
