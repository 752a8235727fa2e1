#include "server/state/Wardrobe.h"

#include "server/state/Clock.h"
#include "server/state/Database.h"

std::set<std::string> Wardrobe::items(int student) const {
  std::set<std::string> items;
  for (const auto& row : database_.run("SELECT name FROM items WHERE student = ?", {student}))
    items.insert(row.text(0));
  return items;
}

void Wardrobe::add(int student, const std::string& item) {
  database_.run("INSERT OR IGNORE INTO items VALUES (?, ?, ?)", {student, item, secondsNow()});
}

Wardrobe::Look Wardrobe::look(int student) const {
  Look look;
  for (const auto& row : database_.run("SELECT type, name FROM worn_items WHERE student = ?", {student}))
    look[row.text(0)] = row.text(1);
  return look;
}

void Wardrobe::setLook(int student, const Look& look, std::int64_t chosen) {
  database_.together([&] {
    // No look can be from a time that lies ahead: the clock was put back.
    const auto isNewest = database_.run(
        "UPDATE students SET look_time = ?1 WHERE id = ?2 AND (look_time <= ?1 OR look_time > ?3) "
        "RETURNING id",
        {chosen, student, secondsNow()});
    if (isNewest.empty()) return;
    database_.run("DELETE FROM worn_items WHERE student = ?", {student});
    for (const auto& [type, name] : look)
      database_.run("INSERT INTO worn_items VALUES (?, ?, ?)", {student, type, name});
  });
}
