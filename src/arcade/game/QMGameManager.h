#pragma once

#include "arcade/game/QMGameLayer.h"
#include "arcade/game/QMGameTimer.h"
#include "stage/events/EventDispatcher.h"
#include "stage/physics/Space.h"
#include "stage/values/Value.h"

namespace common {
class SoundManager;
}

namespace arcade {

// Base of a game's rules. It knows no screen: a program can play it alone, step by step and as fast as it
// likes, and the same seed and input give the same game. It talks to its view by CustomEvents, which arrive
// before the call returns. The game view owns it; once it is disposed of it does nothing more.
class QMGameManager : public stage::EventDispatcher {
 public:
  // Records of all values that have changed in a step, for the HUD and for the bar. They are held back until
  // the HUD is there.
  static constexpr const char* UPDATE_HUD = "QMGameManager.UPDATE_HUD";
  static constexpr const char* UPDATE_UI = "QMGameManager.UPDATE_UI";

  static constexpr double STEP = 1. / 60;

  explicit QMGameManager(const stage::Ref<QMGameRipper>& gameRipper);

  // Of the game that runs, for its entities and helpers; none between two games.
  static QMGameRipper* gameRipper();
  static stage::Space* space();

  const QMScene& scene() const { return scene_; }
  double width() const { return width_; }
  double height() const { return height_; }

  // Builds the game, for a stage of that size in design pixels.
  void setup(double width = 1280, double height = 768);
  // One step, in seconds.
  void onUpdateGameManager(double dt = STEP);

  void addLayer(const stage::Ref<QMGameLayer>& layer);
  // The layer of that field, made when it is first needed. The later it is made, the further in front it
  // lies.
  template <class Layer>
  Layer& obtainLayer(stage::Ref<Layer>& field, double xRatio = 1) {
    if (!field) addLayer(field = stage::make<Layer>(xRatio));
    return *field;
  }
  // A picture that only stands there.
  static stage::Ref<QMGameEntity> addToLayer(QMGameLayer& layer, const std::string& spriteKey, double x = 0,
                                             double y = 0);
  // The last value of a key in a step counts.
  void addHUDEvent(std::string_view key, const stage::Value& value) { hudValues_.set(key, value); }
  void addUIEvent(std::string_view key, const stage::Value& value) { uiValues_.set(key, value); }
  void handleHUDMediatorRegistered();
  // {key, body}, from the bar; the game hears of it in its next step.
  void receiveUIEvent(const stage::Value& record) { uiEvents_.push_back(record); }
  void sendCustomEvent(std::string_view eventName, const stage::Value& body = {});

  // A timer that stands still with the game, for all rules that wait; it runs at once.
  stage::Ref<QMGameTimer> createTimer(double milliseconds, int numCycles, const stage::Callback<>& onCycle,
                                      const stage::Callback<>& onComplete = {});

  // Sound and timers stand still while it is disabled.
  virtual void enable();
  virtual void disable();
  void toggleMute();

  // While a new game settles before it is shown, no timer ticks.
  bool prestepIsRunning = false;

  // Ends the game and all that belongs to it. Subclasses call the base first.
  virtual void dispose();
  bool isDisposed() const { return isDisposed_; }

 protected:
  // Subclasses that want another gravity make their space themselves and don't call the base.
  virtual void setupGame() { createSpace({0, 600}); }
  void createSpace(stage::Point gravity) { space_ = stage::make<stage::Space>(gravity); }

  // Moves the bodies, hands on what came from the bar and moves the entities.
  // Subclasses call it where their rules want it.
  virtual void update(double dt);
  virtual void onUIEvent(const std::string& /*key*/, const stage::Value& /*body*/) {}

  static common::SoundManager& soundManager();

 private:
  void movePictures();
  void deliverUIEvents();
  void sendValues();
  void tickTimers();
  void deleteMarked();

  static inline stage::Weak<QMGameManager> running_;

  stage::Ref<QMGameRipper> gameRipper_;
  stage::Ref<stage::Space> space_;
  QMScene scene_;
  std::vector<stage::Ref<QMGameLayer>> layers_;
  std::vector<stage::Ref<QMGameTimer>> timers_;
  std::vector<stage::Value> uiEvents_;
  stage::Value hudValues_ = stage::Value::record();
  stage::Value uiValues_ = stage::Value::record();
  double width_ = 0;
  double height_ = 0;
  bool hudIsThere_ = false;
  bool isEnabled_ = true;
  bool isDisposed_ = false;
};

}  // namespace arcade
