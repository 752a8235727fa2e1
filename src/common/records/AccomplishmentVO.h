#pragma once

#include <deque>
#include <string>

#include "common/tools/Singleton.h"
#include "stage/values/Value.h"

namespace common {

// What the student has achieved and not sent yet, and the awards of the last reply that have not been shown
// yet.
class AccomplishmentVO : public Singleton<AccomplishmentVO> {
 public:
  static constexpr const char* MSTONE = "milestone";
  static constexpr const char* SCORE = "score";
  static constexpr const char* UNLOCK = "unlock";

  static constexpr const char* AWARD_CREDITS = "awardCredits";
  static constexpr const char* AWARD_BADGE = "awardBadge";
  static constexpr const char* AWARD_UNLOCK = "awardUnlock";
  static constexpr const char* AWARD_GIFTED_SHOP_ITEM = "awardGiftedShopItem";
  static constexpr const char* AWARD_TASK_BONUS = "awardTaskBonus";

  explicit AccomplishmentVO(Token) {}

  // A milestone, score or unlock.
  void addAccomplishment(const std::string& type, const stage::Value& value);
  // Hints and record are left out when they are -1.
  void addExerciseResultAccomplishment(double correctCount, double outOf, double totalSeconds,
                                       const std::string& reportStr, double hintCount = -1,
                                       double exerciseRecordId = -1);
  // None until there is one.
  const stage::Value& getAccomplishmentsAr() const { return accomplishmentsAr_; }

  void addAwardObj(const std::string& type, const std::string& value);
  bool hasAwardsRemaining() const { return !awardTexts_.empty(); }
  // The text that shows the first award; empty when none waits.
  std::string getCurAwardPopupMsg() const { return hasAwardsRemaining() ? awardTexts_.front() : ""; }
  void spliceUsedAward();

  void clearVO();

 private:
  void add(stage::Record entry);

  stage::Value accomplishmentsAr_;
  std::deque<std::string> awardTexts_;
};

}  // namespace common
