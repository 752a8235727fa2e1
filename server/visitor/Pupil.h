#pragma once

#include <map>
#include <memory>
#include <string>
#include <vector>

// What came back for a request; status 0 when the connection broke.
struct Answer {
  int status = 0;
  std::string type;
  std::string body;
};

// Asks the school what the app asks for a student, keeping cookie and token as the app does.
class Pupil {
 public:
  using Form = std::map<std::string, std::string>;

  explicit Pupil(const std::string& address);
  ~Pupil();

  // The sign-in reply.
  Answer signIn(const std::string& login, const std::string& password);
  int id() const { return id_; }
  const std::string& token() const { return token_; }

  Answer get(const std::string& path);
  // Adds the authenticity token and the student's id unless the form names others.
  Answer post(const std::string& path, Form form);
  // A JSON record with the student's id and web token, which is fetched with the first one. A key is for a
  // record that may be sent twice.
  Answer postRecord(const std::string& path, const std::string& members, const std::string& key = "");
  Answer getWithWebToken(const std::string& path, const std::string& query = "");
  Answer postText(const std::string& path, const std::string& body, const std::string& type);
  Answer remove(const std::string& path);

  // Reports milestones of a game or of the prize wheel.
  Answer saveMilestones(const std::string& game, const std::vector<std::string>& milestones,
                        const std::string& reportToken);
  // Reports a finished exercise. The token makes the report unique.
  Answer saveResult(const std::string& exercise, int correct, int outOf, const std::string& reportToken,
                    int seconds = 95);

 private:
  struct Http;
  std::unique_ptr<Http> http_;
  const std::string& webToken();

  std::string token_;
  std::string webToken_;
  int id_ = 0;
};
