#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <cstdlib>
#include <iostream>
#include <random>

#include "child/mash/ImpatientChild.h"
#include "mvc/Facade.h"
#include "stage/events/ErrorHook.h"

// Does what an impatient child does, without a display, for so many seconds of the app's time:
//
//   mash SECONDS [SEED [GAME]]
//
// GAME is the name of a game to which it keeps coming back, for spelling games their id. With an even seed it
// has a tablet.
// Ends with 0 when nothing crashed, no exception reached the last net, every exercise ended once with all its
// questions, the school knows just what was earned and paid, and the app still answers. Else it prints the
// seed and the last steps; the same seed does the same again. TRACE=1 in the environment tells who hears each
// notification.

namespace {

constexpr unsigned SECONDS_FOR_A_SECOND = 20;
constexpr unsigned SECONDS_TO_START = 120;

void playOnTablet(stage::StartOptions& options) {
  options.screenWidth = 1024;
  options.screenHeight = 768;
  options.behaveAsTablet = true;
  options.device.operatingSystem = "Linux";
  options.device.manufacturer = "Android Linux";
}

int play(double seconds, std::uint64_t seed, const mash::Game* game, mash::Diary& diary) try {
  stage::StartOptions options = stage::StartOptions::driven();
  options.seed = seed;
  if (seed % 2 == 0) playOnTablet(options);
  visit::Visit visit(options);
  int caught = 0;
  stage::setErrorHook([&](const std::string&) { ++caught; });
  mash::ImpatientChild child(visit, diary, seed, game);
  child.play(seconds * 1000);
  std::string fault;
  if (game && game->hasEnd) {
    if (!child.canFinish()) fault = "The game doesn't end.";
  } else if (!child.isAnswered()) {
    fault = "The app answers no more.";
  }
  if (!child.fault().empty()) fault = child.fault();
  if (caught) fault = "An exception reached the last net.";
  if (fault.empty()) return 0;
  visit.child().writePicture("mash.png");
  std::cout << fault << " See mash.png." << std::endl;
  return 1;
} catch (const std::exception& error) {
  std::cout << error.what() << std::endl;
  return 1;
}

}  // namespace

int main(int count, char** words) {
  if (count < 2) {
    std::cerr << "mash SECONDS [SEED [GAME]]" << std::endl;
    return 2;
  }
  const double seconds = std::stod(words[1]);
  const std::uint64_t seed = count > 2 ? std::stoull(words[2]) : std::random_device{}();
  const mash::Game* game = count > 3 ? mash::Game::find(words[3]) : nullptr;
  if (count > 3 && !game) {
    std::cerr << "There is no game " << words[3] << "." << std::endl;
    return 2;
  }
  if (std::getenv("TRACE")) mvc::Facade::traceNotifications();
  mash::Diary diary;
  const pid_t child = fork();
  if (child == 0) {
    alarm(SECONDS_TO_START + static_cast<unsigned>(seconds) * SECONDS_FOR_A_SECOND);
    return play(seconds, seed, game, diary);
  }
  int status = 0;
  waitpid(child, &status, 0);
  if (status == 0) return 0;
  if (WIFSIGNALED(status))
    std::cout << "It ended by the signal " << strsignal(WTERMSIG(status)) << "." << std::endl;
  std::cout << "Seed " << seed << ", the last steps:" << std::endl;
  diary.print();
  return 1;
}
