/*
 * Turns a server answer into higher counters and waiting award popups. earn() first has answerTo()
 * check that the answer belongs to the request, then adds up credits and points over the awards,
 * queues popup texts in AccomplishmentVO and last notifies the displays.
 */
#include "common/records/EarningProxy.h"

#include "common/records/AccomplishmentVO.h"
#include "common/records/OutboxProxy.h"
#include "common/tools/QMJson.h"
#include "common/tools/consts/QMNotifications.h"

namespace common {

namespace {

using A = AccomplishmentVO;

constexpr std::pair<const char*, const char*> GIFTS[] = {
    {"badge", A::AWARD_BADGE}, {"unlock", A::AWARD_UNLOCK}, {"gifted_shop_item", A::AWARD_GIFTED_SHOP_ITEM}};

}  // namespace

void EarningProxy::start() {
  if (isConnectedToInternet()) OutboxProxy::sendWaiting(*facade());
  APIProxy::start();
}

stage::Value EarningProxy::answerTo(const APIRequest& result) {
  const stage::Value answer = result.responseJSON();
  const stage::Value content = result.content();
  // A lambda, so the posted form is parsed only for requests whose content has no record.
  const auto tokenSent = [&] { return QMJson::parse(content.get("form").get("data").text()).get("token"); };
  const bool isOwn = content.has("record") ? answer.has("trophy") : answer.get("token") == tokenSent();
  // Thrown before earn() has changed anything, so a foreign answer leaves counters and popups
  // alone.
  if (!isOwn) throw std::runtime_error("no answer to this result");
  return answer;
}

void EarningProxy::earn(const APIRequest& answer) {
  const stage::Value earnings = answerTo(answer);
  A& waiting = A::getInstance();
  double credits = earnings.get("credits").toInteger();
  double points = earnings.get("points").toInteger();
  // Those of the credits that a popup of their own announces.
  double awardCredits = 0;
  for (const stage::Value& award : earnings.get("awards").items()) {
    const stage::Value& results = award.get("exercise_results");
    const double bonus = award.get("task_bonus").toInteger();
    awardCredits += award.get("credits").toInteger();
    // With 10 credits at the top and one award of 5, exercise results of 3 and a bonus of 2, the
    // display rises by 20, while the popups announce 5 and 2.
    credits += award.get("credits").toInteger() + results.get("credits").toInteger() + bonus;
    points += results.get("points").toInteger();
    for (const auto& [name, type] : GIFTS)
      if (award.get(name).toFlag()) waiting.addAwardObj(type, award.get(name).toText());
    if (bonus) waiting.addAwardObj(A::AWARD_TASK_BONUS, stage::numberText(bonus));
  }
  // One popup covers the award credits of the whole answer, so it has to wait until the loop is
  // done.
  if (awardCredits > 0) waiting.addAwardObj(A::AWARD_CREDITS, stage::numberText(awardCredits));
  // The award popups are queued by now; only the raising of the counters is skipped.
  if (answer.isInBalance()) return;
  if (credits > 0) sendNotification(QMNotifications::INCREMENT_CREDITS_DISPLAY, credits);
  if (points > 0) sendNotification(QMNotifications::INCREMENT_POINTS_DISPLAY, points);
}

}  // namespace common
