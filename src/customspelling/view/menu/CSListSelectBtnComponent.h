#pragma once

#include "common/widgets/buttons/ButtonComponent.h"
#include "customspelling/records/CSListMenuObject.h"
#include "customspelling/view/parts/CSLabel.h"

namespace customspelling {

// One of the student's lists in the panel. It looks pressed while it is the chosen one.
class CSListSelectBtnComponent : public common::ButtonComponent {
 public:
  static constexpr const char* BUTTON = "CSListSelectBtnComponent.ListSelectBtn";

  // The button must be in the ripper.
  void setupCSListSelectBtnComponent(common::SpriteRipper* spriteRipper, const CSListMenuObject& list);

  const std::string& listName() const { return listName_; }
  const std::string& listId() const { return listId_; }

 private:
  std::string listName_;
  std::string listId_;
};

}  // namespace customspelling
