#include "common/tools/TrophyAssignmentTool.h"

#include "common/Running.h"

namespace common {
namespace {

class TrophyAssignmentToolTest : public Running {};

TEST_F(TrophyAssignmentToolTest, Grading) {
  struct Case {
    double accuracy;
    double passRate;
    const char* trophy;
  };
  for (const Case& each : {Case{80, 80, "trophyGoldAward"},
                           {79.9, 80, "trophySilverAward"},
                           {59.99, 80, "trophyBronzeAward"},
                           {40, 80, "trophyBronzeAward"},
                           {39, 80, "trophyNoAward"},
                           {-1000, 80, "trophyNotAttempted"},
                           {0, 0, "trophyGoldAward"},
                           {80.5, 80.7, "trophyGoldAward"}})
    EXPECT_STREQ(TrophyAssignmentTool::getTrophyName(each.accuracy, each.passRate), each.trophy)
        << each.accuracy;
  EXPECT_EQ(TrophyAssignmentTool::getTrophyFrame(50, -1), TrophyAssignmentTool::TROPHY_NOT_ATTEMPTED_FRAME);
  EXPECT_EQ(reports, std::vector<std::string>{"PassRate has not been set! null"});
}

TEST_F(TrophyAssignmentToolTest, WhatIsUnknownIsReported) {
  EXPECT_EQ(TrophyAssignmentTool::getTrophyFrameByTrophyName("trophyLoading"), 4);
  EXPECT_EQ(TrophyAssignmentTool::getTrophyNameByGemNumber(0), nullptr);
  EXPECT_EQ(TrophyAssignmentTool::getTrophyVocalFileNameByTrophyName("trophyNotAttempted"), nullptr);
  EXPECT_STREQ(TrophyAssignmentTool::getTrophyNameByGemNumber(4), "trophyNoAward");
  EXPECT_EQ(reports, (std::vector<std::string>{"Switch not found {\"trophyName\":\"trophyLoading\"}",
                                               "Switch not found {\"gem\":0}"}));
}

}  // namespace
}  // namespace common
