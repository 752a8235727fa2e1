#pragma once

#include "common/widgets/pictures/AnimatedSpriteComponent.h"

namespace tasks {

// The badge of a subject.
class TMSubjectFlagComponent : public common::AnimatedSpriteComponent {
 public:
  static constexpr const char* SUBJECT_FLAG = "SubjectFlag";

  static constexpr int PREREADING_FRAME = 0;
  static constexpr int PHONICS_FRAME = 1;
  static constexpr int GLIMMERLEX_FRAME = 2;
  static constexpr int READING_FRAME = 3;
  static constexpr int SPELLING_FRAME = 4;
  static constexpr int COMPRE_FRAME = 5;
  static constexpr int GRAMMAR_FRAME = 6;
  static constexpr int WRITING_FRAME = 7;

  // What is called comprehension may stand below grammar or writing in the learning menu, and is then that.
  void setupSubjectFlagComponent(common::SpriteRipper* spriteRipper, const std::string& subject,
                                 const std::string& location);

  // -1, with a report, for an unknown subject.
  static int getSubjectFrameBySubjectName(const std::string& subject);

 protected:
  void defaultStateFunc() override {}
};

}  // namespace tasks
