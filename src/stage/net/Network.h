#pragma once

#include <chrono>
#include <functional>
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

  // Some transfer is on the wire; a driven clock stands still meanwhile.
  bool busy() const;

  // For trials of a slow line: each reply is handed over so many ms after it has come.
  void delayReplies(std::function<double(const Request&)> delay) { delay_ = std::move(delay); }

  // For sign-out. Transfers that still run can't bring the old ones back.
  void forgetCookies();

 private:
  friend class Transfer;

  std::uint64_t start(Transfer* transfer, const Request& request);
  void stop(std::uint64_t number);
  void stopUnwanted();
  void finish(std::uint64_t number, int status, std::string data, const std::string& error);
  void handOver(std::uint64_t number, int status, std::string data, const std::string& error);

  struct Running {
    Ref<Transfer> transfer;
    double delay;
    bool isOnWire = true;
  };
  std::map<std::uint64_t, Running> running_;
  std::function<double(const Request&)> delay_;
  std::uint64_t lastNumber_ = 0;
  std::unique_ptr<HttpThread> thread_;
};

}  // namespace stage
