#include "common/widgets/text/DefaultFonts.h"

#include "common/tools/QMLogger.h"
#include "common/widgets/text/FontConsts.h"
#include "stage/text/Fonts.h"

namespace common {

DefaultFonts::DefaultFonts() {
  for (const char* name :
       {FontConsts::CFF_ORVANT_SWISS_BOLD, FontConsts::CFF_GOTHAM, FontConsts::CFF_MIKADO_BOLD})
    stage::Fonts::instance().add(stage::Fonts::Use::RICH, name);
  QMLogger::debug("Initialised DefaultFonts Class");
}

}  // namespace common
