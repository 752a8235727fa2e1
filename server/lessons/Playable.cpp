#include "server/lessons/Playable.h"

#include "server/lessons/ContentFile.h"

#include <nlohmann/json.hpp>

Playable::Playable(const std::filesystem::path& file, bool whole) {
  const auto content = readContentFile(file);
  for (const auto& [name, built] : content.at("subjects").items()) {
    if (built || whole) subjects_.insert(name);
  }
  for (const auto& [number, built] : content.at("games").items()) {
    if (built || whole) games_.insert(std::stoi(number));
  }
  prizeWheel_ = content.at("prize_wheel");
}
