#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace customspelling {

// One word of the list in the editor. It can be dragged, unless the list is saved already.
class CSAddedWordCellComponent : public common::ButtonComponent {
 public:
  // Plain events
  static constexpr const char* DRAG_STARTED = "CSAddedWordCellComponent.DragStarted";
  static constexpr const char* DRAG_MOVED = "CSAddedWordCellComponent.DragMoved";
  static constexpr const char* DRAG_RELEASED = "CSAddedWordCellComponent.DragReleased";

  static constexpr const char* BUTTON = "CSAddedWordCellComponent.AddedWordBtn";
  // Seconds
  static constexpr double RESET_DUR = 0.5;

  // The button must be in the ripper.
  void setupCSAddedWordCellComponent(common::SpriteRipper* spriteRipper, const std::string& word,
                                     bool wordsCanBeDragged);
  const std::string& word() const { return word_; }

  // Goes there at once, unless it is being dragged.
  void updateHomePos(const stage::Point& home);
  void tweenHome() { tweenTo(home_); }

  void disableMe() override;

 protected:
  void onBtnMouseDown() override;

 private:
  bool isDragged() const;

  std::string word_;
  bool wordsCanBeDragged_ = false;
  stage::Point home_;
};

}  // namespace customspelling
