#pragma once

#include <condition_variable>
#include <memory>
#include <mutex>

#include "stage/StartOptions.h"
#include "stage/device/Application.h"
#include "stage/device/Device.h"
#include "stage/device/Outside.h"
#include "stage/device/Tracker.h"
#include "stage/display/Frames.h"
#include "stage/display/Stage.h"
#include "stage/drawing/PictureCache.h"
#include "stage/files/EncryptedStore.h"
#include "stage/input/Input.h"
#include "stage/library/Library.h"
#include "stage/net/Network.h"
#include "stage/sound/Mixer.h"
#include "stage/text/Fonts.h"
#include "stage/time/Background.h"
#include "stage/time/Clock.h"
#include "stage/time/Inbox.h"
#include "stage/time/Loop.h"
#include "stage/time/Random.h"
#include "stage/time/Timers.h"
#include "stage/time/Tweens.h"

namespace stage {

class Window;

// The whole runtime: makes every service in the order in which they need each other, and ends them in the
// reverse one. A program, and every test, makes one and puts its first object on the stage. The window opens
// only with the first turn or picture: meanwhile other threads draw what the first object will show.
class Runtime : public Service<Runtime> {
 public:
  explicit Runtime(const StartOptions& options = {});
  ~Runtime();

  Stage& stage() { return *stage_; }
  // Feeds the app by hand with what a user does.
  Input& input() { return input_; }
  const StartOptions& options() const { return options_; }

  // Returns when the app exits, at once when it has done so already.
  void run();

  // Lets so much time pass. A driven clock runs through it at once, with every frame step and timer at its
  // own moment; while work of other threads is under way it stands still and waits for it.
  void pass(double milliseconds);
  // One turn at the present time.
  void turn();

  // The stage as it looks now, painted anew, by the window when there is one.
  Ref<PixelBuffer> picture();
  // What really stands in a hidden window, after the frame that is due there.
  Ref<PixelBuffer> shown();

 private:
  void openWindow();
  void takeInput();
  void draw();
  void sleep(double milliseconds);
  void awaitOthers();

  // Frees what only the services still held.
  struct Burial {
    ~Burial() { Graveyard::empty(); }
  };
  // A driven run without a folder of its own keeps its files only while it lives.
  struct Storage {
    explicit Storage(StartOptions& options);
    ~Storage();
    std::string temporary;
  };

  StartOptions options_;
  Storage storage_;
  Burial burial_;
  Device device_;
  Outside outside_;
  Tracker tracker_;
  Clock clock_;
  Random random_;
  Inbox inbox_;
  Background background_;
  DrawingThreads drawingThreads_;
  Network network_;
  Mixer mixer_;
  Timers timers_;
  Tweens tweens_;
  Frames frames_;
  Library library_;
  Fonts fonts_;
  PictureCache pictures_;
  EncryptedStore secrets_;
  Ref<Application> application_;
  Ref<Stage> stage_;
  Input input_;
  std::unique_ptr<Window> window_;
  Loop loop_;
  std::mutex mutex_;
  std::condition_variable woken_;
  bool resultCame_ = false;
  bool invoked_ = false;
};

}  // namespace stage
