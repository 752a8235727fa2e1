#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace workshop {

// A picture book as its author wrote it, one text file; server/content/books/README.md tells the form.
struct Book {
  struct Page {
    std::string words;
    bool wordsBelow = false;
    std::vector<std::string> picture;  // its lines
  };

  std::string title;
  std::string category;
  std::string age;  // "7 - 8"
  Page cover;
  std::vector<Page> pages;

  // Throws std::runtime_error, with the line, for what is no book.
  static Book fromFile(const std::filesystem::path& file);

  // The words of the title run together: the name of the cover and of the page movie.
  std::string key() const;
  // The folder of the narration.
  std::string audio() const;
  // The pages without words, from 1.
  std::vector<int> silentPages() const;
  int youngestAge() const;
};

}  // namespace workshop
