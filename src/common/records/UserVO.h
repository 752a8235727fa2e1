#pragma once

#include <string>

#include "common/tools/Singleton.h"
#include "stage/values/Value.h"

namespace common {

// The signed-in student. Filled at sign-in, or from the start data of a module that runs alone; emptied by
// resetVO().
class UserVO : public Singleton<UserVO> {
 public:
  static constexpr const char* ACCOUNT_TYPE_HOME = "Home";
  static constexpr const char* ACCOUNT_TYPE_SCHOOL = "School";
  static constexpr const char* ACCOUNT_TYPE_ORVANTA = "Orvanta";

  explicit UserVO(Token) {}

  // Only the first call since the last reset counts.
  void populateVO(int id, const std::string& shortName, const std::string& lang, int accountID);
  void resetVO();

  // 0 before the first sign-in, -1 after a sign-out.
  int id() const { return id_; }
  const std::string& shortName() const { return shortName_; }
  // The language code, as in the folders of the asset host.
  const std::string& lang() const { return lang_; }
  int accountID() const { return accountID_; }
  // Tells the student from those of all other schools, for what lies on the device.
  std::string schoolAndId() const;

  // -1 until they are set, which counts once; from then on they only go up and down.
  int credits() const { return credits_; }
  void setCredits(int credits);
  void incrementCredits(int value);
  void decrementCredits(int value);
  int points() const { return points_; }
  void setPoints(int points);
  void incrementPoints(int value);

  // For error reports.
  stage::Value getSession() const;

  bool questUser = false;
  std::string accountType;

 private:
  int id_ = 0;
  std::string shortName_;
  std::string lang_;
  int accountID_ = 0;
  bool hasNotBeenPopulatedYet_ = true;
  int credits_ = -1;
  int points_ = -1;
};

}  // namespace common
