/*
 * Moves named numbers from their present values to new ones over time. to() takes the properties
 * from rival tweens, notes the targets and enlists the tween; Tweens::run() then advances it each
 * turn until its runs are over. Start values are read only at the first advance after the delay.
 */
#include "stage/time/Tween.h"

#include "stage/events/ErrorHook.h"
#include "stage/time/Clock.h"
#include "stage/time/Tweens.h"

namespace stage {

Tween::Tween(const Object* owner, Tweenable* target, double seconds)
    : owner_(owner),
      moved_(target ? dynamic_cast<const Object*>(target) : owner),
      target_(target),
      seconds_(seconds) {}

void Tween::define(std::string_view name, std::function<double()> read, std::function<void(double)> write) {
  defined_[std::string(name)] = {std::move(read), std::move(write)};
}

void Tween::to(std::string_view name, double value) { to({{std::string(name), value}}); }

void Tween::to(const std::map<std::string, double>& values) {
  if (!wanted()) return;
  for (const auto& [name, value] : values) {
    Tweens::instance().claim(this, name);
    // Targets set earlier in a running tween stay and start afresh with this one.
    ways_[name].to = value;
  }
  start();
}

void Tween::start() {
  startTime_ = Clock::instance().now() + delay_ * 1000;
  waiting_ = true;
  pausedAt_ = -1;
  if (running_) return;
  running_ = true;
  Tweens::instance().add(this);
}

void Tween::end() {
  if (!running_) return;
  const bool back = runs_ > 1 && runs_ % 2 == 0;
  // An even number of runs ends at the start values. During the wait these have not been read yet,
  // so nothing is written then.
  if (wanted() && !(waiting_ && back)) place(back ? 0 : 1);
  stop();
}

void Tween::stop() {
  ways_.clear();
  if (!running_) return;
  running_ = false;
  Tweens::instance().remove(this);
}

void Tween::pause() {
  if (running_ && pausedAt_ < 0) pausedAt_ = Clock::instance().now();
}

void Tween::resume() {
  if (!running_ || pausedAt_ < 0) return;
  // Paused at 300 and resumed at 800, the start moves by 500, so the tween goes on from the same
  // point.
  startTime_ += Clock::instance().now() - pausedAt_;
  pausedAt_ = -1;
}

bool Tween::advance(double now) {
  if (pausedAt_ >= 0 || now < startTime_) return true;
  if (waiting_) {
    waiting_ = false;
    for (auto& [name, way] : ways_) way.from = read(name);
  }
  const double length = seconds_ * 1000;
  // Without a duration all runs count as over at once.
  const double elapsed = length > 0 ? (now - startTime_) / length : runs_;
  if (elapsed >= runs_) {
    place(runs_ % 2 == 0 ? 0 : 1);
    return false;
  }
  const double run = std::floor(elapsed);
  const double part = elapsed - run;
  // Odd runs go backwards: at 1.25 of 2 runs the easing gets 0.75.
  place(easing_(static_cast<int>(run) % 2 == 0 ? part : 1 - part));
  return true;
}

void Tween::place(double part) {
  // A copy, since a setter may stop the tween or start it anew and so change ways_.
  const auto ways = ways_;
  for (const auto& [name, way] : ways)
    write(name, part == 1 ? way.to : part == 0 ? way.from : way.from + (way.to - way.from) * part);
}

void Tween::lose(const std::string& name) {
  if (ways_.erase(name) && ways_.empty()) stop();
}

double Tween::read(const std::string& name) const {
  const auto found = defined_.find(name);
  return found != defined_.end() ? found->second.first() : target_->property(name);
}

void Tween::write(const std::string& name, double value) {
  const auto found = defined_.find(name);
  if (found != defined_.end())
    found->second.second(value);
  else
    target_->setProperty(name, value);
}

void Tweens::add(Tween* tween) { running_.push_back(tween); }

void Tweens::remove(Tween* tween) {
  std::erase_if(running_, [tween](const Ref<Tween>& each) { return each.get() == tween; });
}

void Tweens::claim(const Tween* winner, const std::string& property) {
  // The copy holds references, so tweens that lose their last property can leave running_ during
  // the loop.
  const auto running = running_;
  for (const auto& tween : running) {
    if (tween.get() != winner && tween->moved_ == winner->moved_ && tween->target_ == winner->target_)
      tween->lose(property);
  }
}

void Tweens::run() {
  const double now = Clock::instance().now();
  const auto running = running_;
  for (const auto& tween : running) {
    if (!tween->running_) continue;
    if (!tween->wanted()) {
      tween->stop();
      continue;
    }
    // One whose object cannot be moved ends at once, and whoever waits for its end hears of it.
    bool goesOn = false;
    guarded("tween", [&] { goesOn = tween->advance(now); });
    // A setter may have stopped it; then no handler is called.
    if (!tween->running_) continue;
    const Tween::Handler step = tween->step_;
    // Stopped before the handlers, so that either may start it again with to(). If the step
    // handler does, the end is not reported.
    if (!goesOn) tween->stop();
    guarded("tween", [&] { step(*tween); });
    if (goesOn || tween->running_) continue;
    const Tween::Handler complete = tween->complete_;
    guarded("tween", [&] { complete(*tween); });
  }
}

}  // namespace stage
