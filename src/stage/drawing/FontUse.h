#pragma once

#include <cairo.h>

#include <mutex>

namespace stage {

// Whoever draws text on a context holds one meanwhile, so that no two threads do it at once. Cairo keeps the
// fonts of all threads together: drawing with one lets go of another thread's, and if that is just taking it
// up again, the program ends or hangs.
class FontUse {
 public:
  explicit FontUse(cairo_t* context) : lock_(mutex_), context_(context) { cairo_save(context_); }
  // The context lets go of its font before another thread's turn.
  ~FontUse() { cairo_restore(context_); }

  FontUse(const FontUse&) = delete;
  FontUse& operator=(const FontUse&) = delete;

 private:
  static inline std::mutex mutex_;
  std::lock_guard<std::mutex> lock_;
  cairo_t* context_;
};

}  // namespace stage
