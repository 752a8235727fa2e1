#include "common/widgets/PopupSlot.h"

#include <utility>

#include "common/records/FlashVarsVO.h"

namespace common {

void PopupSlot::show(const stage::Ref<QMView>& popup, stage::Container* holder) {
  clear();
  popup_ = popup;
  holder->addChild(popup);
}

void PopupSlot::giveSettings(QMView& popup) { popup.setFlashVarsVO(FlashVarsVO::getInstance()); }

void PopupSlot::clear() {
  const stage::Ref<QMView> popup = std::exchange(popup_, nullptr);
  if (!popup) return;
  popup->clearViewData();
  if (popup->parent()) popup->parent()->removeChild(popup);
}

}  // namespace common
