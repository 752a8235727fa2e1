#include "blockstack/module/BlockStackModule.h"
#include "blockstack/records/BlockStackUserDataVO.h"
#include "main/modules/ArcadeRow.h"

namespace app {

Row blockStack() {
  return arcadeRow<::blockstack::BlockStackModule, ::blockstack::BlockStackUserDataVO>(
      F::LOAD_BLOCK_STACK_MODULE);
}

}  // namespace app
