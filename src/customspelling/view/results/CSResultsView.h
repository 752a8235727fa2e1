#pragma once

#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "customspelling/view/parts/CSView.h"
#include "customspelling/view/results/CSResultsGridComponent.h"

namespace customspelling {

// How the student has done on the chosen list, as it was loaded last. From here the results can be sent home.
class CSResultsView : public CSView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::CUSTOM_SPELLING_RESULTS_VIEW;
  // Plain events
  static constexpr const char* LOAD_MAIN_MENU = "CSResultsView.LoadMainMenu";
  static constexpr const char* SHOW_SHARE_RESULTS_POPUP = "CSResultsView.ShowShareResultsPopup";
  static constexpr const char* SHOW_NO_SCORES_POPUP = "CSResultsView.ShowNoScoresPopup";

  std::string_view viewName() const override { return VIEW_NAME; }

  void setupMe();

 private:
  void onClick(const stage::Event& event);

  stage::Ref<CSResultsGridComponent> grid_;
};

}  // namespace customspelling
