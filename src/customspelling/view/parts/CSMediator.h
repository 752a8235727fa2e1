#pragma once

#include "common/frame/QMMediator.h"
#include "customspelling/module/CustomSpellingModuleFacade.h"

namespace customspelling {

// Base of the mediators of the module's screens. A screen is dead while one of the module's popups lies over
// it.
class CSMediator : public common::QMMediator {
 protected:
  using F = CustomSpellingModuleFacade;

  CSMediator(std::string name, common::QMView* view) : QMMediator(std::move(name), view) {
    on(F::SCREEN_COVERED, [this](const stage::Value& covered) {
      covered.toFlag() ? this->view()->disable() : this->view()->enable();
    });
  }
};

}  // namespace customspelling
