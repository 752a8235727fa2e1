#include "common/tools/consts/SubjectConsts.h"

#include "common/tools/QMLogger.h"
#include "stage/values/Text.h"

namespace common {

namespace {

struct Translation {
  const char* from;
  const char* to;
};

constexpr Translation TO_APP[] = {
    {SubjectConsts::DEX_SPELLING, SubjectConsts::SPELLING},
    {SubjectConsts::DEX_STUDENT_SPELLING, SubjectConsts::SPELLING},
    {SubjectConsts::DEX_CUSTOM_SPELLING, SubjectConsts::CUSTOM_SPELLING},
    {SubjectConsts::DEX_PREREADING_01, SubjectConsts::PREREADING},
    {SubjectConsts::DEX_PREREADING_02, SubjectConsts::PREREADING},
    {SubjectConsts::DEX_READING, SubjectConsts::READING},
    {SubjectConsts::DEX_PHONICS, SubjectConsts::PHONICS},
    {SubjectConsts::DEX_GLIMMERLEX, SubjectConsts::GLIMMERLEX},
    {SubjectConsts::DEX_BOOKS, SubjectConsts::BOOKS},
    {SubjectConsts::DEX_COMPRE, SubjectConsts::COMPRE},
    {SubjectConsts::DEX_GRAMMAR, SubjectConsts::GRAMMAR},
    {SubjectConsts::DEX_WRITING, SubjectConsts::WRITING},
    {SubjectConsts::DEX_COMPRE_QUARTZ, SubjectConsts::COMPRE_QUARTZ},
    {SubjectConsts::DEX_GRAMMAR_QUARTZ, SubjectConsts::GRAMMAR_QUARTZ},
    {SubjectConsts::DEX_WRITING_QUARTZ, SubjectConsts::WRITING_QUARTZ},
};

constexpr Translation TO_SERVER[] = {
    {SubjectConsts::SPELLING, SubjectConsts::DEX_SPELLING},
    {SubjectConsts::CUSTOM_SPELLING, SubjectConsts::DEX_CUSTOM_SPELLING},
    {SubjectConsts::PREREADING, SubjectConsts::DEX_PREREADING_02},
    {SubjectConsts::READING, SubjectConsts::DEX_READING},
    {SubjectConsts::PHONICS, SubjectConsts::DEX_PHONICS},
    {SubjectConsts::GLIMMERLEX, SubjectConsts::DEX_GLIMMERLEX},
    {SubjectConsts::BOOKS, SubjectConsts::DEX_BOOKS},
    {SubjectConsts::COMPRE, SubjectConsts::DEX_COMPRE},
    {SubjectConsts::GRAMMAR, SubjectConsts::DEX_GRAMMAR},
    {SubjectConsts::WRITING, SubjectConsts::DEX_WRITING},
    {SubjectConsts::COMPRE_QUARTZ, SubjectConsts::DEX_COMPRE_QUARTZ},
    {SubjectConsts::GRAMMAR_QUARTZ, SubjectConsts::DEX_GRAMMAR_QUARTZ},
    {SubjectConsts::WRITING_QUARTZ, SubjectConsts::DEX_WRITING_QUARTZ},
};

template <std::size_t SIZE>
std::string translate(const Translation (&table)[SIZE], std::string_view name, std::string_view asGiven) {
  for (const Translation& row : table)
    if (row.from == name) return row.to;
  QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", asGiven}});
  return "";
}

}  // namespace

std::string SubjectConsts::translateFromServerSubjectNameToAppSubjectName(
    std::string_view serverSubjectName) {
  return translate(TO_APP, stage::text::lowerCase(serverSubjectName), serverSubjectName);
}

std::string SubjectConsts::translateFromAppSubjectNameToServerSubjectName(std::string_view flashSubjectName) {
  return translate(TO_SERVER, flashSubjectName, flashSubjectName);
}

}  // namespace common
