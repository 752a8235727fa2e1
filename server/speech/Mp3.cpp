#include "server/speech/Mp3.h"

#include <lame/lame.h>

#include <memory>
#include <stdexcept>

namespace {

constexpr int KILOBITS_PER_SECOND = 48;
constexpr int QUICK = 7;  // of 0 to 9; at this rate the slower ones sound no better

using Encoder = std::unique_ptr<lame_global_flags, int (*)(lame_global_flags*)>;

Encoder newEncoder(int rate) {
  Encoder encoder(lame_init(), lame_close);
  lame_set_num_channels(encoder.get(), 1);
  lame_set_mode(encoder.get(), MONO);
  lame_set_in_samplerate(encoder.get(), rate);
  lame_set_out_samplerate(encoder.get(), rate);
  lame_set_brate(encoder.get(), KILOBITS_PER_SECOND);
  lame_set_quality(encoder.get(), QUICK);
  lame_set_write_id3tag_automatic(encoder.get(), 0);
  if (lame_init_params(encoder.get()) < 0) throw std::runtime_error("the sound can't be encoded");
  return encoder;
}

}  // namespace

std::string mp3File(const Samples& sound) {
  const Encoder encoder = newEncoder(sound.rate);
  const int count = static_cast<int>(sound.values.size());
  std::string file(static_cast<std::size_t>(count) * 2 + 16384, '\0');
  unsigned char* const start = reinterpret_cast<unsigned char*>(file.data());
  const int size = static_cast<int>(file.size());
  int written = lame_encode_buffer(encoder.get(), sound.values.data(), nullptr, count, start, size);
  if (written < 0) throw std::runtime_error("the sound can't be encoded");
  written += lame_encode_flush(encoder.get(), start + written, size - written);
  file.resize(static_cast<std::size_t>(written));
  // The first frame was left empty for the exact length, by which players skip the encoder's own silence.
  lame_get_lametag_frame(encoder.get(), start, file.size());
  return file;
}
