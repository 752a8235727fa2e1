#include "server/lessons/ContentFile.h"

#include <fstream>
#include <nlohmann/json.hpp>

nlohmann::ordered_json readContentFile(const std::filesystem::path& file) {
  try {
    std::ifstream stream(file);
    return nlohmann::ordered_json::parse(stream);
  } catch (const nlohmann::json::exception& fault) {
    throw std::runtime_error(file.string() + ": " + fault.what());
  }
}
