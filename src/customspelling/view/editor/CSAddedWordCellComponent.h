#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace customspelling {

// One word in the editor. It can be dragged, unless the list is saved already.
class CSAddedWordCellComponent : public common::ButtonComponent {
 public:
  // Plain events
  static constexpr const char* DRAG_STARTED = "CSAddedWordCellComponent.DragStarted";
  static constexpr const char* DRAG_MOVED = "CSAddedWordCellComponent.DragMoved";
  static constexpr const char* DRAG_RELEASED = "CSAddedWordCellComponent.DragReleased";

  // Pictures that must be in the ripper; the second only where words can be refused.
  static constexpr const char* BUTTON = "CSAddedWordCellComponent.AddedWordBtn";
  static constexpr const char* REFUSED_ICON = "CSAddedWordCellComponent.RefusedIcon";
  // Seconds
  static constexpr double RESET_DUR = 0.5;

  // A word is pale while it is looked up, and red when it was refused.
  enum class Standing { IN_LIST, LOOKED_UP, REFUSED };

  void setupCSAddedWordCellComponent(common::SpriteRipper* spriteRipper, const std::string& word,
                                     Standing standing, bool wordsCanBeDragged);
  const std::string& word() const { return word_; }
  Standing standing() const { return standing_; }
  // From now on it has the component's name too.
  void enterList(const std::string& spelling);
  void refuse();

  // Goes there at once, unless it is being dragged.
  void updateHomePos(const stage::Point& home);
  // The same, sliding.
  void moveHome(const stage::Point& home);
  void tweenHome() { tweenTo(home_); }
  bool isNearHome() const;

  void disableMe() override;

 protected:
  void onBtnMouseDown() override;

 private:
  bool isDragged() const;

  std::string word_;
  Standing standing_ = Standing::IN_LIST;
  bool wordsCanBeDragged_ = false;
  stage::Ref<common::FteTextComponent> label_;
  stage::Point home_;
};

}  // namespace customspelling
