#include "common/tools/TrophyAssignmentTool.h"

#include "common/tools/QMLogger.h"

namespace common {

namespace {

using Tool = TrophyAssignmentTool;

struct Trophy {
  const char* name;
  int frame;
  int gem;
  const char* voice;
};

constexpr Trophy TROPHIES[] = {
    {Tool::TROPHY_GOLD_AWARD, Tool::TROPHY_GOLD_FRAME, Tool::TROPHY_GOLD_GEM_NUM, "feedback-gold-trophy"},
    {Tool::TROPHY_SILVER_AWARD, Tool::TROPHY_SILVER_FRAME, Tool::TROPHY_SILVER_GEM_NUM,
     "feedback-silver-trophy"},
    {Tool::TROPHY_BRONZE_AWARD, Tool::TROPHY_BRONZE_FRAME, Tool::TROPHY_BRONZE_GEM_NUM,
     "feedback-bronze-trophy"},
    {Tool::TROPHY_NO_AWARD, Tool::TROPHY_NO_AWARD_FRAME, Tool::TROPHY_NO_AWARD_GEM_NUM,
     "feedback-good-effort-trophy"},
    {Tool::TROPHY_NOT_ATTEMPTED, Tool::TROPHY_NOT_ATTEMPTED_FRAME, 0, nullptr},
};

const Trophy* findByName(std::string_view name) {
  for (const Trophy& trophy : TROPHIES)
    if (trophy.name == name) return &trophy;
  QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"trophyName", name}});
  return nullptr;
}

}  // namespace

const char* TrophyAssignmentTool::getTrophyName(double accuracy, double passRate) {
  if (passRate == -1) {
    QMLogger::error(QMError("PassRate has not been set!"));
    return TROPHY_NOT_ATTEMPTED;
  }
  const double gold = stage::toInteger(passRate);
  if (accuracy >= gold) return TROPHY_GOLD_AWARD;
  if (accuracy >= gold * 0.75) return TROPHY_SILVER_AWARD;
  if (accuracy >= gold * 0.5) return TROPHY_BRONZE_AWARD;
  return accuracy == DEFAULT_NOT_ATTEMPTED_SCORE ? TROPHY_NOT_ATTEMPTED : TROPHY_NO_AWARD;
}

int TrophyAssignmentTool::getTrophyFrame(double accuracy, double passRate) {
  return getTrophyFrameByTrophyName(getTrophyName(accuracy, passRate));
}

int TrophyAssignmentTool::getTrophyFrameByTrophyName(std::string_view trophyName) {
  const Trophy* trophy = findByName(trophyName);
  return trophy ? trophy->frame : TROPHY_NOT_ATTEMPTED_FRAME;
}

const char* TrophyAssignmentTool::getTrophyNameByGemNumber(int gem) {
  for (const Trophy& trophy : TROPHIES)
    if (trophy.gem == gem && gem != 0) return trophy.name;
  QMLogger::error(QMError(QMError::SWITCH_NOT_FOUND), stage::Record{{"gem", gem}});
  return nullptr;
}

const char* TrophyAssignmentTool::getTrophyVocalFileNameByTrophyName(std::string_view trophyName) {
  const Trophy* trophy = findByName(trophyName);
  return trophy ? trophy->voice : nullptr;
}

}  // namespace common
