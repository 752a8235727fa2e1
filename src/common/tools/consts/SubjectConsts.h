#pragma once

#include <array>
#include <string>
#include <string_view>

namespace common {

// The names of the subjects, as the app and as the servers have them.
struct SubjectConsts {
  // As the app names them
  static constexpr const char* SPELLING = "Spelling";
  static constexpr const char* CUSTOM_SPELLING = "CustomSpelling";
  static constexpr const char* PREREADING = "Pre-Reading";
  static constexpr const char* READING = "Reading";
  static constexpr const char* PHONICS = "Phonics";
  static constexpr const char* GLIMMERLEX = "Sight Words";
  static constexpr const char* BOOKS = "Stories";
  static constexpr const char* COMPRE = "Comprehension";
  static constexpr const char* GRAMMAR = "Grammar";
  static constexpr const char* WRITING = "Writing";
  static constexpr const char* COMPRE_QUARTZ = "ComprehensionQuartz";
  static constexpr const char* GRAMMAR_QUARTZ = "GrammarQuartz";
  static constexpr const char* WRITING_QUARTZ = "WritingQuartz";

  // As the servers name them
  static constexpr const char* DEX_SPELLING = "spelling";
  static constexpr const char* DEX_CUSTOM_SPELLING = "custom_spelling";
  static constexpr const char* DEX_STUDENT_SPELLING = "student_custom_spelling";
  static constexpr const char* DEX_PREREADING_01 = "prereading";
  static constexpr const char* DEX_PREREADING_02 = "pre_reading";
  static constexpr const char* DEX_READING = "reading";
  static constexpr const char* DEX_PHONICS = "phonics";
  static constexpr const char* DEX_GLIMMERLEX = "vocab";
  static constexpr const char* DEX_BOOKS = "books";
  static constexpr const char* DEX_COMPRE = "comprehension";
  static constexpr const char* DEX_GRAMMAR = "grammar";
  static constexpr const char* DEX_WRITING = "writing";
  static constexpr const char* DEX_COMPRE_QUARTZ = "quartz_comprehension";
  static constexpr const char* DEX_GRAMMAR_QUARTZ = "quartz_grammar";
  static constexpr const char* DEX_WRITING_QUARTZ = "quartz_writing";

  // What the learning menu asks the server for
  static constexpr std::array APP1_MENU_SUBJECTS_AR = {DEX_SPELLING, DEX_COMPRE_QUARTZ, DEX_GRAMMAR_QUARTZ,
                                                       DEX_WRITING_QUARTZ};

  // As the app names them: words of a list, or questions from the question server.
  static bool isSpelling(std::string_view subject) {
    return subject == SPELLING || subject == CUSTOM_SPELLING;
  }
  static bool isOnQuestionServer(std::string_view subject) {
    return subject == COMPRE_QUARTZ || subject == GRAMMAR_QUARTZ || subject == WRITING_QUARTZ;
  }

  // Whatever the case of the letters. The empty text, with a report, for a name that the table does not have.
  static std::string translateFromServerSubjectNameToAppSubjectName(std::string_view serverSubjectName);
  // Compared exactly; otherwise the same. The two are not inverse: several server names mean one subject.
  static std::string translateFromAppSubjectNameToServerSubjectName(std::string_view flashSubjectName);
};

}  // namespace common
