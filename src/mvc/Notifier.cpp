#include "mvc/Notifier.h"

#include "mvc/Facade.h"

namespace mvc {

void Notifier::sendNotification(std::string_view name, const stage::Value& body, std::string_view type) {
  if (Facade* core = facade()) core->sendNotification(name, body, type);
}

Facade* Notifier::facade() const {
  if (!joined_) {
    core_ = Facade::core(coreKey_);
    joined_ = static_cast<bool>(core_);
  }
  Facade* core = core_.get();
  return core && core->isRemoved() ? nullptr : core;
}

void Notifier::joinCore(Facade* core) {
  coreKey_ = core->key();
  core_ = core;
  joined_ = true;
}

}  // namespace mvc
