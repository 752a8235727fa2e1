#pragma once

namespace common {

// The categories of the book shelf, and the spoken instruction of the books.
struct BookConsts {
  static constexpr const char* BIZARRE = "bizarre";
  static constexpr const char* CREATURES = "creatures";
  static constexpr const char* DISASTERS = "disasters";
  static constexpr const char* DISCOVERIES = "discoveries";
  static constexpr const char* MYSTERIES = "mysteries";
  static constexpr const char* PEOPLE = "people";
  static constexpr const char* SPORT = "sport";
  // In the order of the catalogue, which their islands and titles follow.
  static constexpr const char* CATEGORIES[] = {CREATURES, DISASTERS, DISCOVERIES, MYSTERIES,
                                               BIZARRE,   PEOPLE,    SPORT};
  static constexpr const char* BASE_URL_INSTR = "books-instr";
  static constexpr const char* INSTR_TEXT =
      "You are going to listen to a book being read aloud to you. Click on the bottom corner of the pages "
      "to turn each page. Click on the orange button to listen to the words.";
};

}  // namespace common
