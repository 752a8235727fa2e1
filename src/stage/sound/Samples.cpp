#include "stage/sound/Samples.h"

#include <SDL_audio.h>
#include <SDL_error.h>
#include <sndfile.h>

#include <cstring>
#include <stdexcept>
#include <string>

namespace stage {

namespace {

constexpr sf_count_t FRAMES_AT_ONCE = 4096;
constexpr int LOWEST_RATE = 4000;
constexpr int HIGHEST_RATE = 48000;
constexpr std::size_t LONGEST_SECONDS = 600;

// The file in memory as the sound library reads it.
struct Source {
  std::string_view bytes;
  sf_count_t place = 0;

  static sf_count_t size(void* source) { return static_cast<sf_count_t>(of(source).bytes.size()); }
  static sf_count_t tell(void* source) { return of(source).place; }
  static sf_count_t write(const void*, sf_count_t, void*) { return 0; }
  static sf_count_t seek(sf_count_t offset, int from, void* source) {
    const sf_count_t start = from == SEEK_CUR ? tell(source) : from == SEEK_END ? size(source) : 0;
    return of(source).place = std::clamp<sf_count_t>(start + offset, 0, size(source));
  }
  static sf_count_t read(void* target, sf_count_t count, void* source) {
    const sf_count_t taken = std::clamp<sf_count_t>(size(source) - tell(source), 0, count);
    std::memcpy(target, of(source).bytes.data() + tell(source), static_cast<std::size_t>(taken));
    of(source).place += taken;
    return taken;
  }
  static Source& of(void* source) { return *static_cast<Source*>(source); }
};

// The two kinds by which sounds travel; the sound library knows many more that nobody sends.
bool isSoundFile(std::string_view file) {
  const bool frameOfMp3 = file.size() > 1 && file[0] == '\xFF' && (file[1] & 0xE0) == 0xE0;
  return frameOfMp3 || file.starts_with("ID3") || file.starts_with("RIFF");
}

std::vector<float> decoded(SNDFILE* file, const SF_INFO& info) {
  const auto channels = static_cast<std::size_t>(info.channels);
  const std::size_t most = LONGEST_SECONDS * info.samplerate * channels;
  std::vector<float> values;
  while (true) {
    const std::size_t before = values.size();
    values.resize(before + FRAMES_AT_ONCE * channels);
    const auto frames = std::max<sf_count_t>(0, sf_readf_float(file, values.data() + before, FRAMES_AT_ONCE));
    values.resize(before + static_cast<std::size_t>(frames) * channels);
    if (frames == 0) return values;
    if (values.size() > most) throw std::runtime_error("sound is too long");
  }
}

// To the rate, form and number of channels that Samples have.
std::vector<std::int16_t> converted(const std::vector<float>& values, const SF_INFO& info) {
  SDL_AudioCVT conversion{};
  if (SDL_BuildAudioCVT(&conversion, AUDIO_F32SYS, static_cast<Uint8>(info.channels), info.samplerate,
                        AUDIO_S16SYS, 2, Samples::RATE) < 0)
    throw std::runtime_error(SDL_GetError());
  const std::size_t size = values.size() * sizeof(float);
  std::vector<Uint8> bytes(size * static_cast<std::size_t>(conversion.len_mult));
  std::memcpy(bytes.data(), values.data(), size);
  conversion.buf = bytes.data();
  conversion.len = static_cast<int>(size);
  conversion.len_cvt = conversion.len;
  if (conversion.needed && SDL_ConvertAudio(&conversion) < 0) throw std::runtime_error(SDL_GetError());
  std::vector<std::int16_t> result(static_cast<std::size_t>(conversion.len_cvt) / sizeof(std::int16_t));
  std::memcpy(result.data(), bytes.data(), result.size() * sizeof(std::int16_t));
  return result;
}

}  // namespace

std::shared_ptr<const Samples> Samples::read(std::string_view file) {
  if (!isSoundFile(file)) throw std::runtime_error("no sound file");
  Source source{file};
  SF_VIRTUAL_IO access{Source::size, Source::seek, Source::read, Source::write, Source::tell};
  SF_INFO info{};
  const std::unique_ptr<SNDFILE, decltype(&sf_close)> opened(
      sf_open_virtual(&access, SFM_READ, &info, &source), sf_close);
  if (!opened) throw std::runtime_error(std::string("damaged sound: ") + sf_strerror(nullptr));
  if (info.samplerate < LOWEST_RATE || info.samplerate > HIGHEST_RATE || info.channels > 2)
    throw std::runtime_error("sound of an unusual form");

  const std::vector<float> values = decoded(opened.get(), info);
  if (values.empty()) throw std::runtime_error("damaged sound: nothing in it");
  auto samples = std::make_shared<Samples>();
  samples->values = converted(values, info);
  return samples;
}

std::shared_ptr<const Samples> Samples::silence(double milliseconds) {
  auto samples = std::make_shared<Samples>();
  samples->values.resize(2 * static_cast<std::size_t>(std::lround(milliseconds * RATE / 1000)));
  return samples;
}

}  // namespace stage
