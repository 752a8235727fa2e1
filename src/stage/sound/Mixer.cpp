#include "stage/sound/Mixer.h"

#include "stage/sound/Sound.h"
#include "stage/time/Inbox.h"

namespace stage {

Mixer::Mixer(bool silent) : device_(silent) {
  Inbox::instance().watch([] {
    if (exists()) instance().hearEnds();
  });
}

Mixer::~Mixer() {
  for (const auto& channel : places_)
    if (channel) channel->stop();
}

Ref<SoundChannel> Mixer::play(Sound* sound, double start, int times, double volume) {
  const auto place = std::find(places_.begin(), places_.end(), nullptr);
  if (place == places_.end()) return nullptr;
  *place = make<SoundChannel>(sound, static_cast<int>(place - places_.begin()), start, times, volume);
  return *place;
}

void Mixer::free(int place) {
  device_.stop(place);
  places_[place] = nullptr;
}

void Mixer::hearEnds() {
  for (std::size_t place = 0; place < places_.size(); ++place) {
    const Ref<SoundChannel> channel = places_[place];
    if (!channel || !channel->playing()) continue;
    if (!channel->wanted()) {
      channel->stop();
    } else if (channel->ended()) {
      channel->stop();
      channel->dispatchEvent(Event(Event::SOUND_COMPLETE));
    }
  }
}

}  // namespace stage
