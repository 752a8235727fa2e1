#include "stage/net/Transfer.h"

#include "stage/net/Network.h"
#include "stage/net/TestServer.h"
#include "stage/time/DrivenTime.h"
#include "stage/values/Encoding.h"

namespace stage {
namespace {

// Notes what a transfer reports.
class Hearer : public Object {
 public:
  void hear(Event& event) {
    const auto* error = dynamic_cast<ErrorEvent*>(&event);
    heard += (heard.empty() ? "" : " ") + event.type();
    if (error) text = error->text();
  }
  std::string heard;
  std::string text;
};

class TransferTest : public testing::Test {
 protected:
  Ref<Transfer> transfer() {
    auto made = make<Transfer>();
    for (const auto type : {Transfer::HTTP_STATUS, Event::COMPLETE, ErrorEvent::IO_ERROR})
      made->addEventListener(type, hearer.get(), &Hearer::hear);
    return made;
  }

  // Loads to the end; gives what was reported.
  std::string load(Transfer& transfer, const Request& request) {
    hearer->heard.clear();
    transfer.load(request);
    EXPECT_EQ(hearer->heard, "");
    EXPECT_TRUE(network->busy());
    EXPECT_TRUE(time.await([&] { return !network->busy(); }));
    return hearer->heard;
  }
  std::string reply(const Request& request) {
    auto loaded = transfer();
    load(*loaded, request);
    return loaded->data();
  }

  DrivenTime time;
  TestServer server;
  std::unique_ptr<Network> network = std::make_unique<Network>();
  Ref<Hearer> hearer = make<Hearer>();
};

TEST_F(TransferTest, SendsVariablesAndBodiesByMethod) {
  Variables variables;
  variables.set("options[0]", "a b");
  variables.set("é", 1);
  const std::string encoded = "options%5B0%5D=a%20b&%C3%A9=1";
  const std::string form = "application/x-www-form-urlencoded";
  const std::string url = server.address("/echo");
  EXPECT_EQ(reply({url, "GET", variables}), "GET\n/echo?" + encoded + "\n\n\n");
  EXPECT_EQ(reply({url + "?x=1", "DELETE", variables}), "DELETE\n/echo?x=1&" + encoded + "\n\n\n");
  EXPECT_EQ(reply({url, "POST", variables}), "POST\n/echo\n" + form + "\n\n" + encoded);
  EXPECT_EQ(reply({url, "POST"}), "POST\n/echo\n" + form + "\n\n");
  EXPECT_EQ(reply({url, "PUT", "{\"word\":\"été\"}", "application/json"}),
            "PUT\n/echo\napplication/json\n\n{\"word\":\"été\"}");
  EXPECT_EQ(reply({url, "HEAD"}), "");
}

TEST_F(TransferTest, ReportsStatusThenTheEnd) {
  auto used = transfer();
  EXPECT_EQ(load(*used, {server.address("/status/201")}), "httpStatus complete");
  EXPECT_EQ(used->status(), 201);
  EXPECT_EQ(load(*used, {server.address("/status/404")}), "httpStatus ioError");
  EXPECT_EQ(used->status(), 404);
  EXPECT_EQ(used->data(), "status 404");
  EXPECT_FALSE(used->connected());
}

TEST_F(TransferTest, WithoutAWholeReplyThereIsNoStatus) {
  network.reset();
  network = std::make_unique<Network>(std::chrono::milliseconds(300));
  auto used = transfer();
  const std::string nobody = "http://127.0.0.1:1/";
  for (const std::string& url : {server.address("/cut"), server.address("/silent"), nobody,
                                 std::string("no address"), std::string("http://192.0.2.1/"),
                                 std::string("http://127.example.org/"), std::string("file:///etc/passwd")}) {
    EXPECT_EQ(load(*used, {url}), "ioError") << url;
    EXPECT_EQ(used->status(), 0);
    EXPECT_EQ(used->data(), "");
  }
  Request broken{server.address("/echo")};
  broken.headers = {{"X-Name", "a\r\nX-Other: b"}};
  EXPECT_EQ(load(*used, broken), "ioError");
}

TEST_F(TransferTest, OnlyADownloadMayTrickle) {
  network.reset();
  network = std::make_unique<Network>(std::chrono::milliseconds(500), std::chrono::milliseconds(600));
  auto used = transfer();
  EXPECT_EQ(load(*used, {server.address("/trickle")}), "ioError");
  EXPECT_EQ(load(*used, {.url = server.address("/trickle"), .isDownload = true}), "httpStatus complete");
}

TEST_F(TransferTest, ChecksCertificates) {
  TestServer unknown(true);
  auto used = transfer();
  EXPECT_EQ(load(*used, {unknown.address("/status/200")}), "ioError");
  EXPECT_THAT(hearer->text, testing::HasSubstr("certificate"));
}

TEST_F(TransferTest, OnlyDownloadsFollowRedirections) {
  const auto via = [this](const std::string& to) {
    return server.address("/go?to=" + encoding::percentEncoded(to));
  };
  Request request{via(server.address("/status/200"))};
  auto used = transfer();
  load(*used, request);
  EXPECT_EQ(used->status(), 302);
  request.isDownload = true;
  EXPECT_EQ(load(*used, request), "httpStatus complete");
  EXPECT_EQ(used->data(), "status 200");
  request.url = via("http://192.0.2.1/");
  EXPECT_EQ(load(*used, request), "ioError");
  request.url = server.address("/status/200");
  for (int i = 0; i < 6; ++i) request.url = via(request.url);
  EXPECT_EQ(load(*used, request), "ioError");
}

TEST_F(TransferTest, CookiesLastUntilTheyAreForgotten) {
  reply({server.address("/cookie")});
  EXPECT_EQ(reply({server.address("/echo")}), "GET\n/echo\n\nsession=mia\n");
  network->forgetCookies();
  EXPECT_EQ(reply({server.address("/echo")}), "GET\n/echo\n\n\n");
}

TEST_F(TransferTest, ClosedAndUnownedTransfersReportNothing) {
  auto closed = transfer();
  closed->load({server.address("/silent")});
  EXPECT_TRUE(closed->connected());
  closed->close();
  EXPECT_FALSE(network->busy());

  auto owner = make<Hearer>();
  auto bound = transfer();
  bound->bindTo(owner.get());
  bound->load({server.address("/silent")});
  owner->endBonds();
  time.pass(0);
  EXPECT_FALSE(network->busy());
  EXPECT_EQ(hearer->heard, "");

  EXPECT_EQ(load(*closed, {server.address("/status/200")}), "httpStatus complete");
}

TEST_F(TransferTest, RepliesOfASlowLineComeLateAndTimeGoesOnMeanwhile) {
  network->delayReplies([](const Request& request) { return request.isDownload ? 0 : 3000; });
  auto used = transfer();
  Request request{server.address("/status/200")};
  EXPECT_EQ(load(*used, request), "");
  time.pass(2999);
  EXPECT_EQ(hearer->heard, "");
  time.pass(1);
  EXPECT_EQ(hearer->heard, "httpStatus complete");

  EXPECT_EQ(load(*used, request), "");
  used->close();
  time.pass(3000);
  EXPECT_EQ(hearer->heard, "");

  request.isDownload = true;
  EXPECT_EQ(load(*used, request), "httpStatus complete");
}

TEST_F(TransferTest, MayBeClosedOrLoadedAgainInItsOwnReports) {
  auto used = transfer();
  used->addEventListener(Transfer::HTTP_STATUS, hearer.get(), [&] {
    if (used->status() == 200) used->load({server.address("/status/404")});
  });
  EXPECT_EQ(load(*used, {server.address("/status/200")}), "httpStatus httpStatus ioError");
}

TEST_F(TransferTest, ManyRunAtOnceAndLiveWithoutTheirHandles) {
  for (int i = 0; i < 30; ++i) transfer()->load({server.address("/echo")});
  ASSERT_TRUE(time.await([&] { return !network->busy(); }));
  EXPECT_EQ(hearer->heard.size(), 30 * std::string(" httpStatus complete").size() - 1);
}

}  // namespace
}  // namespace stage
