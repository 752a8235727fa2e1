#include "common/core/QMFacade.h"

#include "common/tools/QMLogger.h"

namespace common {

void QMFacade::startup(const stage::Ref<stage::Object>&) {
  QMLogger::error(QMError("You need to override startup()"));
}

}  // namespace common
