#include "common/tools/QMError.h"

#include "common/tools/CallSite.h"

namespace common {

stage::Value QMError::toValue() const {
  const CallSite site(where);
  const stage::Value frame =
      stage::Record{{"file", site.file}, {"line", site.line}, {"function", site.functionName}};
  return stage::Record{{"type", "Error"}, {"message", message}, {"backtrace", stage::List{frame}}};
}

}  // namespace common
