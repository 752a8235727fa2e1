#include "common/widgets/text/ComprehensionFonts.h"

#include "common/widgets/text/FontConsts.h"
#include "stage/text/Fonts.h"

namespace common {

ComprehensionFonts::ComprehensionFonts() {
  for (const char* name :
       {QUESTIONS, HANDWRITING, FontConsts::CFF_MINION_PRO, FontConsts::CFF_APPLE_CHANCERY,
        FontConsts::CFF_CHALK_BOARD, FontConsts::CFF_MYRIAD_PRO, FontConsts::CFF_TIMES_NEW_ROMAN})
    stage::Fonts::instance().add(stage::Fonts::Use::RICH, name);
}

}  // namespace common
