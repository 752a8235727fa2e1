#pragma once

#include <vector>

#include "common/records/requests/APIRequest.h"
#include "common/tools/Singleton.h"

namespace common {

// Keeps the calls of one lane in the order in which they were made, whichever core they come from: each waits
// until those before it are answered for good, or given up.
class CallLanes : public Singleton<CallLanes> {
 public:
  explicit CallLanes(Token) {}

  // A call that is sent again keeps its place. A late one goes before all others that are not under way.
  // `onTurn` is called when it has waited long enough.
  void enter(APIRequest* call, const stage::Callback<>& onTurn);
  bool isItsTurn(const APIRequest& call) const;
  void leave(const APIRequest& call);

 private:
  struct Place {
    stage::Weak<APIRequest> call;
    stage::Callback<> onTurn;
  };

  std::vector<Place>::const_iterator firstOf(const std::string& lane) const;

  std::vector<Place> places_;
};

}  // namespace common
