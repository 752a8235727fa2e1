#include "common/tools/consts/PopupConsts.h"
#include "customspelling/module/CustomSpellingModule.h"
#include "customspelling/records/CSModuleVO.h"
#include "main/modules/Rows.h"

namespace app {

Row customSpelling() {
  using namespace customspelling;
  return {.lobbyName = CustomSpellingModule::NAME,
          .create = create<CustomSpellingModule>,
          .loadNotification = F::LOAD_CUSTOM_SPELLING_MODULE,
          .startMessage = P::S2M_SEND_CUSTOM_SPELLING_STARTUP_DATA,
          .exits = {{P::M2S_EXIT_CUSTOM_SPELLING_MODULE, F::LOAD_FREE_LEARNING_MENU}},
          .question =
              [](const common::QMModule&) {
                return CSModuleVO::getInstance().hasUnsavedWords() ? common::PopupConsts::CS_CANCEL_LIST_QUERY
                                                                   : "";
              },
          .reset = [] { CSModuleVO::getInstance().resetVO(); }};
}

}  // namespace app
