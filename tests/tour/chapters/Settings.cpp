/*
 * Opens the settings from the toolbar, switches the sound off and on, and lets the menu close by
 * waiting. The toggle has another name in each state, so awaiting the name proves the switch.
 */
#include "tour/Step.h"

namespace tour {

using visit::Visit;

std::vector<Step> settings() {
  return {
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
         visit.tap("SettingsMenuView.SoundButton");
         // Leaves the sound as it was found.
         visit.awaitObject("SettingsMenuView.SoundToggleOn");
       }},
      {"The menu closes by itself", [](Visit& visit) { visit.child().wait(2500); }},
  };
}

}  // namespace tour
