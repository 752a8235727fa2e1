#include "common/SpriteTest.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/buttons/RadioButtonComponent.h"
#include "common/widgets/buttons/ToggleButtonComponent.h"

namespace common {
namespace {

using stage::make;
using stage::Ref;

constexpr const char* STATES =
    "default_fra@1 rollOver_fra@2 mouseDown_fra@3 locked_fra@4 deactive_fra@5 correct_fra@6 wrong_fra@7 "
    "rollOver_Sel_fra@8";

class ButtonsTest : public SpriteTest {
 protected:
  ButtonsTest() {
    ripper->ripButton(art("Btn", 8, STATES), "Btn");
    for (const char* type : {SpriteButton::CLICK, ButtonComponent::CLICK_LOCKED, SpriteButton::ROLL_OVER,
                             SpriteButton::ROLL_OUT, SpriteButton::MOUSE_DOWN, SpriteButton::MOUSE_UP,
                             SpriteButton::LOCK, SpriteButton::UNLOCK, SpriteButton::UNLOCK_MOUSE_STILL_OVER,
                             ToggleButtonComponent::TOGGLE_ON, ToggleButtonComponent::TOGGLE_OFF})
      runtime.stage().addEventListener(type, &runtime.stage(), [this](stage::Event& event) {
        diary_ += " " + event.type().substr(event.type().find('.') + 1);
      });
  }

  template <class Button>
  void show(const Ref<Button>& button) {
    runtime.stage().addChild(button);
    button->enableMe();
  }
  Ref<ButtonComponent> makeButton() {
    const auto button = make<ButtonComponent>();
    button->setupButtonComponent(ripper, "Btn");
    button->setupLockedAnimAr();
    button->setupDeactivatedAnimAr();
    button->setupAnswerStates();
    return button;
  }

  // What was sent since the last time, and the picture that the button comes to show.
  std::string told(SpriteButton& button) {
    for (int i = 0; i < 6; ++i) button.animateMe();
    const auto* skin = dynamic_cast<stage::Bitmap*>(button.childAt(0));
    return std::exchange(diary_, "") + " " + std::to_string(colour(skin->buffer()));
  }

  stage::Pointer& mouse = stage::Pointer::instance();

 private:
  std::string diary_;
};

TEST_F(ButtonsTest, APushButtonFollowsTheMouse) {
  const auto button = makeButton();
  show(button);
  EXPECT_EQ(told(*button), " 1");
  mouse.move({5, 5});
  EXPECT_EQ(told(*button), " RollOver 2");
  mouse.press();
  EXPECT_EQ(told(*button), " MouseDown 3");
  mouse.release();
  EXPECT_EQ(told(*button), " MouseUp Click 1");
  mouse.move({300, 5});
  EXPECT_EQ(told(*button), " RollOut 1");
}

TEST_F(ButtonsTest, LockedItOnlyTellsOfClicks) {
  const auto button = makeButton();
  show(button);
  button->lockMe();
  button->lockMe();
  EXPECT_EQ(told(*button), " Lock 4");
  mouse.move({5, 5});
  mouse.press();
  mouse.release();
  EXPECT_EQ(told(*button), " ClickLocked 4");
  button->unlockMe();
  EXPECT_EQ(told(*button), " UnlockMouseStillOver 2");
  mouse.move({300, 5});
  button->unlockMe();
  EXPECT_EQ(told(*button), " RollOut Unlock 1");
}

TEST_F(ButtonsTest, AnAnswerStaysAsItWasMarked) {
  const auto button = makeButton();
  show(button);
  button->wrong();
  button->unlockMe();
  button->lockMe();
  EXPECT_EQ(told(*button), " 7");
}

TEST_F(ButtonsTest, DeactivatedItIsSilent) {
  const auto button = makeButton();
  show(button);
  button->deactivateMe();
  button->disableMe();
  button->enableMe();
  mouse.move({5, 5});
  mouse.press();
  mouse.release();
  EXPECT_EQ(told(*button), " 5");
  button->activateMe();
  mouse.press();
  mouse.release();
  EXPECT_EQ(told(*button), " MouseDown MouseUp Click 1");
  button->deactivateMe();
  button->disableMe();
  button->activateMe();
  mouse.press();
  EXPECT_EQ(told(*button), " 1");
}

TEST_F(ButtonsTest, OnATabletItFollowsTheFingers) {
  Singletons::reset();
  FlashVarsVO::getInstance().populateVO({.playingOnComputer = false});
  const auto button = makeButton();
  show(button);
  stage::Touches::instance().begin(3, {5, 5});
  EXPECT_EQ(told(*button), " MouseDown 3");
  stage::Touches::instance().end(3);
  EXPECT_EQ(told(*button), " MouseUp Click 1");
  button->lockMe();
  button->unlockMe();
  EXPECT_EQ(told(*button), " Lock Unlock 1");
}

TEST_F(ButtonsTest, TheLabelStandsInTheMiddle) {
  const auto button = makeButton();
  button->setText("");
  button->setText("Go", {.fontSize = 10});
  EXPECT_EQ(button->bitmapTextStr(), "Go");
  const stage::DisplayObject* label = button->childAt(1);
  ASSERT_TRUE(label);
  EXPECT_NEAR(label->x() + label->width() / 2, 20, 0.01);
  EXPECT_NEAR(label->y() + label->height() / 2, 10, 0.01);
}

TEST_F(ButtonsTest, AChosenRadioButtonStaysPressed) {
  const auto choice = make<RadioButtonComponent>();
  choice->setupComponent(ripper, "Btn");
  choice->setupLockedAnimAr();
  choice->setRadioGroupCallback(
      {&runtime.stage(), [](RadioButtonComponent& button) { button.radioGroupSelectedCallback(true); }});
  show(choice);
  mouse.move({5, 5});
  mouse.press();
  mouse.release();
  EXPECT_EQ(told(*choice), " RollOver MouseDown MouseUp Click 3");
  mouse.press();
  mouse.move({300, 5});
  EXPECT_EQ(told(*choice), " RollOut 3");
  mouse.release();
  mouse.move({5, 5});
  EXPECT_EQ(told(*choice), " RollOver 8");
  mouse.move({300, 5});
  choice->lockMe();
  choice->lockMe();
  EXPECT_EQ(told(*choice), " RollOut Lock Lock 4");
  choice->unlockMe();
  EXPECT_EQ(told(*choice), " Unlock 3");
}

TEST_F(ButtonsTest, ASwitchChangesAtEachClick) {
  ripper->ripMovieClip(art("Switch", 2), "Switch");
  const auto toggle = make<ToggleButtonComponent>(ripper, "Switch");
  show(toggle);
  mouse.move({5, 5});
  std::vector<int> positions;
  for (const double wait : {0, 200, 500, 500}) {
    runtime.pass(wait);
    mouse.press();
    mouse.release();
    toggle->animateMe();
    positions.push_back(toggle->getCurAnimFrame());
  }
  EXPECT_THAT(positions, testing::ElementsAre(1, 1, 0, 1)) << "a double click is one";
}

}  // namespace
}  // namespace common
