#include "server/visitor/Crowd.h"
#include "server/visitor/SchoolProcess.h"

#include <gtest/gtest.h>

namespace {

TEST(Crowd, OfFiftyStudentsMeetsNoFaultAndLosesNoResult) {
  const SchoolProcess school({"--students", "50"});
  const CrowdReport report = sendCrowd(school.address(), 50, 5);
  EXPECT_GE(report.requests, 50 * 15);
  EXPECT_EQ(report.faults, 0);
  EXPECT_EQ(report.lostResults, 0);
}

}  // namespace
