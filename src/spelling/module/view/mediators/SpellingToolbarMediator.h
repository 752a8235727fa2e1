#pragma once

#include "common/core/QMMediator.h"
#include "spelling/toolbars/SpellingToolbarView.h"

namespace spelling {

// Tells the exercise what is pressed on its toolbar, and the toolbar how the exercise goes.
class SpellingToolbarMediator : public common::QMMediator {
 public:
  explicit SpellingToolbarMediator(SpellingToolbarView* toolbar);

  void onRegister() override;
  std::vector<std::string> listNotificationInterests() const override;
  void handleNotification(const mvc::Notification& notification) override;

 protected:
  void handlePopupYesClick(const std::string& popupText) override;
  void handlePopupNoClick(const std::string& popupText) override;

 private:
  struct Reaction;
  static const std::vector<Reaction>& reactions();

  SpellingToolbarView* toolbar() const { return view<SpellingToolbarView>(); }
};

}  // namespace spelling
