#include "common/widgets/text/ArcadeModuleFonts.h"

#include "common/tools/QMLogger.h"
#include "common/widgets/text/FontConsts.h"
#include "stage/text/Fonts.h"
#include "stage/values/Text.h"

namespace common {

ArcadeModuleFonts::ArcadeModuleFonts() {
  using Use = stage::Fonts::Use;
  stage::Fonts& fonts = stage::Fonts::instance();
  fonts.add(Use::CLASSIC, FontConsts::DYNAMIC_MIKADO_BOLD);
  QMLogger::important("Initialised ArcadeModuleFonts Class");

  std::vector<std::string> names = fonts.names(Use::CLASSIC);
  for (std::string& name : fonts.names(Use::RICH)) names.push_back(std::move(name));
  std::sort(names.begin(), names.end(), [](const std::string& a, const std::string& b) {
    return stage::text::before(stage::text::lowerCase(a), stage::text::lowerCase(b));
  });
  for (const std::string& name : names) QMLogger::debug(name);
}

}  // namespace common
