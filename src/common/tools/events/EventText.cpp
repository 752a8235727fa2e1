#include "common/tools/events/EventText.h"

namespace common {

std::string eventText(const char* className,
                      std::initializer_list<std::pair<const char*, stage::Value>> fields) {
  std::string text = std::string("[") + className;
  for (const auto& [name, value] : fields) {
    const char* quote = value.isText() ? "\"" : "";
    text += std::string(" ") + name + "=" + quote + value.toText() + quote;
  }
  return text + "]";
}

}  // namespace common
