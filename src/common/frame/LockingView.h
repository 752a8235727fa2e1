#pragma once

#include <span>

#include "common/tools/QMTimer.h"
#include "common/widgets/QMView.h"

namespace common {

class LockingPanel;

// Base of screens that lock while they wait for a reply, a download or a drawing. What the screen waits for
// is its state. Its panels are dead meanwhile, and the screen itself ignores what would start more work:
//
//   if (isLocked()) return;
//   lockMe(STATE_LOAD_LIST);
//
// A lock that nobody ends within 15 seconds is counted as a time-out and told to the student, and OK on that
// message ends it. The mediator of such a screen is a LockingMediator.
class LockingView : public QMView {
 public:
  static constexpr const char* STATE_IDLE = "stateIdle";
  // The action that counts a time-out, with the label of the state.
  static constexpr const char* REQUEST_TIMEOUT = "RequestTimeout";

  struct State {
    const char* name;
    const char* label;
  };
  struct Lock {
    // STATE_IDLE is one of them.
    std::span<const State> states;
    const char* trackingCategory;
    // The screen's event that asks for the message.
    const char* showTimeoutPopup;
  };

  const std::string& state() const { return state_; }
  bool isLocked() const { return state_ != STATE_IDLE; }
  // Each lock has its own. A reply that comes after the time-out finds another one.
  int lockNumber() const { return lockNumber_; }
  const char* showTimeoutPopupEvent() const { return lock_.showTimeoutPopup; }

  // The message was answered. Screens put back what they had begun to show and call the base.
  virtual void unlockAfterTimeout() { unlockMe(); }

  // While the student is asked about the connection, or is away, the time stands still. Then it begins anew.
  void holdTimeout();
  void resumeTimeout();
  // A part of what the screen waits for has come: the rest gets the full time, too. Does nothing
  // once the time is over, or while it stands still.
  void extendTimeout();

  void clearViewData() override;

 protected:
  explicit LockingView(const Lock& lock) : lock_(lock) {}

  // A state that the screen doesn't have locks nothing. Each lock gets the full time.
  virtual void lockMe(std::string_view state);
  virtual void unlockMe();
  virtual std::vector<LockingPanel*> panels() const = 0;

 private:
  const State* find(std::string_view state) const;
  void beginTimeout();
  void onTimeout();

  Lock lock_;
  std::string state_ = STATE_IDLE;
  int lockNumber_ = 0;
  stage::Ref<QMTimer> timeout_;
  bool isHeld_ = false;
};

}  // namespace common
