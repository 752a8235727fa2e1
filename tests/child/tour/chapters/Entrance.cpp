#include "child/tour/Chapter.h"
#include "common/tools/consts/PopupConsts.h"
#include "stage/input/Keys.h"

namespace tour {

using common::PopupConsts;
using visit::Visit;

namespace {

void logIn(Visit& visit, const char* password) {
  visit.tap("Password");
  visit.child().type(password);
  visit.tap("LoginMenuPopup.LoginButton");
}

const std::vector<Step> STEPS = {
    {"The login screen comes",
     [](Visit& visit) {
       visit.awaitObject("LoginMenuPopup.LoginButton");
       visit.child().wait(500);
     }},
    {"The keyboard opens for the name",
     [](Visit& visit) {
       visit.tap("Username");
       visit.awaitObject("key_m");
       visit.child().wait(500);
     }},
    {"Its keys write the name",
     [](Visit& visit) {
       for (const char* key : {"key_m", "key_i", "key_a"}) visit.tap(key);
       if (visit.typedInto("Username") != "mia")
         throw std::runtime_error("it reads " + visit.typedInto("Username"));
     }},
    {"Without a password it asks for one",
     [](Visit& visit) {
       visit.tap("key_enter");
       visit.awaitText(PopupConsts::LOGIN_PASSWORD_EMPTY_ALERT);
     }},
    {"A wrong password is answered kindly",
     [](Visit& visit) {
       visit.tap("OkBtnAsset");
       logIn(visit, "ottercat");
       visit.awaitText("User name or password is wrong.");
     }},
    {"The right one opens the menu, with name, points and credits",
     [](Visit& visit) {
       visit.tap("OkBtnAsset");
       visit.child().wait(500);
       visit.tap("LoginMenuPopup.RememberMeToggle");
       for (int i = 0; i < 8; ++i) visit.child().key(stage::keys::BACKSPACE);
       logIn(visit, "otterhat");
       visit.awaitText("Mia");
       visit.child().wait(2000);
     }},
    {"The settings menu opens",
     [](Visit& visit) {
       visit.tap("ToolbarMainView.SettingsButtonName");
       visit.awaitObject("SettingsMenuView.SoundToggleOn");
       visit.child().wait(300);
     }},
    {"Sounds are switched off",
     [](Visit& visit) {
       visit.tap("SettingsMenuView.SoundButton");
       visit.awaitObject("SettingsMenuView.SoundToggleOff");
     }},
    {"and on again",
     [](Visit& visit) {
       visit.child().wait(500);
       visit.tap("SettingsMenuView.SoundButton");
       visit.awaitObject("SettingsMenuView.SoundToggleOn");
     }},
    {"The menu closes by itself", [](Visit& visit) { visit.child().wait(2500); }},
    {"The back button asks whether to log out",
     [](Visit& visit) {
       visit.tap("ToolbarMainView.BackButtonName");
       visit.awaitText(PopupConsts::LOGOUT_USER_QUERY);
     }},
    {"Without a connection it offers to try again",
     [](Visit& visit) {
       visit.loseNetwork();
       visit.tap("YesBtnAsset");
       visit.awaitText(PopupConsts::NETWORK_STATUS_NO_INTERNET_CONNECTION_ALERT);
     }},
    {"When it is back the app logs out by itself, and the login screen remembers the name",
     [](Visit& visit) {
       visit.restoreNetwork();
       visit.awaitObject("LoginMenuPopup.LoginButton");
       visit.child().wait(500);
       if (visit.typedInto("Username") != "mia")
         throw std::runtime_error("it reads " + visit.typedInto("Username"));
     }},
    {"The remembered password opens the menu again",
     [](Visit& visit) {
       visit.tap("LoginMenuPopup.LoginButton");
       visit.awaitText("Mia");
       visit.child().wait(2000);
     }},
};

}  // namespace

static const Entry entry({.name = "Entrance", .steps = STEPS, .alsoOnTablet = true, .inWindow = true});

}  // namespace tour
