#pragma once

#include "comprehension/exercise/NavScore.h"
#include "gallery/Page.h"

namespace gallery {

// The counter of right and wrong answers: at the start, after three answers and after many.
class ScorePage : public Page {
 protected:
  void created() override {
    using comprehension::NavScore;
    ripper_->ripSprite(stage::Library::instance().find(NavScore::NAV_ANSWERS_BG), NavScore::NAV_ANSWERS_BG);
    double y = 40;
    for (const auto& [right, wrong] : {std::pair(0, 0), {2, 1}, {12, 10}}) {
      const auto score = stage::make<NavScore>();
      score->setupNavAnswers(ripper_);
      for (int i = 0; i < right; ++i) score->addScore(true);
      for (int i = 0; i < wrong; ++i) score->addScore(false);
      score->setPlace(40, y);
      addChild(score);
      y += 60;
    }
  }

 private:
  stage::Ref<common::SpriteRipper> ripper_ = stage::make<common::SpriteRipper>();
};

}  // namespace gallery
