#pragma once

#include "stage/events/ErrorEvent.h"
#include "stage/events/EventDispatcher.h"
#include "stage/net/Request.h"

namespace stage {

// One HTTP request and its reply. It sends HTTP_STATUS when a reply has come, and then COMPLETE or, for a
// status from 400 on, an ErrorEvent IO_ERROR; without a whole reply (no route, bad certificate, silence)
// IO_ERROR alone. Never inside load(), never after close(). Other redirections than those followed are
// replies like any other. A running transfer keeps itself alive until its end, unless it is bound to an
// owner: then it ends with the owner's bonds.
class Transfer : public EventDispatcher {
 public:
  static constexpr std::string_view HTTP_STATUS = "httpStatus";

  void bindTo(const Object* owner) { bond_ = Bond(owner), bound_ = true; }

  // Closes a running transfer first.
  void load(const Request& request);
  void close();
  bool connected() const { return number_ != 0; }

  // 0 while there is no reply.
  int status() const { return status_; }
  // The bytes of the reply, also of one that counts as an error.
  const std::string& data() const { return data_; }

 private:
  friend class Network;

  bool wanted() const { return !bound_ || bond_.holds(); }
  void finish(int status, std::string data, const std::string& error);

  bool bound_ = false;
  Bond bond_;
  std::uint64_t number_ = 0;
  int status_ = 0;
  std::string data_;
};

}  // namespace stage
