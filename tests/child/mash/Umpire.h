#pragma once

#include "stage/display/Stage.h"

namespace mash {

// Watches how exercises end: each once, with every question counted.
class Umpire : public stage::Object {
 public:
  explicit Umpire(stage::Stage& stage);

  int ends() const { return ends_; }
  // What went wrong first; empty when nothing did.
  const std::string& fault() const { return fault_; }

 private:
  void onEnd();
  void report(const std::string& fault);

  int ends_ = 0;
  // When the exercise had begun that ended last.
  std::string lastBegin_;
  std::string fault_;
};

}  // namespace mash
