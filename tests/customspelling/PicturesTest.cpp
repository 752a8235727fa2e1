#include "customspelling/ListMaker.h"

namespace customspelling {
namespace {

class PicturesTest : public ListMaker {
 protected:
  void shot(const std::string& n) { user.writePicture(std::string(std::getenv("SHOTS")) + "/" + n + ".png"); }
};

TEST_F(PicturesTest, All) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  enter();
  shot("01_welcome");
  tap("CSTutorialManager.WelcomeBtn");
  shot("02_slide1");
  tap("CSTutorialManager.NextBtn");
  tap("CSTutorialManager.NextBtn");
  shot("03_slide3");
  tap("CSNavDotsComponent.DotBtn5");
  shot("04_finish");
  tap("CSTutorialManager.FinishBtn");
  shot("05_repeat");
  beginList();
  shot("06_name");
  user.type("Sea animals");
  user.wait(300);
  shot("07_named");
  user.key(stage::keys::RETURN);
  settle();
  shot("08_editor");
  enterWord("whale");
  enterWord("crab");
  enterWord("sxqy");
  shot("09_unknown");
  for (int i = 0; i < 4; ++i) user.key(stage::keys::BACKSPACE);
  for (const char* word : {"shell", "island", "sand", "ship", "fish", "beach"}) enterWord(word);
  user.type("sea");
  shot("10_words");
  for (int i = 0; i < 3; ++i) user.key(stage::keys::BACKSPACE);
  tap(SAVE);
  shot("11_saved");
  tap(OK);
  shot("12_menu");
  tap(RESULTS);
  shot("13_results");
  tap("CSResultsView.BackBtn");
  tap(EDIT);
  shot("14_saved_list");
  tap(RENAME);
  shot("15_rename");
}

}  // namespace
}  // namespace customspelling
