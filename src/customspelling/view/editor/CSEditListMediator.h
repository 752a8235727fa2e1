#pragma once

#include "customspelling/view/parts/CSMediator.h"

namespace customspelling {

class CSEditListMediator : public CSMediator {
 public:
  static constexpr const char* NAME = "CSEditListMediator";

  explicit CSEditListMediator(common::QMView* view);

  void onRegister() override;
  // A new list that wasn't saved goes with its screen.
  void clearMediatorData() override;
};

}  // namespace customspelling
