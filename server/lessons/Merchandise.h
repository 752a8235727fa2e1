#pragma once

#include <filesystem>
#include <string>
#include <vector>

// Something that the avatar can wear.
struct Item {
  std::string type;
  std::string name;
  int price;   // 0: everybody has it
  int points;  // from which on it is for sale
  std::string title;
  std::string description;
};

// What the shop sells, read from a file.
class Merchandise {
 public:
  explicit Merchandise(const std::filesystem::path& file);

  const std::vector<Item>& items() const { return items_; }
  // Null for an unknown name.
  const Item* find(const std::string& name) const;

 private:
  void check(const Item& item) const;

  std::vector<Item> items_;
};
