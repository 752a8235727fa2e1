#pragma once

#include "common/frame/commands/QMController.h"
#include "mvc/Facade.h"
#include "spelling/proxies/CustomSpellingScoreSavingProxy.h"

namespace spelling {

// An exercise on a list of the student's own is over.
class CustomSpellingScoreController : public common::QMController {
 public:
  void execute(const mvc::Notification& notification) override {
    const stage::Value& score = notification.body;
    facade()->obtainProxy<CustomSpellingScoreSavingProxy>()->saveScore(
        score.get("correct").toInteger(), score.get("outOf").toInteger(), score.get("csListId").toText(),
        score.get("gameId").toInteger());
  }
};

}  // namespace spelling
