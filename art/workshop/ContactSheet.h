#pragma once

#include <filesystem>
#include <string>

typedef struct _cairo cairo_t;
namespace stage {
class ClipDocument;
}

namespace workshop {

// Pages of PNG that show clips with all their frames, on a light and on a dark ground, so that one look tells
// whether a picture is good.
class ContactSheet {
 public:
  // `longestSide` is the size in pixels to which larger pictures are shrunk; `zoom` enlarges the others.
  ContactSheet(std::filesystem::path folder, double longestSide, double zoom);
  ~ContactSheet();

  void add(const std::string& name, stage::ClipDocument& clip);
  void addFault(const std::string& name, const std::string& fault);
  // Writes the page that is under way; returns how many there are.
  int finish();

 private:
  void write(double x, double y, const std::string& text, unsigned colour);
  // In the face of what was written last.
  double widthOf(const std::string& text);
  void makeRoom(double height);
  void addRow(stage::ClipDocument& clip, int firstFrame, int lastFrame, double step, double scale,
              unsigned ground);

  std::filesystem::path folder_;
  double longestSide_;
  double zoom_;
  cairo_t* page_ = nullptr;
  int pages_ = 0;
  double y_ = 0;
};

}  // namespace workshop
