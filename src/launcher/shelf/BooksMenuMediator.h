#pragma once

#include "common/frame/QMMediator.h"

namespace launcher {

// Builds the book shelf and opens the book that the student chooses.
class BooksMenuMediator : public common::QMMediator {
 public:
  static constexpr const char* NAME = "BooksMenuMediator";

  explicit BooksMenuMediator(common::QMView* shelf);

  void onRegister() override;
};

}  // namespace launcher
