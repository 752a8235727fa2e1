#pragma once

#include <functional>
#include <map>
#include <type_traits>
#include <vector>

#include "mvc/Notification.h"
#include "mvc/Notifier.h"

namespace mvc {

// Stands between one view object and its core. It keeps the view alive until it goes itself. In its
// constructor it says what it does on which notification.
class Mediator : public Notifier {
 public:
  explicit Mediator(std::string mediatorName, stage::Ref<stage::Object> viewComponent = nullptr)
      : mediatorName_(std::move(mediatorName)), viewComponent_(std::move(viewComponent)) {}

  const std::string& mediatorName() const { return mediatorName_; }

  stage::Object* viewComponent() const { return viewComponent_; }
  void setViewComponent(stage::Ref<stage::Object> viewComponent) {
    viewComponent_ = std::move(viewComponent);
  }

  // Read once, when the mediator is registered.
  virtual std::vector<std::string> listNotificationInterests() const;
  virtual void handleNotification(const Notification& notification);
  virtual void onRegister() {}
  virtual void onRemove() {}

 protected:
  // The action takes the notification, its body, or nothing. It replaces what was said of the same name
  // before, by a base for instance.
  template <class Action>
  void on(std::string_view name, Action action) {
    reactions_[std::string(name)].anyText = reaction(std::move(action));
  }
  // Only when the body is this text; then the action above is not asked.
  template <class Action>
  void onText(std::string_view name, std::string text, Action action) {
    reactions_[std::string(name)].texts[std::move(text)] = reaction(std::move(action));
  }

  template <class Action>
  static void perform(const Action& action, const Notification& notification) {
    if constexpr (std::is_invocable_v<const Action&>)
      action();
    else if constexpr (std::is_invocable_v<const Action&, const stage::Value&>)
      action(notification.body);
    else
      action(notification);
  }

 private:
  using Reaction = std::function<void(const Notification&)>;
  struct Reactions {
    Reaction anyText;
    std::map<std::string, Reaction, std::less<>> texts;
  };

  template <class Action>
  static Reaction reaction(Action action) {
    return [action = std::move(action)](const Notification& notification) { perform(action, notification); };
  }

  std::string mediatorName_;
  stage::Ref<stage::Object> viewComponent_;
  std::map<std::string, Reactions, std::less<>> reactions_;
};

}  // namespace mvc
