#include "arcade/game/QMGameRipper.h"

#include "common/tools/QMLogger.h"
#include "stage/library/Library.h"

namespace arcade {

using common::QMLogger;

namespace {

// A ripper numbers its frames right behind the title: without a mark "Crate_1.5" would have the frames of
// "Crate_1.51".
std::string titleOf(std::string_view key) { return std::string(key) + "#"; }

QMGameRipper::Frames framesOf(const common::SpriteRipper& ripper, std::string_view key) {
  std::vector<QMGameRipper::Frame> frames;
  for (const common::FrameObject& frame : ripper.getAnimArBySequenceName(titleOf(key)))
    frames.push_back({ripper.getFrameBitmapDataByIndex(frame.frameIndex), {frame.xOffset, frame.yOffset}});
  return std::make_shared<const std::vector<QMGameRipper::Frame>>(std::move(frames));
}

}  // namespace

void QMGameRipper::rip(stage::LibraryClass* asset, const std::string& key, const std::string& ripperKey,
                       double scaleX, double scaleY) {
  Sheets& into = sheets(ripperKey);
  if (into.ripper->doesAnimSequenceExist(titleOf(key))) return;
  into.ripper->ripMovieClip(asset, titleOf(key), scaleX, scaleY);
  into.rips.push_back({asset, key, ripperKey, scaleX, scaleY});
}

void QMGameRipper::ripArray(std::span<const Sprite> sprites, const std::string& ripperKey) {
  for (const Sprite& sprite : sprites)
    rip(stage::Library::instance().find(sprite.libraryClass), sprite.key, ripperKey);
}

void QMGameRipper::ripManualObject(stage::Container* drawing, const std::string& key,
                                   const std::string& ripperKey) {
  draw(ripperKey, key, drawing, 1);
}

void QMGameRipper::draw(const std::string& ripperKey, const std::string& key, stage::Container* drawing,
                        double scale) {
  Sheets& into = sheets(ripperKey);
  if (into.ripper->doesAnimSequenceExist(titleOf(key))) return;
  into.ripper->ripInitMovieClip(drawing, titleOf(key), scale, scale);
  into.drawings.push_back({key, drawing});
}

QMGameRipper::Sheets& QMGameRipper::sheets(const std::string& ripperKey) {
  Sheets& sheets = rippers_[ripperKey];
  if (sheets.ripper) return sheets;
  QMLogger::debug("Creating game ripper with key \"" + ripperKey + "\"");
  sheets.ripper = stage::make<common::SpriteRipper>();
  sheets.ripper->setRipperName(ripperKey);
  return sheets;
}

QMGameRipper::Sheets* QMGameRipper::find(std::string_view key) const {
  for (auto& [name, sheets] : rippers_)
    if (sheets.ripper->doesAnimSequenceExist(titleOf(key))) return &sheets;
  QMLogger::warning("Unable find a game sprite with key \"" + std::string(key) +
                    "\" to get its sprite ripper!");
  return nullptr;
}

common::SpriteRipper* QMGameRipper::getRipperForGraphic(std::string_view key) const {
  const Sheets* sheets = find(key);
  return sheets ? sheets->ripper.get() : nullptr;
}

QMGameRipper::Frames QMGameRipper::frames(std::string_view key) const {
  for (const auto& [name, sheets] : rippers_)
    if (const auto known = sheets.frames.find(key); known != sheets.frames.end()) return known->second;
  Sheets* sheets = find(key);
  if (!sheets) return std::make_shared<const std::vector<Frame>>(1);
  return sheets->frames[std::string(key)] = framesOf(*sheets->ripper, key);
}

stage::Ref<QMGameRipper> QMGameRipper::clone(double scale) const {
  const auto copy = stage::make<QMGameRipper>();
  for (const auto& [name, sheets] : rippers_) {
    for (const common::RipObject& each : sheets.rips)
      copy->rip(each.asset, each.key, name, each.scaleX * scale, each.scaleY * scale);
    for (const auto& [key, drawing] : sheets.drawings) copy->draw(name, key, drawing, scale);
  }
  return copy;
}

void QMGameRipper::destroyRipper(const std::string& ripperKey) {
  const auto found = rippers_.find(ripperKey);
  if (found == rippers_.end()) return;
  found->second.ripper->destroySpriteRipper();
  rippers_.erase(found);
}

void QMGameRipper::dispose() {
  while (!rippers_.empty()) destroyRipper(rippers_.begin()->first);
}

}  // namespace arcade
