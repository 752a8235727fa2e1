#pragma once

#include <string>
#include <vector>

class Database;

struct Address {
  std::string email;
  std::string label;
  bool readOnly;  // the parents' own, which the student can't remove
};

// The e-mail addresses to which students may send their results.
class AddressBook {
 public:
  explicit AddressBook(Database& database) : database_(database) {}

  // In the order in which they were added.
  std::vector<Address> all(int student) const;
  void add(int student, const Address& address);
  void remove(int student, const std::string& email);

 private:
  Database& database_;
};
