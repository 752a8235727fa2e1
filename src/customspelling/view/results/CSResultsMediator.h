/*
 * Turns three events of the results screen into notifications, the last with an alert text, and
 * has the screen build itself on registration.
 */
#pragma once

#include "common/tools/consts/PopupConsts.h"
#include "customspelling/view/parts/CSMediator.h"
#include "customspelling/view/results/CSResultsView.h"

namespace customspelling {

class CSResultsMediator : public CSMediator {
 public:
  static constexpr const char* NAME = "CSResultsMediator";

  explicit CSResultsMediator(common::QMView* view) : CSMediator(NAME, view) {
    relay(CSResultsView::LOAD_MAIN_MENU, F::LOAD_MAIN_MENU);
    relay(CSResultsView::SHOW_SHARE_RESULTS_POPUP, F::SHOW_SHARE_RESULTS_POPUP);
    relay(CSResultsView::SHOW_NO_SCORES_POPUP, F::SHOW_ALERT_POPUP, common::PopupConsts::CS_NO_SCORES_ALERT);
  }

  void onRegister() override {
    CSMediator::onRegister();
    // Comes last, so that the relays are in place before the screen has a button to click.
    view<CSResultsView>()->setupMe();
  }
};

}  // namespace customspelling
