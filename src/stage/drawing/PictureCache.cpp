#include "stage/drawing/PictureCache.h"

namespace stage {

namespace {

std::size_t bytesOf(const PixelBuffer& picture) { return std::size_t(4) * picture.width() * picture.height() + 200; }

}  // namespace

Ref<PixelBuffer> PictureCache::get(const std::string& key, const std::function<Ref<PixelBuffer>()>& draw) {
  const auto found = places_.find(key);
  if (found != places_.end()) {
    entries_.splice(entries_.begin(), entries_, found->second);
    return entries_.front().picture;
  }
  const Ref<PixelBuffer> picture = draw();
  entries_.push_front({key, picture});
  places_.emplace(entries_.front().key, entries_.begin());
  bytes_ += bytesOf(*picture);
  while (bytes_ > limit_ && entries_.size() > 1) {
    bytes_ -= bytesOf(*entries_.back().picture);
    places_.erase(entries_.back().key);
    entries_.pop_back();
  }
  return picture;
}

void PictureCache::clear() {
  places_.clear();
  entries_.clear();
  bytes_ = 0;
}

}  // namespace stage
