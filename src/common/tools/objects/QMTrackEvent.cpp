/*
 * Writes an event as one line of text, leaving out an empty label, a value that is zero or
 * not-a-number, and absent extra params.
 */
#include "common/tools/objects/QMTrackEvent.h"

namespace common {

std::string QMTrackEvent::toString() const {
  std::string text = "TrackEvent [category: " + category_ + ", action: " + action_;
  if (!label_.empty()) text += ", label: " + label_;
  if (value_ != 0 && !std::isnan(value_)) text += ", value: " + stage::numberText(value_);
  if (!extraParams_.isNone()) text += ", extra params: " + extraParams_.toText();
  return text + "]";
}

}  // namespace common
