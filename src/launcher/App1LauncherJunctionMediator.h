#pragma once

#include "common/frame/QMLauncherJunctionMediator.h"

namespace launcher {

// The launcher's end of the pipes: gives each module its start data and follows its requests, as the module
// table tells.
class App1LauncherJunctionMediator : public common::QMLauncherJunctionMediator {
 public:
  static constexpr const char* NAME = "App1LauncherJunctionMediator";

  App1LauncherJunctionMediator();

  void handlePipeMessage(const mvc::PipeMessage& message) override;

 private:
  void repeatExercise();
  // {listId, words, gameId}
  void launchCustomSpellingGame(const stage::Value& game);
};

}  // namespace launcher
