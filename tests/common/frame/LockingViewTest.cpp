#include "common/frame/LockingView.h"

#include <iostream>
#include <sstream>

#include "common/RunningApp.h"
#include "common/frame/LockingMediator.h"
#include "common/frame/LockingPanel.h"
#include "common/frame/QMFacade.h"
#include "common/records/requests/QMProxy.h"
#include "common/tools/consts/PopupConsts.h"

namespace common {
namespace {

using N = QMNotifications;
using stage::make;
using stage::Ref;

constexpr LockingView::State STATES[] = {{LockingView::STATE_IDLE, "Idle"}, {"stateLoad", "Loading"}};

class Screen : public LockingView {
 public:
  Screen() : LockingView({STATES, "Dummy", "Screen.showTimeoutPopup"}) {}
  using LockingView::lockMe;
  using LockingView::unlockMe;

  Ref<LockingPanel> panel = make<LockingPanel>();

 protected:
  std::vector<LockingPanel*> panels() const override { return {panel}; }
};

// Stands for a request that nobody answers while the device is offline.
class Request : public QMProxy {
 public:
  Request() : QMProxy("Request", "TestFacade") {}
  void start() override {
    if (!online) handleNoInternetConnection();
  }
  bool online = false;
};

class Witness : public mvc::Mediator {
 public:
  Witness() : Mediator("Witness") {
    on(N::SHOW_ERROR_POPUP, [this](const stage::Value& text) { popups.push_back(text.text()); });
  }
  std::vector<std::string> popups;
};

class ScreenMediator : public LockingMediator {
 public:
  explicit ScreenMediator(const Ref<Screen>& screen) : LockingMediator("ScreenMediator", screen) {}
};

class LockingViewTest : public RunningApp {
 protected:
  LockingViewTest() {
    screen->setFlashVarsVO(FlashVarsVO::getInstance());
    screen->panel->enableMe();
    core->registerMediator(witness);
    core->registerMediator(make<ScreenMediator>(screen));
  }
  ~LockingViewTest() override { mvc::Facade::removeCore("TestFacade"); }

  Ref<QMFacade> core = make<QMFacade>("TestFacade");
  Ref<Witness> witness = make<Witness>();
  Ref<Screen> screen = make<Screen>();
};

using testing::ElementsAre;
using testing::IsEmpty;

TEST_F(LockingViewTest, ALockThatNobodyEndsIsToldAndEndsOnOk) {
  std::ostringstream log;
  std::streambuf* shown = std::clog.rdbuf(log.rdbuf());
  screen->lockMe("stateOfAnotherScreen");
  EXPECT_FALSE(screen->isLocked());

  screen->lockMe("stateLoad");
  runtime.pass(10000);
  screen->lockMe("stateLoad");
  screen->panel->enableMe();
  EXPECT_FALSE(screen->panel->enabled());
  runtime.pass(14900);
  EXPECT_THAT(witness->popups, IsEmpty());
  runtime.pass(200);
  EXPECT_THAT(witness->popups, ElementsAre(PopupConsts::SHOP_TIMEOUT_ALERT));
  std::clog.rdbuf(shown);
  EXPECT_THAT(log.str(), testing::HasSubstr("[category: Dummy, action: RequestTimeout, label: Loading]"));
  EXPECT_TRUE(screen->isLocked());

  core->sendNotification(N::POPUP_OK_CLICK, PopupConsts::SHOP_TIMEOUT_ALERT);
  EXPECT_FALSE(screen->isLocked());
  EXPECT_EQ(screen->state(), LockingView::STATE_IDLE);
  EXPECT_TRUE(screen->panel->enabled());
}

TEST_F(LockingViewTest, WhatComesInPartsMayTakeLonger) {
  screen->lockMe("stateLoad");
  for (int parts = 0; parts < 3; ++parts) {
    runtime.pass(14900);
    screen->extendTimeout();
  }
  EXPECT_THAT(witness->popups, IsEmpty());
  runtime.pass(15100);
  EXPECT_THAT(witness->popups, ElementsAre(PopupConsts::SHOP_TIMEOUT_ALERT));
  screen->extendTimeout();
  runtime.pass(16000);
  EXPECT_THAT(witness->popups, testing::SizeIs(1)) << "the same message";
  screen->unlockMe();
  screen->extendTimeout();
  runtime.pass(16000);
  EXPECT_THAT(witness->popups, testing::SizeIs(1));

  screen->lockMe("stateLoad");
  screen->holdTimeout();
  screen->extendTimeout();
  runtime.pass(16000);
  EXPECT_THAT(witness->popups, testing::SizeIs(1)) << "the student is asked about the connection";
  screen->resumeTimeout();
  runtime.pass(16000);
  EXPECT_THAT(witness->popups, testing::SizeIs(2));
}

TEST_F(LockingViewTest, NoTimeoutFollowsAnUnlockOrTheEndOfTheScreen) {
  screen->lockMe("stateLoad");
  screen->unlockMe();
  runtime.pass(16000);
  screen->lockMe("stateLoad");
  core->sendNotification(N::CLEAR_CUR_MEDIATOR_DATA);
  runtime.pass(16000);
  EXPECT_THAT(witness->popups, IsEmpty());
}

TEST_F(LockingViewTest, TheTimeStandsStillUntilTheConnectionIsBack) {
  const auto request = make<Request>();
  for (const char* next : {N::RETRY_REQUEST, N::REACTIVATE_APP}) {
    request->online = false;
    screen->lockMe("stateLoad");
    request->resume();
    runtime.pass(20000);
    // Still offline
    core->sendNotification(next);
    runtime.pass(20000);
    EXPECT_THAT(witness->popups, IsEmpty()) << next;

    request->online = true;
    core->sendNotification(next);
    runtime.pass(14900);
    EXPECT_THAT(witness->popups, IsEmpty()) << next;
    runtime.pass(200);
    EXPECT_THAT(std::exchange(witness->popups, {}), ElementsAre(PopupConsts::SHOP_TIMEOUT_ALERT)) << next;
    screen->unlockMe();
  }
}

TEST_F(LockingViewTest, TheTimeStandsStillInTheBackground) {
  screen->lockMe("stateLoad");
  runtime.pass(10000);
  core->sendNotification(N::DEACTIVATE_APP);
  runtime.pass(180000);
  core->sendNotification(N::REACTIVATE_APP);
  runtime.pass(14900);
  EXPECT_THAT(witness->popups, IsEmpty());
  runtime.pass(200);
  EXPECT_THAT(witness->popups, ElementsAre(PopupConsts::SHOP_TIMEOUT_ALERT));
}

}  // namespace
}  // namespace common
