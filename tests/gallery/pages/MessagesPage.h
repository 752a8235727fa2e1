#pragma once

#include "common/tools/consts/PopupConsts.h"
#include "common/widgets/popups/NoConnectionPopupView.h"
#include "common/widgets/popups/ReactivationPopupView.h"
#include "gallery/pages/PopupsPage.h"

namespace gallery {

// The message popup of every type, each with the longest text that the app has for it.
class MessagesPage : public PopupsPage {
 public:
  MessagesPage() : PopupsPage(4, 0.45) {}

 protected:
  void created() override {
    using Popup = common::NotificationPopupView;
    using common::PopupConsts;
    const std::string file = "extract_the_lighthouse_keepers_lunch_0001.swf";
    const std::pair<const char*, std::string> messages[] = {
        {Popup::ALERT, PopupConsts::MIN_APP_VERSION_NOT_MET_ALERT},
        {Popup::ERROR, PopupConsts::BLOCKED_FILE_ERROR_PART1 + file + PopupConsts::BLOCKED_FILE_ERROR_PART2},
        {Popup::SUCCESS, std::string(PopupConsts::TASKS_MENU_BONUS_CREDITS_SUCCCESS_PART_1) + "1250" +
                             PopupConsts::TASKS_MENU_BONUS_CREDITS_SUCCCESS_PART_2},
        {Popup::QUERY, PopupConsts::QUIT_EXERCISE_QUERY},
        {Popup::TIP, PopupConsts::DEVELOPMENT_HTML_ACCOMPLISHMENT_TIP},
        {Popup::SAVING, PopupConsts::SAVING_SCORES_MSG},
        {Popup::SIGNING_IN, PopupConsts::SIGNING_IN_MSG},
        {Popup::MISSING_FILE, PopupConsts::MISSING_FILE_ERROR + file},
        {Popup::INTERNET_DETECTION, PopupConsts::LOBBY_URL_MONITOR_CHECKING_INTERNET_CONNECTION},
        {Popup::NON_CLOSEABLE, PopupConsts::LOAD_MIN_APP_VERSION_NUM_ERROR},
    };
    for (const auto& [type, text] : messages) show(stage::make<Popup>(type, text));
    for (const bool logout : {true, false})
      show(stage::make<common::NoConnectionPopupView>(PopupConsts::NETWORK_STATUS_NO_WIFI_CONNECTION_ALERT,
                                                      logout));
    show(stage::make<common::ReactivationPopupView>(PopupConsts::LOBBY_REACTIVATE_ALERT));
  }
};

}  // namespace gallery
