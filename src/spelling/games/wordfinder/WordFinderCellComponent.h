#pragma once

#include "common/widgets/QMComponent.h"

namespace spelling {

// A letter of the grid. It is tapped anywhere in its square.
class WordFinderCellComponent : public common::QMComponent {
 public:
  // The size is that of the square, and of the letter; places count along the rows.
  void setupCellComponent(const std::string& letter, int place, double unscaledSize);

  const std::string& letter() const { return letter_; }
  int place() const { return place_; }

 private:
  std::string letter_;
  int place_ = 0;
};

}  // namespace spelling
