#include <thread>

#include "stage/Runtime.h"

namespace stage {
namespace {

TEST(RuntimeTest, PassedTimeRunsEveryFrameStepAndTimerAtItsMoment) {
  Runtime runtime(StartOptions::driven());
  Stage& stage = runtime.stage();
  runtime.turn();
  int frames = 0;
  std::vector<double> calls;
  stage.addEventListener(Event::ENTER_FRAME, &stage, [&] { ++frames; });
  const auto note = [&] { calls.push_back(Clock::instance().now()); };
  Timers::instance().callLater(20, {&stage, note});
  Timers::instance().callLater(0, {&stage, note});
  runtime.pass(1000);
  EXPECT_EQ(frames, 60);
  EXPECT_THAT(calls, testing::ElementsAre(1, 20));
  EXPECT_EQ(Clock::instance().now(), 1000);
}

TEST(RuntimeTest, RunsByTheSystemsClockUntilTheAppExits) {
  StartOptions options;
  options.display = StartOptions::Display::NONE;
  options.invocation = "app1://?%7B%7D";
  Runtime runtime(options);
  Stage& stage = runtime.stage();
  std::vector<std::string> arguments;
  Application::instance().addEventListener(Application::INVOKE, &stage, [&](Event& event) {
    arguments = dynamic_cast<InvokeEvent&>(event).arguments();
  });
  std::thread worker([] { Inbox::instance().post([] { Application::instance().exit(); }); });
  runtime.run();
  worker.join();
  runtime.run();
  EXPECT_THAT(arguments, testing::ElementsAre("app1://?%7B%7D"));
}

TEST(RuntimeTest, StageIsTheMiddleOfAWideScreen) {
  const std::tuple<int, int, int> cases[] = {{1280, 768, 1280}, {1024, 768, 1024}, {1920, 1080, 1800}};
  for (const auto& [width, height, stageWidth] : cases) {
    StartOptions options = StartOptions::driven();
    options.screenWidth = width;
    options.screenHeight = height;
    Runtime runtime(options);
    EXPECT_EQ(runtime.stage().stageWidth(), stageWidth);
    EXPECT_EQ(Device::instance().facts().screenWidth, stageWidth) << "tablets are drawn by it";
    EXPECT_EQ(runtime.stage().stageHeight(), height);
  }
}

TEST(RuntimeTest, PictureShowsTheStage) {
  Runtime runtime(StartOptions::driven());
  runtime.stage().graphics().fillRectangle({10, 10, 100, 100}, 0x3366CC);
  const Ref<PixelBuffer> picture = runtime.picture();
  EXPECT_EQ(picture->width(), 1280);
  EXPECT_EQ(picture->pixel(50, 50), 0xFF3366CC);
  EXPECT_EQ(picture->pixel(5, 5), 0xFF000000);
}

}  // namespace
}  // namespace stage
