#pragma once

#include <array>

#include "common/tools/ArrayTool.h"

namespace common {

// The year levels, as the server names them.
struct YearLevelConsts {
  static constexpr const char* DEFAULT = "Default";
  static constexpr const char* RECEPTION = "Reception";
  static constexpr const char* PRESCHOOL = "Preschool";
  static constexpr const char* PREP = "Prep/Foundation";
  static constexpr const char* YEAR_1 = "Year 1";
  static constexpr const char* YEAR_2 = "Year 2";
  static constexpr const char* YEAR_3 = "Year 3";
  static constexpr const char* YEAR_4 = "Year 4";
  static constexpr const char* YEAR_5 = "Year 5";
  static constexpr const char* YEAR_6 = "Year 6";
  static constexpr const char* YEAR_7 = "Year 7";
  static constexpr const char* YEAR_8 = "Year 8";
  static constexpr const char* YEAR_9 = "Year 9";
  static constexpr const char* YEAR_10 = "Year 10";
  static constexpr const char* YEAR_11 = "Year 11";
  static constexpr const char* YEAR_12 = "Year 12";
  static constexpr const char* UPPER_LEVELS = "Upper Levels";
  static constexpr const char* KINDERGARTEN = "Kindergarten";
  static constexpr const char* GRADE_1 = "Grade 1";
  static constexpr const char* GRADE_2 = "Grade 2";
  static constexpr const char* GRADE_3 = "Grade 3";
  static constexpr const char* GRADE_4 = "Grade 4";
  static constexpr const char* GRADE_5 = "Grade 5";
  static constexpr const char* GRADE_6 = "Grade 6";
  static constexpr const char* GRADE_7 = "Grade 7";
  static constexpr const char* GRADE_8 = "Grade 8";
  static constexpr const char* GRADE_9 = "Grade 9";
  static constexpr const char* GRADE_10 = "Grade 10";
  static constexpr const char* GRADE_11 = "Grade 11";
  static constexpr const char* GRADE_12 = "Grade 12";

  // The years in which each subject is offered
  static constexpr std::array SPELLING_YEAR_LEVELS = {
      DEFAULT, RECEPTION,    PRESCHOOL, PREP,    YEAR_1,  YEAR_2,  YEAR_3,  YEAR_4,  YEAR_5,  YEAR_6, YEAR_7,
      YEAR_8,  KINDERGARTEN, GRADE_1,   GRADE_2, GRADE_3, GRADE_4, GRADE_5, GRADE_6, GRADE_7, GRADE_8};
  static constexpr std::array COMPRE_YEAR_LEVELS = {
      YEAR_1,  YEAR_2,  YEAR_3,  YEAR_4,  YEAR_5,  YEAR_6,  YEAR_7,  YEAR_8,  YEAR_9,  YEAR_10,
      GRADE_1, GRADE_2, GRADE_3, GRADE_4, GRADE_5, GRADE_6, GRADE_7, GRADE_8, GRADE_9, GRADE_10};
  static constexpr std::array GLIMMERLEX_YEAR_LEVELS = {RECEPTION, PRESCHOOL,    PREP,    YEAR_1,  YEAR_2,
                                                        YEAR_3,    KINDERGARTEN, GRADE_1, GRADE_2, GRADE_3};
  static constexpr std::array GRAMMAR_YEAR_LEVELS = {
      YEAR_2,  YEAR_3,  YEAR_4,  YEAR_5,  YEAR_6,  YEAR_7,  YEAR_8,  YEAR_9,  YEAR_10,  YEAR_11,  YEAR_12,
      GRADE_2, GRADE_3, GRADE_4, GRADE_5, GRADE_6, GRADE_7, GRADE_8, GRADE_9, GRADE_10, GRADE_11, GRADE_12};
  static constexpr std::array WRITING_YEAR_LEVELS = {
      YEAR_1,  YEAR_2,  YEAR_3,  YEAR_4,  YEAR_5,  YEAR_6,  YEAR_7,  YEAR_8,  YEAR_9,  YEAR_10,
      GRADE_1, GRADE_2, GRADE_3, GRADE_4, GRADE_5, GRADE_6, GRADE_7, GRADE_8, GRADE_9, GRADE_10};

  static bool isSpellingInThisYear(std::string_view yearTitle) {
    return ArrayTool::checkForMatch(yearTitle, SPELLING_YEAR_LEVELS);
  }
  static bool isCompreInThisYear(std::string_view yearTitle) {
    return ArrayTool::checkForMatch(yearTitle, COMPRE_YEAR_LEVELS);
  }
  static bool isGlimmerlexInThisYear(std::string_view yearTitle) {
    return ArrayTool::checkForMatch(yearTitle, GLIMMERLEX_YEAR_LEVELS);
  }
  static bool isGrammarInThisYear(std::string_view yearTitle) {
    return ArrayTool::checkForMatch(yearTitle, GRAMMAR_YEAR_LEVELS);
  }
  static bool isWritingInThisYear(std::string_view yearTitle) {
    return ArrayTool::checkForMatch(yearTitle, WRITING_YEAR_LEVELS);
  }
};

}  // namespace common
