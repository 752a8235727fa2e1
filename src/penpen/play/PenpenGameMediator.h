#pragma once

#include "arcade/play/GameMediator.h"

namespace penpen {

// Counts each play, and asks for the popups at the end of levels and plays.
class PenpenGameMediator : public arcade::GameMediator {
 public:
  static constexpr const char* NAME = "PenpenGameMediator";

  explicit PenpenGameMediator(common::QMView* view);

  void onRegister() override;
};

}  // namespace penpen
