#pragma once

#include "common/ModuleAtSchool.h"
#include "common/records/QMStaticVars.h"
#include "common/records/SharedMasterExerciseVO.h"
#include "common/tools/sound/SoundManager.h"
#include "spelling/module/SpellingModule.h"
#include "spelling/module/SpellingModuleFacade.h"

namespace spelling {

// Mia plays a spelling game.
class Lesson : public common::ModuleAtSchool<SpellingModule> {
 protected:
  Lesson()
      : ModuleAtSchool(SpellingModuleFacade::KEY, {SpellingModuleFacade::EXIT_MODULE,
                                                   SpellingModuleFacade::LOAD_EXERCISE_RESULTS_MODULE}) {
    common::QMStaticVars::setAutoShowExerciseInstructions(false);
  }

  // `words` is JSON, a list of records {word, sentence}; without it the game is played on a list of the
  // school.
  void open(int gameId, const std::string& words = {}) {
    stage::Record game{{"gameId", gameId},
                       {"spellingListId", LIST},
                       {"subject", "spelling"},
                       {"exercise_key", std::to_string(LIST) + std::to_string(gameId)}};
    if (!words.empty()) game["JSON"] = words;
    ModuleAtSchool::open(game);
  }
  // Until the first question stands.
  void begin(int gameId, const std::string& words = {}) {
    open(gameId, words);
    EXPECT_TRUE(await([this] { return exercise.currentQuestionIndex == 0 && module->curView(); }));
  }

  static constexpr int LIST = 501;
  common::SharedMasterExerciseVO& exercise = common::SharedMasterExerciseVO::getInstance();
};

}  // namespace spelling
