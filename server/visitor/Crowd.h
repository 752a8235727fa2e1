#pragma once

#include <string>

// What a crowd of students met.
struct CrowdReport {
  int requests = 0;
  int faults = 0;               // requests without a good reply
  int lostResults = 0;          // saved, but not found again in the menu's scores
  double seconds = 0;           // that all requests after the sign-in took together
  double slowestHundredth = 0;  // milliseconds that 99 of 100 requests after the sign-in stay below
  double slowestSignIn = 0;     // milliseconds
  double slowestTestFile = 0;   // milliseconds, for a device that asks all the while whether it is online
};

// Lets students sign in all at once, and then walk the menus and save results all at once. The school must
// have been started with as many students for trials.
CrowdReport sendCrowd(const std::string& address, int students, int resultsEach);
