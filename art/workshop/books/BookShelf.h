#pragma once

#include <filesystem>
#include <vector>

#include "workshop/books/Book.h"

namespace workshop {

// All picture books, and what the app and the school read of them: page movies, covers, the catalogue and the
// words to speak.
class BookShelf {
 public:
  struct Category {
    const char* name;
    std::size_t books;
  };
  // In the order of the catalogue.
  static constexpr Category CATEGORIES[] = {{"creatures", 28}, {"disasters", 16}, {"discoveries", 11},
                                            {"mysteries", 10}, {"bizarre", 10},   {"people", 10},
                                            {"sport", 15}};

  // Reads all books of the folder. Throws when two cannot stand beside each other.
  explicit BookShelf(const std::filesystem::path& folder);

  // Makes the files in the app's data folder. Pictures stay that are younger than their book, the kit and
  // `maker`.
  void make(const std::filesystem::path& kit, const std::filesystem::path& data,
            std::filesystem::file_time_type maker = std::filesystem::file_time_type::min()) const;
  std::size_t size() const { return books_.size(); }

 private:
  struct Entry {
    std::filesystem::path file;
    Book book;
  };
  void sort();
  void check() const;
  void checkSilence() const;
  void removeStrangers(const std::filesystem::path& folder) const;
  void writeCatalogue(const std::filesystem::path& folder) const;

  std::vector<Entry> books_;
};

}  // namespace workshop
