#pragma once

#include "comprehension/popups/ComprehensionPopup.h"

namespace comprehension {

// What is to be read before a text.
class PrefacePopup : public ComprehensionPopup {
 public:
  // The text's own `preface`. False when it has no words.
  bool setupPrefacePopup(const stage::Value& preface, common::SpriteRipper* spriteRipper);
};

}  // namespace comprehension
