#pragma once

namespace common {

// A code that students can type in an arcade game, and what they read that it unlocks.
struct SecretCodeObject {
  const char* code;
  const char* message;
};

}  // namespace common
