#pragma once

#include <initializer_list>

#include "common/widgets/QMView.h"
#include "customspelling/view/parts/CSLabel.h"

namespace customspelling {

// Base of the module's three screens. Their pieces stand in design units from the corner of the stage; the
// top row, with the list's name in it, is centred with the design space.
class CSView : public common::QMView {
 protected:
  Ground ground() override { return {this, {}}; }
  // The stage's width in design units.
  static double unscaledStageWidth() { return getStageWidth() / scaleAmount(); }

  // In place of the name before, if there is one. Screens that are nearly square have less room.
  void writeListName(const std::string& name, double maxWidth, double narrowMaxWidth, double x = 0);
  void centreListName();
  // Side by side, with the first right behind the name.
  void placeBehindListName(std::initializer_list<common::QMComponent*> buttons);

 private:
  stage::Ref<CSLabel> listName_;
};

}  // namespace customspelling
