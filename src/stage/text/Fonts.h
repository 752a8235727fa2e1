#pragma once

#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "stage/time/Service.h"

namespace stage {

struct FontFile;

// One face as text uses it. When the wanted posture is missing the face is slanted.
struct FontFace {
  const FontFile* file = nullptr;
  bool slanted = false;
};

// The faces that travel with the app, by name, weight and posture. Device fonts are never used. Rich text and the
// classic field have separate names. A rich-text name without a face is drawn with its stand-in, else with the
// fallback face; the classic field shows nothing for an unknown name.
class Fonts : public Service<Fonts> {
 public:
  enum class Use { RICH, CLASSIC };

  // A face that is there already stays; a file that is no font is refused with an error.
  void add(Use use, std::string_view name, const std::string& path, bool bold = false, bool italic = false);
  // Draws `name` with this file as long as no face is added under it.
  void addStandIn(std::string_view name, const std::string& path);
  // The face for names and letters that have none of their own.
  void setFallback(std::string_view name) { fallback_ = name; }

  // Sorted, each once.
  std::vector<std::string> names(Use use) const;

  // A weight that is missing is taken from what the name has.
  FontFace find(Use use, std::string_view name, bool bold, bool italic) const;
  FontFace fallback() const;

 private:
  struct Entry {
    Use use;
    std::string name;
    bool bold;
    bool italic;
    const FontFile* file;
  };

  std::vector<Entry> entries_;
  std::map<std::string, const FontFile*, std::less<>> standIns_;
  std::string fallback_;
  mutable std::vector<std::string> reported_;
};

}  // namespace stage
