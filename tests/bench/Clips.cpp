#include <cairo.h>
#include <librsvg/rsvg.h>

#include "bench/Figures.h"
#include "stage/Runtime.h"
#include "stage/display/Snapshot.h"

namespace {

// One call of the drawing library, written down to be made again without the runtime.
struct Call {
  RsvgHandle* handle;
  // Of a picture: its place. Else the style sheet of the next frame.
  bool draws;
  RsvgRectangle place;
  std::string sheet;
};

std::vector<Call>* record = nullptr;

constexpr int CLIPS = 100;
constexpr int FRAMES = 12;
constexpr const char* NAMES[] = {"SuccessIconAsset_Default", "ErrorIconAsset_Default",
                                 "AlertIconAsset_Default", "QueryIconAsset_Default"};

}  // namespace

// The linker leads the library's calls here.
extern "C" gboolean __real_rsvg_handle_set_stylesheet(RsvgHandle*, const guint8*, gsize, GError**);
extern "C" gboolean __wrap_rsvg_handle_set_stylesheet(RsvgHandle* handle, const guint8* css, gsize size,
                                                      GError** error) {
  if (record) record->push_back({handle, false, {}, {reinterpret_cast<const char*>(css), size}});
  return __real_rsvg_handle_set_stylesheet(handle, css, size, error);
}
extern "C" gboolean __real_rsvg_handle_render_document(RsvgHandle*, cairo_t*, const RsvgRectangle*, GError**);
extern "C" gboolean __wrap_rsvg_handle_render_document(RsvgHandle* handle, cairo_t* context,
                                                       const RsvgRectangle* place, GError** error) {
  if (record) record->push_back({handle, true, *place, {}});
  return __real_rsvg_handle_render_document(handle, context, place, error);
}

namespace {

void drawFrames(stage::Clip& clip) {
  const stage::Rectangle box = clip.localBounds();
  for (int frame = 1; frame <= FRAMES; ++frame) {
    clip.goToFrame(frame);
    const auto buffer = stage::make<stage::PixelBuffer>(box.width, box.height);
    drawInto(*buffer, clip, {1, 0, 0, 1, -box.x, -box.y});
  }
  stage::Graveyard::empty();
}

void drawAgain(const std::vector<Call>& calls) {
  for (const Call& call : calls) {
    if (!call.draws) {
      __real_rsvg_handle_set_stylesheet(call.handle, reinterpret_cast<const guint8*>(call.sheet.data()),
                                        call.sheet.size(), nullptr);
      continue;
    }
    cairo_surface_t* surface = cairo_image_surface_create(
        CAIRO_FORMAT_ARGB32, static_cast<int>(call.place.width), static_cast<int>(call.place.height));
    cairo_t* context = cairo_create(surface);
    cairo_translate(context, -call.place.x, -call.place.y);
    __real_rsvg_handle_render_document(call.handle, context, &call.place, nullptr);
    cairo_destroy(context);
    cairo_surface_destroy(surface);
  }
}

}  // namespace

void measureClips() {
  using namespace stage;
  Runtime runtime(StartOptions::driven());
  figures::Comparison comparison;
  for (int i = 0; i < CLIPS; ++i) {
    const auto art = Library::instance().find(NAMES[i % std::size(NAMES)]);
    if (!art) return;
    const auto clip = art->makeClip();
    std::vector<Call> calls;
    record = &calls;
    drawFrames(*clip);
    record = nullptr;
    comparison.ours.push_back(figures::milliseconds([&] { drawFrames(*clip); }));
    comparison.bare.push_back(figures::milliseconds([&] { drawAgain(calls); }));
  }
  figures::print("clip of 12 frames drawn into new buffers", figures::fastest(comparison.ours), "ms");
  figures::print("the same to the bare drawing calls", comparison.ratio(), "times");
}
