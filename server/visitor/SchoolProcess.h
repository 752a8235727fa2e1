#pragma once

#include <sys/types.h>
#include <filesystem>
#include <string>
#include <vector>

// Starts a school server of its own for trials, on free ports and with an empty data folder, and ends it
// with itself. Belongs on the thread that made it.
class SchoolProcess {
 public:
  // Further options of school_server; returns when the school answers.
  explicit SchoolProcess(std::vector<std::string> options = {});
  ~SchoolProcess();
  SchoolProcess(const SchoolProcess&) = delete;
  SchoolProcess& operator=(const SchoolProcess&) = delete;

  // "http://127.0.0.1:PORT", for what the app asks.
  const std::string& address() const { return address_; }
  // The same of the port that makes the school misbehave.
  const std::string& steering() const { return steering_; }
  const std::filesystem::path& data() const { return data_; }
  // A file with the start settings by which the app finds this school.
  std::filesystem::path settings() const { return data_ / "settings.json"; }

  // Ends the school at once, whatever it is doing.
  void kill();
  // The school again, with the same data folder; its addresses are new.
  void start();

 private:
  std::vector<std::string> options_;
  std::filesystem::path data_;
  pid_t process_ = 0;
  std::string address_;
  std::string steering_;
};
