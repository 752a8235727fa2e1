#pragma once

#include "common/records/FlashVarsVO.h"
#include "common/records/SharedExerciseResultsVO.h"
#include "common/tools/TrophyAssignmentTool.h"
#include "exerciseresults/RemainingSubjectsResultsView.h"
#include "exerciseresults/SpellingResultsView.h"
#include "gallery/Page.h"

namespace gallery {

// The results of an exercise: for spelling, for reading aloud and for the subjects without a screen of their
// own.
class ResultsPage : public Page {
 protected:
  void created() override {
    auto& results = common::SharedExerciseResultsVO::getInstance();
    results.accuracy = 90;
    results.totalSeconds = 157;
    results.numOfHintsUsed = 2;
    results.creditsEarned = 5;
    results.pointsEarned = 120;
    results.trophyEarned = common::TrophyAssignmentTool::TROPHY_GOLD_AWARD;
    results.showPrizeWheel = true;
    show<exerciseresults::RemainingSubjectsResultsView>(0, 0);
    show<exerciseresults::ReadingResultsView>(WIDTH / 2, 0);
    show<exerciseresults::SpellingResultsView>(0, HEIGHT / 2);
  }
  ~ResultsPage() override {
    for (const auto& view : views_) view->clearViewData();
  }

 private:
  template <class View>
  void show(double x, double y) {
    const auto view = stage::make<View>();
    view->setFlashVarsVO(common::FlashVarsVO::getInstance());
    view->setPlace(x, y);
    view->setScale(HEIGHT / 2 / 768);
    addChild(view);
    view->setup();
    views_.push_back(view);
  }

  std::vector<stage::Ref<common::QMView>> views_;
};

}  // namespace gallery
