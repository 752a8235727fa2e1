#pragma once

#include "arcade/screens/MenuUIShell.h"
#include "common/ModuleAtSchool.h"

namespace arcade {

// An arcade game alone on the stage, with a school of its own that is new for each test. With SHOTS set to a
// folder it writes the pictures there.
template <class Module>
class ArcadeGameAtSchool : public common::ModuleAtSchool<Module> {
 protected:
  static constexpr const char* OK = "OkBtnAsset";
  static constexpr const char* YES = "YesBtnAsset";
  static constexpr const char* NO = "NoBtnAsset";
  static constexpr const char* PAY_QUESTION = "This will cost you 10 credits,\ndo you want to continue?";

  ArcadeGameAtSchool(const std::string& coreKey, const std::vector<std::string>& noted,
                     const stage::DeviceFacts& device = {})
      : common::ModuleAtSchool<Module>(coreKey, noted, device) {
    this->steer("POST", "/reset");
  }

  void openMenu() {
    this->open();
    ASSERT_TRUE(this->await([this] { return this->sees(MenuUIShell::START_BTN); }));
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
  void payForAPlay() {
    this->user.click(MenuUIShell::START_BTN);
    answer(PAY_QUESTION, YES);
    ASSERT_TRUE(this->await([this] { return this->sees("PauseBtnName"); }));
  }
  void shoot(const std::string& name) {
    if (const char* folder = std::getenv("SHOTS"))
      this->user.writePicture(std::string(folder) + "/" + name + ".png");
  }
};

}  // namespace arcade
