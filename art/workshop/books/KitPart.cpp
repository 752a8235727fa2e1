#include "workshop/books/KitPart.h"

#include <sstream>
#include <stdexcept>

#include "stage/library/ClipMotion.h"

namespace workshop {
namespace {

struct Offers : pugi::xml_tree_walker {
  std::vector<std::string>& dyes;
  std::map<std::string, std::string>& choices;

  Offers(std::vector<std::string>& dyes, std::map<std::string, std::string>& choices)
      : dyes(dyes), choices(choices) {}

  bool for_each(pugi::xml_node& node) override {
    const std::string dye = node.attribute("data-dye").value();
    if (!dye.empty() && std::find(dyes.begin(), dyes.end(), dye) == dyes.end()) dyes.push_back(dye);
    const std::string choice = node.attribute("data-choice").value();
    if (!choice.empty()) choices[choice.substr(choice.find(':') + 1)] = choice.substr(0, choice.find(':'));
    return true;
  }
};

}  // namespace

KitPart::KitPart(const std::filesystem::path& file) : file_(file) {
  if (!document_.load_file(file.c_str())) throw std::runtime_error("no drawing: " + file.string());
  root_ = document_.document_element();
  std::istringstream labels(setting("data-labels"));
  for (std::string label; labels >> label;) {
    const auto at = label.find('@');
    poses_.push_back(label.substr(0, at));
    frames_.push_back(std::atoi(label.c_str() + at + 1));
  }
  Offers offers(dyes_, choices_);
  root_.traverse(offers);
}

bool KitPart::standsIn(const pugi::xml_node& group, int frame) {
  constexpr int MOST_FRAMES = 1000;
  const auto show = group.attribute("data-show");
  return !show || stage::ClipMotion(show.value(), "", "", MOST_FRAMES).standsIn(frame);
}

bool KitPart::hasLayer(const std::string& name) const {
  return bool(root_.find_child_by_attribute("data-layer", name.c_str()));
}

std::string KitPart::thingToDye(const std::string& name) const {
  if (std::find(dyes_.begin(), dyes_.end(), name) != dyes_.end()) return name;
  if (name == "colour" && !dyes_.empty()) return dyes_.front();
  throw std::runtime_error(file_.stem().string() + " has nothing called \"" + name + "\" to dye");
}

int KitPart::frameOf(const std::string& pose) const {
  if (pose.empty()) return 1;
  const auto found = std::find(poses_.begin(), poses_.end(), pose);
  if (found != poses_.end()) return frames_[std::size_t(found - poses_.begin())];
  std::string known;
  for (const auto& one : poses_) known += " " + one;
  throw std::runtime_error(file_.stem().string() + " has no pose \"" + pose + "\", only:" + known);
}

}  // namespace workshop
