#pragma once

#include <string_view>

namespace common {

// The one place where a score becomes a trophy, and a trophy a picture and a voice. Accuracy and pass rate
// are percentages.
struct TrophyAssignmentTool {
  // Also what the server sends.
  static constexpr const char* TROPHY_GOLD_AWARD = "trophyGoldAward";
  static constexpr const char* TROPHY_SILVER_AWARD = "trophySilverAward";
  static constexpr const char* TROPHY_BRONZE_AWARD = "trophyBronzeAward";
  static constexpr const char* TROPHY_NO_AWARD = "trophyNoAward";
  static constexpr const char* TROPHY_NOT_ATTEMPTED = "trophyNotAttempted";
  static constexpr const char* TROPHY_LOADING = "trophyLoading";

  // Frames of the trophy's picture
  static constexpr int TROPHY_GOLD_FRAME = 0;
  static constexpr int TROPHY_SILVER_FRAME = 1;
  static constexpr int TROPHY_BRONZE_FRAME = 2;
  static constexpr int TROPHY_NO_AWARD_FRAME = 3;
  static constexpr int TROPHY_NOT_ATTEMPTED_FRAME = 4;

  static constexpr int TROPHY_GOLD_GEM_NUM = 1;
  static constexpr int TROPHY_SILVER_GEM_NUM = 2;
  static constexpr int TROPHY_BRONZE_GEM_NUM = 3;
  static constexpr int TROPHY_NO_AWARD_GEM_NUM = 4;

  // The accuracy of an exercise that was never attempted.
  static constexpr int DEFAULT_NOT_ATTEMPTED_SCORE = -1000;

  // A pass rate of −1 was never set: that is reported, and no trophy counts as attempted.
  static const char* getTrophyName(double accuracy, double passRate);
  static int getTrophyFrame(double accuracy, double passRate);

  static int getTrophyFrameByTrophyName(std::string_view trophyName);
  // None (null) for a gem that does not exist.
  static const char* getTrophyNameByGemNumber(int gem);
  // The name of the voice's file without its ending; null when the trophy has none.
  static const char* getTrophyVocalFileNameByTrophyName(std::string_view trophyName);
};

}  // namespace common
