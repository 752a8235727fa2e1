#pragma once

#include <functional>
#include <map>
#include <string>
#include <string_view>

#include "stage/events/Callback.h"
#include "stage/events/Object.h"
#include "stage/time/Easing.h"
#include "stage/time/Tweenable.h"

namespace stage {

// Moves numbers of one object to new values. A tween is kept and used again: each new target starts it, or
// turns it round, from where the object stands now and with the full duration. A started tween runs on when
// its handle is dropped; it holds its object weakly and ends, without callbacks, when the object ends its
// bonds or vanishes. Of two tweens on one property the newer wins.
class Tween : public Object {
 public:
  using Handler = Callback<Tween&>;

  template <class Target>
  explicit Tween(Target* target, double seconds = 1) : Tween(target, target, seconds) {}
  // Ends with the owner's bonds too. Without a target it moves what is defined.
  Tween(const Object* owner, Tweenable* target, double seconds);

  // A number that is no property of the target: how to read and write it.
  void define(std::string_view name, std::function<double()> read, std::function<void(double)> write);

  void to(std::string_view name, double value);
  void to(const std::map<std::string, double>& values);

  void setDuration(double seconds) { seconds_ = seconds; }
  void setEasing(Easing easing) { easing_ = easing; }
  // Waits before each start; start values are read when the wait is over.
  void setDelay(double seconds) { delay_ = seconds; }
  // There and back again, `runs` runs of the full duration in all.
  void setRuns(int runs) { runs_ = runs; }
  void onStep(const Handler& handler) { step_ = handler; }
  void onComplete(const Handler& handler) { complete_ = handler; }

  // Jumps to the end values, without the end callback.
  void end();
  // Leaves everything where it stands, without the end callback.
  void stop();
  void pause();
  void resume();
  bool running() const { return running_; }

 private:
  friend class Tweens;

  struct Way {
    double from;
    double to;
  };

  bool wanted() const { return owner_.holds() && moved_.holds(); }
  double read(const std::string& name) const;
  void write(const std::string& name, double value);
  void start();
  void place(double part);
  // Moves on to the time `now`; false when the tween has come to its end.
  bool advance(double now);
  void lose(const std::string& name);

  Bond owner_;
  Bond moved_;
  Tweenable* target_;
  std::map<std::string, std::pair<std::function<double()>, std::function<void(double)>>, std::less<>>
      defined_;
  std::map<std::string, Way> ways_;
  double seconds_;
  double delay_ = 0;
  int runs_ = 1;
  Easing easing_ = easing::linear;
  Handler step_;
  Handler complete_;
  bool running_ = false;
  bool waiting_ = false;
  double startTime_ = 0;
  double pausedAt_ = -1;
};

}  // namespace stage
