#pragma once

#include <chrono>
#include <map>
#include <memory>

#include "stage/events/Ref.h"
#include "stage/net/Request.h"
#include "stage/net/Transfer.h"
#include "stage/time/Service.h"

namespace stage {

class HttpThread;

// Runs all transfers, any number at once, and keeps the app's cookies for as long as it lives. Certificates
// are checked; plain http goes to this machine only.
class Network : public Service<Network> {
 public:
  // A transfer that stays without a byte for `silence` fails, and all but a download after `total`.
  explicit Network(std::chrono::milliseconds silence = std::chrono::seconds(30),
                   std::chrono::milliseconds total = std::chrono::seconds(60));
  ~Network();

  // Some transfer is under way; a driven clock stands still meanwhile.
  bool busy() const { return !running_.empty(); }

  // For sign-out. Transfers that still run can't bring the old ones back.
  void forgetCookies();

 private:
  friend class Transfer;

  std::uint64_t start(Transfer* transfer, const Request& request);
  void stop(std::uint64_t number);
  void stopUnwanted();
  void finish(std::uint64_t number, int status, std::string data, const std::string& error);

  std::map<std::uint64_t, Ref<Transfer>> running_;
  std::uint64_t lastNumber_ = 0;
  std::unique_ptr<HttpThread> thread_;
};

}  // namespace stage
