#pragma once

#include "common/widgets/lists/VerticalListComponentTablet.h"

namespace customspelling {

// The wooden panel at the left edge: the way back, a new list, and the student's lists to choose from.
class CSListSelectComponent : public common::QMComponent {
 public:
  // Plain events
  static constexpr const char* CREATE_NEW_LIST = "CSListSelectComponent.CreateNewList";
  static constexpr const char* EXIT_MODULE = "CSListSelectComponent.ExitModule";
  // A CustomEvent with the list's id
  static constexpr const char* LOAD_LIST_INFO = "CSListSelectComponent.LoadListInfo";

  void setupCSListSelectComponent(common::SpriteRipper* spriteRipper);
  // Shows the lists of CSModuleVO, and asks for the first one to show.
  void populateListComponent();
  void selectCurrentList();

 private:
  void onClick(const stage::Event& event);
  void onListSelected();
  void loadListInfo(const std::string& listId);

  stage::Ref<common::VerticalListComponentTablet> lists_;
};

}  // namespace customspelling
