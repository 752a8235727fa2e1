#include "mvc/Mediator.h"

namespace mvc {

std::vector<std::string> Mediator::listNotificationInterests() const {
  std::vector<std::string> interests;
  for (const auto& [name, reactions] : reactions_) interests.push_back(name);
  return interests;
}

void Mediator::handleNotification(const Notification& notification) {
  const auto place = reactions_.find(notification.name);
  if (place == reactions_.end()) return;
  const Reactions& reactions = place->second;
  const auto text = reactions.texts.find(notification.body.text());
  if (text != reactions.texts.end()) return text->second(notification);
  if (reactions.anyText) reactions.anyText(notification);
}

}  // namespace mvc
