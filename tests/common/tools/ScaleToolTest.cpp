/*
 * Checks how the design space is fitted to screens of various sizes and systems. For each screen a
 * device is set up, its capabilities are determined and copied into FlashVarsVO, and ScaleTool is
 * then asked for scales and positions. That order matters, since ScaleTool is given no sizes of
 * its own. A separate test checks that FlashVarsVO takes only its first values.
 */
#include "common/records/device/ScaleTool.h"

#include "common/records/FlashVarsVO.h"
#include "common/records/device/CapabilityUtility.h"
#include "stage/device/Device.h"

namespace common {
namespace {

// One screen and what must come out for it. The nudges are the shift in pixels that centres a 1024
// by 768 design: at 1920 by 1080 and scale 1.5 they are (1920 - 1536) / 2 = 192 and (1080 - 1152)
// / 2 = -36. Fractions are dropped, so 113.6 becomes 113 and -20.8 becomes -20.
struct Screen {
  const char* os;
  const char* manufacturer;
  int width;
  int height;
  const char* device;
  int usableHeight;
  double scaleAmount;
  double yScaleAmount;
  double xNudge;
  double yNudge;
  double widthScaleAmount;
};

// GoogleTest calls this to name the screen when a case fails.
void PrintTo(const Screen& screen, std::ostream* out) { *out << screen.device << ' ' << screen.width; }

class ScaleToolTest : public testing::TestWithParam<Screen> {
 protected:
  // The singletons outlive a test, and a filled FlashVarsVO would ignore the next screen.
  ScaleToolTest() { Singletons::reset(); }
  ~ScaleToolTest() override { Singletons::reset(); }
};

TEST_P(ScaleToolTest, FitsTheDesignSpaceToTheScreen) {
  const Screen& screen = GetParam();
  // Width and height are swapped on purpose: the device reports itself upright, while the sizes
  // passed below are for the wide side across.
  const stage::Device device({.operatingSystem = screen.os,
                              .manufacturer = screen.manufacturer,
                              .screenWidth = screen.height,
                              .screenHeight = screen.width});
  const auto found = CapabilityUtility::determineCapabilities(screen.width, screen.height);
  EXPECT_EQ(found.device, screen.device);
  EXPECT_EQ(found.screenResolutionY, screen.usableHeight);

  FlashVarsVO::getInstance().populateVO({.screenResolutionX = found.screenResolutionX,
                                         .screenResolutionY = found.screenResolutionY,
                                         .scaleAmount = found.scaleAmount,
                                         .yScaleAmount = found.yScaleAmount});
  EXPECT_DOUBLE_EQ(ScaleTool::scaleAmount(), screen.scaleAmount);
  // The table gives this scale to six places only, so it cannot be compared exactly.
  EXPECT_NEAR(ScaleTool::yScaleAmount(), screen.yScaleAmount, 1e-6);
  EXPECT_DOUBLE_EQ(ScaleTool::translateX(100), 100 * screen.scaleAmount + screen.xNudge);
  EXPECT_DOUBLE_EQ(ScaleTool::translateY(100), 100 * screen.scaleAmount + screen.yNudge);
  EXPECT_DOUBLE_EQ(ScaleTool::translateY(100, false), 100 * screen.scaleAmount);
  EXPECT_DOUBLE_EQ(ScaleTool::widthScaleAmount(), screen.widthScaleAmount);
  // 512 is the middle of the design and must land on the middle of the screen, such as 568 of
  // 1136.
  EXPECT_EQ(ScaleTool::rescaleX(512), screen.width / 2);
}

INSTANTIATE_TEST_SUITE_P(
    Screens, ScaleToolTest,
    testing::Values(
        Screen{"Linux", "", 1024, 768, "deviceLinuxComputer", 768, 1, 1, 0, 0, 1},
        Screen{"Linux", "", 1280, 768, "deviceLinuxComputer", 768, 1, 1, 128, 0, 1.25},
        Screen{"iPhone OS iPad4", "", 2048, 1536, "deviceIPad2+", 1536, 2, 2, 0, 0, 1},
        Screen{"Linux 5", "Android Linux", 1280, 800, "deviceAndroid", 752, 1, 0.979167, 128, -8, 1.25},
        Screen{"Mac OS 12", "", 1920, 1080, "deviceMacComputer", 1080, 1.5, 1.40625, 192, -36, 1.25},
        Screen{"iPhone OS", "", 1136, 640, "deviceIPhone", 640, 0.8875, 0.833333, 113, -20, 1.25},
        Screen{"Plan 9", "", 1280, 768, "", 768, 1, 1, 128, 0, 1.25}));

TEST(FlashVarsVOTest, IsFilledOnce) {
  Singletons::reset();
  FlashVarsVO& record = FlashVarsVO::getInstance();
  EXPECT_FALSE(record.getEnvironment().get("Populated").toFlag());
  record.populateVO(
      {.lobbyName = "First", .screenResolutionX = 1366, .screenResolutionY = 768, .yScaleAmount = 1.2});
  // If these values were taken, the name would change and a square screen would no longer count as
  // fat.
  record.populateVO({.lobbyName = "Second", .screenResolutionX = 10, .screenResolutionY = 10});
  EXPECT_EQ(record.getEnvironment().get("Lobby Name").text(), "First");
  EXPECT_TRUE(record.getEnvironment().get("Populated").toFlag());
  EXPECT_EQ(record.yScaleAmount(), 1);
  EXPECT_TRUE(record.isFatAspectRatio());
}

}  // namespace
}  // namespace common
