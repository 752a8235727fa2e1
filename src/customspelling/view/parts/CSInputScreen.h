#pragma once

#include "customspelling/view/parts/CSInputComponent.h"

namespace customspelling {

// A screen or popup around one field. The computer's keys write into it from the start, and the return key
// does what the button beside the field does.
template <class Base>
class CSInputScreen : public Base {
 protected:
  void createInput(const CSInputComponent::Form& form, const std::string& prompt, const stage::Point& place) {
    input_ = stage::make<CSInputComponent>();
    input_->setupInputComponent(this->spriteRipper, form, prompt);
    input_->setPosition(this->placeOnGround(place.x, place.y));
    this->addComponent(input_);
  }
  // None when the screen has none now.
  CSInputComponent* input() const { return input_; }

  // The cursor stands in the field. The on-screen keyboard comes only where there is no other; while it is
  // open it isn't asked for again, since that costs the next tap.
  void selectInput() {
    if (!this->playingOnComputer()) {
      if (!input_->isSelected()) input_->selectMe();
      return;
    }
    this->typeInto(input_);
    input_->selected();
  }

  virtual void submitInput() = 0;
  void defaultKeyboardReturnFunc() override { submitInput(); }

  void createKeyboardManager() override {
    Base::createKeyboardManager();
    if (input_) this->typeInto(input_);
  }
  // A tap on a button or a message takes the keys no other way.
  void onInputTextDeselected(const common::InputTextEvent& event) override {
    Base::onInputTextDeselected(event);
    this->typeInto(input_);
  }

 private:
  stage::Ref<CSInputComponent> input_;
};

}  // namespace customspelling
