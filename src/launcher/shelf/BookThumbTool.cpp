#include "launcher/shelf/BookThumbTool.h"

#include "stage/library/Library.h"

namespace launcher {

stage::Ref<stage::LibraryClass> BookThumbTool::requestImage(std::string_view name) {
  for (const stage::Value& category : MenuJson::getInstance().BOOK_MENU.get("menu").items())
    for (const stage::Value& book : category.get("books").items())
      if (book.get("cover").text() == name) return stage::Library::instance().find(book.get("class").text());
  return nullptr;
}

}  // namespace launcher
