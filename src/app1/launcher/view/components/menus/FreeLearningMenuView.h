#pragma once

#include "common/consts/ViewNamesConsts.h"
#include "common/core/QMView.h"

namespace launcher {

// The learning menu: the planet of the signed-in student.
class FreeLearningMenuView : public common::QMView {
 public:
  std::string_view viewName() const override { return common::ViewNamesConsts::FREE_LEARNING_VIEW; }

  void setupMe();
};

}  // namespace launcher
