#pragma once

#include "common/tools/Singleton.h"
#include "stage/events/Callback.h"
#include "stage/net/Transfer.h"

namespace common {

// Fetches the student's web token, which some interfaces of the app server ask for, and keeps it while it is
// young. Signing out resets it.
class JsonWebTokenMonitor : public Singleton<JsonWebTokenMonitor>, public stage::Object {
 public:
  static constexpr double MINUTES_PER_POLL = 4;
  static constexpr double MAX_MS_SINCE_LAST_UPDATE = MINUTES_PER_POLL * 60 * 1000;

  // What the server says in place of a reply when the student is no longer signed in.
  static constexpr const char* LOGIN_LAPSED = "user_login_required";

  // The token
  using Success = stage::Callback<const std::string&>;
  // Why there is none, and the status of the reply, 0 when none came
  using Failure = stage::Callback<const std::string&, int>;

  explicit JsonWebTokenMonitor(Token) {}

  // Calls one of the two, once: at once when a young token is there.
  void retrieveJsonWebToken(int userId, const Success& onComplete, const Failure& onError);
  // Nobody who still waits for a token gets one.
  void resetVO();

 private:
  void load(int userId, const Success& onComplete, const Failure& onError);
  void read(const stage::Transfer& transfer, const Success& onComplete, const Failure& onError);

  std::string jsonWebToken_;
  // ms since 1970
  double timeOfLastUpdate_ = 0;
};

}  // namespace common
