#pragma once

#include "common/frame/QMMediator.h"

namespace arcade {

class QMGameView;

// Base of the mediator of a game: sets the game up when it is registered, and stands between it, its bar and
// its HUD.
class GameMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "GameMediator";

  explicit GameMediator(common::QMView* view, std::string mediatorName = NAME);

  void onRegister() override;

 protected:
  QMGameView* game() const;

 private:
  void relayValues(const char* managerEvent, const char* notification);
};

}  // namespace arcade
