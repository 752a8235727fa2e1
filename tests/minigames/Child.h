#pragma once

#include "child/driver/Shown.h"
#include "child/driver/User.h"
#include "common/records/QMStaticVars.h"
#include "common/tools/MathTools.h"
#include "minigames/breakoutpenguin/BallComponent.h"
#include "minigames/breakoutpenguin/PaddleComponent.h"
#include "minigames/shell/MinigameShell.h"
#include "minigames/treasurecrab/CrabComponent.h"
#include "minigames/treasurecrab/TreasureComponent.h"
#include "minigames/whackapirate/PirateComponent.h"
#include "minigames/whackapirate/ThrownItemsComponent.h"
#include "stage/input/Keys.h"

namespace minigames {

// Plays whichever minigame is open, by keys and mouse or by fingers, and by what is to be seen. A good child
// looks ahead; a clumsy one is slow, and runs after what it has just seen.
class Child {
 public:
  enum Skill { CLUMSY, GOOD };

  Child(stage::Runtime& runtime, Skill skill) : runtime_(runtime), user_(runtime), skill_(skill) {}

  // From the instructions to the result, as it then stands on the screen. False when the game still runs
  // after ten minutes.
  bool play() {
    constexpr double LONGEST = 10 * 60 * 1000;
    user_.click("startBtnName");
    const double end = stage::Clock::instance().now() + LONGEST;
    bool isOver = false;
    while (!isOver && stage::Clock::instance().now() < end) {
      act();
      user_.wait(stage::Loop::STEP);
      if (++frame_ % 30 == 0) isOver = user_.find("contineBtnName");
    }
    // A key that stays down would steer the next game too.
    for (const int key : {stage::keys::LEFT, stage::keys::RIGHT}) hold(key, false);
    return isOver;
  }

 private:
  template <class Kind>
  std::vector<Kind*> seen() const {
    return driver::shown<Kind>(runtime_.stage());
  }

  // In design units, so that it plays alike on all screens.
  static double xOf(const stage::DisplayObject& thing) { return thing.x() / scale(); }
  static double yOf(const stage::DisplayObject& thing) { return thing.y() / scale(); }
  static double scale() { return common::QMStaticVars::scaleAmount(); }

  void act() {
    if (const auto paddles = seen<PaddleComponent>(); !paddles.empty()) return bounce(*paddles.front());
    if (const auto crabs = seen<CrabComponent>(); !crabs.empty()) return collect(*crabs.front());
    whack();
  }

  // Holds the key that leads there. Who is good lets go of it in time.
  void steerTo(double target, double x, double brake) {
    const double speed = x - std::exchange(x_, x);
    const double rest = skill_ == GOOD ? x + speed * std::abs(speed) / 2 / brake : x;
    constexpr double NEAR = 15;
    hold(stage::keys::LEFT, target < rest - NEAR);
    hold(stage::keys::RIGHT, target > rest + NEAR);
  }
  // A tablet shows where to put the finger instead.
  void hold(int key, bool down) {
    if (held_.contains(key) == down) return;
    if (down)
      held_.insert(key);
    else
      held_.erase(key);
    stage::Input& input = runtime_.input();
    const char* name =
        key == stage::keys::LEFT ? MinigameShell::HOT_SPOTS_NAME_LEFT : MinigameShell::HOT_SPOTS_NAME_RIGHT;
    if (const stage::DisplayObject* spot = user_.find(name)) {
      const stage::Rectangle box = spot->bounds(runtime_.stage());
      return down ? input.touches.begin(key, {box.x + box.width / 2, box.y + box.height / 2})
                  : input.touches.end(key);
    }
    down ? input.keyboard.keyDown(key) : input.keyboard.keyUp(key);
  }
  bool looksUp(int framesWhenGood, int framesWhenClumsy) const {
    return frame_ % (skill_ == GOOD ? framesWhenGood : framesWhenClumsy) == 0;
  }

  // ---- Breakout penguin

  void bounce(const PaddleComponent& paddle) {
    // A board that moves sends the ball to new places.
    constexpr double SWING = 50;
    if (const auto balls = seen<BallComponent>(); !balls.empty() && looksUp(3, 40))
      target_ = xOf(*balls.front());
    const double swing = skill_ == GOOD ? SWING * std::sin(frame_ / 12.0) : 0;
    steerTo(target_ + swing, xOf(paddle) + 90, 0.83);
  }

  // ---- Treasure crab

  void collect(const CrabComponent& crab) {
    const double middle = xOf(crab) + 60;
    std::map<const TreasureComponent*, Fall> falls;
    for (const TreasureComponent* thing : seen<TreasureComponent>()) {
      const auto before = falls_.find(thing);
      const double y = yOf(*thing);
      falls[thing] = {y, before == falls_.end() ? 2 : std::max(1.0, y - before->second.y)};
    }
    falls_ = falls;
    if (looksUp(6, 45)) target_ = skill_ == GOOD ? bestPlace(middle) : lowestTreasure(middle);
    steerTo(target_, middle, 1);
  }

  double lowestTreasure(double otherwise) const {
    double lowest = 0;
    for (const TreasureComponent* thing : seen<TreasureComponent>())
      if (const double y = yOf(*thing); !thing->kind().damage && y < 500 && y > lowest) {
        lowest = y;
        otherwise = xOf(*thing) + 25;
      }
    return otherwise;
  }

  // Where most is caught and nothing hurts, with what falls there on the way.
  double bestPlace(double middle) {
    constexpr double SPEED = 11;
    constexpr double REACH = 105;
    constexpr double LOOK_AHEAD = 100;
    const auto things = seen<TreasureComponent>();
    double best = middle;
    double most = -1e9;
    for (double place = 60; place < runtime_.stage().stageWidth() / scale() - 60; place += 20) {
      const auto placeAfter = [&](double frames) {
        return middle + std::clamp(place - middle, -SPEED * frames, SPEED * frames);
      };
      double worth = -std::abs(place - middle) / 100;
      for (const TreasureComponent* thing : things) {
        const double begin = std::max(0.0, (520 - yOf(*thing)) / falls_[thing].speed);
        const double end = (625 - yOf(*thing)) / falls_[thing].speed;
        if (end < 0 || begin > LOOK_AHEAD) continue;
        const auto [left, right] = std::minmax({placeAfter(begin), placeAfter(end)});
        const double x = xOf(*thing) + 25;
        if (x < left - REACH || x > right + REACH) continue;
        worth += thing->kind().damage ? -500.0 * thing->kind().damage : thing->kind().points;
      }
      if (worth > most) {
        most = worth;
        best = place;
      }
    }
    return best;
  }

  // ---- Whack-a-pirate

  void whack() {
    std::map<const common::AnimatedSpriteComponent*, int> seenSince;
    const common::AnimatedSpriteComponent* chosen = nullptr;
    double most = 0;
    const auto look = [&](const common::AnimatedSpriteComponent* thing, double worth) {
      const auto before = seenSince_.find(thing);
      const int since = seenSince[thing] = before == seenSince_.end() ? frame_ : before->second;
      if (frame_ - since < (skill_ == GOOD ? 15 : 50)) return;
      if (worth <= most) return;
      most = worth;
      chosen = thing;
    };
    constexpr int THROWER = 4;
    constexpr int FIRST_HIT = 5;
    for (const PirateComponent* pirate : seen<PirateComponent>())
      if (const int picture = pirate->getCurAnimFrame(); picture < FIRST_HIT && pirate->y() < 0)
        look(pirate, skill_ == GOOD && picture == THROWER ? 500 : pirate->getPoints());
    for (const ThrownItemsComponent* item : seen<ThrownItemsComponent>())
      if (item->getCurAnimFrame() < 3) look(item, skill_ == GOOD ? 1000 * item->scaleX() : 5);
    seenSince_ = seenSince;
    if (!chosen || frame_ < nextPress_) return;
    nextPress_ = frame_ + (skill_ == GOOD ? 20 : 60);
    const stage::Rectangle box = chosen->bounds(runtime_.stage());
    user_.click({box.x + box.width / 2, box.y + 25 * scale()});
    frame_ += 4;
  }

  stage::Runtime& runtime_;
  driver::User user_;
  Skill skill_;
  int frame_ = 0;
  std::set<int> held_;
  struct Fall {
    double y;
    double speed;
  };
  std::map<const TreasureComponent*, Fall> falls_;
  double x_ = 0;
  double target_ = 0;
  std::map<const common::AnimatedSpriteComponent*, int> seenSince_;
  int nextPress_ = 0;
};

}  // namespace minigames
