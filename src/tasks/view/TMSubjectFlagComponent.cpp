/*
 * Shows the frame of the flag art that belongs to a subject. The subject is first adjusted by its
 * location, then looked up in a table that gives the frame number.
 */
#include "tasks/view/TMSubjectFlagComponent.h"

#include "common/tools/QMLogger.h"
#include "common/tools/consts/SubjectConsts.h"

namespace tasks {

using common::SubjectConsts;

namespace {

struct Flag {
  const char* subject;
  int frame;
};

// Subjects may share a frame, as both spelling ones do. The search takes the first match, and a
// subject without a row here is reported as unknown.
constexpr Flag FLAGS[] = {
    {SubjectConsts::PREREADING, TMSubjectFlagComponent::PREREADING_FRAME},
    {SubjectConsts::PHONICS, TMSubjectFlagComponent::PHONICS_FRAME},
    {SubjectConsts::GLIMMERLEX, TMSubjectFlagComponent::GLIMMERLEX_FRAME},
    {SubjectConsts::READING, TMSubjectFlagComponent::READING_FRAME},
    {SubjectConsts::SPELLING, TMSubjectFlagComponent::SPELLING_FRAME},
    {SubjectConsts::CUSTOM_SPELLING, TMSubjectFlagComponent::SPELLING_FRAME},
    {SubjectConsts::COMPRE, TMSubjectFlagComponent::COMPRE_FRAME},
    {SubjectConsts::COMPRE_QUARTZ, TMSubjectFlagComponent::COMPRE_FRAME},
    {SubjectConsts::GRAMMAR, TMSubjectFlagComponent::GRAMMAR_FRAME},
    {SubjectConsts::GRAMMAR_QUARTZ, TMSubjectFlagComponent::GRAMMAR_FRAME},
    {SubjectConsts::WRITING, TMSubjectFlagComponent::WRITING_FRAME},
    {SubjectConsts::WRITING_QUARTZ, TMSubjectFlagComponent::WRITING_FRAME},
};

std::string subjectAt(const std::string& subject, const std::string& location) {
  // Only this subject can change its badge; COMPRE keeps its own whatever the location says.
  if (subject != SubjectConsts::COMPRE_QUARTZ) return subject;
  // The text before the first comma decides. Without a comma, find gives npos and substr takes the
  // whole location. If that text is GRAMMAR, the flag shows frame 6 instead of 5.
  const std::string shelf = location.substr(0, location.find(','));
  return shelf == SubjectConsts::GRAMMAR || shelf == SubjectConsts::WRITING ? shelf : subject;
}

}  // namespace

void TMSubjectFlagComponent::setupSubjectFlagComponent(common::SpriteRipper* spriteRipper,
                                                       const std::string& subject,
                                                       const std::string& location) {
  setupAnimatedSpriteComponent(spriteRipper, SUBJECT_FLAG);
  overrideCurAnimFrame(getSubjectFrameBySubjectName(subjectAt(subject, location)));
}

int TMSubjectFlagComponent::getSubjectFrameBySubjectName(const std::string& subject) {
  // The subject is a std::string, so this compares the characters and not the pointers.
  for (const Flag& flag : FLAGS)
    if (subject == flag.subject) return flag.frame;
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", subject}});
  return -1;
}

}  // namespace tasks
