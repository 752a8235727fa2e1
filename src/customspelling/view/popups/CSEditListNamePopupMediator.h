#pragma once

#include "common/frame/QMMediator.h"

namespace customspelling {

// Gives the list on show its new name: a new list at once, a saved one when the school has taken it.
class CSEditListNamePopupMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "CSEditListNamePopupMediator";

  explicit CSEditListNamePopupMediator(common::QMView* popup);

 private:
  void saveListName();
};

}  // namespace customspelling
