#include "penpen/flight/PenpenFlight.h"

namespace penpen {
namespace {

TEST(PenpenFlight, AFullTankLastsForTwoHundredFrames) {
  PenpenFlight flight;
  int frames = 0;
  while (flight.thrust()) ++frames;
  EXPECT_EQ(frames, 200);
  EXPECT_TRUE(flight.fuelIsEmpty());
  EXPECT_EQ(flight.remainingFuel, 0);
}

TEST(PenpenFlight, NobodyPressesAndHeFalls) {
  PenpenFlight flight;
  int frames = 0;
  for (; !flight.hasFallen(); ++frames) flight.move();
  EXPECT_EQ(frames, 76);
  EXPECT_EQ(flight.x, 130 + 760);
}

TEST(PenpenFlight, TheCeilingPushesHimDown) {
  PenpenFlight flight;
  flight.y = 100;
  flight.move();
  EXPECT_EQ(flight.y, 100 - 11.5 + 20);
  EXPECT_EQ(flight.yVeloc, 0.5);
}

TEST(PenpenFlight, ThrustIsAddedOnlyBelowTheGreatestSpeed) {
  PenpenFlight flight;
  flight.yVeloc = -16.75;
  flight.thrust();
  EXPECT_EQ(flight.yVeloc, -18);
  flight.thrust();
  EXPECT_EQ(flight.yVeloc, -18);
  EXPECT_EQ(flight.remainingFuel, 990);
}

TEST(PenpenFlight, SlowMotionHalvesHisWayAndHisFuel) {
  PenpenFlight flight;
  flight.setSlowmo(true);
  flight.yVeloc = 0;
  flight.thrust();
  flight.move();
  EXPECT_DOUBLE_EQ(flight.yVeloc, -0.45);
  EXPECT_EQ(flight.x, 135);
  EXPECT_EQ(flight.remainingFuel, 997.5);
}

}  // namespace
}  // namespace penpen
