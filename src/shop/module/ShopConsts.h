#pragma once

#include <array>

namespace shop {

struct ShopConsts {
  // What a student hears who has bought something.
  static constexpr std::array ALL_COMPLIMENTS_AR = {
      "Ooh, that suits you!",
      "You look amazing!",
      "Somebody has good taste!",
      "That was made for you!",
      "Wow! Turn around once more!",
      "The mirror is smiling too!",
      "So stylish!",
      "Now that is a look!",
      "You are ready for a party!",
      "Everybody will want one!",
      "Splendid choice!",
      "Hello, superstar!",
      "That colour loves you!",
      "Even Jellypus is jealous!",
  };
};

}  // namespace shop
