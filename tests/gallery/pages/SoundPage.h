#pragma once

#include "gallery/Page.h"
#include "stage/input/PointerEvent.h"
#include "stage/sound/Sound.h"

namespace gallery {

// Sounds of the art; a click plays one, and its bar follows the sound's own clock, also without a sound
// device.
class SoundPage : public Page {
 protected:
  void created() override {
    write("click to play", {60, 50});
    for (const char* name :
         {"SFX_ButtonClick", "SFX_PopupAlert", "SFX_PopupError", "SFX_PopupSuccess", "Waves1", "Wind"})
      add(name);
    addEventListener(stage::Event::ENTER_FRAME, this, &SoundPage::onFrame);
  }

 private:
  struct Row {
    stage::Ref<stage::Sound> sound;
    stage::Ref<stage::SoundChannel> channel;
    stage::Ref<stage::Container> bar;
    stage::Ref<stage::TextLine> ends;
    int count = 0;
  };

  void add(const char* name) {
    const auto art = stage::Library::instance().find(name);
    if (!art) return;
    const std::size_t number = rows_.size();
    const double y = 80 + 95.0 * static_cast<double>(number);
    auto button = stage::make<stage::Container>();
    button->setName(name);
    button->setHandCursor(true);
    button->graphics().fillRounded({0, 0, 700, 70}, 30, 30, 0x4FA9D8);
    button->setPlace(60, y);
    addChild(button);
    auto bar = stage::make<stage::Container>();
    bar->graphics().fillRectangle({0, 0, 660, 8}, 0xFFFFFF);
    bar->setPlace(80, y + 50);
    bar->setTakesInput(false);
    addChild(bar);
    write(name, {80, y + 32}, 20, 0xFFFFFF);
    rows_.push_back({art->makeSound(), nullptr, bar, write("", {780, y + 42}, 20)});
    button->addEventListener(stage::PointerEvent::CLICK, this, [this, number] { play(number); });
    play(number);
  }

  void play(std::size_t number) {
    Row& row = rows_[number];
    row.channel = row.sound->play();
    if (!row.channel) return;
    row.channel->bindTo(this);
    row.channel->addEventListener(stage::Event::SOUND_COMPLETE, this, [this, number] {
      rows_[number].ends->setText("ends heard: " + std::to_string(++rows_[number].count));
    });
  }

  void onFrame() {
    for (const Row& row : rows_)
      if (row.channel) row.bar->setScaleX(row.channel->position() / row.sound->length());
  }

  std::vector<Row> rows_;
};

}  // namespace gallery
