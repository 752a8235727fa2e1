#include "server/state/Secret.h"

#include "server/state/Turn.h"

#include <sodium.h>

#include <stdexcept>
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

std::string passwordHash(const std::string& password) {
  const Turn turn;
  char hash[crypto_pwhash_STRBYTES];
  if (crypto_pwhash_str(hash, password.data(), password.size(), crypto_pwhash_OPSLIMIT_INTERACTIVE,
                        crypto_pwhash_MEMLIMIT_INTERACTIVE) != 0) {
    throw std::runtime_error("not enough memory for a password");
  }
  return hash;
}

bool isPassword(const std::string& password, const std::string& hash) {
  const Turn turn;
  return crypto_pwhash_str_verify(hash.c_str(), password.data(), password.size()) == 0;
}
