#pragma once

#include "arcade/records/SecretCodeUserDataVO.h"
#include "common/tools/consts/PopupConsts.h"
#include "main/modules/Rows.h"

namespace app {

// The row of an arcade game: its module, and the record that it keeps of the student.
template <class Module, class UserData>
Row arcadeRow(const char* loadNotification) {
  return {.lobbyName = Module::NAME,
          .create = create<Module>,
          .loadNotification = loadNotification,
          .startMessage = P::S2M_ARCADE_MODULE_SEND_STARTUP_DATA,
          .exits = {{P::M2S_EXIT_AN_ARCADE_MODULE, F::LOAD_FREE_LEARNING_MENU}},
          .question =
              [](const common::QMModule& module) {
                return module.isPlaying() ? common::PopupConsts::QUIT_ARCADE_QUERY : "";
              },
          .reset =
              [] {
                UserData::getInstance().clear();
                arcade::SecretCodeUserDataVO::getInstance().clear();
              }};
}

}  // namespace app
