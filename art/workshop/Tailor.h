#pragma once

#include <filesystem>
#include <map>
#include <pugixml.hpp>
#include <string>
#include <vector>

namespace workshop {

// Makes the avatar's pictures: what is drawn once, as parts, in models/avatar/ is set into every pose of its
// Skeleton.svg, so that everything fits everything.
class Tailor {
 public:
  explicit Tailor(std::filesystem::path art);

  // Makes every item with its thumbnail, and the silhouette. Returns those that stood there otherwise, which
  // it replaces when it `mayWrite`.
  std::vector<std::filesystem::path> dressAll(bool mayWrite);

 private:
  using Tones = std::map<std::string, std::string>;

  struct Item {
    std::string type;
    std::string name;
    std::filesystem::path drawing;
    Tones tones;
  };

  void addTonedItems(const std::filesystem::path& table);
  void dress(const Item& item);
  std::string posed(const Item& item) const;
  std::string inPose(const Item& item, const std::string& pose) const;
  std::string cutAtHead(const std::string& clothes, const std::string& id, const pugi::xml_node& bones) const;
  std::string thumbnail(const Item& item) const;
  void save(const std::filesystem::path& picture, const std::string& text);

  std::filesystem::path art_;
  pugi::xml_document skeleton_;
  std::map<std::string, Item> items_;
  bool mayWrite_ = false;
  std::vector<std::filesystem::path> changed_;
};

}  // namespace workshop
