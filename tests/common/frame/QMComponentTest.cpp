#include "common/widgets/QMComponent.h"

#include "common/RunningApp.h"
#include "common/widgets/QMView.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;

class Widget : public QMComponent {
 public:
  using QMComponent::addComponent;
  using QMComponent::clearAllQMTimers;
  using QMComponent::createQMTimer;
  using QMComponent::reorderComponents;
  using QMComponent::sendEvent;

  Widget() { isAnimated = true; }

  void animateMe() override {
    ++steps;
    QMComponent::animateMe();
  }
  void onCycle() { ++cycles; }
  void onEvent(stage::Event&) { ++events; }

  int steps = 0;
  int cycles = 0;
  int events = 0;
};

class Screen : public QMView {
 public:
  using QMView::addComponent;
  using QMView::clearSingleComponent;
  using QMView::componentsAr;
};

class QMComponentTest : public RunningApp {
 protected:
  Ref<Screen> screen = make<Screen>();
  Ref<Widget> widget = make<Widget>();

  QMComponentTest() {
    runtime.stage().addChild(screen);
    screen->addComponent(widget);
  }
};

TEST_F(QMComponentTest, NothingCallsBackIntoAClearedComponent) {
  screen->enable();
  widget->createQMTimer(nullptr, 50, 0, {widget.get(), &Widget::onCycle});
  widget->enableTween(1);
  runtime.stage().addEventListener("news", widget.get(), &Widget::onEvent);
  widget->tweenTo({100, 40});
  runtime.pass(120);
  runtime.stage().dispatchEvent(stage::Event("news"));
  EXPECT_EQ(widget->cycles, 2);
  EXPECT_EQ(widget->events, 1);
  EXPECT_GT(widget->steps, 5);

  widget->disableTween();
  widget->steps = 0;
  screen->clearSingleComponent(widget, true);
  const double x = widget->x();
  runtime.stage().dispatchEvent(stage::Event("news"));
  runtime.pass(2000);
  EXPECT_EQ(widget->x(), x);
  EXPECT_EQ(widget->cycles, 2);
  EXPECT_EQ(widget->events, 1);
  EXPECT_EQ(widget->steps, 0);
  EXPECT_FALSE(widget->enabled());
  EXPECT_EQ(widget->parent(), nullptr);
  EXPECT_TRUE(screen->componentsAr.empty());
}

TEST_F(QMComponentTest, AScreenMayClearItselfInTheCallOfItsOwnComponent) {
  struct Closer : Widget {
    Screen* screen = nullptr;
    std::string text = "still here";
    void animateMe() override {
      screen->clearViewData();
      screen->parent()->removeChild(screen);
      text += ", and after";
    }
  };
  const auto last = make<Closer>();
  last->screen = screen;
  screen->addComponent(last);
  screen->enable();
  screen = nullptr;
  widget = nullptr;
  runtime.pass(100);
  EXPECT_EQ(last->text, "still here, and after");
  EXPECT_EQ(runtime.stage().childCount(), 0);
}

TEST_F(QMComponentTest, TheScreenReturnsFromTheBackgroundAsItWas) {
  screen->deactivate();
  screen->reactivate();
  EXPECT_FALSE(widget->enabled());

  screen->enable();
  screen->deactivate();
  EXPECT_FALSE(widget->enabled());
  screen->deactivate();
  screen->reactivate();
  EXPECT_TRUE(widget->enabled());

  screen->deactivate();
  screen->disable();
  screen->reactivate();
  EXPECT_FALSE(widget->enabled());
}

TEST_F(QMComponentTest, TimersAreUsedAgainUntilTheyAreCleared) {
  const Ref<QMTimer> timer =
      widget->createQMTimer(nullptr, 100, 1, nullptr, {widget.get(), &Widget::onCycle});
  EXPECT_EQ(widget->createQMTimer(timer, 5000, 1), timer);
  runtime.pass(150);
  EXPECT_EQ(widget->cycles, 1);
  widget->clearAllQMTimers();
  EXPECT_NE(widget->createQMTimer(timer, 100, 1), timer);
}

TEST_F(QMComponentTest, ListedChildrenChangePlacesAmongThemselves) {
  std::vector<Ref<Widget>> children;
  for (int i = 0; i < 8; ++i) widget->addComponent(children.emplace_back(make<Widget>()));
  widget->reorderComponents({children[5], nullptr, children[2], children[7]});
  EXPECT_EQ(widget->childIndex(children[5]), 2);
  EXPECT_EQ(widget->childIndex(children[2]), 5);
  EXPECT_EQ(widget->childIndex(children[7]), 7);
  EXPECT_EQ(widget->childIndex(children[3]), 3);
}

TEST_F(QMComponentTest, TheLockHoldsPlainEventsBack) {
  screen->addEventListener("tap", widget.get(), &Widget::onEvent);
  widget->lockMe();
  widget->sendEvent("tap");
  EXPECT_EQ(widget->events, 0);
  widget->sendEvent("tap", true);
  widget->unlockMe();
  widget->sendEvent("tap");
  EXPECT_EQ(widget->events, 2);
}

}  // namespace
}  // namespace common
