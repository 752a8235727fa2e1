/*
 * Signs Mia in by way of the mistakes a child may make: first no password, then a wrong one, then
 * the right one. What is typed stays in the fields from step to step, and the alert that a step
 * ends with is closed by the next.
 */
#include "common/consts/PopupConsts.h"
#include "stage/input/Keys.h"
#include "tour/Step.h"

namespace tour {

using visit::Visit;

namespace {

// Adds to what is in the field without emptying it, so the caller must clear an earlier password.
void logIn(Visit& visit, const char* password) {
  visit.tap("Password");
  visit.child().type(password);
  visit.tap("LoginMenuPopup.LoginButton");
}

}  // namespace

std::vector<Step> signingIn() {
  return {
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
         // Taps the keys on the screen, where logIn sends typed text.
         for (const char* key : {"key_m", "key_i", "key_a"}) visit.tap(key);
         if (visit.typedInto("Username") != "mia")
           throw std::runtime_error("it reads " + visit.typedInto("Username"));
       }},
      {"Without a password it asks for one",
       [](Visit& visit) {
         visit.tap("key_enter");
         visit.awaitText(common::PopupConsts::LOGIN_PASSWORD_EMPTY_ALERT);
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
         // Has to be on before the login succeeds: the chapter on signing out expects name and
         // password to be remembered.
         visit.tap("LoginMenuPopup.RememberMeToggle");
         // One for each of the eight letters of the wrong password.
         for (int i = 0; i < 8; ++i) visit.child().key(stage::keys::BACKSPACE);
         logIn(visit, "otterhat");
         visit.awaitText("Mia");
         visit.child().wait(2000);
       }},
  };
}

}  // namespace tour
