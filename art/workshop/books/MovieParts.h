#pragma once

#include <map>
#include <pugixml.hpp>
#include <set>
#include <string>

#include "workshop/books/Kit.h"
#include "workshop/books/Light.h"

namespace workshop {

// How a part of the kit looks in one place of a book.
struct Look {
  std::string part;
  std::string pose;
  std::string layer;                 // "front" or "behind": drawn before or after other things
  std::vector<std::string> choices;  // of two that exclude each other the last one holds
  std::map<std::string, std::string> dyes;
  Light light;
};

// The definitions of one movie: each look of a part is drawn once there, however often it is used.
class MovieParts {
 public:
  MovieParts(const Kit& kit, pugi::xml_node svg) : kit_(kit), svg_(svg) {}

  // Puts the look into the group. Throws when the part has no such pose, choice or dye.
  pugi::xml_node use(const Look& look, pugi::xml_node group);
  // Copies a drawing that belongs to this book alone.
  void draw(const std::string& svg, const Light& light, pugi::xml_node group);

 private:
  // What is being copied at the moment.
  struct Copy {
    std::string prefix;
    int frame = 1;
    std::string layer;
    std::map<std::string, std::string> choices;  // by what is chosen: "hair" is "plaits"
    std::map<std::string, std::string> dyes;
    Light light;
    std::map<std::string, std::string> linked;  // the dye of what links to it
  };

  std::string define(const Look& look);
  Copy prepare(const Look& look) const;
  void copyChildren(pugi::xml_node from, pugi::xml_node to, const std::string& dye, bool glows, Copy& copy);
  void copyNode(pugi::xml_node from, pugi::xml_node to, std::string dye, bool glows, Copy& copy);
  void copyLinked(pugi::xml_node drawing, pugi::xml_node to, Copy& copy);
  std::string valueOf(const pugi::xml_attribute& attribute, const std::string& dye, bool glows,
                      Copy& copy) const;
  static bool stands(pugi::xml_node node, const Copy& copy);

  const Kit& kit_;
  pugi::xml_node svg_;
  std::map<std::string, std::string> ids_;
  int drawings_ = 0;
};

}  // namespace workshop
