#pragma once

#include <memory>
#include <mutex>
#include <string>
#include <vector>

#include "stage/drawing/Geometry.h"
#include "stage/library/ClipMotion.h"

typedef struct _cairo cairo_t;
typedef struct _RsvgHandle RsvgHandle;

namespace stage {

// Draws the frames of one clip document, for any thread; they wait for each other.
class ClipPainter {
 public:
  // The name in the drawing of the group that does the motion of that index.
  static std::string motionId(std::size_t motion) { return "clip-motion-" + std::to_string(motion); }

  ClipPainter(std::string drawing, std::vector<ClipMotion> motions, int frameCount, const Rectangle& bounds);

  // Reads the drawing, as the first painting does otherwise. All of these throw std::runtime_error when
  // something is wrong with it.
  void read();
  void paint(cairo_t* context, int frame);
  // Over premultiplied pixels. The matrix leads to them from the clip's axes.
  void paint(std::uint32_t* pixels, int width, int height, const Matrix& matrix, int frame);

 private:
  void readDrawing();
  // A still picture is seldom drawn into pixels twice, and its text takes much less memory.
  void forgetReading();
  bool isStill() const { return motions_.empty(); }
  void showFrame(int frame);

  std::mutex mutex_;
  std::string drawing_;
  bool hasText_;
  std::unique_ptr<RsvgHandle, void (*)(RsvgHandle*)> handle_;
  std::vector<ClipMotion> motions_;
  int frameCount_;
  Rectangle bounds_;
  int shownFrame_ = 0;
};

}  // namespace stage
