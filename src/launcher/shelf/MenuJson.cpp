#include "launcher/shelf/MenuJson.h"

#include "common/tools/QMJson.h"
#include "common/tools/QMLogger.h"
#include "stage/files/WholeFile.h"
#include "stage/library/Library.h"
#include "stage/values/Text.h"

namespace launcher {

stage::Value MenuJson::read() {
  const std::string file = stage::Library::instance().dataFolder() + "/books/catalogue.json";
  try {
    return common::QMJson::parse(stage::wholefile::read(file));
  } catch (const std::runtime_error& fault) {
    common::QMLogger::error(common::QMError("The catalogue of books cannot be read"),
                            stage::Record{{"info", fault.what()}});
    return {};
  }
}

stage::Value MenuJson::findCategory(std::string_view key) const {
  for (const stage::Value& category : BOOK_MENU.get("menu").items())
    if (stage::text::lowerCase(category.get("category").text()) == stage::text::lowerCase(key))
      return category;
  return {};
}

}  // namespace launcher
