#pragma once

#include "customspelling/view/parts/CSMediator.h"

namespace customspelling {

// Fetches the student's lists for the menu, and leads on from there.
class CSMainMenuMediator : public CSMediator {
 public:
  static constexpr const char* NAME = "CSMainMenuMediator";

  explicit CSMainMenuMediator(common::QMView* view);

  void onRegister() override;

 private:
  void createNewList();
  void launchGame(const common::CustomEvent& event);
};

}  // namespace customspelling
