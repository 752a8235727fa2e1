#include "common/InputTextDouble.h"
#include "common/RunningApp.h"
#include "common/frame/QMMediator.h"
#include "common/records/FlashVarsVO.h"
#include "common/widgets/QMView.h"
#include "common/widgets/popups/NotificationPopupView.h"
#include "mvc/Facade.h"
#include "stage/input/KeyboardEvent.h"
#include "stage/input/Keys.h"
#include "stage/input/PointerEvent.h"

namespace common {
namespace {

class Screen : public QMView {
 public:
  using QMView::addComponent;

  void defaultKeyboardReturnFunc() override { ++returns; }

  int returns = 0;
};

class TypingViewTest : public RunningApp {
 protected:
  TypingViewTest() {
    screen->setFlashVarsVO(FlashVarsVO::getInstance());
    runtime.stage().addChild(screen);
    screen->addComponent(first);
    screen->addComponent(second);
    screen->enable();
  }

  void type(char32_t character, int code = 0) {
    stage::Keyboard::instance().keyDown(code, character);
    stage::Keyboard::instance().keyUp(code);
  }

  stage::Ref<Screen> screen = stage::make<Screen>();
  stage::Ref<InputTextDouble> first = stage::make<InputTextDouble>();
  stage::Ref<InputTextDouble> second = stage::make<InputTextDouble>();
};

TEST_F(TypingViewTest, KeysGoToTheInputTextThatWasTappedLast) {
  type('x');
  first->tap();
  type('a');
  type(U'é');
  type(0, stage::keys::LEFT);
  type('b');
  type('c');
  type(0, stage::keys::DELETE);
  second->tap();
  first->leave();
  type('?');
  EXPECT_EQ(first->text, "ab");
  EXPECT_EQ(second->text, "?");
  EXPECT_FALSE(first->isSelected());

  second->disableMe();
  type('d');
  screen->appendCharacterToCurInputTextComponent("d");
  second->enableMe();
  second->unselected();
  type('!');
  EXPECT_EQ(second->text, "?!");
  EXPECT_TRUE(second->isSelected()) << "again, once it can be typed into";
  second->leave();
  type('d');
  EXPECT_EQ(second->text, "?!");
}

TEST_F(TypingViewTest, AFieldOfAnotherScreenTakesTheKeysOfBothKeyboards) {
  const auto popup = stage::make<Screen>();
  popup->setFlashVarsVO(FlashVarsVO::getInstance());
  runtime.stage().addChild(popup);
  const auto name = stage::make<InputTextDouble>();
  popup->addComponent(name);
  popup->enable();
  const auto core = mvc::Facade::getInstance<mvc::Facade>("TypingViewTest");
  core->registerMediator(stage::make<QMMediator>("Screen", screen));
  core->registerMediator(stage::make<QMMediator>("Popup", popup));
  const auto typeOnScreen = [&](const std::string& character) {
    core->sendNotification(QMNotifications::KEYBOARD_APPEND_CHARACTER, character);
  };

  first->tap();
  typeOnScreen("a");
  core->sendNotification(QMNotifications::KEYBOARD_OPENED);
  name->tap();
  EXPECT_FALSE(first->isSelected());
  typeOnScreen("b");
  type('c');
  typeOnScreen("d");
  core->sendNotification(QMNotifications::KEYBOARD_DELETE_LAST_CHARACTER);
  core->sendNotification(QMNotifications::KEYBOARD_RETURN_PRESSED);
  type(13, stage::keys::RETURN);
  EXPECT_EQ(first->text, "a");
  EXPECT_EQ(name->text, "bc");
  EXPECT_EQ(popup->returns, 2);
  EXPECT_EQ(screen->returns, 0);

  popup->clearViewData();
  runtime.stage().removeChild(popup);
  first->tap();
  typeOnScreen("e");
  EXPECT_EQ(first->text, "ae");
  mvc::Facade::removeCore("TypingViewTest");
}

TEST_F(TypingViewTest, AMessageSwallowsOnlyTheKeysThatWerePressedWhileItStood) {
  stage::Keyboard& keyboard = stage::Keyboard::instance();
  std::vector<int> released;
  runtime.stage().addEventListener(stage::KeyboardEvent::KEY_UP, screen.get(), [&](stage::Event& event) {
    released.push_back(dynamic_cast<stage::KeyboardEvent&>(event).keyCode());
  });
  first->tap();
  keyboard.keyDown(stage::keys::LEFT);
  const auto message = stage::make<NotificationPopupView>(NotificationPopupView::ALERT, "Oh!");
  message->setFlashVarsVO(FlashVarsVO::getInstance());
  message->setupMe();
  runtime.stage().addChild(message);
  keyboard.keyDown(stage::keys::LEFT);
  type('a', stage::keys::DOWN);
  keyboard.keyUp(stage::keys::LEFT);
  type(0, stage::keys::LEFT);
  EXPECT_THAT(released, testing::ElementsAre(stage::keys::LEFT));

  keyboard.keyDown(stage::keys::RETURN, 13);
  message->clearViewData();
  runtime.stage().removeChild(message);
  keyboard.keyUp(stage::keys::RETURN);
  EXPECT_EQ(screen->returns, 0) << "it was pressed for the message";
  type(13, stage::keys::RETURN);
  EXPECT_EQ(screen->returns, 1);
  EXPECT_EQ(first->text, "");
}

TEST_F(TypingViewTest, OnlyOneInputTextIsSelectedAtAnyDepth) {
  const auto holder = stage::make<QMComponent>();
  screen->addComponent(holder);
  holder->addChild(first);
  first->tap();
  second->tap();
  EXPECT_FALSE(first->isSelected());
  EXPECT_TRUE(second->isSelected());
}

TEST_F(TypingViewTest, AScreenThatReturnsToTheStageTypesEachKeyOnce) {
  first->tap();
  runtime.stage().removeChild(screen);
  runtime.stage().addChild(screen);
  first->tap();
  type('a');
  type(13, stage::keys::RETURN);
  EXPECT_EQ(first->text, "a");
  EXPECT_EQ(screen->returns, 1);
}

TEST_F(TypingViewTest, TheScreenMovesAboveTheKeyboardAndBack) {
  first->tap();
  screen->centreOnText(100);
  runtime.pass(600);
  EXPECT_EQ(screen->y(), 0);
  screen->centreOnText(300);
  runtime.pass(600);
  EXPECT_EQ(screen->y(), -92);
  screen->centreOnText(768);
  runtime.pass(600);
  EXPECT_EQ(screen->y(), -352);

  screen->closingKeyboard();
  runtime.pass(100);
  screen->onKeyboardClosed();
  EXPECT_EQ(screen->y(), 0);
  runtime.pass(600);
  EXPECT_EQ(screen->y(), 0);
  type('a');
  EXPECT_EQ(first->text, "a") << "the computer's keys go on typing";
}

TEST_F(TypingViewTest, TheOpenKeyboardLetsTheScreenBeDragged) {
  screen->graphics().fillRectangle({0, 0, 1024, 768}, 0xFFFFFF);
  stage::Pointer& pointer = stage::Pointer::instance();
  const auto dragTo = [&](double from, double to) {
    pointer.move({500, from});
    pointer.press();
    pointer.move({500, to});
    pointer.release();
    pointer.move({500, from});
  };
  dragTo(300, 200);
  EXPECT_EQ(screen->y(), 0);
  screen->enableSliding();
  dragTo(300, 200);
  EXPECT_EQ(screen->y(), -100);
  dragTo(300, 330);
  EXPECT_EQ(screen->y(), -70);
  dragTo(100, 400);
  EXPECT_EQ(screen->y(), 0);

  first->tap();
  dragTo(700, 100);
  EXPECT_EQ(screen->y(), -352);
  type('a');
  runtime.pass(600);
  EXPECT_EQ(screen->y(), 0) << "what is typed is in sight again";
  dragTo(300, 200);
  EXPECT_EQ(screen->y(), -100);
}

TEST_F(TypingViewTest, AFieldThatLosesItsPromptUnderTheFingerLeavesNoDragBehind) {
  const auto prompt = stage::make<QMComponent>();
  prompt->graphics().fillRectangle({0, 0, 1024, 768}, 0xFFFFFF);
  screen->addComponent(prompt);
  prompt->addEventListener(stage::PointerEvent::PRESS, {screen.get(), [&] {
                                                          screen->removeChild(prompt);
                                                          screen->centreOnText(300);
                                                        }});
  screen->graphics().fillRectangle({0, 0, 1024, 768}, 0xFFFFFF);
  screen->enableSliding();
  stage::Pointer& pointer = stage::Pointer::instance();
  pointer.move({500, 200});
  pointer.press();
  pointer.release();
  runtime.pass(600);
  EXPECT_EQ(screen->y(), -92);
  pointer.move({500, 300});
  EXPECT_EQ(screen->y(), -92) << "a button stays where the pointer goes";
}

}  // namespace
}  // namespace common
