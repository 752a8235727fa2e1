#pragma once

#include <optional>
#include <string>

namespace common {

// What a tap on a word of a line does, besides asking for its sound.
struct WordTap {
  // Sends FteLineComponent::ACTION_WORD_CLICKED with this id.
  std::optional<int> actionId = {};
  // Opens the page outside the app; http and https only.
  std::string hyperlink = {};
};

}  // namespace common
