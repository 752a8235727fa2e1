// What a child did waits for the server, wherever the child goes meanwhile.

#include "app1/launcher/App1LauncherFacade.h"
#include "common/consts/PopupConsts.h"
#include "visit/Visit.h"

namespace launcher {
namespace {

using common::PopupConsts;
using visit::Visit;
using F = App1LauncherFacade;

constexpr const char* YEAR = "MainMenuNodeScrollPaneComponent.Year2Btn";
constexpr const char* LOGIN = "LoginMenuPopup.LoginButton";

struct SignedIn {
  SignedIn() : visit(stage::StartOptions::driven()) {
    visit.signIn("mia", "otterhat");
    visit.awaitObject(YEAR);
  }
  void saveProgress(const std::string& coreKey = F::FACADE_KEY) {
    mvc::Facade::core(coreKey)->sendNotification(F::SAVE_USER_DATA,
                                                 stage::Record{{"key", "penpen"}, {"data", "{}"}});
  }
  Visit visit;
};

TEST(SavingTest, LogoutAsksFirstWhenSomethingIsNotSaved) {
  SignedIn start;
  Visit& visit = start.visit;
  visit.loseNetwork();
  start.saveProgress();
  visit.awaitObject("LogoutBtnAsset");
  visit.tap("LogoutBtnAsset");
  visit.awaitText(PopupConsts::LOGOUT_UNSAVED_QUERY);
  visit.child().wait(500);
  visit.tap("NoBtnAsset");
  visit.awaitObject("LogoutBtnAsset");
  visit.child().wait(500);
  visit.tap("LogoutBtnAsset");
  visit.awaitText(PopupConsts::LOGOUT_UNSAVED_QUERY);
  visit.child().wait(500);
  visit.tap("YesBtnAsset");
  visit.awaitObject(LOGIN);
}

TEST(SavingTest, LogoutWithNothingToSaveAsksNothing) {
  SignedIn start;
  Visit& visit = start.visit;
  visit.loseNetwork();
  visit.tap(YEAR);
  visit.awaitObject("LogoutBtnAsset");
  visit.tap("LogoutBtnAsset");
  visit.awaitObject(LOGIN);
}

}  // namespace
}  // namespace launcher
