#pragma once

#include <functional>
#include <string>

#include "stage/time/Service.h"

namespace stage {

// The way out of the app: hands addresses to the system, which opens them in a browser or another app.
class Outside : public Service<Outside> {
 public:
  using Opener = std::function<void(const std::string& address)>;

  // The system's own way; a test gives an opener that takes note instead.
  static void openBySystem(const std::string& address);
  explicit Outside(Opener opener = openBySystem) : opener_(std::move(opener)) {}
  void setOpener(Opener opener) { opener_ = std::move(opener); }

  // For addresses from the server's data, too: anything but http and https is refused, with false.
  bool openPage(const std::string& address);
  // For addresses whose scheme the app itself has set: another app's, or a store's.
  bool openApp(const std::string& address);

 private:
  Opener opener_;
};

}  // namespace stage
