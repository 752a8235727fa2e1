#pragma once

#include <optional>
#include <set>

#include "arcade/game/QMGameManager.h"
#include "arcade/game/QMInputDevice.h"

namespace arcade {

// What the player does in this frame. A game derives its own, which tells the game manager what that means.
class QMInputState : public stage::Object {
 public:
  explicit QMInputState(const stage::Ref<QMGameManager>& gameManager) : gameManager_(gameManager) {}

  // Before each step of the game.
  virtual void execute(const std::vector<QMInputEntry>& entries);

  // Other keys are left out.
  void whitelistKey(int keyCode) { keys_.insert(keyCode); }
  bool isKeyDown(int keyCode) const { return find(QMInputEntry::KEYBOARD, QMInputEntry::DOWN, keyCode); }
  // In the one frame in which it goes up.
  bool isKeyReleased(int keyCode) const { return find(QMInputEntry::KEYBOARD, QMInputEntry::UP, keyCode); }

  // Places are in design pixels; the first one of the frame, if there is one.
  bool isMouseDown() const { return getMouseDown().has_value(); }
  bool isMouseReleased() const { return getMouseUp().has_value(); }
  bool mouseWasClicked() const { return placeOf(QMInputEntry::CLICK).has_value(); }
  bool mouseWasMoved() const { return getMouseMove().has_value(); }
  std::optional<stage::Point> getMouseDown() const { return placeOf(QMInputEntry::DOWN); }
  std::optional<stage::Point> getMouseUp() const { return placeOf(QMInputEntry::UP); }
  std::optional<stage::Point> getMouseMove() const { return placeOf(QMInputEntry::MOVE); }

 protected:
  template <class Manager = QMGameManager>
  Manager* gameManager() const {
    return dynamic_cast<Manager*>(gameManager_.get());
  }

 private:
  const QMInputEntry* find(QMInputEntry::Device device, QMInputEntry::State state, int keyCode = 0) const;
  std::optional<stage::Point> placeOf(QMInputEntry::State state) const;

  stage::Ref<QMGameManager> gameManager_;
  std::set<int> keys_;
  std::vector<QMInputEntry> entries_;
};

}  // namespace arcade
