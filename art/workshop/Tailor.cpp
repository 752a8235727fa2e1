/*
 * Builds the avatar's SVG pictures by setting the parts of each drawing into the poses of one
 * skeleton. The constructor fills items_ from the folders and then from the table of tones;
 * dressAll() takes every item through posed() and, except for "common", thumbnail(), both of which
 * build on inPose(). Everything is put together as text, and save() compares it with the file that
 * stands there. mayWrite_ and changed_ are set anew by each dressAll() and used by save().
 */
#include "workshop/Tailor.h"

#include <cairo.h>

#include <fstream>
#include <sstream>
#include <stdexcept>

#include "stage/library/ClipDocument.h"
#include "workshop/Limb.h"

namespace fs = std::filesystem;

namespace workshop {
namespace {

// The same size stands in the viewBox texts of posed() and thumbnail(); they must change together.
constexpr int WIDTH = 300, HEIGHT = 410;
// The order gives the frame numbers, so a pose put in front renumbers the others. Each name must
// be an id in the skeleton.
constexpr const char* POSES[] = {"waving", "book", "action", "thinking", "controller"};
// The pose of the thumbnails.
constexpr const char* SHOWN = "shown";
constexpr const char* SERVED = "served/support2/global";

// What lies under an item in its thumbnail, the part of the figure that it shows (all that is drawn when
// there is none), and its size.
struct ThumbnailStyle {
  // Keys of items_, as "type/name"; a name that isn't there makes thumbnail() throw.
  std::vector<std::string> below, above;
  double x, y, width;
  double size;
};
// A width of 0 means that the part shown is measured from what is drawn.
const std::map<std::string, ThumbnailStyle> THUMBNAILS = {
    {"colours", {{}, {"faces/pleasant"}, 42, 55, 216, 74}},
    {"faces", {{"colours/classic_green"}, {}, 48, 61, 204, 100}},
    {"suits", {{"colours/classic_green", "faces/pleasant"}, {}, 0, 0, 0, 100}},
};
const ThumbnailStyle PLAIN_THUMBNAIL = {{}, {}, 0, 0, 0, 100};

pugi::xml_document readDrawing(const fs::path& file) {
  pugi::xml_document document;
  if (const auto result = document.load_file(file.c_str()); !result)
    throw std::runtime_error(file.string() + ": " + result.description());
  return document;
}

std::string textOf(const pugi::xml_node& node) {
  std::ostringstream text;
  // No declaration, as the text goes into the middle of another document.
  node.print(text, "  ", pugi::format_indent | pugi::format_no_declaration);
  return text.str();
}

void bendAll(pugi::xml_node group, const Limb& limb) {
  for (auto shape : group.children()) {
    const std::string_view kind = shape.name();
    if (kind == "g") {
      bendAll(shape, limb);
    } else if (kind == "path") {
      shape.attribute("d").set_value(limb.bend(shape.attribute("d").value()).c_str());
    } else if (kind == "circle") {
      // Only the centre moves, rounded to a tenth; the radius stays, so a circle remains a circle.
      const Spot spot = limb.bend({shape.attribute("cx").as_double(), shape.attribute("cy").as_double()});
      shape.attribute("cx").set_value(std::round(spot.x * 10) / 10);
      shape.attribute("cy").set_value(std::round(spot.y * 10) / 10);
    } else {
      // Stopping is better than leaving a shape behind at its unbent place.
      throw std::runtime_error("only paths and circles can be bent, not " + std::string(kind));
    }
  }
}

// Leaves out what is only for other items of the same drawing.
void keepWhatIsFor(const std::string& item, pugi::xml_node group) {
  for (auto part = group.first_child(); part;) {
    // Taken before the part may be removed, as a removed part can't lead to the next.
    const auto next = part.next_sibling();
    const auto only = part.attribute("data-only");
    if (only && only.value() != item)
      group.remove_child(part);
    else
      part.remove_attribute(only);
    part = next;
  }
}

pugi::xml_node childOf(const pugi::xml_document& drawing, const std::string& id) {
  // Looks only among the direct children of the svg element, and gives an empty node when there is
  // none, which callers can test. The node points into the drawing, which must outlive it.
  return drawing.child("svg").find_child_by_attribute("id", id.c_str());
}

// A drawn part where a bone of the skeleton wants it.
std::string placedPart(const pugi::xml_node& drawn, const pugi::xml_node& bone, const std::string& item) {
  // A copy, because the same drawn part serves several bones. Its id would otherwise appear once
  // in every pose, and its own transform gives way to the bone's.
  pugi::xml_document copy;
  auto group = copy.append_copy(drawn);
  keepWhatIsFor(item, group);
  group.remove_attribute("id");
  group.remove_attribute("transform");
  // A bone with a path bends the part along it, one with a transform moves it rigidly, and one
  // with neither leaves it as drawn.
  if (bone.attribute("d"))
    bendAll(group, Limb(bone.attribute("d").value()));
  else if (const auto transform = bone.attribute("transform"))
    group.append_attribute("transform") = transform.value();
  return textOf(group);
}

std::string toned(const std::string& text, const std::map<std::string, std::string>& tones) {
  std::string result = text;
  // Each colour is looked up once and its replacement is not looked up again, so two tones can be
  // swapped. The six digits must match the table letter for letter, capitals included.
  for (size_t at = 0; (at = result.find('#', at)) != result.npos; ++at)
    if (const auto tone = tones.find(result.substr(at + 1, 6)); tone != tones.end())
      result.replace(at + 1, 6, tone->second);
  return result;
}

std::string document(const std::string& attributes, const std::string& content) {
  return "<svg xmlns=\"http://www.w3.org/2000/svg\" " + attributes + ">\n" + content + "</svg>\n";
}

// The rectangle that a drawing of the figure's size covers.
cairo_rectangle_t inkOf(const std::string& drawing) {
  auto* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, WIDTH, HEIGHT);
  auto* context = cairo_create(surface);
  stage::make<stage::ClipDocument>(drawing)->paint(context, 1);
  cairo_destroy(context);
  // Cairo may hold drawing back until the flush, so the pixels are read after it.
  cairo_surface_flush(surface);
  int left = WIDTH, top = HEIGHT, right = 0, bottom = 0;
  for (int y = 0; y < HEIGHT; ++y) {
    const auto* row = cairo_image_surface_get_data(surface) + y * cairo_image_surface_get_stride(surface);
    for (int x = 0; x < WIDTH; ++x) {
      // The fourth byte is the opacity on little-endian machines. Anything under 32 of 255 is
      // ignored, so faint edges don't widen the rectangle.
      if (row[4 * x + 3] < 32) continue;
      // Right and bottom lie one past the last pixel: a single pixel at x = 10 gives 11 - 10 = 1.
      left = std::min(left, x), right = std::max(right, x + 1);
      top = std::min(top, y), bottom = std::max(bottom, y + 1);
    }
  }
  cairo_surface_destroy(surface);
  return {double(left), double(top), double(right - left), double(bottom - top)};
}

}  // namespace

Tailor::Tailor(fs::path art) : art_(std::move(art)) {
  const fs::path models = art_ / "models/avatar";
  skeleton_ = readDrawing(models / "Skeleton.svg");
  for (const auto& entry : fs::recursive_directory_iterator(models)) {
    const fs::path file = entry.path();
    // Files directly in the folder, such as the skeleton, are not items; the folder around a
    // drawing names its type.
    if (file.extension() != ".svg" || file.parent_path() == models) continue;
    const std::string type = file.parent_path().filename(), name = file.stem();
    items_[type + "/" + name] = {type, name, file, {}};
  }
  // Comes last, since toned items look up their drawings in items_.
  addTonedItems(models / "tones.tsv");
}

// A line names an item, the one whose drawing it shares, and its tones; the first lines of a drawing name the
// tones that are drawn.
void Tailor::addTonedItems(const fs::path& table) {
  std::ifstream file(table);
  std::map<std::string, std::vector<std::string>> drawn;
  for (std::string line; std::getline(file, line);) {
    std::istringstream words(line);
    std::string place, model;
    if (!(words >> place >> model) || place.front() == '#') continue;
    std::vector<std::string> tones;
    for (std::string tone; words >> tone;) tones.push_back(tone);
    // This line must come before those that share the drawing, or drawn.at() throws.
    if (place == model) {
      drawn[model] = tones;
      continue;
    }
    const auto slash = place.find('/');
    Item item{place.substr(0, slash), place.substr(slash + 1), items_.at(model).drawing, {}};
    // Tones pair up by position: if 111111 and 222222 are drawn and a line gives only 333333, the
    // first is replaced and the second stays. More tones than are drawn throw.
    for (size_t i = 0; i < tones.size(); ++i) item.tones[drawn.at(model).at(i)] = tones[i];
    items_[place] = item;
  }
}

std::vector<fs::path> Tailor::dressAll(bool mayWrite) {
  mayWrite_ = mayWrite;
  changed_.clear();
  // The map is sorted, so the changes come in the same order each time.
  for (const auto& [place, item] : items_) dress(item);
  return changed_;
}

void Tailor::dress(const Item& item) {
  try {
    // "common" items become one picture without a thumbnail.
    if (item.type == "common") return save(art_ / "common" / (item.name + ".svg"), posed(item));
    const fs::path served = art_ / SERVED;
    save(served / "1point5/avatar" / item.type / (item.name + ".svg"), posed(item));
    save(served / "avatar/thumbs" / item.type / (item.name + "_thumb.svg"), thumbnail(item));
  } catch (const std::exception& fault) {
    // Adds the drawing's name, which faults from the skeleton or from bending lack.
    throw std::runtime_error(item.drawing.string() + ": " + fault.what());
  }
}

void Tailor::save(const fs::path& picture, const std::string& text) {
  std::ostringstream old;
  old << std::ifstream(picture).rdbuf();
  // A missing picture reads as empty and so counts as changed; an equal one is not touched.
  if (old.str() == text) return;
  // Noted before the check for writing, so that a dry run lists the same pictures.
  changed_.push_back(picture);
  if (!mayWrite_) return;
  fs::create_directories(picture.parent_path());
  if (!(std::ofstream(picture) << text)) throw std::runtime_error("cannot write " + picture.string());
}

// The whole clip: a frame for every pose.
std::string Tailor::posed(const Item& item) const {
  std::string labels, frames;
  int frame = 0;
  for (const char* pose : POSES) {
    const std::string number = std::to_string(++frame);
    // Frames count from 1, and the labels read "waving@1 book@2" and so on; data-show carries the
    // same number.
    labels += (frame > 1 ? " " : "") + std::string(pose) + "@" + number;
    frames += "<g data-show=\"" + number + "\">\n" + inPose(item, pose) + "</g>\n";
  }
  return document(
      "viewBox=\"0 0 300 410\" data-frames=\"" + std::to_string(frame) + "\" data-labels=\"" + labels + "\"",
      frames);
}

std::string Tailor::inPose(const Item& item, const std::string& pose) const {
  const auto parts = readDrawing(item.drawing);
  const auto bones = childOf(skeleton_, pose);
  if (!bones) throw std::runtime_error("the skeleton has no pose " + pose);
  const bool holdsThings = item.type == "headwear" || item.type == "suits";
  std::string belowHead, fromHead;
  bool isBelowHead = true;
  // The order of the bones is the order of drawing. From the head bone on, everything goes into
  // fromHead, even if the item itself draws no head. Bones whose part the item lacks are passed
  // over.
  for (const auto bone : bones.children()) {
    const std::string part = bone.attribute("data-part").value();
    isBelowHead = isBelowHead && part != "head";
    std::string& place = isBelowHead ? belowHead : fromHead;
    // A thing is drawn in the skeleton itself, not in the item, and comes only with headwear and
    // suits.
    if (part == "thing")
      place += holdsThings ? textOf(bone) : "";
    else if (const auto drawn = childOf(parts, part))
      place += placedPart(drawn, bone, item.name);
  }
  const bool isClothes = item.type != "colours" && item.type != "common";
  // Only what is drawn before the head is cut. Type and pose make the id differ between the frames
  // of a clip and between the layers of a thumbnail.
  if (isClothes && !belowHead.empty()) belowHead = cutAtHead(belowHead, item.type + "-" + pose, bones);
  return toned(belowHead + fromHead, item.tones);
}

// Clothes end where the head, which is drawn below them, begins.
std::string Tailor::cutAtHead(const std::string& clothes, const std::string& id,
                              const pugi::xml_node& bones) const {
  const std::string outline = childOf(skeleton_, "around-head").attribute("d").value();
  // The outline takes the transform of the head bone, so the cut follows the head in each pose.
  const std::string place = bones.find_child_by_attribute("data-part", "head").attribute("transform").value();
  return "<clipPath id=\"" + id + "\"><path d=\"" + outline + "\" clip-rule=\"evenodd\" transform=\"" +
         place + "\"/></clipPath>\n<g clip-path=\"url(#" + id + ")\">\n" + clothes + "</g>\n";
}

std::string Tailor::thumbnail(const Item& item) const {
  const auto own = THUMBNAILS.find(item.type);
  const ThumbnailStyle& style = own == THUMBNAILS.end() ? PLAIN_THUMBNAIL : own->second;
  std::string figure;
  for (const auto& other : style.below) figure += inPose(items_.at(other), SHOWN);
  figure += inPose(item, SHOWN);
  for (const auto& other : style.above) figure += inPose(items_.at(other), SHOWN);
  cairo_rectangle_t shown{style.x, style.y, style.width, style.width};
  if (!style.width) {
    const auto ink = inkOf(document("viewBox=\"0 0 300 410\"", figure));
    // The longer side plus 16 percent, centred: ink of 100 by 50 gives a square of 116, with 8 to
    // spare at either end of the longer side.
    const double side = std::max(ink.width, ink.height) * 1.16;
    shown = {ink.x + ink.width / 2 - side / 2, ink.y + ink.height / 2 - side / 2, side, side};
  }
  std::ostringstream frame, place;
  frame << "viewBox=\"0 0 " << style.size << ' ' << style.size << '"';
  // The translation acts first, then the scale: for "colours", x = 42 lands on 0 and x = 258 on
  // 74.
  place << "<g transform=\"scale(" << style.size / shown.width << ") translate(" << -shown.x << ' '
        << -shown.y << ")\">\n";
  return document(frame.str(), place.str() + figure + "</g>\n");
}

}  // namespace workshop
