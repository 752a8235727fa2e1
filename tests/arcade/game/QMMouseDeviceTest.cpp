#include "arcade/game/QMMouseDevice.h"

#include "common/RunningApp.h"

namespace arcade {
namespace {

using testing::ElementsAre;

class QMMouseDeviceTest : public common::RunningApp {
 protected:
  // What was done in the frame that ends now, and where.
  std::vector<std::pair<QMInputEntry::State, double>> frame() {
    std::vector<std::pair<QMInputEntry::State, double>> done;
    for (const QMInputEntry& entry : device->entries()) done.emplace_back(entry.state, entry.place.x);
    device->endState();
    return done;
  }

  stage::Ref<QMMouseDevice> device = stage::make<QMMouseDevice>(&runtime.stage());
  stage::Touches& touches = runtime.input().touches;
};

TEST_F(QMMouseDeviceTest, AnotherFingerTakesOverWithoutARelease) {
  touches.begin(1, {10, 10});
  EXPECT_THAT(frame(), ElementsAre(std::pair(QMInputEntry::DOWN, 10)));
  touches.begin(2, {90, 10});
  EXPECT_THAT(frame(), ElementsAre(std::pair(QMInputEntry::DOWN, 90)));
  touches.end(2);
  EXPECT_THAT(frame(), ElementsAre(std::pair(QMInputEntry::UP, 90), std::pair(QMInputEntry::CLICK, 90)));
}

}  // namespace
}  // namespace arcade
