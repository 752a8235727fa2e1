#pragma once

#include <string_view>

#include "stage/time/Service.h"

namespace stage {

// The look of the mouse pointer, as a wish: the window reads wanted() once a turn and shows it.
class Cursor : public Service<Cursor> {
 public:
  enum class Shape { NONE, ARROW, HAND, BEAM };

  // An arrow, or a hand over an object with a hand cursor.
  static constexpr std::string_view AUTO = "auto";
  // The text beam.
  static constexpr std::string_view BEAM = "ibeam";

  void set(std::string_view name) { beam_ = name == BEAM; }
  void hide() { hidden_ = true; }
  void show() { hidden_ = false; }

  Shape wanted() const;

 private:
  bool beam_ = false;
  bool hidden_ = false;
};

}  // namespace stage
