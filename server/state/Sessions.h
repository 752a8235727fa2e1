#pragma once

#include <optional>
#include <string>

class Database;

// Knows by cookies and tokens who is signed in. Keeps fingerprints of them only.
class Sessions {
 public:
  struct Opened {
    std::string cookie;
    std::string token;
  };
  struct Visitor {
    int student;  // 0 before sign-in
    std::string tokenPrint;
    bool brings(const std::string& token) const;
  };

  explicit Sessions(Database& database) : database_(database) {}

  // A session of nobody yet, with its authenticity token.
  Opened open();
  // Nothing for an unknown cookie and for one that was not used for too long.
  std::optional<Visitor> find(const std::string& cookie);
  // By the cookie that it had before it was a student's, for whoever missed the new one. Only for a minute,
  // and until the new one is used.
  std::optional<Visitor> findByFormerCookie(const std::string& cookie);
  // Gives the session to the student and the cookie its new value; the token stays. Also takes the former
  // cookie.
  std::string signIn(const std::string& cookie, int student);
  void end(const std::string& cookie);

  std::string newWebToken(int student);
  // The student whose web token it is; 0 when it is nobody's or too old.
  int ownerOf(const std::string& webToken) const;
  // Ends everything by which the student is known.
  void endAllOf(int student);

 private:
  Database& database_;
};
