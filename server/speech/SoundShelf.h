#pragma once

#include "server/speech/Voice.h"

#include <condition_variable>
#include <filesystem>
#include <mutex>
#include <set>
#include <string>

// Spoken texts as MP3 files: each is made when it is first asked for and kept in a folder.
class SoundShelf {
 public:
  explicit SoundShelf(const std::filesystem::path& folder);

  std::string sound(const std::string& text);

 private:
  std::string speak(const std::string& text) const;
  void keep(const std::string& sound, const std::filesystem::path& file) const;

  std::filesystem::path folder_;
  Voice voice_;
  std::mutex mutex_;
  std::condition_variable made_;
  std::set<std::string> inWork_;  // names of sounds that are being made for another request
};
