#include "common/widgets/text/App1Fonts.h"

#include "common/widgets/text/FontConsts.h"
#include "stage/text/Fonts.h"

namespace common {

App1Fonts::App1Fonts() {
  for (const char* name : {FontConsts::CFF_FAWN_SCRIPT, FontConsts::CFF_KINGPIN})
    stage::Fonts::instance().add(stage::Fonts::Use::RICH, name);
}

}  // namespace common
