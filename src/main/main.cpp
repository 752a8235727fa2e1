#include <getopt.h>

#include <iostream>

#include "main/App.h"

namespace {

constexpr const char* HELP = R"(literacy: the app.

  --settings FILE    addresses of the servers and other start settings
  --full-screen

An address behind the options is the one by which the app was opened.
)";

constexpr option OPTIONS[] = {
    {"settings", required_argument, nullptr, 's'},
    {"full-screen", no_argument, nullptr, 'f'},
    {"help", no_argument, nullptr, 'h'},
    {nullptr, 0, nullptr, 0},
};

}  // namespace

int main(int count, char** words) try {
  stage::StartOptions options;
  options.title = "Quillmoor";
  std::string settings;
  for (int letter; (letter = getopt_long(count, words, "", OPTIONS, nullptr)) != -1;) {
    if (letter == 's') settings = optarg;
    if (letter == 'f') options.fullScreen = true;
    if (letter != 'h' && letter != '?') continue;
    std::cout << HELP;
    return letter == 'h' ? 0 : 2;
  }
  if (optind < count) options.invocation = words[optind];
  stage::Runtime runtime(options);
  app::open(runtime, settings);
  runtime.run();
  return 0;
} catch (const std::exception& error) {
  std::cerr << "literacy: " << error.what() << std::endl;
  return 1;
}
