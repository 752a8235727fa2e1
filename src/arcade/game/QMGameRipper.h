#pragma once

#include <map>
#include <span>

#include "common/tools/objects/RipObject.h"
#include "common/widgets/pictures/SpriteRipper.h"

namespace arcade {

// The pictures of one game. They are found by sprite key alone, and lie in rippers of their own names, so
// that those of a level can go when it is over. Its game view owns it.
class QMGameRipper : public stage::Object {
 public:
  struct Frame {
    stage::Ref<stage::PixelBuffer> picture;
    // Where the picture's corner lies, in pixels from the origin of the art.
    stage::Point corner;
  };
  using Frames = std::shared_ptr<const std::vector<Frame>>;

  // A row in a game's table of pictures.
  struct Sprite {
    const char* libraryClass;
    const char* key;
  };

  // What is there already under that sprite key stays. The scales multiply the app's.
  void rip(stage::LibraryClass* asset, const std::string& key, const std::string& ripperKey,
           double scaleX = 1, double scaleY = 1);
  void ripArray(std::span<const Sprite> sprites, const std::string& ripperKey);
  // A drawing made by the game itself.
  void ripManualObject(stage::Container* drawing, const std::string& key, const std::string& ripperKey);

  // None, with a warning, for an unknown key.
  common::SpriteRipper* getRipperForGraphic(std::string_view key) const;
  // Never empty: an unknown key has one frame without a picture. They are kept by who shows them, also when
  // their ripper goes.
  Frames frames(std::string_view key) const;
  // The first frame.
  stage::PixelBuffer* getBitmapData(std::string_view key) const { return frames(key)->front().picture; }

  // With all pictures drawn anew at that size, for a second renderer.
  stage::Ref<QMGameRipper> clone(double scale) const;

  void destroyRipper(const std::string& ripperKey);
  void dispose();

 private:
  struct Sheets {
    stage::Ref<common::SpriteRipper> ripper;
    // What the pictures are drawn from.
    std::vector<common::RipObject> rips;
    std::vector<std::pair<std::string, stage::Ref<stage::Container>>> drawings;
    std::map<std::string, Frames, std::less<>> frames;
  };

  Sheets& sheets(const std::string& ripperKey);
  Sheets* find(std::string_view key) const;
  void draw(const std::string& ripperKey, const std::string& key, stage::Container* drawing, double scale);

  mutable std::map<std::string, Sheets, std::less<>> rippers_;
};

}  // namespace arcade
