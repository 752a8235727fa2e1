/*
 * Checks that a request whose connection is dropped ends its loader exactly once, with a warning
 * in the log that names status code 0.
 */
#include "common/records/requests/QMLoader.h"

#include "common/records/requests/AtSchool.h"

namespace common {
namespace {

using QMLoaderTest = AtSchool;

TEST_F(QMLoaderTest, WarnsOfACallThatNobodyAnswered) {
  rule("GET /api/tablet/v1/authtoken.json", R"("drop")");
  int replies = 0;
  const auto loader = stage::make<QMLoader>(APIRequest::End{core.get(), [&](APIRequest&) { ++replies; }});
  loader->pushRequest(stage::make<AuthenticityTokenRequest>());
  // Taking the log empties it, so the warning found below must come from start().
  takeLog();
  loader->start();
  ASSERT_TRUE(await([&] { return replies == 1; }));
  EXPECT_THAT(takeLog(), testing::HasSubstr("WARN Received Unknown Status Code: 0 - Looks like your "
                                            "statusCode is 0. Is your staging server up and running?"));
}

}  // namespace
}  // namespace common
