#include "common/specialmodel/DownloadedAssetsVO.h"

#include "common/tools/StringTool.h"

namespace common {

std::string DownloadedAssetsVO::cleanKey(std::string_view key) {
  return StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(key);
}

stage::Ref<stage::Sound> DownloadedAssetsVO::retrieveSound(std::string_view key) const {
  const QMSoundObject* object = find(soundAssetsDict_, key);
  return object ? object->sound : nullptr;
}

stage::Ref<stage::Clip> DownloadedAssetsVO::retrieveSwf(std::string_view key) const {
  const QMSwfObject* object = find(swfAssetsDict_, key);
  return object ? object->swf : nullptr;
}

void DownloadedAssetsVO::resetVO() {
  deleteAllSoundObjects();
  deleteAllSwfObjects();
}

}  // namespace common
