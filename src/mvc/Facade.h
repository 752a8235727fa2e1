#pragma once

#include <map>
#include <memory>
#include <unordered_map>
#include <vector>

#include "mvc/Command.h"
#include "mvc/Mediator.h"
#include "mvc/Proxy.h"

namespace mvc {

// One core of the framework: its mediators, proxies and commands, kept under a key. Notifications stay inside
// it. The table of cores owns it until removeCore().
class Facade : public stage::Object {
 public:
  explicit Facade(std::string key) : key_(std::move(key)) {}

  // The core of that key, made when there is none; its commands are then in place.
  template <class T>
  static stage::Ref<T> getInstance(const std::string& key) {
    if (Facade* kept = core(key)) return dynamic_cast<T*>(kept);
    return stage::make<T>(key);
  }
  static Facade* core(std::string_view key);
  // Drops the core with all that is registered in it. What is still sent into it has no effect.
  static void removeCore(std::string_view key);

  const std::string& key() const { return key_; }
  bool isRemoved() const { return removed_; }

  // Calls those who were interested when the delivery began, in the order in which they were registered, even
  // if one of them removes another on the way. Returns when all have run.
  void sendNotification(std::string_view name, const stage::Value& body = {}, std::string_view type = {});
  // From now on every core writes a line for each notification to standard error: where it went, its name and
  // who heard it.
  static void traceNotifications();

  // One command a name: a later one replaces the earlier.
  template <class T>
  void registerCommand(std::string_view name) {
    registerCommand(name, [] { return stage::Ref<Command>(stage::make<T>()); });
  }
  void removeCommand(std::string_view name);
  bool hasCommand(std::string_view name) const;

  // Refused, with a warning, when the name is taken.
  bool registerMediator(const stage::Ref<Mediator>& mediator);
  Mediator* retrieveMediator(std::string_view name) const;
  stage::Ref<Mediator> removeMediator(std::string_view name);
  bool hasMediator(std::string_view name) const { return retrieveMediator(name) != nullptr; }

  // Replaces a proxy of the same name.
  void registerProxy(const stage::Ref<Proxy>& proxy);
  Proxy* retrieveProxy(std::string_view name) const;
  stage::Ref<Proxy> removeProxy(std::string_view name);
  bool hasProxy(std::string_view name) const { return retrieveProxy(name) != nullptr; }

  // The proxy T::NAME, made with this core's key and registered when there is none.
  template <class T>
  stage::Ref<T> obtainProxy() {
    if (!hasProxy(T::NAME)) registerProxy(stage::make<T>(key_));
    return dynamic_cast<T*>(retrieveProxy(T::NAME));
  }

 protected:
  // Registers the core's commands, before anything can be sent.
  virtual void initializeController() {}
  void created() override;

 private:
  using CommandMaker = stage::Ref<Command> (*)();
  // None stands for the command of that name.
  using Observers = std::vector<stage::Ref<Mediator>>;
  struct NameHash {
    using is_transparent = void;
    std::size_t operator()(std::string_view name) const { return std::hash<std::string_view>()(name); }
  };
  template <class T>
  using ByName = std::unordered_map<std::string, T, NameHash, std::equal_to<>>;
  struct Registered {
    stage::Ref<Mediator> mediator;
    std::vector<std::string> interests;
  };

  void registerCommand(std::string_view name, CommandMaker maker);
  void trace(std::string_view name, const Observers* observers) const;
  void execute(const Notification& notification);
  void addObserver(std::string_view name, const stage::Ref<Mediator>& observer);
  void removeObserver(std::string_view name, const Mediator* observer);

  std::string key_;
  bool removed_ = false;
  // The lists are replaced, never changed, so that a delivery under way keeps its own.
  ByName<std::shared_ptr<const Observers>> observers_;
  ByName<CommandMaker> commands_;
  std::map<std::string, Registered, std::less<>> mediators_;
  std::map<std::string, stage::Ref<Proxy>, std::less<>> proxies_;
};

}  // namespace mvc
