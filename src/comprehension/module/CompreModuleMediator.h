#pragma once

#include "common/frame/QMModuleMediator.h"
#include "comprehension/module/CompreModule.h"

namespace comprehension {

// Follows the loading and the marking with the module's popups.
class CompreModuleMediator : public common::QMModuleMediator {
 public:
  explicit CompreModuleMediator(const stage::Ref<CompreModule>& module);

 protected:
  std::vector<Screen> screens() const override;
  void onStartupDataReceived(const stage::Value& startData) override;
  void onCancelAssetLoading() override;
  void handlePopupCancelClick(const std::string& popupText) override;

 private:
  void abortRequests();
};

}  // namespace comprehension
