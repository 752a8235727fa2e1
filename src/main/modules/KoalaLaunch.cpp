#include "koalalaunch/module/KoalaLaunchModule.h"
#include "koalalaunch/records/KoalaLaunchUserDataVO.h"
#include "main/modules/ArcadeRow.h"

namespace app {

Row koalaLaunch() {
  return arcadeRow<::koalalaunch::KoalaLaunchModule, ::koalalaunch::KoalaLaunchUserDataVO>(
      F::LOAD_KOALA_LAUNCH_MODULE);
}

}  // namespace app
