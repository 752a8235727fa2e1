#include "server/state/AddressBook.h"

#include "server/state/Database.h"

std::vector<Address> AddressBook::all(int student) const {
  std::vector<Address> addresses;
  for (const auto& row : database_.run(
           "SELECT email, label, read_only FROM emails WHERE student = ? ORDER BY rowid", {student})) {
    addresses.push_back({row.text(0), row.text(1), row.number(2) != 0});
  }
  return addresses;
}

void AddressBook::add(int student, const Address& address) {
  database_.run("INSERT OR IGNORE INTO emails VALUES (?, ?, ?, ?)",
                {student, address.email, address.label, address.readOnly});
}

void AddressBook::remove(int student, const std::string& email) {
  database_.run("DELETE FROM emails WHERE student = ? AND email = ?", {student, email});
}
