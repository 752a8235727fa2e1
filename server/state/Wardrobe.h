#pragma once

#include <cstdint>
#include <map>
#include <set>
#include <string>

class Database;

// What the students have bought or won for their avatars, and what these wear.
class Wardrobe {
 public:
  using Look = std::map<std::string, std::string>;  // by type of item, its name

  explicit Wardrobe(Database& database) : database_(database) {}

  std::set<std::string> items(int student) const;
  void add(int student, const std::string& item);

  Look look(int student) const;
  // `chosen` is the time at which the student put it on, in s since 1970. One from before the present look,
  // which another device has sent too late, changes nothing.
  void setLook(int student, const Look& look, std::int64_t chosen);

 private:
  Database& database_;
};
