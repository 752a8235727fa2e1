#pragma once

#include "common/records/UserVO.h"
#include "common/tools/objects/QMTrackEvent.h"

namespace launcher {

// The student moved on in the menus or by the toolbar.
class MenuTrackEvent : public common::QMTrackEvent {
 public:
  static constexpr const char* QUEST_STUDENT = "Quest Student";
  static constexpr const char* NON_QUEST_STUDENT = "Non Quest Student";
  static constexpr const char* ACTION_NAVIGATE = "Main Menu Navigate";
  static constexpr const char* ARCADE_MENU = "Arcade Menu";
  static constexpr const char* STORIES_MENU = "Stories Menu";
  static constexpr const char* CUSTOM_SPELLING_MENU = "Custom Spelling";
  static constexpr const char* TASKS_MENU = "My Tasks";
  static constexpr const char* BT_GAME = "Braintide";
  static constexpr const char* SHOP = "Shop";
  static constexpr const char* MY_TASKS_TOP_TOOLBAR_CLICK = "Top Toolbar Click";
  static constexpr const char* MY_TASKS_BOTTOM_TOOLBAR_CLICK = "Bottom Toolbar Click";

  MenuTrackEvent(std::string action, std::string label, double value = std::nan(""),
                 stage::Value extraParams = {})
      : QMTrackEvent(common::UserVO::getInstance().questUser ? QUEST_STUDENT : NON_QUEST_STUDENT,
                     std::move(action), std::move(label), value, std::move(extraParams)) {}
};

}  // namespace launcher
