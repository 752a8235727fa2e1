/*
 * Keeps the signed-in student's identity and balances for the whole app. populateVO() fills the
 * identity once and is then locked until resetVO(). Credits and points each have a lock of their
 * own: the first set gives the start value, and only changes by an amount are taken after that.
 * Calls out of this order are logged and change nothing.
 */
#include "common/records/UserVO.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/QMRequestConsts.h"

namespace common {

namespace {

// Marks a balance that the setters may still fill and that the increments and decrements refuse to
// touch.
constexpr int UNSET = -1;

}  // namespace

void UserVO::populateVO(int id, const std::string& shortName, const std::string& lang, int accountID) {
  if (!hasNotBeenPopulatedYet_) return QMLogger::warning("UserVO - has already been populated");
  hasNotBeenPopulatedYet_ = false;
  id_ = id;
  shortName_ = shortName;
  lang_ = lang;
  accountID_ = accountID;
}

void UserVO::resetVO() {
  id_ = -1;
  shortName_.clear();
  lang_.clear();
  // Back to unset, or the next student's setCredits() and setPoints() would be refused.
  credits_ = points_ = UNSET;
  questUser = false;
  accountType.clear();
  hasNotBeenPopulatedYet_ = true;
}

std::string UserVO::schoolAndId() const {
  // Without its port: a school on this computer has another one each time.
  const std::string& school = QMRequestConsts::QM_CURRENT_SERVER;
  // The search starts at the double slash to pass over the colon after the scheme. Without a port
  // find() gives npos, and substr() keeps the whole address.
  return school.substr(0, school.find(':', school.find("//"))) + " " + std::to_string(id_);
}

void UserVO::setCredits(int credits) {
  if (credits_ != UNSET)
    return QMLogger::error(
        QMError("Credits have already been set! You should call incrementCredits() or decrementCredits()"));
  credits_ = credits;
}

void UserVO::incrementCredits(int value) {
  if (credits_ == UNSET)
    return QMLogger::error(
        QMError("Trying to increment _credits but they have not been set in the first place!"));
  credits_ += value;
}

void UserVO::decrementCredits(int value) {
  if (credits_ == UNSET)
    return QMLogger::error(
        QMError("Trying to decrement _credits but they have not been set in the first place!"));
  credits_ -= value;
}

void UserVO::setPoints(int points) {
  if (points_ != UNSET)
    return QMLogger::error(
        QMError("Points have already been set! You should call incrementPoints() or decrementPoints()"));
  points_ = points;
}

void UserVO::incrementPoints(int value) {
  if (points_ == UNSET)
    return QMLogger::error(
        QMError("Trying to increment _points but they have not been set in the first place!"));
  points_ += value;
}

stage::Value UserVO::getSession() const {
  // The user's id goes out as text, the account's as a number.
  return stage::Record{{"userId", std::to_string(id_)},
                       {"accountId", accountID_},
                       {"userName", shortName_},
                       {"lang", lang_},
                       {"questUser", questUser}};
}

}  // namespace common
