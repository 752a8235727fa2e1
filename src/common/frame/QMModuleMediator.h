#pragma once

#include "common/frame/QMLobbyMediator.h"
#include "common/frame/QMModule.h"

namespace common {

// Base of every module's lobby mediator.
class QMModuleMediator : public QMLobbyMediator {
 public:
  // `startupDataReceived`: the notification that brings the module's start data, from the pipes.
  QMModuleMediator(std::string mediatorName, const stage::Ref<QMModule>& module,
                   const std::string& startupDataReceived);

 protected:
  // Takes the start data into the module's records, and calls the base, which lets the module begin.
  virtual void onStartupDataReceived(const stage::Value& startData);

  virtual void onCancelAssetLoading();
  void handlePopupCancelClick(const std::string& popupText) override;
};

}  // namespace common
