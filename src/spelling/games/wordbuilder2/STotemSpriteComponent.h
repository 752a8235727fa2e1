#pragma once

#include "common/tools/events/IInputText.h"
#include "common/widgets/text/FteTextComponent.h"
#include "spelling/games/TappableSpriteComponent.h"

namespace spelling {

// A stone statue that rises out of the river for one letter of the word. What is typed while it is selected
// must be this letter.
class STotemSpriteComponent : public TappableSpriteComponent, public common::IInputText {
 public:
  static constexpr const char* CORRECT_ANSWER = "OLDSTotemSpriteComponent.correctAnswer";
  static constexpr const char* WRONG_ANSWER = "OLDSTotemSpriteComponent.wrongAnswer";

  static constexpr const char* DEFAULT_SEQUENCE = "totemDefaultSequence";
  static constexpr const char* SELECTED_SEQUENCE = "totemSelectedSequence";
  static constexpr const char* RIGHT_SEQUENCE = "totemRightSequence";
  static constexpr const char* WRONG_SEQUENCE = "totemWrongSequence";

  // How much of it rises out of the water.
  static constexpr double SHOWN_PART = 0.75;

  // The scale is that of its pictures.
  void setupTotemSprite(common::SpriteRipper* spriteRipper, const stage::Point& position, double scale);

  // A blank, and what no keyboard has, stands on it from the start.
  void show(const std::string& letter);
  void hide();

  const std::string& currentLetterString() const { return letter_; }
  bool isWaiting() const { return isShown_ && !isCorrectAnswer_; }
  bool isCorrectAnswer() const { return isShown_ && isCorrectAnswer_; }
  // The last wrong one.
  const std::string& lastEnteredString() const { return lastEnteredString_; }

  // Asks the screen to type into it.
  void selectMe();
  void selected() override;
  void unselected() override;
  bool isSelected() const override { return isSelected_; }
  void addCharacter(const std::string& character, bool userInputted = false) override;
  void deleteSelected() override {}
  double relativeYPos() const override { return y(); }

  void moveLoop() override;

 protected:
  void onTap() override;

 private:
  double loweredY() const;
  void writeLetter();
  void rest();

  stage::Ref<common::FteTextComponent> text_;
  std::string letter_;
  std::string lastEnteredString_;
  double scale_ = 1;
  double waterline_ = 0;
  bool isShown_ = false;
  bool isSelected_ = false;
  bool isCorrectAnswer_ = false;
};

}  // namespace spelling
