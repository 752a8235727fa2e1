#include "common/frame/ModuleTable.h"

#include <algorithm>

namespace common {

const ModuleRow* ModuleTable::find(std::string_view lobbyName) const {
  for (const ModuleRow& row : rows_)
    if (row.lobbyName == lobbyName) return &row;
  return nullptr;
}

const ModuleRow* ModuleTable::findLoadedOn(std::string_view loadNotification) const {
  for (const ModuleRow& row : rows_)
    if (row.loadNotification == loadNotification) return &row;
  return nullptr;
}

const ModuleRow* ModuleTable::findPlaying(std::string_view subject) const {
  for (const ModuleRow& row : rows_)
    if (std::find(row.subjects.begin(), row.subjects.end(), subject) != row.subjects.end()) return &row;
  return nullptr;
}

}  // namespace common
