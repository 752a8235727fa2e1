/*
 * Puts popup texts together around a shortened file name. Nothing is stored, so a text changes as
 * soon as another address is set, and comparing a popup with it works only while the address stays
 * the same.
 */
#include "common/records/ErrorVO.h"

#include "common/tools/StringTool.h"
#include "common/tools/URLTrimmer.h"
#include "common/tools/consts/PopupConsts.h"
#include "stage/values/Text.h"

namespace common {

namespace {

constexpr int LONGEST_NAME = 18;

}  // namespace

std::string ErrorVO::missingFilePopupMsg() const { return PopupConsts::MISSING_FILE_ERROR + shortErrorURL(); }

std::string ErrorVO::blockedFilePopupMsg() const {
  return PopupConsts::BLOCKED_FILE_ERROR_PART1 + shortErrorURL() + PopupConsts::BLOCKED_FILE_ERROR_PART2;
}

std::string ErrorVO::corruptLocalFilePopupMsg() const {
  return PopupConsts::CORRUPT_LOCAL_FILE_ERROR_PART_1 + shortErrorURL() +
         PopupConsts::CORRUPT_LOCAL_FILE_ERROR_PART_2;
}

std::string ErrorVO::shortErrorURL() const {
  if (stage::text::isBlank(shortErrorURL_)) return {};
  // A name of 18 characters stays whole; one of 19 is trimmed as an address first and then cut to
  // the limit.
  if (stage::text::length(shortErrorURL_) <= LONGEST_NAME) return shortErrorURL_;
  return StringTool::truncateWord(URLTrimmer::trimURL(shortErrorURL_, 1), LONGEST_NAME);
}

}  // namespace common
