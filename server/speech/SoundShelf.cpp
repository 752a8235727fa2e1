#include "server/speech/SoundShelf.h"

#include "server/speech/Mp3.h"
#include "server/speech/Turn.h"
#include "server/state/Secret.h"

#include <unistd.h>
#include <fstream>
#include <iterator>

namespace {

// Sounds of an older way of speaking are not found again under their names.
constexpr const char* WAY_OF_SPEAKING = "8 ";

// Empty when there is no such file.
std::string readFile(const std::filesystem::path& file) {
  std::ifstream stream(file, std::ios::binary);
  return {std::istreambuf_iterator<char>(stream), {}};
}

}  // namespace

SoundShelf::SoundShelf(const std::filesystem::path& folder) : folder_(folder) {
  std::filesystem::create_directories(folder_);
}

std::string SoundShelf::sound(const std::string& text) {
  const std::string name = fingerprint(WAY_OF_SPEAKING + text).substr(0, 32) + ".mp3";
  const std::filesystem::path file = folder_ / name;
  if (std::string kept = readFile(file); !kept.empty()) return kept;
  std::unique_lock lock(mutex_);
  made_.wait(lock, [&] { return !inWork_.contains(name); });
  if (std::string kept = readFile(file); !kept.empty()) return kept;
  inWork_.insert(name);
  lock.unlock();
  const auto finish = [&](SoundShelf*) {
    const std::lock_guard done(mutex_);
    inWork_.erase(name);
    made_.notify_all();
  };
  const std::unique_ptr<SoundShelf, decltype(finish)> finished(this, finish);
  const std::string made = speak(text);
  keep(made, file);
  return made;
}

std::string SoundShelf::speak(const std::string& text) const {
  const Samples sound = voice_.speak(text);
  const Turn turn;
  return mp3File(sound);
}

// A sound that can't be kept is made again the next time.
void SoundShelf::keep(const std::string& sound, const std::filesystem::path& file) const {
  const std::string unfinished = file.string() + "." + std::to_string(getpid());
  std::ofstream stream(unfinished, std::ios::binary);
  stream << sound;
  stream.close();
  if (stream) std::filesystem::rename(unfinished, file);
}
