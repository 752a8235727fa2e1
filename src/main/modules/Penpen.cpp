#include "main/modules/ArcadeRow.h"
#include "penpen/module/PenpenModule.h"
#include "penpen/records/PenpenUserDataVO.h"

namespace app {

Row penpen() { return arcadeRow<::penpen::PenpenModule, ::penpen::PenpenUserDataVO>(F::LOAD_PENPEN_MODULE); }

}  // namespace app
