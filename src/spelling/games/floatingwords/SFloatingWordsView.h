#pragma once

#include "spelling/games/WordCarriersView.h"

namespace spelling {

// Floating Words: the heard word is in one of the bubbles that drift under water.
class SFloatingWordsView : public WordCarriersView {
 public:
  SFloatingWordsView();

 protected:
  void setupStage() override;
  stage::Ref<WordCarrierComponent> createCarrier(const std::string& word,
                                                 const stage::Point& position) override;

 private:
  void createAirBubbles();
};

}  // namespace spelling
