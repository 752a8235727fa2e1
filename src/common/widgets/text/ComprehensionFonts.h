#pragma once

namespace common {

// Registers the faces of extracts and questions.
struct ComprehensionFonts {
  // The face of questions and answers. It has a regular cut, so that bold words stand out.
  static constexpr const char* QUESTIONS = "cffQuestions";
  // The face of handwritten texts, which only extracts name.
  static constexpr const char* HANDWRITING = "cffHandwriting";

  ComprehensionFonts();
};

}  // namespace common
