/*
 * Keeps a copy of one frame's input, without the keys that are not whitelisted, and answers each
 * question by searching that copy.
 */
#include "arcade/game/QMInputState.h"

namespace arcade {

void QMInputState::execute(const std::vector<QMInputEntry>& entries) {
  entries_ = entries;
  // While no key is whitelisted, all keyboard entries go; mouse entries pass in any case.
  std::erase_if(entries_, [this](const QMInputEntry& entry) {
    return entry.device == QMInputEntry::KEYBOARD && !keys_.contains(entry.keyCode);
  });
}

// The pointer leads into entries_, so it holds only until the next execute().
const QMInputEntry* QMInputState::find(QMInputEntry::Device device, QMInputEntry::State state,
                                       int keyCode) const {
  for (const QMInputEntry& entry : entries_)
    if (entry.device == device && entry.state == state && entry.keyCode == keyCode) return &entry;
  return nullptr;
}

std::optional<stage::Point> QMInputState::placeOf(QMInputEntry::State state) const {
  if (const QMInputEntry* entry = find(QMInputEntry::MOUSE, state)) return entry->place;
  return {};
}

}  // namespace arcade
