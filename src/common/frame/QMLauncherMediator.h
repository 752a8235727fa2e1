#pragma once

#include "common/frame/QMLauncher.h"
#include "common/frame/QMLobbyMediator.h"
#include "common/frame/QMMediator.h"

namespace common {

// Base of the launcher's lobby mediator. Its registration sets the whole app up, down to the first view.
class QMLauncherMediator : public QMLobbyMediator {
 public:
  QMLauncherMediator(std::string mediatorName, const stage::Ref<QMLauncher>& launcher);

 protected:
  // The connectivity monitor has ended its first check.
  virtual void onUrlMonitorInitialSetupComplete() = 0;
  virtual void onUrlMonitorTimeout() = 0;
  // A new module stands on the stage, and waits for its pipes and its start data.
  virtual void onModuleAdded() = 0;

  virtual stage::Ref<QMMediator> makeKeyboardMediator(QMView* keyboardView);

  void handlePopupCancelClick(const std::string& popupText) override;

 private:
  void takeOverSaves();
  // The connection has come back: what waits for it goes on by itself, as after Retry.
  void retryWithConnection();
  bool isGameWaiting() const;
};

}  // namespace common
