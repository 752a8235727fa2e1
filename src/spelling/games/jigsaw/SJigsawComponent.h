#pragma once

#include "common/widgets/text/FteTextComponent.h"
#include "spelling/games/TappableSpriteComponent.h"

namespace spelling {

// A wooden plank with one half of a word. It is small at home, and large where two are joined.
class SJigsawComponent : public TappableSpriteComponent {
 public:
  static constexpr const char* MOUSE_CLICKED = "OLDSJigsawComponent.MouseClicked";

  enum Side { LEFT, RIGHT };
  struct Pictures {
    const char* correct;
    const char* wrong;
  };
  static constexpr double SECONDS_OF_GLIDE = 0.5;
  static constexpr Pictures PICTURES[] = {{"JigsawLeftCorrect", "JigsawLeftWrong"},
                                          {"JigsawRightCorrect", "JigsawRightWrong"}};

  void setupSJigsawComponent(common::SpriteRipper* spriteRipper, Side side, int fontSize,
                             const stage::Point& home);

  Side side() const { return side_; }
  const std::string& getText() const { return text_; }
  void setText(const std::string& text);

  void moveTo(const stage::Point& point, const stage::Callback<>& then);
  bool isThere() const { return isThere_; }
  void goHome();
  // There it stays, small and without its text.
  void goFinal(const stage::Point& point);

  void correct(const stage::Callback<>& then);
  void wrong(const stage::Callback<>& then);

 protected:
  void onTap() override { sendEvent(MOUSE_CLICKED); }

 private:
  void glide(const stage::Point& point, double scale, const stage::Callback<>& then = {});
  void showIdle();

  Side side_ = LEFT;
  stage::Point home_;
  std::string text_;
  stage::Ref<common::FteTextComponent> bitmapText_;
  int fontSize_ = 0;
  bool isThere_ = false;
};

}  // namespace spelling
