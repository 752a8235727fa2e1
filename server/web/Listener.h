#pragma once

#include "server/web/Reply.h"
#include "server/web/Request.h"

#include <functional>
#include <memory>
#include <string>
#include <thread>

// Speaks HTTP on one port of 127.0.0.1 and hands every request to its handler, from many threads at once.
class Listener {
 public:
  using Handler = std::function<Reply(Request&)>;

  Listener(Handler handler, int threads);
  ~Listener();

  // Takes the port (0 = any free one), answers from then on, and gives the port's number.
  int open(int port);
  void close();

  // The handler's reply; also when it throws.
  static Reply ask(const Handler& handler, Request& request);

 private:
  struct Http;
  std::unique_ptr<Http> http_;
  int threads_;
  std::thread thread_;
};
