#pragma once

#include <string>
#include <vector>

#include "stage/time/Service.h"
#include "stage/values/Value.h"

namespace stage {

struct NetworkInterface {
  std::string name;
  bool connected = true;
  bool wifi = true;
};

// What the app may know of its device. Whatever is set imitates another one, a tablet for instance; empty
// texts are filled in with what this machine is.
struct DeviceFacts {
  std::string operatingSystem{};
  std::string manufacturer{};
  std::string appVersion{};
  // The app's own folder for this user.
  std::string storageFolder{};
  int screenWidth = 1280;
  int screenHeight = 768;
  double dotsPerInch = 96;
  std::vector<NetworkInterface> networkInterfaces = {{"wlan0"}};
};

// The device on which the app runs, or the one that it imitates.
class Device : public Service<Device> {
 public:
  explicit Device(DeviceFacts facts = {});

  const DeviceFacts& facts() const { return facts_; }
  // All facts but the storage folder as one record, for error reports.
  Value capabilities() const;
  // Of this app, in bytes.
  static double memoryInUse();

 private:
  DeviceFacts facts_;
};

}  // namespace stage
