#pragma once

#include <memory>
#include <string>

namespace stage {

// A web server on this machine that lives as long as the test. Its paths:
//   /echo          the method, the target, the content type, the cookies and the body, one a line
//   /status/N      that status, with the body "status N"
//   /go?to=ADDRESS a redirection
//   /cookie        sets the cookie session=mia
//   /silent        nothing, ever
//   /cut           less than it promises
//   /trickle       12 bytes, one every 100 ms
//   /files/…       whatever serve() was given
class TestServer {
 public:
  explicit TestServer(bool safe = false);
  ~TestServer();

  std::string address(const std::string& path) const;
  void serve(const std::string& name, const std::string& bytes);

 private:
  struct Parts;
  std::unique_ptr<Parts> parts_;
};

}  // namespace stage
