#pragma once

#include <vector>

#include "mvc/Notification.h"
#include "mvc/Notifier.h"

namespace mvc {

// Stands between one view object and its core. It keeps the view alive until it goes itself.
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
  virtual std::vector<std::string> listNotificationInterests() const { return {}; }
  virtual void handleNotification(const Notification& /*notification*/) {}
  virtual void onRegister() {}
  virtual void onRemove() {}

 private:
  std::string mediatorName_;
  stage::Ref<stage::Object> viewComponent_;
};

}  // namespace mvc
