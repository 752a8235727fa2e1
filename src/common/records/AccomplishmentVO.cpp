/*
 * Collects two separate queues that share one singleton: records of what was achieved, kept as a
 * list Value, and ready-made popup sentences for awards. Achievements go through add(), which
 * builds the list on first use. Award types are looked up in a table that gives the words around
 * the value, and the sentences leave in the order they came, front first.
 */
#include "common/records/AccomplishmentVO.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/PopupConsts.h"

namespace common {

namespace {

struct AwardText {
  const char* type;
  const char* before;
  const char* after;
};

using P = PopupConsts;

constexpr AwardText AWARD_TEXTS[] = {
    {AccomplishmentVO::AWARD_CREDITS, P::LOBBY_CREDITS_SUCCESS_PART_1, P::LOBBY_CREDITS_SUCCESS_PART_2},
    {AccomplishmentVO::AWARD_BADGE, P::LOBBY_BADGE_SUCCESS_PART_1, P::LOBBY_BADGE_SUCCESS_PART_2},
    {AccomplishmentVO::AWARD_UNLOCK, P::LOBBY_UNLOCK_SUCCESS_PART_1, P::LOBBY_UNLOCK_SUCCESS_PART_2},
    {AccomplishmentVO::AWARD_GIFTED_SHOP_ITEM, P::LOBBY_GIFT_SUCCESS_PART_1, P::LOBBY_GIFT_SUCCESS_PART_2},
    {AccomplishmentVO::AWARD_TASK_BONUS, P::TASKS_MENU_BONUS_CREDITS_SUCCCESS_PART_1,
     P::TASKS_MENU_BONUS_CREDITS_SUCCCESS_PART_2},
};

}  // namespace

void AccomplishmentVO::addAccomplishment(const std::string& type, const stage::Value& value) {
  if (type == MSTONE || type == SCORE || type == UNLOCK) return add({{type, value}});
  QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"type", type}});
  // An unknown type is logged and still leaves an empty record, so the list stops being None even
  // then.
  add({});
}

void AccomplishmentVO::addExerciseResultAccomplishment(double correctCount, double outOf, double totalSeconds,
                                                       const std::string& reportStr, double hintCount,
                                                       double exerciseRecordId) {
  stage::Record results{
      {"correct", correctCount}, {"out_of", outOf}, {"time", totalSeconds}, {"report", reportStr}};
  // The key is absent rather than -1, while a count of 0 is still written.
  if (hintCount != -1) results["hints"] = hintCount;
  if (exerciseRecordId != -1) results["score_record_id"] = exerciseRecordId;
  add({{"exercise_results", std::move(results)}});
}

void AccomplishmentVO::add(stage::Record entry) {
  // A cleared or new store holds None, which has to become a list before the first push.
  if (accomplishmentsAr_.isNone()) accomplishmentsAr_ = stage::Value::list();
  accomplishmentsAr_.push(std::move(entry));
}

void AccomplishmentVO::addAwardObj(const std::string& type, const std::string& value) {
  // The first row with the type wins and ends the method, so the warning below is reached only
  // when no row fits. The value "mystery_item" is put into words; other values go in as they are.
  for (const AwardText& text : AWARD_TEXTS)
    if (type == text.type)
      return awardTexts_.push_back(text.before + (value == "mystery_item" ? "a mystery item" : value) +
                                   text.after);
  QMLogger::warning("Award type is not allowed - please check or add it to ALLOWED_AWARD_TYPES_AR.");
}

void AccomplishmentVO::spliceUsedAward() {
  // Popping an empty deque is undefined behaviour, hence the check.
  if (hasAwardsRemaining()) awardTexts_.pop_front();
}

void AccomplishmentVO::clearVO() {
  accomplishmentsAr_ = {};
  awardTexts_.clear();
}

}  // namespace common
