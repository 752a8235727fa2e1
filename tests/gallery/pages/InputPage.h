#pragma once

#include "gallery/Page.h"
#include "stage/input/Drag.h"
#include "stage/input/KeyboardEvent.h"
#include "stage/input/PanGesture.h"
#include "stage/input/PointerEvent.h"
#include "stage/input/SwipeGesture.h"
#include "stage/input/TapGesture.h"
#include "stage/values/Utf8.h"

namespace gallery {

// A button with its three looks, things to drag, an area for gestures, and a diary of what was heard.
class InputPage : public Page {
 protected:
  void created() override {
    addButton();
    addDraggable("free", {60, 250}, {});
    addDraggable("held", {60, 390}, stage::Rectangle{60, 390, 300, 0});
    graphics().line({60, 430}, {440, 430}, 2, 0xB0B8C4);
    addGestures();
    graphics().fillRounded({860, 30, 390, 640}, 20, 20, 0xFFFFFF);
    for (int i = 0; i < 22; ++i) lines_.push_back(write("", {880, 62 + 28.0 * i}, 16));
    addEventListener(stage::Event::ADDED_TO_STAGE, this, [this] {
      stage()->addEventListener(stage::KeyboardEvent::KEY_DOWN, this, &InputPage::onKey);
      stage()->addEventListener(stage::PointerEvent::RELEASE, this, &InputPage::drop);
    });
  }

 private:
  void addButton() {
    write("a button", {60, 50});
    const auto button = place("LoginMenuPopup.LoginButton", {60, 70});
    if (!button) return;
    button->setName("button");
    button->setHandCursor(true);
    const std::pair<std::string_view, int> looks[] = {{stage::PointerEvent::ENTER, 2},
                                                      {stage::PointerEvent::LEAVE, 1},
                                                      {stage::PointerEvent::PRESS, 3},
                                                      {stage::PointerEvent::RELEASE, 2}};
    for (const auto& [type, frame] : looks)
      button->addEventListener(type, this, [clip = button.get(), frame = frame] { clip->goToFrame(frame); });
    button->addEventListener(stage::PointerEvent::CLICK, this, [this] { note("click on the button"); });
  }

  void addDraggable(const std::string& name, stage::Point at, const std::optional<stage::Rectangle>& within) {
    auto box = stage::make<stage::Container>();
    box->setName(name);
    box->setHandCursor(true);
    box->graphics().fillRounded({0, 0, 80, 80}, 20, 20, 0x4FA9D8);
    box->setPlace(at.x, at.y);
    addChild(box);
    write("drag me, " + name, {at.x, at.y - 10});
    box->addEventListener(stage::PointerEvent::PRESS, this,
                          [box = box.get(), within] { stage::Drag::instance().start(box, within); });
  }

  // The release may come anywhere, when the object could not follow.
  void drop() {
    stage::Drag& drag = stage::Drag::instance();
    if (drag.object()) note("dropped " + drag.object()->name());
    drag.stop();
  }

  void addGestures() {
    write("tap, pan up and down, swipe across", {480, 50});
    area_->setName("gestures");
    area_->graphics().fillRounded({0, 0, 340, 560}, 30, 30, 0xE6DCC4);
    area_->setPlace(480, 70);
    addChild(area_);
    const std::pair<stage::Gesture*, std::string> gestures[] = {
        {tap_, "tap"}, {pan_, "pan"}, {swipe_, "swipe"}};
    for (const auto& [gesture, name] : gestures)
      gesture->addEventListener(
          stage::GestureEvent::RECOGNISED, this, [this, name = name](stage::Event& event) {
            const stage::Point offset = dynamic_cast<stage::GestureEvent&>(event).offset();
            note(name + " " + std::to_string(std::lround(offset.x)) + ", " +
                 std::to_string(std::lround(offset.y)));
          });
  }

  void onKey(stage::Event& event) {
    const auto& key = dynamic_cast<stage::KeyboardEvent&>(event);
    std::string text = "key " + std::to_string(key.keyCode());
    if (key.character() >= ' ') stage::utf8::append(text += "  types ", key.character());
    note(text);
  }

  void note(const std::string& text) {
    for (std::size_t i = lines_.size() - 1; i > 0; --i) lines_[i]->setText(lines_[i - 1]->text());
    lines_[0]->setText(text);
  }

  std::vector<stage::Ref<stage::TextLine>> lines_;
  stage::Ref<stage::Container> area_ = stage::make<stage::Container>();
  stage::Ref<stage::TapGesture> tap_ = stage::make<stage::TapGesture>(area_.get());
  stage::Ref<stage::PanGesture> pan_ = stage::make<stage::PanGesture>(area_.get(), stage::Gesture::VERTICAL);
  stage::Ref<stage::SwipeGesture> swipe_ =
      stage::make<stage::SwipeGesture>(area_.get(), stage::Gesture::HORIZONTAL);
};

}  // namespace gallery
