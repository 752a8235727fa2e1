/*
 * Logs the item with its picture's names: "faces" and "pleasant" give faces/pleasant and
 * faces-pleasant_main.
 */
#include "common/tools/objects/AvatarMainItemObject.h"

namespace common {

void AvatarMainItemObject::logMe() const {
  QMLogger::bigBreak();
  QMLogger::debug("itemType:       " + itemType_);
  QMLogger::debug("itemName:       " + itemName_);
  QMLogger::debug("mainSwfUrl:     " + mainSWFURL());
  QMLogger::debug("mainSWFKey:     " + mainSWFKey());
}

}  // namespace common
