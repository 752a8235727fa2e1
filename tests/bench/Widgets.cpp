#include "bench/Figures.h"
#include "common/frame/QMFacade.h"
#include "common/frame/keyboard/KeyboardMediator.h"
#include "common/frame/keyboard/KeyboardView.h"
#include "common/records/FlashVarsVO.h"
#include "common/tools/events/EventBody.h"
#include "common/widgets/lists/VerticalListComponentTablet.h"
#include "common/widgets/text/DefaultFonts.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "stage/Runtime.h"
#include "stage/library/Library.h"

namespace {

using stage::make;

constexpr int RUNS = 15;
constexpr int ROWS = 100;
constexpr double FRAME = stage::Loop::STEP;

// A drawn stage on a driven clock, with the start settings of a computer.
struct App {
  App() {
    common::FlashVarsVO::getInstance().populateVO(
        {.screenResolutionX = 1280, .screenResolutionY = 768, .playingOnComputer = true});
    common::DefaultFonts();
    // The first picture in a window takes long, whatever it shows.
    const auto key = stage::Library::instance().find("SpaceKey")->makeClip();
    runtime.stage().addChild(key);
    figures::drawFrame(runtime);
    runtime.stage().removeChild(key);
  }

  static stage::StartOptions options() {
    stage::StartOptions options = stage::StartOptions::driven();
    options.display = stage::StartOptions::Display::HIDDEN_WINDOW;
    return options;
  }

  // The longest frame in the time in which a screen slides, with the action in the first one.
  template <class Action>
  double longestFrame(Action&& action) {
    double longest = 0;
    for (double time = 0; time < 600; time += FRAME)
      longest = std::max(longest, figures::milliseconds([&] {
                           if (time == 0) action();
                           runtime.pass(FRAME);
                         }));
    return longest;
  }

  stage::Runtime runtime{options()};
};

}  // namespace

void measureKeyboard() {
  App app;
  const auto core = mvc::Facade::getInstance<common::QMFacade>("Bench");
  const auto keyboard = make<common::KeyboardView>();
  core->registerMediator(make<common::KeyboardMediator>(keyboard));
  app.runtime.stage().addChild(keyboard);
  const auto field = make<common::FteInputTextComponent>(0, 300, 40);
  field->setupKeyboardParameters();
  const stage::Value event =
      common::EventBody::of(common::InputTextEvent(common::InputTextEvent::INPUT_TEXT_SELECTED, field.get()));
  const auto tapSymbolKey = [&] {
    const stage::DisplayObject* key = keyboard->childNamed("key_number1");
    app.runtime.input().pointer.move(key->toStage({20, 20}));
    app.runtime.input().pointer.press();
    app.runtime.input().pointer.release();
  };

  std::vector<double> opening, layer;
  for (int run = 0; run < RUNS; ++run) {
    opening.push_back(
        app.longestFrame([&] { core->sendNotification(common::QMFacade::KEYBOARD_SHOW, event); }));
    layer.push_back(app.longestFrame(tapSymbolKey));
    core->sendNotification(common::QMFacade::KEYBOARD_HIDE);
    app.runtime.pass(600);
  }
  figures::print("longest frame while the keyboard opens, the first time", opening[0], "ms");
  figures::print("the same later", figures::fastest(opening), "ms");
  figures::print("longest frame when it changes its layer", figures::fastest(layer), "ms");
  mvc::Facade::removeCore("Bench");
}

void measureList() {
  App app;
  const auto ripper = make<common::SpriteRipper>();
  ripper->ripButton(stage::Library::instance().find("SpaceKey"), "row");
  const auto list = make<common::VerticalListComponentTablet>();
  list->setupScrollPaneComponent(500, 700);
  list->createScrollBar();
  for (int i = 0; i < ROWS; ++i) {
    const auto row = make<common::ButtonComponent>();
    row->setupButtonComponent(ripper, "row");
    row->setText("Row " + std::to_string(i), {.fontSize = 28});
    list->addToMe(row);
  }
  app.runtime.stage().addChild(list);
  list->enableMe();
  list->addEventListener(stage::Event::ENTER_FRAME, list.get(), [&] { list->animateMe(); });

  stage::Pointer& pointer = app.runtime.input().pointer;
  constexpr int FRAMES = 300;
  pointer.move({100, 650});
  pointer.press();
  app.runtime.pass(100);
  const double before = figures::processorSeconds();
  for (int i = 0; i < FRAMES; ++i) {
    pointer.move({100, 650.0 - i * 5});
    app.runtime.pass(FRAME);
  }
  const double seconds = figures::processorSeconds() - before;
  pointer.release();
  figures::print("processor time of a list of 100 rows, dragged at 60 frames a second",
                 seconds / (FRAMES * FRAME / 1000) * 100, "% of a core");
}
