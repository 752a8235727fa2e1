#pragma once

#include <map>
#include <vector>

#include "common/records/requests/APIRequest.h"
#include "common/tools/Singleton.h"

namespace common {

// What students have finished and their school has not confirmed yet: results, scores, looks and the progress
// of games. Each lies in the encrypted store by itself, without any token, and so outlives a refusal, a
// sign-out and the end of the app, also where several apps run. Whoever finished something sends it; what
// nobody sends any more is the OutboxProxy's matter, as soon as its student is signed in.
class Outbox : public Singleton<Outbox> {
 public:
  explicit Outbox(Token);

  // Before the first sending. It takes the place of an older call of its lane that it includes.
  void keep(const stage::Ref<APIRequest>& call);
  // The school has said yes.
  void remove(const APIRequest& call);
  // Its sender has given up. What the school has understood and refused is offered again at the next sign-in
  // only.
  void release(const APIRequest& call, bool isRefused = false);
  // Nobody has answered it. One to which that happens again and again lets the others go first.
  void countSilence(const APIRequest& call);
  bool holds(const APIRequest& call) const;

  // The signed-in student's that nobody is sending, the oldest first; from now on whoever asks is.
  std::vector<stage::Ref<APIRequest>> takeWaiting();

 private:
  struct Entry {
    // {student, time, lane, content}; none for what can't be read.
    stage::Value record;
    // None while nobody sends it.
    stage::Weak<APIRequest> call;
    // The token of the sign-in in which it was refused.
    std::string refusedIn = {};
    int silences = 0;
  };

  void erase(const std::string& key);
  // Also what other apps have stored meanwhile.
  void findStored();

  // By the keys of the calls.
  std::map<std::string, Entry> entries_;
};

}  // namespace common
