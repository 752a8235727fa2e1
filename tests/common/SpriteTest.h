#pragma once

#include <fstream>

#include "common/RunningApp.h"
#include "common/widgets/pictures/SpriteRipper.h"
#include "stage/files/TemporaryFolder.h"

namespace common {

// The running app with a ripper and clips made up by the test: frame n of a clip is filled with the colour n.
class SpriteTest : public RunningApp {
 protected:
  stage::Ref<stage::LibraryClass> art(const std::string& name, int frames = 1, const std::string& labels = "",
                                      const std::string& viewBox = "0 0 40 20") {
    const std::string path = folder_.path() + "/" + name + ".svg";
    std::ofstream file(path);
    file << "<svg xmlns='http://www.w3.org/2000/svg' viewBox='" << viewBox << "' data-frames='" << frames
         << "' data-labels='" << labels << "'>";
    for (int i = 1; i <= frames; ++i)
      file << "<g data-show='" << i << "'><rect x='-100' y='-100' width='300' height='300' fill='#00000" << i
           << "'/></g>";
    file << "</svg>";
    file.close();
    return stage::make<stage::LibraryClass>(name, path);
  }

  static int colour(const stage::PixelBuffer* buffer) { return buffer ? buffer->pixel(0, 0) & 0xFFFFFF : 0; }

  stage::Ref<SpriteRipper> ripper = stage::make<SpriteRipper>();

 private:
  stage::TemporaryFolder folder_;
};

}  // namespace common
