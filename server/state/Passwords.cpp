#include "server/state/Passwords.h"

#include <sodium.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <stdexcept>
#include <thread>

namespace {

constexpr std::size_t LONGEST_PASSWORD = 1024;
constexpr std::size_t LONGEST_MESSAGE = crypto_pwhash_STRBYTES + 1 + LONGEST_PASSWORD;
constexpr const char* RIGHT = "right";
constexpr const char* WRONG = "wrong";

std::string receive(int socket) {
  std::string message(LONGEST_MESSAGE, '\0');
  message.resize(
      static_cast<std::size_t>(std::max<ssize_t>(0, recv(socket, message.data(), message.size(), 0))));
  return message;
}

bool pass(int socket, const std::string& message) {
  return send(socket, message.data(), message.size(), MSG_NOSIGNAL) == static_cast<ssize_t>(message.size());
}

// A question is a hash, a line's end and a password; without the hash, it is asked for one.
std::string answer(const std::string& question) {
  const std::size_t end = question.find('\n');
  const std::string hash = question.substr(0, end);
  const std::string password = question.substr(end + 1);
  if (!hash.empty()) {
    return crypto_pwhash_str_verify(hash.c_str(), password.data(), password.size()) == 0 ? RIGHT : WRONG;
  }
  char made[crypto_pwhash_STRBYTES];
  const int fault = crypto_pwhash_str(made, password.data(), password.size(),
                                      crypto_pwhash_OPSLIMIT_INTERACTIVE, crypto_pwhash_MEMLIMIT_INTERACTIVE);
  return fault ? "" : made;
}

// Until the school closes its end, or is gone.
[[noreturn]] void work(int socket) {
  for (std::string question; !(question = receive(socket)).empty();) {
    if (!pass(socket, answer(question))) break;
  }
  _exit(0);
}

}  // namespace

Passwords::Passwords() {
  if (sodium_init() < 0) throw std::runtime_error("passwords can't be hashed");
  for (unsigned i = 0; i < std::max(1u, std::thread::hardware_concurrency()); ++i) {
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_SEQPACKET | SOCK_CLOEXEC, 0, ends) != 0)
      throw std::runtime_error("no way to the processes that hash passwords");
    const pid_t process = fork();
    if (process == 0) {
      idle_.push_back(ends[0]);
      for (const int school : idle_) close(school);  // else those before it would never hear of the end
      work(ends[1]);
    }
    close(ends[1]);
    if (process < 0) throw std::runtime_error("no process to hash passwords");
    idle_.push_back(ends[0]);
    processes_.push_back(process);
  }
}

Passwords::~Passwords() {
  for (const int socket : idle_) close(socket);
  for (const int process : processes_) waitpid(process, nullptr, 0);
}

std::string Passwords::hash(const std::string& password) { return ask('\n' + password); }

bool Passwords::isRight(const std::string& password, const std::string& hash) {
  return password.size() <= LONGEST_PASSWORD && ask(hash + '\n' + password) == RIGHT;
}

std::string Passwords::ask(const std::string& question) {
  std::unique_lock lock(mutex_);
  returned_.wait(lock, [this] { return !idle_.empty(); });
  const int socket = idle_.front();
  idle_.pop_front();
  lock.unlock();
  std::string told = pass(socket, question) ? receive(socket) : "";
  // The process may have been ended for want of memory. Then this one does its work.
  if (told.empty()) told = answer(question);
  lock.lock();
  idle_.push_back(socket);
  returned_.notify_one();
  if (told.empty()) throw std::runtime_error("not enough memory for a password");
  return told;
}
