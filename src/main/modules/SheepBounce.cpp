#include "main/modules/ArcadeRow.h"
#include "sheepbounce/module/SheepBounceModule.h"
#include "sheepbounce/records/SheepBounceUserDataVO.h"

namespace app {

Row sheepBounce() {
  return arcadeRow<::sheepbounce::SheepBounceModule, ::sheepbounce::SheepBounceUserDataVO>(
      F::LOAD_SHEEP_BOUNCE_MODULE);
}

}  // namespace app
