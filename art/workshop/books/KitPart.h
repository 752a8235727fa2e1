#pragma once

#include <filesystem>
#include <map>
#include <pugixml.hpp>
#include <string>
#include <vector>

namespace workshop {

// One drawing of the picture-book kit. Its labelled frames are poses; groups with data-choice="hair:plaits"
// are what can be chosen instead of what stands there, groups with data-dye="shirt" what can be dyed.
class KitPart {
 public:
  explicit KitPart(const std::filesystem::path& file);

  const pugi::xml_node& drawing() const { return root_; }
  std::string setting(const char* name) const { return root_.attribute(name).value(); }
  double number(const char* name, double otherwise) const {
    return root_.attribute(name).as_double(otherwise);
  }
  // The frame of a pose, 1 for none. Throws when there is no such pose.
  int frameOf(const std::string& pose) const;
  // Whether a group of the drawing belongs to the pose of that frame.
  static bool standsIn(const pugi::xml_node& group, int frame);
  bool hasLayer(const std::string& name) const;
  int frameCount() const { return root_.attribute("data-frames").as_int(1); }

  const std::vector<std::string>& poses() const { return poses_; }
  // What can be dyed, the main thing first.
  const std::vector<std::string>& dyes() const { return dyes_; }
  // The thing that is dyed by this name; "colour" is the main thing of any part. Throws when there is none.
  std::string thingToDye(const std::string& name) const;
  // By what is chosen: "plaits" is "hair".
  const std::map<std::string, std::string>& choices() const { return choices_; }

 private:
  std::filesystem::path file_;
  pugi::xml_document document_;
  pugi::xml_node root_;
  std::vector<std::string> poses_;
  std::vector<int> frames_;
  std::vector<std::string> dyes_;
  std::map<std::string, std::string> choices_;
};

}  // namespace workshop
