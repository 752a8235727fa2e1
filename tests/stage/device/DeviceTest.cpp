#include "stage/device/Device.h"

#include "stage/device/Outside.h"

namespace stage {
namespace {

TEST(DeviceTest, TellsThisMachineOrTheOneItImitates) {
  {
    const Device here;
    EXPECT_THAT(here.facts().operatingSystem, testing::HasSubstr("Linux"));
    EXPECT_THAT(here.facts().manufacturer, testing::Not(testing::HasSubstr("Android")));
    EXPECT_THAT(here.facts().appVersion, testing::MatchesRegex("[0-9]+\\.[0-9]+\\.[0-9]+"));
    EXPECT_GT(Device::memoryInUse(), 1e6);
  }
  const Device tablet({.manufacturer = "Android Tablets", .screenWidth = 800, .screenHeight = 1280});
  EXPECT_EQ(tablet.capabilities().get("manufacturer"), Value("Android Tablets"));
  EXPECT_EQ(tablet.capabilities().get("screenHeight"), Value(1280));
}

TEST(OutsideTest, LetsOnlyFitAddressesOut) {
  std::vector<std::string> opened;
  Outside outside([&](const std::string& address) { opened.push_back(address); });
  EXPECT_TRUE(outside.openPage("HTTPS://example.org/a b;rm"));
  EXPECT_TRUE(outside.openApp("glimmerlex://?%7B%7D"));
  for (const char* address : {"file:///etc/passwd", "glimmerlex://?x", "--help", "/bin/sh", "", "a b:c"})
    EXPECT_FALSE(outside.openPage(address)) << address;
  for (const char* address : {"--help", "-x:y", "/bin/sh", ""})
    EXPECT_FALSE(outside.openApp(address)) << address;
  EXPECT_EQ(opened, (std::vector<std::string>{"HTTPS://example.org/a b;rm", "glimmerlex://?%7B%7D"}));
}

}  // namespace
}  // namespace stage
