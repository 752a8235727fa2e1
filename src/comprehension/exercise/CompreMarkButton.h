#pragma once

#include "common/widgets/buttons/ButtonComponent.h"

namespace comprehension {

// The place under a question where one of three buttons stands: mark the answer, see the right one, see one's
// own again.
class CompreMarkButton : public common::QMComponent {
 public:
  static constexpr const char* MARK_BUTTON_CLICK = "MarkButtonClick";
  static constexpr const char* CORRECT_BUTTON_CLICK = "CorrectButtonClick";
  static constexpr const char* RESPONSE_BUTTON_CLICK = "ResponseButtonClick";

  enum class State { NONE, MARK, CORRECT, RESPONSE };

  void setupComponent(common::SpriteRipper* spriteRipper);
  void setState(State state);
  State state() const { return state_; }

 private:
  stage::Ref<common::ButtonComponent> makeButton(const char* libraryClass, const char* clickEvent);

  // In the order of the states, without NONE.
  std::vector<stage::Ref<common::ButtonComponent>> buttons_;
  State state_ = State::NONE;
};

}  // namespace comprehension
