#pragma once

#include <optional>
#include <string>
#include <vector>

#include "common/tools/Singleton.h"

namespace common {

// The students who signed in on this device, with the passwords of those who asked to be remembered. Nothing
// is written before save().
class LocalLoginStoreVO : public Singleton<LocalLoginStoreVO> {
 public:
  explicit LocalLoginStoreVO(Token) { load(); }

  // What can't be read counts as nothing remembered.
  void load();
  void save() const;

  // Adds the student, or changes the password; without one it is forgotten. The student is the last user from
  // now on.
  void addUser(const std::string& name, const std::optional<std::string>& password = {});
  bool doesUserExist(const std::string& name) const { return find(name) != nullptr; }
  // None when the student is not known, or was not to be remembered.
  std::optional<std::string> getUserPassword(const std::string& name) const;
  // "" when there is none.
  const std::string& getLastUserName() const { return lastUser_; }

  // The login that is being tried: it changes nothing until the server has answered.
  void setTempUser(const std::string& name, const std::optional<std::string>& password) {
    tempUser_ = User{name, password};
  }
  // Accepted: adds the student and saves.
  void keepTempUser();
  // Refused: forgets the student, also one who was remembered before, and saves.
  void deleteTempUser();

 private:
  struct User {
    std::string name;
    std::optional<std::string> password;
  };

  const User* find(const std::string& name) const;

  std::vector<User> users_;
  std::string lastUser_;
  std::optional<User> tempUser_;
};

}  // namespace common
