#include "stage/library/Library.h"

#include <filesystem>
#include <fstream>

#include "stage/display/Frames.h"

namespace stage {
namespace {

class LibraryTest : public testing::Test {
 protected:
  LibraryTest() {
    for (const char* name : {"common/Star.svg", "spelling/ssnap/Background.svg",
                             "spelling/sjigsaw/Background.svg", "spelling/Thud.wav"}) {
      std::filesystem::create_directories((folder / "library" / name).parent_path());
      std::ofstream(folder / "library" / name)
          << "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'/>";
    }
  }
  ~LibraryTest() override {
    std::filesystem::remove_all(folder);
    Graveyard::empty();
  }

  const std::filesystem::path folder = testing::TempDir() + "library-test-" + std::to_string(getpid());
  Frames frames;
};

TEST_F(LibraryTest, ClassesAreFoundByNameAndPackage) {
  Library library(folder);
  const auto background = library.find("assets.ssnap.Background");
  ASSERT_TRUE(background);
  EXPECT_EQ(background, library.find("assets.ssnap.Background"));
  EXPECT_NE(background, library.find("assets.sjigsaw.Background"));
  EXPECT_EQ(library.find("assets.ssnap.Star"), library.find("Star"));
  EXPECT_TRUE(library.find("assets.ssnap.Thud")->isSound());
  EXPECT_FALSE(library.find("Background"));
  EXPECT_FALSE(library.find("assets.nowhere"));
  EXPECT_EQ(library.find("Star")->makeClip()->width(), 9);
}

TEST_F(LibraryTest, SoundsAreMadeFromTheirFiles) {
  std::filesystem::copy_file("tests/stage/sound/tone.wav", folder / "library/spelling/Thud.wav",
                             std::filesystem::copy_options::overwrite_existing);
  Library library(folder);
  EXPECT_EQ(library.find("Thud")->makeSound()->length(), 250);
  EXPECT_THROW(library.find("Star")->makeSound(), std::runtime_error);
}

TEST_F(LibraryTest, ADamagedPictureIsNamedInTheError) {
  std::ofstream(folder / "library/common/Star.svg") << "<svg";
  Library library(folder);
  EXPECT_THROW(
      {
        try {
          library.find("Star")->makeClip();
        } catch (const std::runtime_error& error) {
          EXPECT_THAT(error.what(), testing::StartsWith("Star: "));
          throw;
        }
      },
      std::runtime_error);
}

}  // namespace
}  // namespace stage
