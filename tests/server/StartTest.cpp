// What ./play does before there is a school.

#include <gtest/gtest.h>

#include <cstdlib>

namespace {

// The list of packages names one that is there for two architectures once for each.
TEST(Start, InstallsNothingThatIsThereForTwoArchitectures) {
  EXPECT_EQ(std::system(R"(bash -c '
      . cmake/Packages.sh
      dpkg-query() { printf "${2/*\}/installed}%.0s" 1 2; }
      apt-get() { exit 1; }
      sudo() { exit 1; }
      install_missing_packages')"),
            0);
}

}  // namespace
