#include "common/RunningApp.h"
#include "common/widgets/odometer/OdometerComponent.h"

namespace common {
namespace {

class OdometerComponentTest : public RunningApp {
 protected:
  OdometerComponentTest() {
    runtime.stage().addChild(odometer);
    for (const char* type : {OdometerComponent::UPDATE_COMPLETE, OdometerComponent::WIDTH_CHANGED})
      odometer->addEventListener(type, odometer.get(),
                                 [this](stage::Event& event) { events[event.type().substr(18)]++; });
  }

  void setUp(double value) {
    config.initialValue = value;
    config.showCreditsIcon = false;
    odometer->setupOdometerComponent(nullptr, config);
    events.clear();
  }

  // The visible columns and commas from the left, each column with the digit that stands in its window.
  std::string shown() const {
    std::map<double, std::string> parts;
    for (int i = 0; i < odometer->childCount(); ++i) {
      auto* part = odometer->childAt(i);
      if (!part->visible()) continue;
      auto* digit = dynamic_cast<DigitComponent*>(part);
      const double step = config.unscaledDigitHeight + config.unscaledDigitSpacing;
      parts[part->x()] = digit ? stage::Value(-digit->childAt(0)->y() / step).toText() : ",";
    }
    std::string text;
    for (const auto& [x, part] : parts) text += part;
    return text;
  }

  OdometerObject config;
  stage::Ref<OdometerComponent> odometer = stage::make<OdometerComponent>();
  std::map<std::string, int> events;
};

TEST_F(OdometerComponentTest, ValuesStandWithTheirCommas) {
  setUp(0);
  for (const auto& [value, text] :
       std::vector<std::pair<double, std::string>>{{0, "0"},
                                                   {95, "95"},
                                                   {999, "999"},
                                                   {1205, "1,205"},
                                                   {1234567, "1,234,567"},
                                                   {1987654321, "1,987,654,321"}}) {
    odometer->directSet(value);
    EXPECT_EQ(shown(), text);
  }
}

TEST_F(OdometerComponentTest, ARollEndsOnTheNewValue) {
  setUp(95);
  EXPECT_TRUE(odometer->updateValue(1205));
  EXPECT_FALSE(odometer->updateValue(7));
  runtime.pass(290);
  EXPECT_EQ(events["UpdateComplete"], 0);
  runtime.pass(50);
  EXPECT_EQ(shown(), "1,205");
  EXPECT_EQ(events["UpdateComplete"], 1);
  EXPECT_FALSE(odometer->updateValue(1205));
  EXPECT_TRUE(odometer->updateValue(95));
  runtime.pass(2000);
  EXPECT_EQ(shown(), "95");
  EXPECT_EQ(events["UpdateComplete"], 2);
}

TEST_F(OdometerComponentTest, OnesCarryIntoTheColumnsAbove) {
  setUp(997);
  odometer->updateValue(1000);
  runtime.pass(610);
  EXPECT_EQ(odometer->scaledXPosOfLargestVisibleDigit(), -51);
  runtime.pass(300);
  EXPECT_EQ(shown(), "1,000");
  EXPECT_LT(odometer->scaledXPosOfLargestVisibleDigit(), -68);
  EXPECT_EQ(events["WidthChanged"], 1);
  odometer->updateValue(999);
  runtime.pass(310);
  EXPECT_EQ(shown(), "999");
  EXPECT_EQ(events["WidthChanged"], 2);
}

TEST_F(OdometerComponentTest, WhatIsNoCountIsRefused) {
  setUp(-5);
  EXPECT_EQ(shown(), "0");
  EXPECT_FALSE(odometer->updateValue(std::nan("")));
  EXPECT_FALSE(odometer->updateValue(-1));
  odometer->directSet(-1);
  EXPECT_EQ(shown(), "0");
}

TEST_F(OdometerComponentTest, ATooLargeColumnShowsTheValueAtOnce) {
  setUp(5);
  odometer->updateValue(8, "Hundreds");
  EXPECT_EQ(shown(), "8");
  EXPECT_EQ(events["UpdateComplete"], 1);
  EXPECT_TRUE(odometer->updateValue(9));
}

TEST_F(OdometerComponentTest, ClearedWhileItRollsItStandsStill) {
  setUp(5);
  odometer->updateValue(1205);
  runtime.pass(100);
  odometer->clearComponentData();
  runtime.pass(2000);
  EXPECT_EQ(events["UpdateComplete"], 0);
}

}  // namespace
}  // namespace common
