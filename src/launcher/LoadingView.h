#pragma once

#include "common/widgets/QMView.h"

namespace launcher {

// The sky behind an exercise that loads where another module was. A menu stays in sight by itself.
class LoadingView : public common::QMView {
 public:
  static constexpr const char* VIEW_NAME = "LoadingView";

  std::string_view viewName() const override { return VIEW_NAME; }

  void setFlashVarsVO(const common::FlashVarsVO& flashVarsVO) override {
    QMView::setFlashVarsVO(flashVarsVO);
    createBackground(art("FloatingIslandMenuViewSubjectNodeBackgroundName"));
  }
};

}  // namespace launcher
