#include "stage/device/Device.h"

#include <sys/utsname.h>
#include <unistd.h>

#include <fstream>

#include "stage/files/Folder.h"

namespace stage {

namespace {

std::string systemName() {
  utsname name{};
  return ::uname(&name) == 0 ? std::string(name.sysname) + " " + name.release : "Linux";
}

std::string vendorName() {
  std::string name;
  std::getline(std::ifstream("/sys/class/dmi/id/sys_vendor"), name);
  return name.empty() ? "Linux" : name;
}

void fill(std::string& fact, std::string (*find)()) {
  if (fact.empty()) fact = find();
}

}  // namespace

Device::Device(DeviceFacts facts) : facts_(std::move(facts)) {
  fill(facts_.operatingSystem, systemName);
  fill(facts_.manufacturer, vendorName);
  fill(facts_.appVersion, [] { return std::string(APP_VERSION); });
  fill(facts_.storageFolder, Folder::appStorage);
}

Value Device::capabilities() const {
  return Record{{"operatingSystem", facts_.operatingSystem},
                {"manufacturer", facts_.manufacturer},
                {"screenWidth", facts_.screenWidth},
                {"screenHeight", facts_.screenHeight},
                {"dotsPerInch", facts_.dotsPerInch},
                {"appVersion", facts_.appVersion},
                {"memoryInUse", memoryInUse()}};
}

double Device::memoryInUse() {
  std::ifstream pages("/proc/self/statm");
  double all = 0;
  double resident = 0;
  pages >> all >> resident;
  return resident * static_cast<double>(::sysconf(_SC_PAGESIZE));
}

}  // namespace stage
