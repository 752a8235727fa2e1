#include "stage/sound/Sound.h"

#include "stage/sound/Mixer.h"

namespace stage {

Ref<SoundChannel> Sound::play(double start, int times, double volume) {
  return Mixer::instance().play(this, start, times, volume);
}

}  // namespace stage
