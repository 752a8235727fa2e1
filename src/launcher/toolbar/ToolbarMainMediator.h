#pragma once

#include "common/frame/QMMediator.h"

namespace launcher {

class ToolbarMainView;

// Follows the buttons of the main toolbar and keeps its counters up to date. It stays when the screen below
// changes.
class ToolbarMainMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "ToolbarMainMediator";

  explicit ToolbarMainMediator(const stage::Ref<ToolbarMainView>& toolbar);

  void onRegister() override;

 private:
  void onTasks();
};

}  // namespace launcher
