#include "stage/input/Keyboard.h"

#include "stage/input/InputTest.h"
#include "stage/input/KeyboardEvent.h"
#include "stage/input/Keys.h"

namespace stage {
namespace {

using testing::ElementsAre;

class KeyboardTest : public InputTest {
 protected:
  void SetUp() override {
    for (std::string_view type : {KeyboardEvent::KEY_DOWN, KeyboardEvent::KEY_UP})
      stage.addEventListener(type, &stage, [this](Event& sent) {
        const auto& event = dynamic_cast<KeyboardEvent&>(sent);
        diary.push_back(event.type() + " " + std::to_string(event.keyCode()) + " " +
                        std::to_string(event.character()));
      });
  }

  Keyboard& keyboard = Keyboard::instance();
};

TEST_F(KeyboardTest, KeysAreHeldUntilTheyGoUpOrAllAreReleased) {
  keyboard.keyDown(65, 'a');
  keyboard.keyDown(65, 'a');
  keyboard.keyDown(keys::SHIFT);
  EXPECT_TRUE(keyboard.isDown(65) && keyboard.isDown(keys::SHIFT));
  keyboard.keyUp(65);
  EXPECT_FALSE(keyboard.isDown(65));
  EXPECT_THAT(read(), ElementsAre("keyDown 65 97", "keyDown 65 97", "keyDown 16 0", "keyUp 65 97"));
  keyboard.releaseAll();
  EXPECT_FALSE(keyboard.isDown(keys::SHIFT));
  EXPECT_THAT(read(), ElementsAre("keyUp 16 0"));
}

TEST_F(KeyboardTest, TheBackKeyComesToTheApplicationFirstWhichMayKeepItFromClosing) {
  Application& application = Application::instance();
  Ref<Container> launcher = box(&stage, "launcher", {});
  application.addEventListener(Application::KEY_DOWN, launcher.get(), [](Event& event) {
    if (dynamic_cast<KeyboardEvent&>(event).keyCode() == keys::BACK) event.preventDefault();
  });
  keyboard.keyDown(keys::BACK);
  keyboard.keyUp(keys::BACK);
  EXPECT_FALSE(application.exiting());
  launcher->endBonds();
  keyboard.keyDown(keys::BACK);
  EXPECT_TRUE(application.exiting());
}

}  // namespace
}  // namespace stage
