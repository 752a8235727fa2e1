#include "common/frame/QMModuleMediator.h"

#include "common/records/ErrorVO.h"
#include "common/tools/consts/PopupConsts.h"

namespace common {

QMModuleMediator::QMModuleMediator(std::string mediatorName, const stage::Ref<QMModule>& module,
                                   const std::string& startupDataReceived)
    : QMLobbyMediator(std::move(mediatorName), module) {
  onLobbyEvent(QMModule::CLEAR_VIEWS_FROM_PARENT_LAUNCHER,
               [this] { sendNotification(QMFacade::CLEAR_VIEWS_FROM_PARENT_LAUNCHER); });
  onLobbyEvent(QMModule::CANCEL_ASSET_LOADING, [this] { onCancelAssetLoading(); });
  on(startupDataReceived, [this](const stage::Value& startData) { onStartupDataReceived(startData); });
  // There is nothing to log out of without a launcher.
  on(QMFacade::SHOW_NO_CONNECTION_POPUP,
     [this](const stage::Value& text) { lobby()->showNoConnectionPopup(false, text.text()); });
  onOk(PopupConsts::JSON_WEB_TOKEN_LOAD_ERROR, [this] { sendNotification(QMFacade::EXIT_MODULE); });
}

void QMModuleMediator::onStartupDataReceived(const stage::Value&) {
  lobby<QMModule>()->startupDataProcessComplete();
}

void QMModuleMediator::onCancelAssetLoading() { sendNotification(QMFacade::CANCEL_ASSET_LOADING); }

void QMModuleMediator::handlePopupCancelClick(const std::string& popupText) {
  if (ErrorVO::getInstance().isFilePopup(popupText)) return sendNotification(QMFacade::EXIT_MODULE);
  QMLobbyMediator::handlePopupCancelClick(popupText);
}

}  // namespace common
