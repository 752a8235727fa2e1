/*
 * Empties and logs the shop's record of an item. dispose() calls clear() once; price and flags
 * keep their values after that, while the picture names shrink to "/_thumb" and "-_thumb".
 */
#include "common/tools/objects/AvatarThumbItemObject.h"

#include "common/tools/BooleanTool.h"

namespace common {

void AvatarThumbItemObject::clear() {
  // The base empties type and name, which this override would otherwise leave filled.
  AvatarItemObject::clear();
  title_.clear();
  description_.clear();
}

void AvatarThumbItemObject::logMe() const {
  QMLogger::bigBreak();
  QMLogger::debug("itemType:       " + itemType_);
  QMLogger::debug("itemName:       " + itemName_);
  QMLogger::debug("thumbSwfUrl:    " + thumbSWFURL());
  QMLogger::debug("thumbSWFKey:    " + thumbSWFKey());
  QMLogger::debug("price:          " + stage::numberText(price_));
  QMLogger::debug("title:          " + title_);
  QMLogger::debug("description:    " + description_);
  QMLogger::debug(std::string("isUnlocked:     ") + BooleanTool::toTrueFalseString(isUnlocked_));
  QMLogger::debug(std::string("isPurchased:    ") + BooleanTool::toTrueFalseString(isPurchased_));
}

}  // namespace common
