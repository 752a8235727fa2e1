#pragma once

#include "common/RunningApp.h"
#include "common/questions/QuestionTaskBase.h"
#include "common/questions/TaskPictures.h"
#include "common/records/questions/QuestionData.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "common/widgets/text/Lines.h"

namespace common {

// A widget on the stage, played by the pointer. It keeps what the widget reports.
class TaskTest : public RunningApp {
 protected:
  explicit TaskTest(int stageWidth = 1280) : RunningApp(stageWidth, 768) {
    ComprehensionFonts();
    TaskPictures::rip(ripper);
  }

  template <class Task>
  void show(const stage::Ref<Task>& task) {
    runtime.stage().addChild(task);
    task->enableMe();
    for (const char* name : {QuestionTaskBase::READY_FOR_MARKING, QuestionTaskBase::POPUP_TASK_COMPLETE})
      task->addEventListener(name, task.get(), [this](stage::Event& event) {
        bodies.push_back(dynamic_cast<CustomEvent&>(event).eventBody());
      });
  }
  // A finger slips a little.
  void tap(const stage::DisplayObject& object, stage::Point place = {10, 10}) {
    runtime.input().pointer.move(object.toStage(place));
    runtime.input().pointer.press();
    runtime.input().pointer.move(object.toStage({place.x + 6, place.y + 3}));
    runtime.input().pointer.release();
    runtime.pass(50);
  }
  // As small fingers do, at once and in the same place.
  void tapAgain() {
    runtime.input().pointer.press();
    runtime.input().pointer.release();
    runtime.pass(500);
  }
  // By its corner, and long enough for others to make room.
  void drag(const stage::DisplayObject& object, stage::Point to) {
    runtime.input().pointer.move(object.toStage({10, 10}));
    runtime.input().pointer.press();
    runtime.input().pointer.move({to.x + 10, to.y + 10});
    runtime.pass(300);
    runtime.input().pointer.release();
    runtime.pass(300);
  }
  void dragOnto(const stage::DisplayObject& object, const stage::DisplayObject& target) {
    drag(object, target.toStage({2, 2}));
  }

  // The objects of that class below another, in the order of the display.
  template <class T>
  static std::vector<T*> all(const stage::DisplayObject& object) {
    std::vector<T*> found;
    const auto* container = dynamic_cast<const stage::Container*>(&object);
    for (int i = 0; container && i < container->childCount(); ++i) {
      if (auto* wanted = dynamic_cast<T*>(container->childAt(i))) found.push_back(wanted);
      for (T* inner : all<T>(*container->childAt(i))) found.push_back(inner);
    }
    return found;
  }

  stage::Ref<SpriteRipper> ripper = stage::make<SpriteRipper>();
  std::vector<stage::Value> bodies;
};

}  // namespace common
