#pragma once

#include <chrono>
#include <functional>
#include <map>
#include <memory>
#include <mutex>
#include <optional>
#include <string>
#include <thread>
#include <utility>
#include <vector>

namespace stage {

// The thread behind Network: speaks HTTP and knows nothing of the app's objects.
class HttpThread {
 public:
  struct Order {
    std::uint64_t number;
    std::string url;
    std::string method;
    std::vector<std::pair<std::string, std::string>> headers;
    bool isDownload;
    std::optional<std::string> body{};
  };
  struct Reply {
    std::uint64_t number;
    // 0 when no whole reply came; `error` then says why.
    int status = 0;
    std::string data;
    std::string error;
  };

  struct Limits {
    // Without a byte
    std::chrono::milliseconds silence;
    // From the start to the end of all that is no download
    std::chrono::milliseconds total;
  };

  // `report` is called on the thread, once for each order that was not stopped.
  HttpThread(Limits limits, std::function<void(Reply)> report);
  ~HttpThread();

  void start(Order order);
  void stop(std::uint64_t number);
  void forgetCookies();

 private:
  class Job;

  void tell(std::function<void()> command);
  void serve();
  void begin(Order order);
  void finish(Job& job, int result);
  void report(Job& job, std::string error);
  void endSlow();

  Limits limits_;
  std::function<void(Reply)> report_;
  std::shared_ptr<void> connections_;
  std::shared_ptr<void> cookies_;
  std::map<std::uint64_t, std::unique_ptr<Job>> jobs_;

  std::mutex mutex_;
  std::vector<std::function<void()>> commands_;
  bool ending_ = false;
  std::thread thread_;
};

}  // namespace stage
