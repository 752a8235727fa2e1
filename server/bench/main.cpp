// Measures the school server under a class of students; each line of output is "name: value unit".

#include "server/visitor/Crowd.h"
#include "server/visitor/SchoolProcess.h"

#include <cstdio>
#include <string>

int main() {
  constexpr int students = 50;
  constexpr int resultsEach = 40;
  const SchoolProcess school({"--students", std::to_string(students)});
  const CrowdReport report = sendCrowd(school.address(), students, resultsEach);
  std::printf("school requests: %.0f per second\n", report.requests / report.seconds);
  std::printf("school slowest hundredth: %.1f ms\n", report.slowestHundredth);
  std::printf("school slowest sign-in of a class at once: %.0f ms\n", report.slowestSignIn);
  std::printf("school test file at the slowest: %.1f ms\n", report.slowestTestFile);
  std::printf("school failed requests: %d of %d\n", report.faults, report.requests);
  std::printf("school lost results: %d of %d\n", report.lostResults, students * resultsEach);
  return report.faults + report.lostResults == 0 ? 0 : 1;
}
