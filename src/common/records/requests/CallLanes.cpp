#include "common/records/requests/CallLanes.h"

#include <algorithm>

namespace common {

void CallLanes::enter(APIRequest* call, const stage::Callback<>& onTurn) {
  if (call->lane().empty()) return;
  const auto isIts = [call](const Place& place) { return place.call.get() == call; };
  if (std::any_of(places_.begin(), places_.end(), isIts)) return;
  const auto comesBehind = [call](const Place& place) {
    return call->isLate() && place.call && place.call->lane() == call->lane() && !place.call->isLate() &&
           !place.call->isUnderWay();
  };
  places_.insert(std::find_if(places_.begin(), places_.end(), comesBehind), {call, onTurn});
}

bool CallLanes::isItsTurn(const APIRequest& call) const {
  const auto first = firstOf(call.lane());
  return first == places_.end() || first->call.get() == &call;
}

void CallLanes::leave(const APIRequest& call) {
  std::erase_if(places_, [&](const Place& place) { return !place.call || place.call.get() == &call; });
  const auto next = firstOf(call.lane());
  if (next != places_.end()) stage::Callback<>(next->onTurn)();
}

std::vector<CallLanes::Place>::const_iterator CallLanes::firstOf(const std::string& lane) const {
  return std::find_if(places_.begin(), places_.end(),
                      [&](const Place& place) { return place.call && place.call->lane() == lane; });
}

}  // namespace common
