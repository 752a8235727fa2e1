/*
 * Decides which return key labels are accepted and which typed characters may be appended.
 */
#include "common/tools/consts/KeyboardConsts.h"

#include "common/tools/ArrayTool.h"

namespace common {

bool KeyboardConsts::isReturnLabelAllowed(std::string_view label) {
  constexpr std::array ACCEPTED = {RETURN_LABEL_CHECK, RETURN_LABEL_ENTER, RETURN_LABEL_LOGIN,
                                   RETURN_LABEL_MARK};
  return ArrayTool::checkForMatch(label, ACCEPTED);
}

bool KeyboardConsts::canCharacterBeAppended(std::string_view character) {
  constexpr std::string_view MARKS = "!@#$%^&*()-_+=,./;'[]<>?:\"{} ";
  // Rejects the empty text before character[0] is read, and a letter such as é, which takes two
  // bytes in UTF-8.
  if (character.size() != 1) return false;
  return stage::text::isPlainLetterOrDigit(character[0]) ||
         MARKS.find(character[0]) != std::string_view::npos;
}

}  // namespace common
