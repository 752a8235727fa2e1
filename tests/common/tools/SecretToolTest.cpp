#include "common/tools/SecretTool.h"

#include "stage/values/Json.h"

namespace common {
namespace {

TEST(SecretToolTest, NoSecretIsLeftInATextOfAnyForm) {
  const std::vector<std::pair<std::string, std::string>> cases = {
      {"https://a.b/c?id=7&authenticity_token=ab%2Bc&lang=en",
       "https://a.b/c?id=7&authenticity_token=received&lang=en"},
      {"user[password]=s3cret&user[name]=mia", "user[password]=received&user[name]=mia"},
      {"user%5BPassword%5D=s3cret", "user%5BPassword%5D=received"},
      {"next=%2Fa%3Ftoken%3Ds3cret%26b%3D1", "next=%2Fa%3Ftoken%3Dreceived%26b%3D1"},
      {R"({"jwt":"a\"b","id":7})", R"({"jwt":"received","id":7})"},
      {R"({"id":7,"jwt": 123})", R"({"id":7,"jwt": received)"},
      {R"("{\"token\":\"a\\\"b\\\\\",\"id\":7}")", R"("{\"token\":\"received\",\"id\":7}")"},
      {"login=mia&password=you%26me%3D1&id=7", "login=mia&password=received&id=7"},
      {"data=%7B%22token%22%3A%22s3cret%22%7D", "data=%7B%22token%22%3A%22received%22%7D"},
      {"token = s3cret", "token = received"},
      {R"("{\"token\":\"s3cret\",\"id\":7}")", R"("{\"token\":\"received\",\"id\":7}")"},
      {"Authorization: Bearer s3cret\nAccept: all", "Authorization: received\nAccept: all"},
      {"Cookie: a=1; b=2", "Cookie: received"},
      {"password=", "password=received"},
      {"Please enter your password.", "Please enter your password."},
      {"tokens: 5", "tokens: 5"},
  };
  for (const auto& [text, masked] : cases) EXPECT_EQ(SecretTool::maskedText(text), masked);
}

TEST(SecretToolTest, ValuesAreMaskedAtEveryDepthAndLeftAsTheyWere) {
  const stage::Value value = stage::json::parse(
      R"({"request":{"authToken":"x","body":"{\"user\":{\"password\":[\"a,b\"],\"id\":1}}"},"cut":"{\"token\":\"x"})");
  const std::string before = stage::json::write(value);
  EXPECT_EQ(stage::json::write(SecretTool::masked(value)),
            R"({"cut":"received","request":{"authToken":"received",)"
            R"("body":"{\"user\":{\"id\":1,\"password\":\"received\"}}"}})");
  EXPECT_EQ(stage::json::write(value), before);
}

}  // namespace
}  // namespace common
