#include "stage/drawing/PictureCache.h"

namespace stage {

namespace {

constexpr std::size_t LARGE = 256 << 10;

std::size_t bytesOf(const PixelBuffer& picture) {
  return std::size_t(4) * picture.width() * picture.height() + 200;
}

}  // namespace

Ref<PixelBuffer> PictureCache::get(const std::string& key, const std::function<Ref<PixelBuffer>()>& draw) {
  const auto found = entries_.find(key);
  if (found != entries_.end()) {
    found->second.lastAsked = ++asked_;
    return found->second.picture;
  }
  const Ref<PixelBuffer> picture = draw();
  bytes_ += bytesOf(*picture);
  if (bytes_ > limit_) makeRoom();
  entries_.insert_or_assign(key, Entry{picture, ++asked_});
  return picture;
}

void PictureCache::makeRoom() {
  std::vector<std::uint64_t> times;
  for (const auto& [key, entry] : entries_) times.push_back(entry.lastAsked);
  if (times.empty()) return;
  const auto middle = times.begin() + static_cast<std::ptrdiff_t>(times.size() / 2);
  std::nth_element(times.begin(), middle, times.end());
  std::erase_if(entries_, [&](const auto& each) {
    const bool old = each.second.lastAsked <= *middle;
    if (old) bytes_ -= bytesOf(*each.second.picture);
    return old;
  });
}

void PictureCache::forgetLargeOnes() {
  std::erase_if(entries_, [&](const auto& each) {
    const std::size_t bytes = bytesOf(*each.second.picture);
    const bool unused = bytes > LARGE && each.second.picture->isHeldOnce();
    if (unused) bytes_ -= bytes;
    return unused;
  });
}

void PictureCache::clear() {
  entries_.clear();
  bytes_ = 0;
}

}  // namespace stage
