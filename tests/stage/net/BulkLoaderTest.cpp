#include "stage/net/BulkLoader.h"

#include "stage/Runtime.h"
#include "stage/files/Folder.h"
#include "stage/files/WholeFile.h"
#include "stage/net/LoadErrorEvent.h"
#include "stage/net/TestServer.h"

namespace stage {
namespace {

using Kind = BulkLoader::Kind;

constexpr std::string_view PICTURE =
    "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9' data-frames='3' data-labels='a@2'/>";

class Hearer : public Object {
 public:
  void hear(Event& event) {
    heard += (heard.empty() ? "" : " ") + event.type();
    if (const auto* error = dynamic_cast<LoadErrorEvent*>(&event)) {
      failed = error->address();
      isOfAnotherKind = error->isOfAnotherKind();
    }
  }
  std::string heard;
  std::string failed;
  bool isOfAnotherKind = false;
};

class BulkLoaderTest : public testing::Test {
 protected:
  BulkLoaderTest() {
    for (const auto type : {BulkLoader::PROGRESS, Event::COMPLETE, ErrorEvent::IO_ERROR})
      loader->addEventListener(type, hearer.get(), &Hearer::hear);
  }

  std::string cached(const std::string& name, std::string_view bytes) {
    const std::string path = Folder(runtime.options().storageFolder).resolve(name);
    wholefile::write(path, bytes);
    return fileAddress(path);
  }

  Runtime runtime{StartOptions::driven()};
  TestServer server;
  Ref<Hearer> hearer = make<Hearer>();
  Ref<BulkLoader> loader = make<BulkLoader>();
};

TEST_F(BulkLoaderTest, HoldsEveryKindFromCacheAndWeb) {
  server.serve("words.xml", "<list><word>cat</word></list>");
  loader->add(cached("it's 100% #1.svg", PICTURE), "fish", Kind::MOVIE);
  loader->add(fileAddress("tests/stage/sound/tone.mp3"), "tone", Kind::SOUND);
  loader->add(server.address("/files/words.xml"), "words", Kind::XML);
  loader->add(server.address("/go?to=/status/200"), "raw", Kind::BYTES);
  loader->start();
  EXPECT_EQ(hearer->heard, "");
  runtime.pass(1);
  EXPECT_EQ(hearer->heard, "progress progress progress progress complete");
  EXPECT_EQ(loader->progress(), 1);
  ASSERT_TRUE(loader->movie("fish"));
  EXPECT_EQ(loader->movie("fish")->frameCount(), 3);
  ASSERT_TRUE(loader->sound("tone"));
  EXPECT_NEAR(loader->sound("tone")->length(), 250, 1);
  ASSERT_TRUE(loader->xml("words"));
  EXPECT_EQ(loader->xml("words")->text("word"), "cat");
  ASSERT_TRUE(loader->bytes("raw"));
  EXPECT_EQ(*loader->bytes("raw"), "status 200");
  EXPECT_FALSE(loader->sound("fish"));
  EXPECT_FALSE(loader->movie("absent"));
}

TEST_F(BulkLoaderTest, AFailedFileCanBeLoadedAgain) {
  const std::string blocked = cached("cat.mp3", "<html>blocked</html>");
  loader->add(cached("fish.svg", PICTURE), "fish", Kind::MOVIE);
  loader->add(blocked, "cat", Kind::SOUND);
  loader->start();
  runtime.pass(1);
  EXPECT_EQ(hearer->heard, "progress ioError");
  EXPECT_EQ(hearer->failed, blocked);
  EXPECT_TRUE(hearer->isOfAnotherKind);

  cached("cat.mp3", wholefile::read("tests/stage/sound/tone.mp3"));
  loader->pauseAll();
  loader->loadAgain(blocked);
  loader->resumeAll();
  runtime.pass(1);
  EXPECT_EQ(hearer->heard, "progress ioError progress complete");
}

TEST_F(BulkLoaderTest, MissingFilesAreNotOfAnotherKind) {
  for (const std::string& address : {server.address("/files/none.svg"), fileAddress("/nowhere/none.svg")}) {
    loader->clear();
    loader->add(address, "none", Kind::MOVIE);
    loader->start();
    runtime.pass(1);
    EXPECT_EQ(hearer->failed, address);
    EXPECT_FALSE(hearer->isOfAnotherKind);
  }
  EXPECT_EQ(hearer->heard, "ioError ioError");
}

TEST_F(BulkLoaderTest, NothingIsReportedAfterClearingOrDropping) {
  auto dropped = make<BulkLoader>();
  dropped->addEventListener(Event::COMPLETE, hearer.get(), &Hearer::hear);
  for (const auto& each : {loader, dropped}) {
    each->add(server.address("/status/200"), "web", Kind::BYTES);
    each->add(cached("fish.svg", PICTURE), "fish", Kind::MOVIE);
    each->start();
  }
  loader->clear();
  dropped = nullptr;
  runtime.pass(100);
  EXPECT_EQ(hearer->heard, "");
}

}  // namespace
}  // namespace stage
