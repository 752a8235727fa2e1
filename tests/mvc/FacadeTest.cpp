#include "mvc/Facade.h"

namespace mvc {
namespace {

const std::string KEY = "TestFacade.Test";

std::vector<std::string> heard;

class Listener : public Mediator {
 public:
  using Reaction = std::function<void(Listener&, const Notification&)>;

  Listener(const std::string& name, std::vector<std::string> interests, Reaction reaction = {})
      : Mediator(name), interests_(std::move(interests)), reaction_(std::move(reaction)) {}

  std::vector<std::string> listNotificationInterests() const override { return interests_; }
  void handleNotification(const Notification& notification) override {
    heard.push_back(mediatorName() + ":" + notification.name);
    if (reaction_) reaction_(*this, notification);
  }
  void onRemove() override { heard.push_back(mediatorName() + " removed"); }

 private:
  std::vector<std::string> interests_;
  Reaction reaction_;
};

class First : public Command {
 public:
  void execute(const Notification& notification) override {
    heard.push_back("first:" + notification.body.toText());
    sendNotification("answer");
  }
};

class Second : public Command {
 public:
  void execute(const Notification&) override { heard.push_back("second"); }
};

class Store : public Proxy {
 public:
  static constexpr const char* NAME = "Store";
  explicit Store(const std::string& key) : Proxy(NAME, key) {}
};

class TestFacade : public Facade {
 public:
  using Facade::Facade;

 protected:
  void initializeController() override { registerCommand<First>("ask"); }
};

class FacadeTest : public testing::Test {
 protected:
  FacadeTest() { heard.clear(); }
  ~FacadeTest() override {
    core = nullptr;
    Facade::removeCore(KEY);
    stage::Graveyard::empty();
  }

  void listen(const std::string& name, std::vector<std::string> interests, Listener::Reaction reaction = {}) {
    core->registerMediator(stage::make<Listener>(name, std::move(interests), std::move(reaction)));
  }

  stage::Ref<TestFacade> core = Facade::getInstance<TestFacade>(KEY);
};

TEST_F(FacadeTest, NotificationsRunDepthFirstInOrderOfRegistration) {
  listen("a", {"ask", "answer", "ask"});
  listen("b", {"ask"});
  core->sendNotification("ask", 0);
  core->sendNotification("Ask");
  EXPECT_EQ(heard, (std::vector<std::string>{"first:0", "a:answer", "a:ask", "b:ask"}));
}

TEST_F(FacadeTest, ALaterCommandOfTheSameNameReplacesTheEarlier) {
  core->registerCommand<Second>("ask");
  core->sendNotification("ask");
  core->removeCommand("ask");
  core->sendNotification("ask");
  EXPECT_EQ(heard, std::vector<std::string>{"second"});
}

TEST_F(FacadeTest, WhoWasInterestedAtTheStartStillHears) {
  listen("a", {"clear"}, [](Listener& self, const Notification&) {
    self.facade()->removeMediator("a");
    self.facade()->removeMediator("b");
    self.facade()->registerMediator(stage::make<Listener>("late", std::vector<std::string>{"clear"}));
    self.sendNotification("bye");
  });
  listen("b", {"clear"});
  listen("c", {"clear", "bye"});
  core->sendNotification("clear");
  EXPECT_EQ(heard,
            (std::vector<std::string>{"a:clear", "a removed", "b removed", "c:bye", "b:clear", "c:clear"}));
  heard.clear();
  core->sendNotification("clear");
  EXPECT_EQ(heard, (std::vector<std::string>{"c:clear", "late:clear"}));
}

TEST_F(FacadeTest, ASecondMediatorOfOneNameIsRefused) {
  listen("a", {"x"});
  EXPECT_FALSE(core->registerMediator(stage::make<Listener>("a", std::vector<std::string>{"x"})));
  core->sendNotification("x");
  EXPECT_EQ(heard, std::vector<std::string>{"a:x"});
}

TEST_F(FacadeTest, AnErrorEndsOnlyItsReceiver) {
  listen("a", {"x"}, [](Listener&, const Notification&) { throw std::runtime_error("broken"); });
  listen("b", {"x"});
  core->sendNotification("x");
  EXPECT_EQ(heard.back(), "b:x");
}

TEST_F(FacadeTest, AProxyCanSendBeforeItIsRegisteredAndIsMadeOnce) {
  listen("a", {"x"});
  stage::make<Store>(KEY)->sendNotification("x");
  EXPECT_EQ(heard, std::vector<std::string>{"a:x"});
  EXPECT_FALSE(core->hasProxy("Store"));
  const auto store = core->obtainProxy<Store>();
  EXPECT_EQ(core->obtainProxy<Store>(), store);
  EXPECT_EQ(core->removeProxy("Store"), store);
}

TEST_F(FacadeTest, WhatIsSentIntoARemovedCoreReachesNobodyEvenWhenItsKeyIsUsedAgain) {
  listen("a", {"x"});
  const stage::Ref<Mediator> old = core->retrieveMediator("a");
  const stage::Ref<TestFacade> oldCore = core;
  Facade::removeCore(KEY);
  core = Facade::getInstance<TestFacade>(KEY);
  EXPECT_NE(core, oldCore);
  listen("b", {"x"});
  old->sendNotification("x");
  oldCore->sendNotification("x");
  EXPECT_TRUE(heard.empty());
  core->sendNotification("x");
  EXPECT_EQ(heard, std::vector<std::string>{"b:x"});
}

}  // namespace
}  // namespace mvc
