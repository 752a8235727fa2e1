// make_books BOOKS-FOLDER KIT-FOLDER DATA-FOLDER: makes the picture books' movies, covers and catalogue.
#include <cstdio>

#include "workshop/books/BookShelf.h"

int main(int count, char** arguments) {
  if (count != 4) return std::puts("make_books BOOKS-FOLDER KIT-FOLDER DATA-FOLDER"), 2;
  try {
    const auto thisProgram = std::filesystem::read_symlink("/proc/self/exe");
    workshop::BookShelf(arguments[1])
        .make(arguments[2], arguments[3], std::filesystem::last_write_time(thisProgram));
  } catch (const std::exception& fault) {
    std::fprintf(stderr, "%s\n", fault.what());
    return 1;
  }
}
