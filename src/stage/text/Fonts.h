#pragma once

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

// The faces that travel with the app, by name, weight and posture. Device fonts are never used. Rich text and
// the classic field have separate names. A rich-text name without a face is drawn with its stand-in, else
// with the fallback face; the classic field shows nothing for an unknown name.
class Fonts : public Service<Fonts> {
 public:
  enum class Use { RICH, CLASSIC };

  // With the faces that the folder's fonts.tsv lists. They stand in for their names until these are
  // registered. The first name is the fallback; when none is listed, the first one added.
  explicit Fonts(const std::string& folder = {});

  // Registers all faces that the folder lists under the name.
  void add(Use use, std::string_view name);
  // A face that is there already stays; a file that is no font is refused with an error.
  void add(Use use, std::string_view name, const std::string& path, bool bold = false, bool italic = false);

  // Sorted, each once.
  std::vector<std::string> names(Use use) const;

  // A weight that is missing is taken from what the name has.
  FontFace find(Use use, std::string_view name, bool bold, bool italic) const;
  FontFace fallback() const;

 private:
  struct Listed {
    std::string name;
    bool bold;
    bool italic;
    std::string path;
  };
  struct Entry {
    Use use;
    std::string name;
    bool bold;
    bool italic;
    const FontFile* file;
  };

  const FontFile* standInFor(std::string_view name) const;

  std::vector<Listed> listed_;
  std::vector<Entry> entries_;
  std::string fallback_;
  mutable std::vector<std::string> reported_;
};

}  // namespace stage
