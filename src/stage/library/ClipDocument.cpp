/*
 * Turns SVG text into a checked clip and hands out pictures of its frames. The constructor refuses
 * what breaks the limits or the clip rules, reads the root's data, wraps the moving groups and
 * passes the rewritten text with their motions to a ClipPainter. The frame count is read before
 * labels and motions, because both are checked against it. The function that draws a picture holds
 * the painter, not the document.
 */
#include "stage/library/ClipDocument.h"

#include <pugixml.hpp>
#include <sstream>
#include <stdexcept>

#include "stage/drawing/PictureCache.h"
#include "stage/files/WholeFile.h"
#include "stage/library/ClipRules.h"
#include "stage/library/ClipText.h"
#include "stage/values/Value.h"

namespace stage {
namespace {

constexpr size_t MOST_BYTES = 8 << 20;
constexpr int MOST_FRAMES = 1000;
constexpr double LONGEST_SIDE = 8192;
constexpr double LARGEST_AREA = 16e6;

int lastNumber = 0;

[[noreturn]] void fail(const std::string& what) { throw std::runtime_error(what); }

int readCount(const pugi::xml_attribute& frames) {
  if (!frames) return 1;
  const int count = frames.as_int();
  if (count < 1 || count > MOST_FRAMES)
    fail("data-frames is no number of frames: " + std::string(frames.value()));
  return count;
}

// A missing attribute reads as empty text and fails on the count. The area has a limit of its own:
// 8192 by 8192 passes both sides but makes about 67 million, over the 16 million allowed.
Rectangle readBounds(const char* viewBox) {
  const auto box = clipText::numbers(viewBox);
  if (box.size() != 4) fail("the viewBox needs four numbers");
  const Rectangle bounds{box[0], box[1], box[2], box[3]};
  if (bounds.empty() || bounds.width > LONGEST_SIDE || bounds.height > LONGEST_SIDE ||
      bounds.width * bounds.height > LARGEST_AREA)
    fail("the viewBox is empty or too large");
  return bounds;
}

// Puts a group of our own around each moving one, for the painter to move.
void wrapMovingGroups(pugi::xml_node parent, int frameCount, std::vector<ClipMotion>& motions) {
  for (auto child = parent.first_child(); child; child = child.next_sibling()) {
    const auto show = child.attribute("data-show"), keys = child.attribute("data-keys");
    if (show || keys) {
      if (std::string_view(child.name()) != "g")
        fail("only groups can move, not <" + std::string(child.name()) + ">");
      motions.emplace_back(show.value(), keys.value(), child.attribute("data-pivot").value(), frameCount);
      // The id goes on a wrapper so that the style sheet's transform there adds to the group's own
      // transform attribute instead of replacing it.
      auto wrapper = parent.insert_child_before("g", child);
      wrapper.append_attribute("id") = ClipPainter::motionId(motions.size() - 1).c_str();
      wrapper.append_move(child);
      // The moved group has no sibling inside the wrapper, so the walk must go on from the wrapper
      // or it would end here.
      child = wrapper;
      wrapMovingGroups(wrapper.first_child(), frameCount, motions);
    } else {
      wrapMovingGroups(child, frameCount, motions);
    }
  }
}

}  // namespace

ClipDocument::ClipDocument(std::string_view svg, bool trusted) : number_(++lastNumber) {
  if (svg.size() > MOST_BYTES) fail("the document is too large");
  pugi::xml_document document;
  const auto parsed =
      document.load_buffer(svg.data(), svg.size(), pugi::parse_default | pugi::parse_ws_pcdata);
  if (!parsed)
    fail("no XML: " + std::string(parsed.description()) + " at byte " + std::to_string(parsed.offset));
  auto root = document.document_element();
  if (std::string_view(root.name()) != "svg") fail("the document is no SVG picture");
  applyClipRules(document);

  frameCount_ = readCount(root.attribute("data-frames"));
  bounds_ = readBounds(root.attribute("viewBox").value());
  readLabels(root.attribute("data-labels").value());
  std::vector<ClipMotion> motions;
  wrapMovingGroups(root, frameCount_, motions);
  // With these gone the viewBox alone sets size and place, matching the rectangle that ClipPainter
  // draws into.
  for (const char* name : {"width", "height", "x", "y", "preserveAspectRatio"}) root.remove_attribute(name);

  std::ostringstream text;
  document.save(text, "", pugi::format_raw | pugi::format_no_declaration, pugi::encoding_utf8);
  painter_ = std::make_shared<ClipPainter>(text.str(), std::move(motions), frameCount_, bounds_);
  // Read now, a broken drawing throws from the constructor and not from the first painting.
  if (!trusted) painter_->read();
}

Ref<ClipDocument> ClipDocument::fromFile(const std::string& path) {
  return make<ClipDocument>(wholefile::read(path));
}

void ClipDocument::readLabels(std::string_view text) {
  std::istringstream words{std::string(text)};
  for (std::string word; words >> word;) {
    // The last @ counts, so a@b@3 is the label a@b on frame 3; without one the frame is 0 and is
    // refused.
    const auto at = word.rfind('@');
    const int frame = at == word.npos ? 0 : std::atoi(word.c_str() + at + 1);
    if (at == 0 || frame < 1 || frame > frameCount_)
      fail("not a label with a frame of this clip: " + word.substr(0, 60));
    labels_.push_back({word.substr(0, at), frame});
  }
}

Ref<PixelBuffer> ClipDocument::picture(int frame, double width, double height, const Matrix& matrix,
                                       bool onWhite) const {
  // The key holds all the arguments that change the pixels, and number_ keeps equal requests to
  // two documents apart.
  std::string key = "clip";
  for (const double part : {double(number_), double(frame), width, height, matrix.a, matrix.b, matrix.c,
                            matrix.d, matrix.tx, matrix.ty, double(onWhite)})
    key += " " + numberText(part);
  return PictureCache::instance().get(key, [&] {
    const auto draw = [=, painter = painter_](std::uint32_t* pixels, int wide, int high) {
      // The painter draws over what is there, so the opaque white must come first.
      if (onWhite) std::fill_n(pixels, static_cast<std::size_t>(wide) * high, 0xFFFFFFFF);
      painter->paint(pixels, wide, high, matrix, frame);
    };
    return make<PixelBuffer>(width, height, draw);
  });
}

}  // namespace stage
