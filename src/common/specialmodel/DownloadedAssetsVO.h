#pragma once

#include <map>

#include "common/objects/QMSoundObject.h"
#include "common/objects/QMSwfObject.h"
#include "common/tools/Singleton.h"

namespace common {

// The downloaded sounds and movies that the present module has in memory. Keys are the same when their normal forms
// are (see StringTool); of two things under one key the first stays.
class DownloadedAssetsVO : public Singleton<DownloadedAssetsVO> {
 public:
  explicit DownloadedAssetsVO(Token) {}

  void addSoundObject(const stage::Ref<QMSoundObject>& soundObject) { add(soundAssetsDict_, soundObject); }
  void addSwfObject(const stage::Ref<QMSwfObject>& swfObject) { add(swfAssetsDict_, swfObject); }
  // None when there is none.
  stage::Ref<stage::Sound> retrieveSound(std::string_view key) const;
  stage::Ref<stage::Clip> retrieveSwf(std::string_view key) const;

  void deleteSoundObject(std::string_view key) { remove(soundAssetsDict_, key); }
  void deleteSwf(std::string_view key) { remove(swfAssetsDict_, key); }
  void deleteAllSoundObjects() { removeAll(soundAssetsDict_); }
  void deleteAllSwfObjects() { removeAll(swfAssetsDict_); }
  void resetVO();

 private:
  template <class T>
  using Dictionary = std::map<std::string, stage::Ref<T>, std::less<>>;

  static std::string cleanKey(std::string_view key);
  template <class T>
  static void add(Dictionary<T>& dictionary, const stage::Ref<T>& object) {
    dictionary.try_emplace(cleanKey(object->key), object);
  }
  template <class T>
  static T* find(const Dictionary<T>& dictionary, std::string_view key) {
    const auto found = dictionary.find(cleanKey(key));
    return found == dictionary.end() ? nullptr : found->second.get();
  }
  template <class T>
  static void remove(Dictionary<T>& dictionary, std::string_view key) {
    if (T* object = find(dictionary, key)) object->dispose();
    dictionary.erase(cleanKey(key));
  }
  template <class T>
  static void removeAll(Dictionary<T>& dictionary) {
    for (const auto& [key, object] : dictionary) object->dispose();
    dictionary.clear();
  }

  Dictionary<QMSoundObject> soundAssetsDict_;
  Dictionary<QMSwfObject> swfAssetsDict_;
};

}  // namespace common
