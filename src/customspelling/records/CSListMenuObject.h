#pragma once

#include "common/tools/StringTool.h"
#include "customspelling/records/CSConsts.h"

namespace customspelling {

// A list as the menu shows it.
class CSListMenuObject {
 public:
  CSListMenuObject(std::string id, std::string name) : id_(std::move(id)), name_(std::move(name)) {}

  const std::string& id() const { return id_; }
  std::string name() const {
    return common::StringTool::isStringNullOrJustWhiteSpace(name_) ? CSConsts::UNTITLED_LIST : name_;
  }

 private:
  std::string id_;
  std::string name_;
};

}  // namespace customspelling
