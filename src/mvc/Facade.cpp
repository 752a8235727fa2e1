#include "mvc/Facade.h"

#include <algorithm>
#include <iostream>
#include <stdexcept>

#include "stage/events/ErrorHook.h"

namespace mvc {

namespace {

std::map<std::string, stage::Ref<Facade>, std::less<>>& cores() {
  static auto* table = new std::map<std::string, stage::Ref<Facade>, std::less<>>;
  return *table;
}

bool isTraced = false;

template <class Table>
auto* found(Table& table, std::string_view name) {
  const auto place = table.find(name);
  return place == table.end() ? nullptr : &place->second;
}

}  // namespace

Facade* Facade::core(std::string_view key) {
  const auto* kept = found(cores(), key);
  return kept ? kept->get() : nullptr;
}

void Facade::removeCore(std::string_view key) {
  const auto place = cores().find(key);
  if (place == cores().end()) return;
  const stage::Ref<Facade> core = place->second;
  cores().erase(place);
  core->removed_ = true;
  core->observers_.clear();
  core->commands_.clear();
  core->mediators_.clear();
  core->proxies_.clear();
}

void Facade::created() {
  if (!cores().emplace(key_, this).second) throw std::logic_error("there is a core of this key: " + key_);
  initializeController();
}

void Facade::sendNotification(std::string_view name, const stage::Value& body, std::string_view type) {
  const auto* current = found(observers_, name);
  if (isTraced) trace(name, current ? current->get() : nullptr);
  if (!current) return;
  const std::shared_ptr<const Observers> observers = *current;
  const Notification notification{std::string(name), body, std::string(type)};
  for (const stage::Ref<Mediator>& observer : *observers) {
    stage::guarded(name, [&] {
      if (observer)
        observer->handleNotification(notification);
      else
        execute(notification);
    });
  }
}

void Facade::traceNotifications() { isTraced = true; }

void Facade::trace(std::string_view name, const Observers* observers) const {
  std::cerr << key_ << ": " << name << " ->";
  if (!observers) std::cerr << " nobody";
  for (const stage::Ref<Mediator>& observer : observers ? *observers : Observers())
    std::cerr << ' ' << (observer ? observer->mediatorName() : "its command");
  std::cerr << std::endl;
}

void Facade::registerCommand(std::string_view name, CommandMaker maker) {
  if (!hasCommand(name)) addObserver(name, nullptr);
  commands_.insert_or_assign(std::string(name), maker);
}

void Facade::removeCommand(std::string_view name) {
  const auto place = commands_.find(name);
  if (place == commands_.end()) return;
  commands_.erase(place);
  removeObserver(name, nullptr);
}

bool Facade::hasCommand(std::string_view name) const { return found(commands_, name) != nullptr; }

void Facade::execute(const Notification& notification) {
  const CommandMaker* maker = found(commands_, notification.name);
  if (!maker) return;
  const stage::Ref<Command> command = (*maker)();
  command->joinCore(this);
  command->execute(notification);
}

bool Facade::registerMediator(const stage::Ref<Mediator>& mediator) {
  const std::string& name = mediator->mediatorName();
  if (removed_) return false;
  if (hasMediator(name)) {
    std::clog << key_ << " already has a mediator named " << name << std::endl;
    return false;
  }
  mediator->joinCore(this);
  std::vector<std::string> interests = mediator->listNotificationInterests();
  std::sort(interests.begin(), interests.end());
  interests.erase(std::unique(interests.begin(), interests.end()), interests.end());
  for (const std::string& interest : interests) addObserver(interest, mediator);
  mediators_.emplace(name, Registered{mediator, std::move(interests)});
  mediator->onRegister();
  return true;
}

Mediator* Facade::retrieveMediator(std::string_view name) const {
  const Registered* registered = found(mediators_, name);
  return registered ? registered->mediator.get() : nullptr;
}

stage::Ref<Mediator> Facade::removeMediator(std::string_view name) {
  const auto place = mediators_.find(name);
  if (place == mediators_.end()) return nullptr;
  const Registered registered = std::move(place->second);
  mediators_.erase(place);
  for (const std::string& interest : registered.interests) removeObserver(interest, registered.mediator);
  registered.mediator->onRemove();
  return registered.mediator;
}

void Facade::registerProxy(const stage::Ref<Proxy>& proxy) {
  if (removed_) return;
  proxy->joinCore(this);
  proxies_.insert_or_assign(proxy->proxyName(), proxy);
  proxy->onRegister();
}

Proxy* Facade::retrieveProxy(std::string_view name) const {
  const auto* proxy = found(proxies_, name);
  return proxy ? proxy->get() : nullptr;
}

stage::Ref<Proxy> Facade::removeProxy(std::string_view name) {
  const auto place = proxies_.find(name);
  if (place == proxies_.end()) return nullptr;
  const stage::Ref<Proxy> proxy = place->second;
  proxies_.erase(place);
  proxy->onRemove();
  return proxy;
}

void Facade::addObserver(std::string_view name, const stage::Ref<Mediator>& observer) {
  const auto* current = found(observers_, name);
  auto changed = std::make_shared<Observers>(current ? **current : Observers());
  changed->push_back(observer);
  observers_.insert_or_assign(std::string(name), std::move(changed));
}

void Facade::removeObserver(std::string_view name, const Mediator* observer) {
  const auto place = observers_.find(name);
  if (place == observers_.end()) return;
  auto changed = std::make_shared<Observers>(*place->second);
  std::erase_if(*changed, [&](const stage::Ref<Mediator>& each) { return each.get() == observer; });
  if (changed->empty())
    observers_.erase(place);
  else
    place->second = std::move(changed);
}

}  // namespace mvc
