#pragma once

#include <functional>
#include <optional>
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "common/tools/objects/FrameObject.h"
#include "stage/drawing/PixelBuffer.h"
#include "stage/library/LibraryClass.h"

namespace common {

// Turns clips into pictures at the device's scale, found by name. Every screen owns one; its components
// borrow it. A frame is drawn when it is first asked for, and shared with all rippers that hold the same one:
// never write into a buffer of a ripper.
//
// Names, for the title T: ripSprite stores the one frame T; ripMovieClip the sequence T, that is T1, T2, T3
// and so on; ripButton a sequence for each frame label L, T_L1, T_L2 and so on.
class SpriteRipper : public stage::Object {
 public:
  using Sequence = std::vector<FrameObject>;
  using FrameCache = std::vector<stage::Ref<stage::PixelBuffer>>;

  // Pixels added on each side of every frame.
  static constexpr int BOUNDS_X_BUFFER = 0;
  static constexpr int BOUNDS_Y_BUFFER = 0;

  SpriteRipper();

  // The clip is stretched by the rescale factors on top of the app-wide scale amount. Without
  // duplicateRipsAllowed, frames whose names are known already are left out.
  void ripSprite(stage::LibraryClass* spriteAsset, std::string_view title, double rescaleW = 1,
                 double rescaleH = 1, bool duplicateRipsAllowed = true);
  void ripMovieClip(stage::LibraryClass* clipAsset, std::string_view title, double rescaleW = 1,
                    double rescaleH = 1, bool duplicateRipsAllowed = true);
  void ripButton(stage::LibraryClass* buttonClipAsset, std::string_view title = "", double rescaleW = 1,
                 double rescaleH = 1, bool duplicateRipsAllowed = true);

  // The same for objects that exist already; their own place and scale don't count. A child named "Mask"
  // gives the bounds of every frame.
  void ripInitMovieClip(stage::Container* clip, std::string_view title, double rescaleW = 1,
                        double rescaleH = 1, bool duplicateRipsAllowed = true);
  void ripInitMovieClipWithCustomFrames(stage::Container* clip, std::string_view title, double rescaleW = 1,
                                        double rescaleH = 1, bool duplicateRipsAllowed = true);
  // One frame for each label L, T_L1.
  void ripAvatarMainItem(stage::Container* clip, std::string_view title, double rescaleW = 1,
                         double rescaleH = 1, bool duplicateRipsAllowed = true);

  // Of several frames of one name the first counts. What is missing is reported in the log.
  std::optional<FrameObject> getFrameObjectByLabel(std::string_view label) const;
  Sequence getAnimArBySequenceName(std::string_view sequenceName) const;
  // None outside the list.
  stage::PixelBuffer* getFrameBitmapDataByIndex(int index) const;

  // Begins to draw the next picture that nobody has asked for, so that it is there when it is wanted. Only
  // those count whose name begins so. False when there is none.
  bool drawAhead(std::string_view nameBegins = "");

  // Silent. -1 for a missing frame.
  int retrieveFrameIndex(std::string_view label) const;
  bool doesFrameExist(std::string_view label) const { return retrieveFrameIndex(label) >= 0; }
  bool doesAnimSequenceExist(std::string_view sequenceName) const;

  int frameLabelsLength() const { return static_cast<int>(frameLabels_.size()); }
  void reportFrameLabels() const;

  // For the log; set by the owner.
  std::string ripperName() const;
  void setRipperName(std::string_view ripperName) { ripperName_ = ripperName; }

  // A ripper of its own with all frames at that size.
  stage::Ref<SpriteRipper> clone(double scale) const;
  Sequence cloneFrameLabels(double scale) const;
  FrameCache cloneFrameCache(double scale) const;
  // Both lists belong together.
  void overideFrameCache(const FrameCache& frameCache);
  void overrideFrameLabels(const Sequence& frameLabels);

  // Lets go of all frames. It can be filled again.
  void destroySpriteRipper();

 private:
  enum class Naming { TITLE, NUMBERS, LABELS, LABELLED_FRAMES_ONLY };
  struct Wish {
    std::string_view title;
    double rescaleW;
    double rescaleH;
    bool duplicateRipsAllowed;
  };
  struct Picture {
    stage::Ref<stage::PixelBuffer> buffer;
    // Until it is first asked for.
    std::function<stage::Ref<stage::PixelBuffer>()> draw;
  };

  void ripClass(stage::LibraryClass* asset, Naming naming, const Wish& wish);
  void rip(stage::Container* clip, Naming naming, const Wish& wish);
  // False when the name was known already.
  bool ripFrame(stage::Container& clip, int frame, const std::string& name, const Wish& wish);
  void warn(const std::vector<std::string>& lines) const;

  double scaleAmount_;
  std::string ripperName_;
  Sequence frameLabels_;
  mutable std::vector<Picture> frameCache_;
  std::unordered_map<std::string, int> places_;
};

}  // namespace common
