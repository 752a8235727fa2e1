#pragma once

#include "arcade/screens/MenuUIShell.h"
#include "common/ModuleAtSchool.h"
#include "common/records/UserVO.h"
#include "common/records/requests/SaveUserDataRequest.h"

namespace arcade {

// An arcade game alone on the stage, with a school that is new for each test.
template <class Module>
class ArcadeGameAtSchool : public common::ModuleAtSchool<Module> {
 protected:
  static constexpr const char* OK = "OkBtnAsset";
  static constexpr const char* YES = "YesBtnAsset";
  static constexpr const char* NO = "NoBtnAsset";
  static constexpr const char* CANCEL = "CancelBtnAsset";
  static constexpr const char* REPLAY = "ReplayButton";
  static constexpr const char* PAY_QUESTION = "This will cost you 10 credits,\ndo you want to continue?";

  ArcadeGameAtSchool(const std::string& coreKey, const std::vector<std::string>& noted,
                     const stage::DeviceFacts& device = {})
      : common::ModuleAtSchool<Module>(coreKey, noted, device) {
    this->steer("POST", "/reset");
  }

  void openMenu(const char* menuButton = MenuUIShell::START_BTN) {
    this->open();
    ASSERT_TRUE(this->await([&] { return this->sees(menuButton); }));
    this->user.wait(500);
  }
  // Of the popup that is there, or comes.
  void answer(const std::string& question, const char* button) {
    ASSERT_TRUE(this->await([this] { return this->sees(OK) || this->sees(YES); }));
    EXPECT_EQ(this->module->curPopupMsg(), question);
    this->user.wait(300);
    this->user.click(button);
    this->user.wait(300);
  }
  void payForAPlay(const char* button = MenuUIShell::START_BTN) {
    const int credits = common::UserVO::getInstance().credits();
    this->user.click(button);
    answer(PAY_QUESTION, YES);
    ASSERT_TRUE(this->await([&] {
      return common::UserVO::getInstance().credits() == credits - 10 && this->sees("PauseBtnName");
    }));
    this->user.wait(300);
  }
  // What another device has saved, or a slow line brings, while a screen stands.
  void receiveLate(const char* key, const char* data) {
    this->reply(stage::make<common::SaveUserDataRequest>(key, data));
    this->module->facade()->sendNotification(common::QMNotifications::REQUEST_USER_DATA, key);
  }
  // In the popup at the end of a play.
  void refuseAnotherPlay() {
    this->user.click(REPLAY);
    answer(PAY_QUESTION, NO);
    EXPECT_TRUE(this->sees(MenuUIShell::START_BTN));
  }
  void shootMenus() {
    this->user.click(MenuUIShell::HIGH_SCORE_BTN);
    this->user.wait(1000);
    this->shoot("scores");
    this->user.click(MenuUIShell::INSTRUCTIONS_BTN);
    this->user.wait(500);
    this->shoot("instructions");
  }
};

}  // namespace arcade
