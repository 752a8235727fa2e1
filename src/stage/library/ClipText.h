#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

// The small language of clip documents' attributes. What cannot be read is a std::runtime_error.
namespace stage::clipText {

[[noreturn]] void fail(const std::string& what, std::string_view text);

std::string_view trimmed(std::string_view text);
// Cuts off and returns what stands before the next one of `marks`, or all of the text.
std::string_view next(std::string_view& text, std::string_view marks);
// Numbers between blanks and commas; none may be so large that drawing with it never ends.
std::vector<double> numbers(std::string_view text);

// Calls for each part of "translate(3 4) rotate(90)".
void eachMove(std::string_view text,
              const std::function<void(std::string_view name, const std::vector<double>& numbers)>& tell);

}  // namespace stage::clipText
