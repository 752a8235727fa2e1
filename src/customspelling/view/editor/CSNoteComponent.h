#pragma once

#include "common/widgets/QMComponent.h"

namespace customspelling {

// What is told beside the word field: why a word is not taken, or that the school is being asked.
class CSNoteComponent : public common::QMComponent {
 public:
  void setupCSNoteComponent(common::SpriteRipper* spriteRipper);

  void warn(const char* warning);
  void clearWarning();
  // A warning is more important, and stays.
  void tellThatItWaits();
  void clearWaiting();

 private:
  void show(const char* icon, const char* text, std::uint32_t colour);

  bool isWarning_ = false;
};

}  // namespace customspelling
