/*
 * Keeps the remembered logins in memory and copies them to and from one encrypted JSON entry. The
 * constructor loads; addUser() changes memory only, whereas keeping or deleting the tried login
 * also saves. A tried login is set first, then either kept or deleted once the answer is known.
 */
#include "common/records/LocalLoginStoreVO.h"

#include <algorithm>

#include "common/tools/EncryptedStorageTool.h"
#include "common/tools/QMJson.h"

namespace common {

namespace {

constexpr const char* ENTRY = "login";

}  // namespace

void LocalLoginStoreVO::load() {
  // Emptied first, so loading again replaces the students instead of doubling them.
  users_.clear();
  const stage::Value stored = EncryptedStorageTool::retrieveValue(ENTRY);
  for (const stage::Value& user : stored.get("users").items()) {
    // A password that isn't text is read as none, and the student stays known.
    const stage::Value& password = user.get("password");
    users_.push_back(
        {user.get("name").toText(), password.isText() ? std::optional(password.text()) : std::nullopt});
  }
  lastUser_ = stored.get("last_user").text();
}

void LocalLoginStoreVO::save() const {
  stage::Value users = stage::Value::list();
  for (const User& user : users_)
    users.push(stage::Record{{"name", user.name},
                             {"password", user.password ? stage::Value(*user.password) : nullptr}});
  // No last user is stored as None, not as an empty text.
  const stage::Value lastUser = lastUser_.empty() ? stage::Value() : stage::Value(lastUser_);
  EncryptedStorageTool::storeJSON(
      ENTRY, QMJson::stringify(stage::Record{{"users", users}, {"last_user", lastUser}}));
}

void LocalLoginStoreVO::addUser(const std::string& name, const std::optional<std::string>& password) {
  lastUser_ = name;
  for (User& user : users_) {
    // Names are compared exactly, capitals included, and each name is held once.
    if (user.name != name) continue;
    user.password = password;
    return;
  }
  users_.push_back({name, password});
}

void LocalLoginStoreVO::keepTempUser() {
  if (!tempUser_) return;
  addUser(tempUser_->name, tempUser_->password);
  save();
}

void LocalLoginStoreVO::deleteTempUser() {
  if (!tempUser_) return;
  // Removes by name, whatever password was stored; the last user's name is left as it is.
  std::erase_if(users_, [this](const User& user) { return user.name == tempUser_->name; });
  save();
}

std::optional<std::string> LocalLoginStoreVO::getUserPassword(const std::string& name) const {
  const User* user = find(name);
  return user ? user->password : std::nullopt;
}

const LocalLoginStoreVO::User* LocalLoginStoreVO::find(const std::string& name) const {
  const auto user =
      std::find_if(users_.begin(), users_.end(), [&](const User& each) { return each.name == name; });
  // Points into the vector, so it must not be kept across a change of users_.
  return user == users_.end() ? nullptr : &*user;
}

}  // namespace common
