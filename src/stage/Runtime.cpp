#include "stage/Runtime.h"

#include <filesystem>

#include "stage/display/Snapshot.h"

namespace stage {

namespace {

constexpr double SHORTEST_STEP = 1;

// Lists run off anything wider than 5:3, so a wider screen shows the stage in its middle.
Ref<Stage> stageFor(const StartOptions& options) {
  return make<Stage>(std::min(options.screenWidth, options.screenHeight * 5 / 3), options.screenHeight);
}

std::string dataFolderFor(const StartOptions& options) {
  if (!options.dataFolder.empty()) return options.dataFolder;
  std::error_code unknown;
  auto folder = std::filesystem::read_symlink("/proc/self/exe", unknown).parent_path();
  while (folder.has_relative_path() && !std::filesystem::exists(folder / "data/library")) folder = folder.parent_path();
  return (folder / "data").string();
}

}  // namespace

Runtime::Runtime(const StartOptions& options)
    : options_(options),
      clock_(options.drivenClock),
      random_(options.seed.value_or(std::random_device{}())),
      library_(dataFolderFor(options)),
      application_(make<Application>()),
      stage_(stageFor(options)),
      input_(stage_),
      loop_({[this] { takeInput(); }, [this] { frames_.step(); }, [this] { draw(); },
             [this](double milliseconds) { sleep(milliseconds); }}) {
  input_.pointer.setBehavesAsTablet(options.behaveAsTablet);
  inbox_.setWaker([this] { results_.release(); });
}

Runtime::~Runtime() {
  stage_ = nullptr;
  application_ = nullptr;
  Graveyard::empty();
}

void Runtime::run() { loop_.run(); }

void Runtime::turn() { loop_.turn(); }

void Runtime::pass(double milliseconds) {
  const double end = clock_.now() + milliseconds;
  while (clock_.now() < end && !application_->exiting()) {
    const double next = loop_.nextDue();
    clock_.advance(std::min(next > clock_.now() ? next : clock_.now() + SHORTEST_STEP, end) - clock_.now());
    loop_.turn();
  }
}

Ref<PixelBuffer> Runtime::picture() const {
  auto buffer = make<PixelBuffer>(stage_->stageWidth(), stage_->stageHeight(), false, 0xFF000000);
  drawInto(*buffer, *stage_);
  return buffer;
}

void Runtime::takeInput() {
  if (invoked_) return;
  invoked_ = true;
  if (!options_.invocation.empty())
    application_->dispatchEvent(InvokeEvent(Application::INVOKE, {options_.invocation}));
}

void Runtime::draw() {
  if (application_->exiting()) loop_.quit();
}

void Runtime::sleep(double milliseconds) {
  if (results_.try_acquire_for(std::chrono::duration<double, std::milli>(milliseconds)))
    while (results_.try_acquire()) continue;
}

}  // namespace stage
