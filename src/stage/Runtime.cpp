/*
 * Owns the parts of a running application and drives them in a loop of taking input, stepping
 * frames, drawing and sleeping. run keeps the loop going, turn does one round, and pass lets a
 * given time go by. With a driven clock, pass moves the time on itself, from one due moment to the
 * next. Work on other threads reports through the inbox, whose waker cuts the sleep of the loop
 * short.
 */
#include "stage/Runtime.h"

#include <malloc.h>

#include <filesystem>

#include "stage/display/Snapshot.h"
#include "stage/files/Folder.h"
#include "stage/files/WholeFile.h"
#include "stage/window/Window.h"

namespace stage {

namespace {

constexpr double SHORTEST_STEP = 1;
constexpr double LONGEST_WAIT = 50;

// Lists run off anything wider than 5:3, so a wider screen shows the stage in its middle.
int stageWidthFor(const StartOptions& options) {
  // A screen of 2560 by 1200 gives 2000, one of 1280 by 800 keeps its 1280.
  return std::min(options.screenWidth, options.screenHeight * 5 / 3);
}

DeviceFacts factsFor(const StartOptions& options) {
  DeviceFacts facts = options.device;
  facts.storageFolder = options.storageFolder;
  facts.screenWidth = stageWidthFor(options);
  facts.screenHeight = options.screenHeight;
  return facts;
}

// A driven run opens nothing outside.
Outside::Opener openerFor(const StartOptions& options) {
  return options.drivenClock ? [](const std::string&) {} : Outside::Opener(Outside::openBySystem);
}

std::string dataFolderFor(const StartOptions& options) {
  if (!options.dataFolder.empty()) return options.dataFolder;
  std::error_code unknown;
  auto folder = std::filesystem::read_symlink("/proc/self/exe", unknown).parent_path();
  // Climbs from the program's folder to the first one that holds data/library. At the root nothing
  // relative is left, which ends the search.
  while (folder.has_relative_path() && !std::filesystem::exists(folder / "data/library"))
    folder = folder.parent_path();
  return (folder / "data").string();
}

// To be called before other threads begin.
const StartOptions& settleMemory(const StartOptions& options) {
  // Memory of large pictures is kept for the next ones; giving it back each time costs many times their
  // drawing. Setting one of the two limits ends the system's own care for the other.
  mallopt(M_TRIM_THRESHOLD, 256 << 20);
  mallopt(M_MMAP_THRESHOLD, 32 << 20);
  // What one thread has freed, others can take again.
  mallopt(M_ARENA_MAX, 2);
  return options;
}

}  // namespace

// Fills in an empty storageFolder, which the device facts and the secrets read later in the
// constructor of Runtime. A driven run gets a new temporary folder, or the app's storage if none
// can be made.
Runtime::Storage::Storage(StartOptions& options) {
  if (!options.storageFolder.empty()) return;
  if (options.drivenClock) {
    std::string pattern = std::filesystem::temp_directory_path() / "literacy-XXXXXX";
    if (mkdtemp(pattern.data())) temporary = pattern;
  }
  options.storageFolder = temporary.empty() ? Folder::appStorage() : temporary;
}

Runtime::Storage::~Storage() {
  std::error_code ignored;
  // Only a folder made here is removed, never one that the caller named or the app's own.
  if (!temporary.empty()) std::filesystem::remove_all(temporary, ignored);
}

Runtime::Runtime(const StartOptions& options)
    : options_(settleMemory(options)),
      storage_(options_),
      device_(factsFor(options_)),
      outside_(openerFor(options_)),
      clock_(options.drivenClock),
      random_(options.seed.value_or(std::random_device{}())),
      mixer_(options.drivenClock || options.display != StartOptions::Display::WINDOW),
      library_(dataFolderFor(options)),
      fonts_(library_.dataFolder() + "/fonts"),
      secrets_(options_.storageFolder),
      application_(make<Application>()),
      stage_(make<Stage>(stageWidthFor(options), options.screenHeight)),
      input_(stage_),
      loop_({[this] { takeInput(); }, [this] { frames_.step(); }, [this] { draw(); },
             [this](double milliseconds) { sleep(milliseconds); }}) {
  for (const std::string_view type : {Application::ACTIVATE, Application::DEACTIVATE, Application::EXITING})
    application_->addEventListener(type, stage_.get(),
                                   [this](Event& event) { stage_->dispatchEvent(event); });
  // The folder is copied into the task, which runs in the background and so shares no string with
  // this thread.
  if (!options.drivenClock)
    background_.run([folder = options_.storageFolder] { wholefile::removeUnfinished(folder); },
                    [](const std::string&) {});
  input_.pointer.setBehavesAsTablet(options.behaveAsTablet);
  input_.gestures.setDotsPerInch(device_.facts().dotsPerInch);
  inbox_.setWaker([this] {
    {
      // The flag is set under the lock that sleep holds while it tests the flag, so a result can't
      // slip in between test and wait unnoticed.
      std::lock_guard lock(mutex_);
      resultCame_ = true;
    }
    woken_.notify_one();
  });
}

Runtime::~Runtime() {
  // The waker captures this, so it goes before anything that it could reach is taken down.
  inbox_.setWaker(nullptr);
  stage_ = nullptr;
  application_ = nullptr;
  Graveyard::empty();
}

void Runtime::openWindow() {
  if (window_ || options_.display == StartOptions::Display::NONE) return;
  window_ = std::make_unique<Window>(options_, *stage_, input_);
  // With a window on screen, sleep waits in the window and not on woken_, so results have to wake
  // the window.
  if (options_.display == StartOptions::Display::WINDOW) inbox_.setWaker([this] { window_->wake(); });
}

void Runtime::run() {
  openWindow();
  if (!application_->exiting()) loop_.run();
}

void Runtime::turn() {
  openWindow();
  loop_.turn();
}

void Runtime::pass(double milliseconds) {
  openWindow();
  if (!clock_.driven()) {
    // On a real clock a timer ends the loop when the time is up.
    timers_.callLater(milliseconds, {stage_.get(), [this] { loop_.quit(); }});
    return run();
  }
  const double end = clock_.now() + milliseconds;
  while (clock_.now() < end && !application_->exiting()) {
    awaitOthers();
    const double next = loop_.nextDue();
    // Goes to the next due moment, by 1 if that is not ahead, and never past the end. At 100 with
    // the end at 130, a next of 116 adds 16, one of 90 adds 1, and one of 200 adds 30.
    clock_.advance(std::min(next > clock_.now() ? next : clock_.now() + SHORTEST_STEP, end) - clock_.now());
    loop_.turn();
  }
  awaitOthers();
}

// Turns the loop without advancing the driven clock until background and network are idle, so that
// time does not run ahead of their results.
void Runtime::awaitOthers() {
  while ((background_.busy() || network_.busy()) && !application_->exiting()) {
    sleep(LONGEST_WAIT);
    loop_.turn();
  }
}

Ref<PixelBuffer> Runtime::picture() {
  openWindow();
  if (window_) return window_->picture();
  auto buffer = make<PixelBuffer>(stage_->stageWidth(), stage_->stageHeight(), false, 0xFF000000);
  drawInto(*buffer, *stage_);
  return buffer;
}

Ref<PixelBuffer> Runtime::shown() {
  openWindow();
  if (!window_) throw std::logic_error("nothing is shown without a window");
  return window_->shown();
}

void Runtime::takeInput() {
  // The flag is set on the first round in any case, so the invocation goes out once at most.
  if (!std::exchange(invoked_, true) && !options_.invocation.empty())
    application_->dispatchEvent(InvokeEvent(Application::INVOKE, {options_.invocation}));
  if (window_) window_->takeEvents();
}

void Runtime::draw() {
  if (window_) window_->draw();
}

void Runtime::sleep(double milliseconds) {
  if (options_.display == StartOptions::Display::WINDOW) return window_->sleep(milliseconds);
  std::unique_lock lock(mutex_);
  // The test also takes the flag back: a result that came before the wait ends it at once, and the
  // next sleep waits anew.
  woken_.wait_for(lock, std::chrono::duration<double, std::milli>(milliseconds),
                  [this] { return std::exchange(resultCame_, false); });
}

}  // namespace stage
