#pragma once

#include <nlohmann/json.hpp>

// What somebody outside the school sent as JSON. Null when it is none, or is nested so deeply that its copies
// would exhaust the stack.
nlohmann::json readJson(const std::string& text);
