/*
 * Keeps sounds and movies in two maps that are filled, read and emptied independently. Every key
 * passes through cleanKey() on its way in, on lookup and on deletion, so callers may spell it with
 * other capitals or outer punctuation.
 */
#include "common/records/DownloadedAssetsVO.h"

#include "common/tools/StringTool.h"

namespace common {

namespace {

std::string cleanKey(std::string_view key) {
  return StringTool::convertToLowerCaseAndRemovePunctuationFromStartAndEnd(key);
}

template <class T>
T find(const std::map<std::string, T>& dictionary, std::string_view key) {
  // Looks up without operator[], which would add an empty entry for each miss.
  const auto found = dictionary.find(cleanKey(key));
  return found == dictionary.end() ? nullptr : found->second;
}

}  // namespace

void DownloadedAssetsVO::addSoundObject(std::string_view key, const stage::Ref<stage::Sound>& sound) {
  // With try_emplace a second sound under the same cleaned key is dropped; to replace one, delete
  // it first.
  soundAssetsDict_.try_emplace(cleanKey(key), sound);
}

void DownloadedAssetsVO::addSwfObject(std::string_view key, const stage::Ref<stage::Clip>& swf) {
  swfAssetsDict_.try_emplace(cleanKey(key), swf);
}

stage::Ref<stage::Sound> DownloadedAssetsVO::retrieveSound(std::string_view key) const {
  return find(soundAssetsDict_, key);
}

stage::Ref<stage::Clip> DownloadedAssetsVO::retrieveSwf(std::string_view key) const {
  return find(swfAssetsDict_, key);
}

void DownloadedAssetsVO::deleteSoundObject(std::string_view key) { soundAssetsDict_.erase(cleanKey(key)); }
void DownloadedAssetsVO::deleteSwf(std::string_view key) { swfAssetsDict_.erase(cleanKey(key)); }

void DownloadedAssetsVO::resetVO() {
  soundAssetsDict_.clear();
  swfAssetsDict_.clear();
}

}  // namespace common
