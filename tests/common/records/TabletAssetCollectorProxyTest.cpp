/*
 * Loads sounds and movies from a test school through the asset queue and checks what reaches
 * memory, the cache folder and the user. A test steers the server's answers with rules, queues
 * files, starts the queue and then waits for a popup or for success. A mediator on the same core
 * records popups, progress and successes, and the tests compare these with the cache and with
 * DownloadedAssetsVO.
 */
#include <sys/stat.h>

#include <fstream>

#include "common/records/DownloadedAssetsVO.h"
#include "common/records/TabletAssetCollectorProxy.h"
#include "common/records/requests/AtSchool.h"
#include "common/tools/ArrayTool.h"
#include "common/tools/consts/FileConsts.h"
#include "common/tools/consts/PopupConsts.h"
#include "common/tools/files/QMFileAssetGenerator.h"
#include "stage/files/WholeFile.h"

namespace common {
namespace {

using F = QMFacade;
using testing::ElementsAre;
using testing::IsEmpty;

// Serves both as the folder within the cache and as part of the address that the rules match.
constexpr const char* WORDS = "support2/en/mp3/";

class Witness : public mvc::Mediator {
 public:
  Witness() : Mediator("Witness") {}

  std::vector<std::string> listNotificationInterests() const override {
    return {F::SHOW_NO_CONNECTION_POPUP, F::SHOW_MISSING_FILE_POPUP, F::SHOW_ERROR_POPUP,
            F::LOAD_ASSETS_PROGRESS, F::LOAD_ASSETS_SUCCESS};
  }
  void handleNotification(const mvc::Notification& notification) override {
    // Progress and success are sorted out first; what remains is a popup. The one for a lost
    // connection is noted as "Retry", the others by their text.
    if (notification.name == F::LOAD_ASSETS_PROGRESS)
      progress.push_back(notification.body.toNumber());
    else if (notification.name == F::LOAD_ASSETS_SUCCESS)
      ++successes;
    else
      popups.push_back(notification.name == F::SHOW_NO_CONNECTION_POPUP ? "Retry" : notification.body.text());
  }

  std::vector<std::string> popups;
  std::vector<double> progress;
  int successes = 0;
};

class TabletAssetCollectorProxyTest : public AtSchool {
 protected:
  TabletAssetCollectorProxyTest() {
    core->registerMediator(witness);
    // Words left in the cache would be read from there, and the rules for downloads would not
    // apply to them.
    emptyCache();
  }

  void emptyCache() { cache.remove(WORDS); }
  stage::Ref<FileAsset> word(const std::string& word) {
    return QMFileAssetGenerator::generateFileAsset(word + ".mp3", FileConsts::FILE_GROUP_MP3, "en",
                                                   cache.path());
  }
  void load(const std::vector<stage::Ref<FileAsset>>& fileAssets) {
    // Adding files does not start the queue; that takes the second notification, which a test can
    // also send alone to begin again.
    core->sendNotification(F::ADD_MULTIPLE_ASSETS_TO_LOAD_QUEUE,
                           stage::List(fileAssets.begin(), fileAssets.end()));
    core->sendNotification(F::START_ASSET_LOAD_QUEUE);
  }
  void loadWords(const std::vector<std::string>& words) {
    std::vector<stage::Ref<FileAsset>> fileAssets;
    for (const std::string& each : words) fileAssets.push_back(word(each));
    load(fileAssets);
  }
  bool awaitPopup() {
    // The count is taken when the call begins, so popups of earlier steps do not end the wait.
    return await([&, before = witness->popups.size()] { return witness->popups.size() > before; });
  }
  bool awaitSuccess() {
    return await([&, before = witness->successes] { return witness->successes > before; });
  }
  // What happens to the next download of the word.
  void trouble(const std::string& word, const std::string& deed, int times = 1) {
    // The match is the beginning of a name, so an empty word covers the whole folder. Callers pass
    // 0 as times for a rule that holds until the rules are deleted.
    steer("POST", "/rules",
          R"({"match":"GET /assets/)" + (WORDS + word) + R"(","do":)" + deed + R"(,"times":)" +
              std::to_string(times) + "}");
  }
  static stage::Ref<stage::Sound> loaded(const std::string& key) {
    return DownloadedAssetsVO::getInstance().retrieveSound(key);
  }

  stage::Ref<Witness> witness = stage::make<Witness>();
};

TEST_F(TabletAssetCollectorProxyTest, TenDownloadsAtOnceEndWellWhateverHappensToThem) {
  const std::vector<std::string> words = {"cat", "dog", "sun", "hat", "bed",
                                          "pig", "cup", "bus", "red", "ten"};
  // One trouble for each word: six make the download fail and four merely delay it. They are
  // shuffled in each round, so failures meet in changing order.
  std::vector<std::string> troubles = {
      R"({"cut":0.5})",    R"("drop")",          R"({"delay":40})",    R"({"delay":5})", R"({"status":404})",
      R"({"status":503})", R"({"page":"html"})", R"({"page":"text"})", R"({"delay":0})", R"({"delay":0})"};
  for (int round = 0; round < 30; ++round) {
    SCOPED_TRACE(round);
    emptyCache();
    DownloadedAssetsVO::getInstance().resetVO();
    witness->popups.clear();
    witness->progress.clear();
    ArrayTool::randomise(troubles);
    // Each rule is used up by one download, so a second try of the same word succeeds.
    for (std::size_t i = 0; i < words.size(); ++i) trouble(words[i], troubles[i]);

    loadWords(words);
    // Whoever sees a popup presses Retry, or looks at the file's details outside of the app and comes back.
    while (await([&, before = witness->popups.size(), successes = witness->successes] {
      // Ends on whichever comes first. If neither comes in time, the loop ends and the check of
      // successes below fails.
      return witness->popups.size() > before || witness->successes > successes;
    })) {
      // Successes add up over the rounds: round 0 ends with 1, round 29 with 30.
      if (witness->successes > round) break;
      if (witness->popups.back() == "Retry") {
        core->sendNotification(F::RETRY_REQUEST);
      } else {
        core->sendNotification(F::DEACTIVATE_APP);
        core->sendNotification(F::REACTIVATE_APP);
      }
    }
    ASSERT_EQ(witness->successes, round + 1);
    // Six files fail, but one popup may stand for several of them, so any number from 1 to 6 is
    // right.
    EXPECT_THAT(witness->popups.size(), testing::AllOf(testing::Ge(1u), testing::Le(6u)))
        << "of the files that fail";
    EXPECT_TRUE(std::is_sorted(witness->progress.begin(), witness->progress.end()));
    // One step for each word, however often it was tried, and the steps never go back.
    EXPECT_EQ(witness->progress.size(), words.size());
    EXPECT_EQ(witness->progress.back(), 1);
    for (const std::string& each : words) EXPECT_TRUE(loaded(each)) << each;
    // As many files as words: nothing half loaded or temporary may remain beside them.
    EXPECT_EQ(cache.list(WORDS).size(), words.size());
    // The proxy has to leave the core once its queue is done.
    EXPECT_FALSE(core->hasProxy(TabletAssetCollectorProxy::NAME));
    steer("DELETE", "/rules");
  }
}

TEST_F(TabletAssetCollectorProxyTest, WhatIsInTheCacheIsNotDownloaded) {
  loadWords({"cat", "dog"});
  ASSERT_TRUE(awaitSuccess());
  EXPECT_THAT(witness->progress, ElementsAre(0.5, 1));
  // From here each download of a word would fail, so success proves that the files came from the
  // cache.
  trouble("", R"("drop")", 0);
  witness->progress.clear();
  DownloadedAssetsVO::getInstance().resetVO();
  loadWords({"cat", "dog"});
  ASSERT_TRUE(awaitSuccess());
  // Progress counts downloads, and there were none.
  EXPECT_THAT(witness->progress, IsEmpty());
  // The key is found regardless of case and punctuation.
  EXPECT_TRUE(loaded("Cat!"));
}

TEST_F(TabletAssetCollectorProxyTest, MoviesAreLoadedToo) {
  const auto thumb = QMFileAssetGenerator::generateFileAsset(
      "tops/red_thumb.swf", FileConsts::FILE_GROUP_AVATAR_THUMB_SWF, "en", cache.path(), "red shirt");
  // Put in the cache beforehand, so of the two files just the word is downloaded and progress has
  // the single step 1.
  stage::wholefile::write(cache.resolve(thumb->folder + thumb->fileName),
                          R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 30 20"/>)");
  load({thumb, word("cat")});
  ASSERT_TRUE(awaitSuccess());
  EXPECT_THAT(witness->progress, ElementsAre(1)) << "what lies in a folder of its own is found in the cache";
  const auto swf = DownloadedAssetsVO::getInstance().retrieveSwf("Red Shirt");
  ASSERT_TRUE(swf);
  // The width comes from the viewBox, "0 0 30 20".
  EXPECT_EQ(swf->document()->bounds().width, 30);

  // A web page in place of the movie must be recognised as a blocked file, not taken for a movie.
  rule("GET /assets/support2/global/avatar", R"({"page":"html"})");
  load({QMFileAssetGenerator::generateFileAsset(
      "tops/blue_thumb.swf", FileConsts::FILE_GROUP_AVATAR_THUMB_SWF, "en", cache.path())});
  ASSERT_TRUE(awaitPopup());
  EXPECT_TRUE(witness->popups.back().starts_with(PopupConsts::BLOCKED_FILE_ERROR_PART1));
}

TEST_F(TabletAssetCollectorProxyTest, AFailureShowsWhatTheFileAsksFor) {
  trouble("cat", R"({"status":404})", 0);
  trouble("dog", R"({"page":"html"})", 0);
  loadWords({"cat"});
  ASSERT_TRUE(awaitPopup());
  // The message names the file from its group folder on, without "support2/en/".
  EXPECT_EQ(witness->popups.back(), std::string(PopupConsts::MISSING_FILE_ERROR) + "mp3/cat.mp3");
  // Drops the failed queue, so that the next load does not meet its files again.
  core->sendNotification(F::CANCEL_ASSET_LOADING);
  loadWords({"dog"});
  ASSERT_TRUE(awaitPopup());
  EXPECT_TRUE(witness->popups.back().starts_with(PopupConsts::BLOCKED_FILE_ERROR_PART1));
  // Neither the missing file nor the page sent in its place may be kept.
  EXPECT_THAT(cache.list(WORDS), IsEmpty());
  core->sendNotification(F::CANCEL_ASSET_LOADING);

  const auto fleeting = word("cat");
  // The popup still comes, but the queue is given up with it: the proxy is gone without a cancel.
  fleeting->blowAwayQueueIfIError = true;
  load({fleeting, word("sun")});
  ASSERT_TRUE(awaitPopup());
  EXPECT_FALSE(core->hasProxy(TabletAssetCollectorProxy::NAME));

  const auto optional = word("cat");
  // This file fails silently and the queue goes on.
  optional->notifyUserIfIError = false;
  load({optional, word("sun")});
  ASSERT_TRUE(awaitSuccess()) << "the others are loaded without it";
  EXPECT_TRUE(loaded("sun"));
  EXPECT_FALSE(loaded("cat"));
  // One popup each for "cat", "dog" and the fleeting file; the optional one added none.
  EXPECT_EQ(witness->popups.size(), 3u);

  const auto unsure = word("cat");
  // A 404 is a clear answer that the file is missing, which is accepted here. A dropped connection
  // says nothing about the file, so the user is asked to retry.
  unsure->mayBeMissing = true;
  load({unsure, word("sun")});
  ASSERT_TRUE(awaitSuccess());
  steer("DELETE", "/rules");
  trouble("cat", R"("drop")", 0);
  load({unsure, word("sun")});
  ASSERT_TRUE(awaitPopup()) << "the host may have it after all";
  EXPECT_EQ(witness->popups.back(), "Retry");
}

TEST_F(TabletAssetCollectorProxyTest, WithoutRoomInTheCacheTheFilesAreLoadedAllTheSame) {
  cache.remove(WORDS);
  // A plain file where the folder should be makes saving below it fail.
  stage::wholefile::write(cache.resolve("support2/en/mp3"), "no folder");
  loadWords({"cat", "dog", "sun"});
  ASSERT_TRUE(awaitSuccess());
  EXPECT_THAT(witness->popups, IsEmpty());
  EXPECT_TRUE(loaded("cat"));
  EXPECT_TRUE(loaded("sun"));
  // Three files could not be saved, yet there is one report.
  EXPECT_THAT(reports, ElementsAre(testing::HasSubstr("Error saving remote file to local storage")));
  // The file in the folder's place would hinder later tests from saving words.
  cache.remove("support2");
}

TEST_F(TabletAssetCollectorProxyTest, DamagedFilesOfTheCacheAreAllDownloadedAgain) {
  // Two files are damaged and "dog" is not there at all, so the queue has both reading and
  // downloading to do.
  for (const char* word : {"cat", "sun"})
    stage::wholefile::write(cache.resolve(WORDS + std::string(word) + ".mp3"), "damaged");
  loadWords({"cat", "dog", "sun"});
  ASSERT_TRUE(awaitPopup());
  // One popup covers both damaged files. They must also be out of the cache by now, or the second
  // load would stumble over them again.
  EXPECT_THAT(witness->popups, ElementsAre(PopupConsts::ASSET_LOAD_FROM_LOCAL_STORAGE_ERROR));
  loadWords({"cat", "dog", "sun"});
  ASSERT_TRUE(awaitSuccess());
  EXPECT_TRUE(loaded("cat"));
  EXPECT_TRUE(loaded("sun"));
}

TEST_F(TabletAssetCollectorProxyTest, AQueueThatBeginsAgainForgetsTheDamageItFound) {
  stage::wholefile::write(cache.resolve(WORDS + std::string("cat.mp3")), "damaged");
  // Reading this one takes until somebody writes it.
  const std::string slowFile = cache.resolve(WORDS + std::string("dog.mp3"));
  // Opening a named pipe for reading blocks until somebody opens it for writing. This keeps the
  // queue busy with "dog" after the damage to "cat" has been found.
  ASSERT_EQ(::mkfifo(slowFile.c_str(), 0600), 0);
  loadWords({"cat", "dog", "sun"});
  ASSERT_TRUE(await([this] { return !reports.empty(); }));
  // The damage is reported at once, but its popup waits while another file is still being read.
  ASSERT_THAT(witness->popups, IsEmpty());
  // Opening the pipe frees the reader, and closing it at once gives that reader an empty file.
  std::ofstream(slowFile).close();
  // The pipe must go before the restart, or the new queue would block on it again.
  cache.remove(WORDS + std::string("dog.mp3"));
  core->sendNotification(F::START_ASSET_LOAD_QUEUE);
  ASSERT_TRUE(awaitSuccess());
  // The damage belonged to the queue before the restart, so no popup may follow from it.
  EXPECT_THAT(witness->popups, IsEmpty());
  EXPECT_TRUE(loaded("cat"));
}

TEST_F(TabletAssetCollectorProxyTest, NamesFromTheServerCannotLeaveTheirFolder) {
  // Parent folders, a dot, an empty part and a backslash each have to end in a popup instead of a
  // load.
  for (const char* name : {"../../cat.mp3", "a/./cat.mp3", "a//cat.mp3", "a\\cat.mp3"}) {
    load({QMFileAssetGenerator::generateFileAsset(name, FileConsts::FILE_GROUP_MP3, "en", cache.path(), "key",
                                                  false)});
    ASSERT_TRUE(awaitPopup()) << name;
    core->sendNotification(F::CANCEL_ASSET_LOADING);
  }
  // The language is part of the path as well, so ".." has to be caught there too.
  const auto foreign =
      QMFileAssetGenerator::generateFileAsset("cat.mp3", FileConsts::FILE_GROUP_MP3, "..", cache.path());
  EXPECT_FALSE(foreign->hasSafePath());
}

TEST_F(TabletAssetCollectorProxyTest, TheEleventhDownloadWaitsForAnother) {
  trouble("", R"({"delay":300})", 0);
  const auto start = std::chrono::steady_clock::now();
  loadWords({"cat", "dog", "sun", "hat", "bed", "pig", "cup", "bus", "red", "ten", "fox"});
  ASSERT_TRUE(awaitSuccess());
  // Ten downloads run at once for 300 ms. The eleventh starts when one of them ends and takes
  // another 300, hence at least 600.
  EXPECT_GE(std::chrono::steady_clock::now() - start, std::chrono::milliseconds(600));
}

}  // namespace
}  // namespace common
