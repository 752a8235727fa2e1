#pragma once

#include <deque>

#include "common/frame/ModuleRow.h"
#include "common/tools/Singleton.h"

namespace common {

// The rows of all modules. The main program fills it, for only it sees them all.
class ModuleTable : public Singleton<ModuleTable> {
 public:
  explicit ModuleTable(Token) {}

  void add(ModuleRow row) { rows_.push_back(std::move(row)); }
  const std::deque<ModuleRow>& rows() const { return rows_; }
  // None when there is no such module.
  const ModuleRow* find(std::string_view lobbyName) const;
  const ModuleRow* findLoadedOn(std::string_view loadNotification) const;
  const ModuleRow* findPlaying(std::string_view subject) const;

 private:
  std::deque<ModuleRow> rows_;
};

}  // namespace common
