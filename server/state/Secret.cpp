#include "server/state/Secret.h"

#include <sodium.h>

#include <vector>

namespace {

// Before the first thread: from then on the library uses the fastest way that the processor offers.
[[maybe_unused]] const bool ready = sodium_init() >= 0;

std::string hex(const std::vector<unsigned char>& bytes) {
  std::string text(bytes.size() * 2 + 1, '\0');
  sodium_bin2hex(text.data(), text.size(), bytes.data(), bytes.size());
  text.pop_back();
  return text;
}

}  // namespace

std::string newSecret() {
  std::vector<unsigned char> bytes(32);
  randombytes_buf(bytes.data(), bytes.size());
  return hex(bytes);
}

std::string fingerprint(const std::string& text) {
  std::vector<unsigned char> hash(crypto_generichash_BYTES);
  crypto_generichash(hash.data(), hash.size(), reinterpret_cast<const unsigned char*>(text.data()),
                     text.size(), nullptr, 0);
  return hex(hash);
}
