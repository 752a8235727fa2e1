#pragma once

#include "stage/Runtime.h"
#include "stage/display/Container.h"

namespace stage {

// A stage with boxes on it, and a diary of what they hear.
class InputTest : public testing::Test {
 protected:
  Ref<Container> box(Container* parent, std::string_view name, const Rectangle& area) {
    auto made = make<Container>();
    made->setName(name);
    made->setPlace(area.x, area.y);
    made->graphics().fillRectangle({0, 0, area.width, area.height}, 0xFFFFFF);
    parent->addChild(made);
    return made;
  }

  // Writes down each event as "type target", with "@listener" when somebody else hears it.
  void note(Container* listener, std::initializer_list<std::string_view> types) {
    for (std::string_view type : types)
      listener->addEventListener(type, &stage, [this](Event& event) {
        const auto* target = dynamic_cast<DisplayObject*>(event.target());
        diary.push_back(event.type() + " " + target->name());
      });
  }

  std::vector<std::string> read() { return std::exchange(diary, {}); }

  Runtime runtime{StartOptions::driven()};
  Stage& stage = runtime.stage();
  Pointer& pointer = Pointer::instance();
  Touches& touches = Touches::instance();
  std::vector<std::string> diary;
};

}  // namespace stage
