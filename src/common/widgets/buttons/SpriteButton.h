#pragma once

#include <array>

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace common {

// What push and radio buttons have in common: the states of one ripped button clip, shown as the pointer asks
// for, and the events that tell of it. On a computer it follows the mouse, elsewhere the fingers. Its clip
// must be in the ripper before the set-up.
class SpriteButton : public AnimatedSpriteComponent {
 public:
  static constexpr const char* CLICK = "ButtonComponent.Click";
  static constexpr const char* ROLL_OVER = "ButtonComponent.RollOver";
  static constexpr const char* ROLL_OUT = "ButtonComponent.RollOut";
  static constexpr const char* MOUSE_DOWN = "ButtonComponent.MouseDown";
  static constexpr const char* MOUSE_UP = "ButtonComponent.MouseUp";
  static constexpr const char* LOCK = "ButtonComponent.Lock";
  static constexpr const char* UNLOCK = "ButtonComponent.Unlock";
  static constexpr const char* UNLOCK_MOUSE_STILL_OVER = "ButtonComponent.UnlockMouseStillOver";

  // What the ripper adds to the button's name for each state.
  static constexpr const char* BUTTON_DEFAULT = "_default_fra";
  static constexpr const char* BUTTON_ROLL_OVER = "_rollOver_fra";
  static constexpr const char* BUTTON_MOUSE_DOWN = "_mouseDown_fra";
  static constexpr const char* BUTTON_LOCKED = "_locked_fra";
  static constexpr const char* BUTTON_DEACTIVATED = "_deactive_fra";
  static constexpr const char* BUTTON_CORRECT = "_correct_fra";
  static constexpr const char* BUTTON_WRONG = "_wrong_fra";
  static constexpr const char* BUTTON_ROLL_OVER_SELECTED = "_rollOver_Sel_fra";

  static constexpr int UNASSIGNED_ARRAY_INDEX = -1;

  // Which input it listens to from the next enableMe() on.
  void setupCustomMouseEventRequirements(bool clickRequired = true, bool rollOverRequired = true,
                                         bool rollOutRequired = true, bool mouseDownRequired = true,
                                         bool mouseUpRequired = true);
  // A state that was not set up keeps the picture that is shown.
  void setupLockedAnimAr() { setupState(State::LOCKED, BUTTON_LOCKED); }
  void setupDeactivatedAnimAr() { setupState(State::DEACTIVATED, BUTTON_DEACTIVATED); }
  void setupAnswerStates();

  // The owner's number for it. Only the first one counts.
  int arrayIndex() const { return arrayIndex_; }
  void setArrayIndex(int arrayIndex);
  // Keys of the sound manager; an empty one is silence.
  void setClickSoundEffectName(std::string_view name) { clickSoundEffectName_ = name; }
  void setRollOverSoundEffectName(std::string_view name) { rollOverSoundEffectName_ = name; }
  void silence();

  void enableMe() override;
  void disableMe() override;
  void lockMe() override;
  void unlockMe() override;
  // Deactivated, it is silent altogether, whether enabled or not.
  virtual void deactivateMe();
  virtual void activateMe();
  bool deactivated() const { return deactivated_; }
  // Marks it as a right or wrong answer, locked for good.
  void correct();
  void wrong();

  void clearComponentData() override;

 protected:
  enum class State { ROLL_OVER, ROLL_OVER_SELECTED, MOUSE_DOWN, LOCKED, DEACTIVATED, CORRECT, WRONG, COUNT };

  SpriteButton();

  void setupButton(SpriteRipper* spriteRipper, std::string_view seqNameBase,
                   const std::optional<stage::Point>& point, std::string_view name);
  void setupState(State state, const char* suffix);
  // Plays the state once and stays on its last picture, unless it loops.
  void enterState(State state);
  void setLooping(State state, bool loops) { looks_[int(state)].loops = loops; }

  virtual void gotoDefaultFrame();
  virtual void gotoRollOverFrame() { enterState(State::ROLL_OVER); }
  virtual void gotoMouseDownFrame() { enterState(State::MOUSE_DOWN); }
  virtual void gotoLockedFrame() { enterState(State::LOCKED); }
  virtual void gotoDeactivatedFrame() { enterState(State::DEACTIVATED); }
  virtual void gotoCorrectFrame() { enterState(State::CORRECT); }
  virtual void gotoWrongFrame() { enterState(State::WRONG); }

  virtual void onBtnClick(stage::Event& event) = 0;
  virtual void onBtnRollOver();
  virtual void onBtnRollOut();
  virtual void onBtnMouseDown();
  virtual void onBtnMouseUp();

  void listen();
  void stopListening();
  void playClickSound() { playSound(clickSoundEffectName_); }
  bool answered() const { return answered_; }

 private:
  struct Look {
    Sequence sequence;
    bool loops = false;
  };
  struct Input {
    std::string_view type;
    bool required;
    stage::EventDispatcher::Listener listener;
  };

  std::array<Input, 5> inputs();
  void playState() { updateCurAnimFrame(looks_[int(state_)].loops); }
  bool isUnderPointer() const;
  void answer();
  // None for an empty name.
  void playSound(const std::string& soundEffectName);

  std::string seqNameBase_;
  std::array<Look, int(State::COUNT)> looks_;
  State state_ = State::ROLL_OVER;
  bool clickRequired_ = true;
  bool rollOverRequired_ = true;
  bool rollOutRequired_ = true;
  bool mouseDownRequired_ = true;
  bool mouseUpRequired_ = true;
  std::string clickSoundEffectName_;
  std::string rollOverSoundEffectName_;
  int arrayIndex_ = UNASSIGNED_ARRAY_INDEX;
  bool deactivated_ = false;
  bool answered_ = false;
};

}  // namespace common
