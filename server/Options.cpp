#include "server/Options.h"

#include "server/web/Text.h"

#include <getopt.h>

#include <cstdlib>
#include <iostream>

namespace {

constexpr const char* HELP = R"(school_server: the school behind the app, on this machine only.

  --port N           listen on port N of 127.0.0.1; 0, the default, takes a free one
  --data DIR         what the students do; the default is in the user's own data folder
  --content DIR      students, menu, lists and texts
  --served DIR       pictures that the app fetches from the school, as the build lays them out
  --narration FILE   words of the picture books, as the build writes them
  --sounds DIR       spoken sounds that were made before; the default is DATA/sounds
  --min-version V    oldest version of the app that may sign in
  --with-parent      end as soon as the program that started this one has ended
  --trials           open a second port that makes the server misbehave
  --students N       with --trials: N further students, student1 and so on

The first line of output is "listening on 127.0.0.1:PORT", with --trials the second
is "trials on 127.0.0.1:PORT". From then on every request is answered.
)";

const option longOptions[] = {
    {"port", required_argument, nullptr, 'p'},
    {"data", required_argument, nullptr, 'd'},
    {"content", required_argument, nullptr, 'c'},
    {"served", required_argument, nullptr, 'f'},
    {"narration", required_argument, nullptr, 'r'},
    {"sounds", required_argument, nullptr, 's'},
    {"min-version", required_argument, nullptr, 'v'},
    {"with-parent", no_argument, nullptr, 'w'},
    {"trials", no_argument, nullptr, 't'},
    {"students", required_argument, nullptr, 'n'},
    {"help", no_argument, nullptr, 'h'},
    {nullptr, 0, nullptr, 0},
};

std::filesystem::path userDataFolder() {
  if (const char* const folder = std::getenv("XDG_DATA_HOME"); folder && *folder) return folder;
  const char* const home = std::getenv("HOME");
  return std::filesystem::path(home ? home : ".") / ".local/share";
}

int number(const char* text, int highest) {
  if (const std::optional<int> number = wholeNumber(text); number && *number >= 0 && *number <= highest)
    return *number;
  std::cerr << "school_server: " << text << " is no number up to " << highest << std::endl;
  std::exit(2);
}

void readOption(int letter, Options& options) {
  switch (letter) {
    case 'p': options.port = number(optarg, 65535); break;
    case 'd': options.data = optarg; break;
    case 'c': options.content = optarg; break;
    case 'f': options.served = optarg; break;
    case 'r': options.narration = optarg; break;
    case 's': options.sounds = optarg; break;
    case 'v': options.minVersion = optarg; break;
    case 'w': options.withParent = true; break;
    case 't': options.trials = true; break;
    case 'n': options.students = number(optarg, 10000); break;
    default: std::cout << HELP; std::exit(letter == 'h' ? 0 : 2);
  }
}

}  // namespace

Options Options::read(int count, char** words) {
  Options options;
  options.data = userDataFolder() / "literacy" / "school";
  options.content = SCHOOL_CONTENT;
  for (int letter; (letter = getopt_long(count, words, "", longOptions, nullptr)) != -1;)
    readOption(letter, options);
  if (options.sounds.empty()) options.sounds = options.data / "sounds";
  if (!options.trials) options.students = 0;
  return options;
}
