#pragma once

#include <string>
#include <string_view>

// How texts travel in addresses and forms.
namespace stage::encoding {

// For one segment of a path, or one name or value of a query or form: all but the ASCII letters, the digits
// and "-",
// "_", "." and "~" becomes %XX.
std::string percentEncoded(std::string_view text);
// For a path of several segments: the slashes stay.
std::string pathEncoded(std::string_view path);
// The reverse. A percent sign without two hexadecimal digits stays as it is.
std::string percentDecoded(std::string_view text);

// The older escapes: %XX below 256 and %uXXXX above, by UTF-16 units; ASCII letters, digits and @*_+-./ stay.
std::string escaped(std::string_view text);
// The reverse. A percent sign without a valid form stays as it is.
std::string unescaped(std::string_view text);

}  // namespace stage::encoding
