#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "customspelling/records/CSEmailListObject.h"

namespace customspelling {

// A row of the share popup: an address with its tick box, and a button to delete it if that is allowed.
class CSEmailComponent : public common::QMComponent {
 public:
  // A plain event.
  static constexpr const char* REMOVE_ME = "CSEmailComponent.RemoveMe";

  static void ripArt(common::SpriteRipper& spriteRipper);
  void setupEmailComponent(common::SpriteRipper* spriteRipper, const stage::Ref<CSEmailListObject>& address);
  CSEmailListObject& emailModel() const { return *emailModel_; }

  bool isSelected() const { return emailModel_->selected; }
  void setSelected(bool selected);

 private:
  void onClick(stage::Event& event);

  stage::Ref<CSEmailListObject> emailModel_;
  stage::Ref<common::QMComponent> tick_;
};

}  // namespace customspelling
