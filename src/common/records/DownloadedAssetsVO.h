#pragma once

#include <map>

#include "common/tools/Singleton.h"
#include "stage/library/Clip.h"
#include "stage/sound/Sound.h"

namespace common {

// The downloaded sounds and movies that the present module has in memory. Keys are the same when their normal
// forms are (see StringTool).
class DownloadedAssetsVO : public Singleton<DownloadedAssetsVO> {
 public:
  explicit DownloadedAssetsVO(Token) {}

  // Of two under one key the first stays.
  void addSoundObject(std::string_view key, const stage::Ref<stage::Sound>& sound);
  void addSwfObject(std::string_view key, const stage::Ref<stage::Clip>& swf);
  // None when there is none.
  stage::Ref<stage::Sound> retrieveSound(std::string_view key) const;
  stage::Ref<stage::Clip> retrieveSwf(std::string_view key) const;

  void deleteSoundObject(std::string_view key);
  void deleteSwf(std::string_view key);
  void resetVO();

 private:
  std::map<std::string, stage::Ref<stage::Sound>> soundAssetsDict_;
  std::map<std::string, stage::Ref<stage::Clip>> swfAssetsDict_;
};

}  // namespace common
