#pragma once

#include <deque>
#include <vector>

#include "common/records/requests/APIRequest.h"

namespace common {

// The calls of one proxy: queued until start(), then all under way at once, but for those of one lane.
class QMLoader : public stage::Object {
 public:
  // `onReply` gets each call when it has ended, also when no reply came; never during a pause. It may push
  // the call again, and may end the loader.
  explicit QMLoader(const APIRequest::End& onReply) : onReply_(onReply) {}

  void pushRequest(const stage::Ref<APIRequest>& request);
  // Also goes on after a pause.
  void start();
  // Breaks off what only reads, to begin it anew. What changes something on the server runs to its end, as it
  // could count twice; its reply waits.
  void pause();
  bool hasRequestsRemaining() const;
  void dispose();

 private:
  void sendQueued();
  void onEnd(APIRequest& request);
  void handOver();
  void reply(const stage::Ref<APIRequest>& request);

  APIRequest::End onReply_;
  std::deque<stage::Ref<APIRequest>> requestQueue_;
  std::vector<stage::Ref<APIRequest>> activeRequests_;
  // Ended during a pause.
  std::deque<stage::Ref<APIRequest>> completedRequests_;
  bool isPaused_ = false;
};

}  // namespace common
