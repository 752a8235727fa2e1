/*
 * Builds addresses from a host, a fixed folder and an encoded file name.
 */
#include "common/tools/consts/QMRequestConsts.h"

#include "common/tools/objects/FileAsset.h"
#include "stage/values/Encoding.h"

namespace common {

std::string QMRequestConsts::QM_URL_MONITOR_TEST() {
  return URL_MONITOR_TEST_HOST + "/support2/global/1point7/" + segment(stage::Value(URL_MONITOR_TEST_FILE));
}

std::string QMRequestConsts::getAVATAR_MAIN_ASSET(const std::string& itemTypeAndName) {
  // Checked on the raw text, before encoding; a refused path gives an empty address, which callers
  // must expect.
  if (!FileAsset::isSafePath(itemTypeAndName)) return "";
  return QM_CURRENT_ASSET_BUCKET + "/support2/global/1point5/avatar/" +
         stage::encoding::pathEncoded(itemTypeAndName) + ".swf";
}

std::string QMRequestConsts::segment(const stage::Value& given) {
  return stage::encoding::percentEncoded(given.toText());
}

}  // namespace common
