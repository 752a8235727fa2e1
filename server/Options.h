#pragma once

#include <filesystem>
#include <string>

// How the school was asked to start.
struct Options {
  int port = 0;
  std::filesystem::path data;
  std::filesystem::path content;
  std::filesystem::path served;     // pictures that the app fetches, by their addresses
  std::filesystem::path narration;  // words of the picture books; none without it
  std::filesystem::path sounds;     // inside the data folder unless given
  std::string minVersion = "1.0.0";
  bool trials = false;
  int students = 0;  // further ones, for load trials
  bool withParent = false;

  // Ends the program after --help and for options that it doesn't know.
  static Options read(int count, char** words);
};
