// The school on this machine. For a trial:
//
//   build/check/server/school_server --port 8080 --data /tmp/school
//   curl -c jar http://127.0.0.1:8080/api/tablet/v1/authtoken.json
//
// Students and their passwords stand in server/content/students.json; school_server --help names the options.

#include "server/School.h"
#include "server/routes/Reception.h"
#include "server/trials/Trials.h"
#include "server/web/Listener.h"

#include <sys/prctl.h>
#include <sys/stat.h>
#include <unistd.h>
#include <csignal>
#include <future>
#include <iostream>

namespace {

// Each connection that the app keeps open holds a thread, also while nothing is asked on it.
constexpr int THREADS = 256;
constexpr int TRIAL_THREADS = 8;

// Must run before any thread starts, so that only waitForEnd() receives them.
sigset_t holdEndSignals() {
  sigset_t signals;
  sigemptyset(&signals);
  sigaddset(&signals, SIGTERM);
  sigaddset(&signals, SIGINT);
  pthread_sigmask(SIG_BLOCK, &signals, nullptr);
  return signals;
}

// A parent that ended before its end could be heard has left this process to another one.
void endWithParent() {
  const pid_t parent = getppid();
  prctl(PR_SET_PDEATHSIG, SIGTERM);
  if (getppid() != parent) std::exit(0);
}

void run(const Options& options, const sigset_t& endSignals) {
  School school(options);
  // Goes on while the school is open already.
  std::future<void> check;
  if (!options.trials) check = std::async(std::launch::async, &School::checkWorksheets, &school);
  Reception reception(school);
  Trials trials(school, [&](Request& request) { return reception.answer(request); });
  Listener listener(
      [&](Request& request) { return options.trials ? trials.answer(request) : reception.answer(request); },
      THREADS);
  RouteTable steering;
  steering.add(trials.routes());
  Listener steeringListener([&](Request& request) { return steering.find(request).handler(request); },
                            TRIAL_THREADS);

  std::cout << "listening on 127.0.0.1:" << listener.open(options.port) << std::endl;
  if (options.trials) std::cout << "trials on 127.0.0.1:" << steeringListener.open(0) << std::endl;
  int signal = 0;
  sigwait(&endSignals, &signal);
  trials.release();
}

}  // namespace

int main(int count, char** words) {
  const Options options = Options::read(count, words);
  const sigset_t endSignals = holdEndSignals();
  if (options.withParent) endWithParent();
  umask(077);  // what the students do is nobody else's business
  try {
    run(options, endSignals);
  } catch (const std::exception& fault) {
    std::cerr << "school_server: " << fault.what() << std::endl;
    return 1;
  }
}
