#include "common/widgets/pictures/SpriteRipper.h"

#include <algorithm>
#include <cmath>

#include "common/records/QMStaticVars.h"
#include "common/tools/QMLogger.h"
#include "stage/display/Bitmap.h"
#include "stage/display/Snapshot.h"

namespace common {

using stage::make;
using stage::PixelBuffer;
using stage::Ref;

namespace {

constexpr std::string_view BANNER = "!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!!";

int instanceCount = 0;

// A clip of the art with nothing added to it.
stage::Clip* plainClip(stage::Container& container) {
  auto* clip = dynamic_cast<stage::Clip*>(&container);
  return clip && clip->childCount() == 1 ? clip : nullptr;
}

void smoothBitmaps(stage::Container& container) {
  for (int i = 0; i < container.childCount(); ++i) {
    if (auto* bitmap = dynamic_cast<stage::Bitmap*>(container.childAt(i))) bitmap->setSmoothing(true);
    if (auto* inner = dynamic_cast<stage::Container*>(container.childAt(i))) smoothBitmaps(*inner);
  }
}

}  // namespace

SpriteRipper::SpriteRipper() : scaleAmount_(QMStaticVars::scaleAmount()) { ++instanceCount; }

void SpriteRipper::ripSprite(stage::LibraryClass* spriteAsset, std::string_view title, double rescaleW,
                             double rescaleH, bool duplicateRipsAllowed) {
  ripClass(spriteAsset, Naming::TITLE, {title, rescaleW, rescaleH, duplicateRipsAllowed});
}

void SpriteRipper::ripMovieClip(stage::LibraryClass* clipAsset, std::string_view title, double rescaleW,
                                double rescaleH, bool duplicateRipsAllowed) {
  ripClass(clipAsset, Naming::NUMBERS, {title, rescaleW, rescaleH, duplicateRipsAllowed});
}

void SpriteRipper::ripButton(stage::LibraryClass* buttonClipAsset, std::string_view title, double rescaleW,
                             double rescaleH, bool duplicateRipsAllowed) {
  ripClass(buttonClipAsset, Naming::LABELS, {title, rescaleW, rescaleH, duplicateRipsAllowed});
}

void SpriteRipper::ripInitMovieClip(stage::Container* clip, std::string_view title, double rescaleW,
                                    double rescaleH, bool duplicateRipsAllowed) {
  rip(clip, Naming::NUMBERS, {title, rescaleW, rescaleH, duplicateRipsAllowed});
}

void SpriteRipper::ripInitMovieClipWithCustomFrames(stage::Container* clip, std::string_view title,
                                                    double rescaleW, double rescaleH,
                                                    bool duplicateRipsAllowed) {
  rip(clip, Naming::LABELS, {title, rescaleW, rescaleH, duplicateRipsAllowed});
}

void SpriteRipper::ripAvatarMainItem(stage::Container* clip, std::string_view title, double rescaleW,
                                     double rescaleH, bool duplicateRipsAllowed) {
  rip(clip, Naming::LABELLED_FRAMES_ONLY, {title, rescaleW, rescaleH, duplicateRipsAllowed});
}

void SpriteRipper::ripClass(stage::LibraryClass* asset, Naming naming, const Wish& wish) {
  if (!asset)
    return warn({"!-----------------Class not found---------------!",
                 "!---Otherwise check the class name is correct---!"});
  rip(asset->makeClip(), naming, wish);
}

void SpriteRipper::rip(stage::Container* clip, Naming naming, const Wish& wish) {
  const std::string title(wish.title);
  if (!clip) return QMLogger::warning(ripperName() + " the clip is null: " + title);
  auto* timeline = dynamic_cast<stage::Clip*>(clip);
  const int frameCount = timeline && naming != Naming::TITLE ? timeline->frameCount() : 1;
  smoothBitmaps(*clip);

  if (naming == Naming::TITLE) return void(ripFrame(*clip, 1, title, wish));
  if (naming == Naming::NUMBERS) {
    for (int frame = 1; frame <= frameCount; ++frame)
      ripFrame(*clip, frame, title + std::to_string(frame), wish);
    return;
  }

  if (!timeline || timeline->labels().empty())
    return QMLogger::warning(ripperName() + " the clip has no frame labels: " + title);
  const auto& labels = timeline->labels();
  if (naming == Naming::LABELLED_FRAMES_ONLY) {
    for (const auto& label : labels) ripFrame(*clip, label.frame, title + "_" + label.name + "1", wish);
    return;
  }
  const std::string* name = &labels.front().name;
  int count = 1;
  for (int frame = 1; frame <= frameCount; ++frame) {
    for (const auto& label : labels) {
      if (label.frame != frame) continue;
      name = &label.name;
      count = 1;
    }
    if (ripFrame(*clip, frame, title + "_" + *name + std::to_string(count), wish)) ++count;
  }
}

bool SpriteRipper::ripFrame(stage::Container& clip, int frame, const std::string& name, const Wish& wish) {
  if (!wish.duplicateRipsAllowed && doesFrameExist(name)) return false;
  const double scaleX = scaleAmount_ * wish.rescaleW;
  const double scaleY = scaleAmount_ * wish.rescaleH;
  stage::Clip* plain = plainClip(clip);
  if (auto* timeline = dynamic_cast<stage::Clip*>(&clip); timeline && !plain) timeline->goToFrame(frame);

  const stage::DisplayObject* mask = clip.childNamed("Mask");
  const stage::Matrix scale{scaleX, 0, 0, scaleY};
  stage::Rectangle box = scale.apply(mask ? mask->bounds(clip) : clip.localBounds());
  box = {std::trunc(box.x) - BOUNDS_X_BUFFER, std::trunc(box.y) - BOUNDS_Y_BUFFER,
         std::max(1.0, std::trunc(box.width) + 2 * BOUNDS_X_BUFFER),
         std::max(1.0, std::trunc(box.height) + 2 * BOUNDS_Y_BUFFER)};
  const stage::Matrix matrix{scaleX, 0, 0, scaleY, -box.x, -box.y};
  Picture picture;
  if (plain) {
    picture.draw = [=, document = Ref(plain->document())] {
      return document->picture(frame, box.width, box.height, matrix);
    };
  } else {
    picture.buffer = make<PixelBuffer>(box.width, box.height);
    stage::drawInto(*picture.buffer, clip, matrix);
  }
  places_.emplace(name, frameLabelsLength());
  frameLabels_.push_back({name, frameLabelsLength(), box.x, box.y});
  frameCache_.push_back(std::move(picture));
  return true;
}

std::optional<FrameObject> SpriteRipper::getFrameObjectByLabel(std::string_view label) const {
  if (const int index = retrieveFrameIndex(label); index >= 0) return frameLabels_[index];
  warn({"!---Frame: " + std::string(label) + " not found---------!",
        "!---Please make sure you have ripped the frame--!",
        "!---Otherwise check the frame name is correct---!"});
  return {};
}

SpriteRipper::Sequence SpriteRipper::getAnimArBySequenceName(std::string_view sequenceName) const {
  const std::string name(sequenceName);
  Sequence sequence;
  for (int index; (index = retrieveFrameIndex(name + std::to_string(sequence.size() + 1))) >= 0;)
    sequence.push_back(frameLabels_[index]);
  if (sequence.empty())
    warn({"!----Sequence: " + name + " not found----!", "!-Please make sure you have ripped the sequence-!",
          "!-Otherwise check the sequence name is correct--!"});
  return sequence;
}

PixelBuffer* SpriteRipper::getFrameBitmapDataByIndex(int index) const {
  if (index < 0 || index >= static_cast<int>(frameCache_.size())) return nullptr;
  Picture& picture = frameCache_[index];
  if (picture.draw) picture = {picture.draw(), nullptr};
  return picture.buffer;
}

bool SpriteRipper::drawAhead(std::string_view nameBegins) {
  for (int i = 0; i < frameLabelsLength(); ++i)
    if (frameCache_[i].draw && frameLabels_[i].frameName.starts_with(nameBegins))
      return getFrameBitmapDataByIndex(i);
  return false;
}

int SpriteRipper::retrieveFrameIndex(std::string_view label) const {
  const auto found = places_.find(std::string(label));
  return found == places_.end() ? -1 : found->second;
}

bool SpriteRipper::doesAnimSequenceExist(std::string_view sequenceName) const {
  return doesFrameExist(std::string(sequenceName) + "1");
}

void SpriteRipper::reportFrameLabels() const {
  QMLogger::bigBreak();
  for (int i = 0; i < frameLabelsLength(); ++i)
    QMLogger::debug(ripperName() + ", frameLabel[" + std::to_string(i) + "] = " + frameLabels_[i].frameName,
                    false);
  QMLogger::bigBreak();
}

std::string SpriteRipper::ripperName() const {
  return ripperName_.empty() ? "UnnamedRipper_" + std::to_string(instanceCount) : ripperName_;
}

Ref<SpriteRipper> SpriteRipper::clone(double scale) const {
  const auto ripper = make<SpriteRipper>();
  ripper->overideFrameCache(cloneFrameCache(scale));
  ripper->overrideFrameLabels(cloneFrameLabels(scale));
  return ripper;
}

SpriteRipper::Sequence SpriteRipper::cloneFrameLabels(double scale) const {
  Sequence labels;
  for (const FrameObject& frame : frameLabels_) labels.push_back(frame.clone(scale));
  return labels;
}

SpriteRipper::FrameCache SpriteRipper::cloneFrameCache(double scale) const {
  FrameCache cache;
  for (int i = 0; i < frameLabelsLength(); ++i) {
    const PixelBuffer& source = *getFrameBitmapDataByIndex(i);
    cache.push_back(make<PixelBuffer>(source.width() * scale, source.height() * scale));
    cache.back()->drawScaled(source);
  }
  return cache;
}

void SpriteRipper::overideFrameCache(const FrameCache& frameCache) {
  frameCache_.clear();
  for (const auto& buffer : frameCache) frameCache_.push_back({buffer, nullptr});
}

void SpriteRipper::overrideFrameLabels(const Sequence& frameLabels) {
  frameLabels_ = frameLabels;
  places_.clear();
  for (const FrameObject& frame : frameLabels_) places_.emplace(frame.frameName, frame.frameIndex);
}

void SpriteRipper::destroySpriteRipper() {
  frameCache_.clear();
  frameLabels_.clear();
  places_.clear();
}

void SpriteRipper::warn(const std::vector<std::string>& lines) const {
  QMLogger::warning(BANNER);
  QMLogger::warning("!----" + ripperName() + "---!");
  for (const std::string& line : lines) QMLogger::warning(line);
  QMLogger::warning(BANNER);
}

}  // namespace common
