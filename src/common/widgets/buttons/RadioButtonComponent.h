#pragma once

#include "common/widgets/buttons/SpriteButton.h"

namespace common {

// One choice of a radio group. The group owns it, keeps the selection and answers each click by
// radioGroupSelectedCallback(). A selected one shows its pressed state.
class RadioButtonComponent : public SpriteButton {
 public:
  using GroupCallback = stage::Callback<RadioButtonComponent&>;

  void setupComponent(SpriteRipper* spriteRipper, std::string_view seqNameBase,
                      const std::optional<stage::Point>& point = {}, std::string_view name = {});

  void setRadioGroupCallback(const GroupCallback& callback) { radioGroupCallback_ = callback; }
  void radioGroupSelectedCallback(bool selected);
  bool selected() const { return selected_; }
  // The group's id for this choice.
  int selectionIndex = 0;

  // Shows the picture of an untouched choice, also when it is selected or answered.
  void defaultState() { SpriteButton::gotoDefaultFrame(); }

  // Of the picture alone.
  double width() const override { return skinWidth(); }
  double height() const override { return skinHeight(); }

  void enableMe() override;
  void deactivateMe() override;
  // Listens again even while disabled.
  void activateMe() override;

 protected:
  void gotoDefaultFrame() override;
  void gotoRollOverFrame() override;

  void onBtnClick(stage::Event& event) override;
  void onBtnMouseDown() override;
  void onBtnMouseUp() override;

 private:
  GroupCallback radioGroupCallback_;
  bool selected_ = false;
};

}  // namespace common
