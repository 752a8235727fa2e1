#pragma once

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <string>
#include <string_view>
#include <vector>

#include "stage/Runtime.h"

// Each of these prints its figures, one a line: "name: value unit".
void measureEvents();
void measureNotifications();
void measureCache();
void measureFrame();
void measureClips();
void measureWords();
void measurePage();
void measureTurn();
void measureReading();
void measurePhysics();
void measureArcade();
void measureKeyboard();
void measureList();
void measurePopups();
void measureMenu();
void measureBooks();
void measureShop();
void measureStillScreen();
void measureStart();
void measureApp();
void measureScreens();
void measureOpeningOfGames();
void measureWordLists();
void measurePlay();

// What measureStart() starts: a program of its own that shows a picture, says how much memory it takes, and
// ends.
[[noreturn]] void showFirstPicture();
// The same for measureApp(): opens the whole app and types into the first field.
void typeFirstLetter();
// And for measureScreens(): walks to the screen of this name and prints its two figures.
void showScreen(std::string_view name);
// For measurePlay(): plays there for a while, in a window of that size, as 1280x768.
void showPlay(std::string_view name, const char* size);

namespace figures {

// What the program was started with as its standard output. It is for figures alone; what libraries print
// goes nowhere.
std::FILE* output();
void print(std::string_view name, double value, std::string_view unit);

// 1,000 words, so that none is there before it is drawn.
std::vector<std::string> differentWords();

// Of all threads since the start of the program.
double processorSeconds();
// Private memory of this program.
double anonymousMegabytes();
// This program once more, with that option; its output.
std::FILE* startAgain(const std::string& option);
// A window that is shown nowhere, and a folder that keeps what an earlier start left.
stage::StartOptions realTime();
// One frame of a driven clock in a hidden window; returns when it is really drawn.
void drawFrame(stage::Runtime& runtime);
// Returns when all is drawn that was handed to the graphics card.
void awaitDrawing();

template <class Work>
double milliseconds(Work&& work) {
  const auto start = std::chrono::steady_clock::now();
  work();
  return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

inline double median(std::vector<double> values) {
  std::nth_element(values.begin(), values.begin() + static_cast<std::ptrdiff_t>(values.size() / 2),
                   values.end());
  return values[values.size() / 2];
}

// What the machine can do when nothing else takes its time.
inline double fastest(const std::vector<double>& times) {
  return *std::min_element(times.begin(), times.end());
}

// Two ways to do the same, in turns, so that whatever else the machine does strikes both alike.
struct Comparison {
  std::vector<double> ours;
  std::vector<double> bare;

  double ratio() const { return median(ours) / median(bare); }
};

}  // namespace figures
