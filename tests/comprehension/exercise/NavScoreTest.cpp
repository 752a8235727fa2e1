#include "comprehension/exercise/NavScore.h"

#include "child/driver/Shown.h"
#include "common/RunningApp.h"

namespace comprehension {
namespace {

using NavScoreTest = common::RunningApp;

TEST_F(NavScoreTest, CountsRightAndWrongAnswers) {
  const auto ripper = stage::make<common::SpriteRipper>();
  ripper->ripSprite(stage::Library::instance().find(NavScore::NAV_ANSWERS_BG), NavScore::NAV_ANSWERS_BG);
  const auto score = stage::make<NavScore>();
  score->setupNavAnswers(ripper);
  runtime.stage().addChild(score);
  for (const bool correct : {true, false, true}) score->addScore(correct);
  std::vector<std::string> texts;
  for (const auto* text : driver::shown<common::FteTextComponent>(runtime.stage()))
    texts.push_back(text->text());
  EXPECT_THAT(texts, testing::ElementsAre("2", "1"));
}

}  // namespace
}  // namespace comprehension
