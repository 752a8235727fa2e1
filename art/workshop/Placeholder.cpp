#include "workshop/Placeholder.h"

#include <sstream>

namespace workshop {
namespace {

constexpr int FRAMES_OF_A_MOVING_CLIP = 8;
constexpr double SILENT_FROM = 10;

struct Look {
  std::string_view label;
  const char* plate;
  const char* lip;
  const char* ink;
  int lower;
};

constexpr Look LOOKS[] = {{"default_fra", "#F6B042", "#B8741A", "#3B2A1E", 0},
                          {"rollOver_fra", "#FFE79A", "#B8741A", "#3B2A1E", 0},
                          {"rollOver_Sel_fra", "#FFE79A", "#B8741A", "#3B2A1E", 0},
                          {"mouseDown_fra", "#F6B042", "#B8741A", "#3B2A1E", 4},
                          {"locked_fra", "#FFE79A", "#3B2A1E", "#3B2A1E", 0},
                          {"deactive_fra", "#A9B2BD", "#A9B2BD", "#3B2A1E", 0},
                          {"correct_fra", "#1E7A45", "#3E7D3A", "#FFFFFF", 0},
                          {"wrong_fra", "#B93A32", "#7A4E2A", "#FFFFFF", 0}};

const Look& lookOf(std::string_view label) {
  const auto found =
      std::find_if(std::begin(LOOKS), std::end(LOOKS), [&](auto& look) { return look.label == label; });
  return found == std::end(LOOKS) ? LOOKS[0] : *found;
}

bool isLetter(char c, int (*kind)(int)) { return kind(static_cast<unsigned char>(c)) != 0; }

// Whether a new word begins there: "taskList", "TMList", "Year7".
bool wordBegins(const std::string& name, size_t at) {
  const bool afterSmall = isLetter(name[at], std::isupper) && isLetter(name[at - 1], std::islower);
  const bool beforeSmall = isLetter(name[at], std::isupper) && isLetter(name[at + 1], std::islower);
  return afterSmall || beforeSmall ||
         (isLetter(name[at], std::isdigit) && isLetter(name[at - 1], std::isalpha));
}

// "TrophyComponent.Year7Btn" as "Year 7".
std::string wordsOf(std::string name) {
  name.erase(0, name.rfind('.') + 1);
  for (const std::string_view end : {"_Default", "Asset", "Btn", "Button", "Name"})
    if (name.size() > end.size() && name.ends_with(end)) name.resize(name.size() - end.size());
  std::string words;
  for (size_t i = 0; i < name.size(); ++i) {
    if (i && name[i - 1] != '_' && wordBegins(name, i)) words += ' ';
    words += name[i] == '_' ? ' ' : name[i];
  }
  return words;
}

// The words that the picture is to bear, else its name.
std::string captionOf(const Fact& fact) {
  const auto reading = fact.shows.find(" reading ");
  if (reading == std::string::npos) return wordsOf(fact.name);
  const auto words = fact.shows.substr(reading + 9);
  return words.substr(0, words.find_first_of(",;("));
}

std::string escaped(const std::string& text) {
  std::string result;
  for (const char c : text) result += c == '&' ? "&amp;" : c == '<' ? "&lt;" : std::string(1, c);
  return result;
}

class Drawing {
 public:
  explicit Drawing(const Fact& fact)
      : fact_(fact), width_(fact.width ? fact.width : 100), height_(fact.height ? fact.height : 100) {}

  std::string text() {
    const auto [x, y] = fact_.originIn(width_, height_);
    frames_ = countFrames();
    if (isScene())
      drawScene();
    else if (fact_.kind == "button")
      drawButton();
    else
      drawPanel();
    std::ostringstream svg;
    svg << "<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"" << 0 - x << ' ' << 0 - y << ' ' << width_
        << ' ' << height_ << '"';
    if (frames_ > 1) svg << " data-frames=\"" << frames_ << '"';
    if (!fact_.labels.empty()) svg << " data-labels=\"" << labels() << '"';
    svg << "><g transform=\"translate(" << 0 - x << ' ' << 0 - y << ")\">" << body_.str() << "</g></svg>\n";
    return svg.str();
  }

 private:
  bool isScene() const { return width_ >= 1000 && height_ >= 600; }

  int countFrames() const {
    int frames = std::max<int>(fact_.frames, fact_.labels.size());
    for (const auto& label : fact_.labels) frames = std::max(frames, label.frame);
    if (!frames && fact_.kind == "clip" && width_ <= 600) frames = FRAMES_OF_A_MOVING_CLIP;
    return std::max(frames, 1);
  }

  int frameOf(size_t label) const {
    const int told = fact_.labels[label].frame;
    return told ? told : int(label) + 1;
  }

  std::string labels() const {
    std::string text;
    for (size_t i = 0; i < fact_.labels.size(); ++i)
      text += (i ? " " : "") + fact_.labels[i].name + "@" + std::to_string(frameOf(i));
    return text;
  }

  void rectangle(double x, double y, double width, double height, double corner, const char* fill) {
    body_ << "<rect x=\"" << x << "\" y=\"" << y << "\" width=\"" << std::max(width, 0.5) << "\" height=\""
          << std::max(height, 0.5) << "\" rx=\"" << corner << "\" fill=\"" << fill << "\"/>";
  }

  void write(const std::string& words, double x, double y, double room, double tallest, const char* colour) {
    const double size = std::min(tallest, room / (0.6 * std::max<size_t>(words.size(), 2)));
    if (size < 4) return;
    body_ << "<text x=\"" << x << "\" y=\"" << y + 0.35 * size
          << "\" font-family=\"Andika\" font-weight=\"bold\" font-size=\"" << size
          << "\" text-anchor=\"middle\" fill=\"" << colour << "\">" << escaped(words) << "</text>";
  }

  void drawScene() {
    rectangle(0, 0, width_, height_, 0, "#D9F1FB");
    rectangle(0, height_ * 0.72, width_, height_ * 0.28, 0, "#9FE3DC");
    rectangle(0, height_ * 0.86, width_, height_ * 0.14, 0, "#F3DFB8");
    write(fact_.shows, width_ / 2, height_ - 24, 900, 18, "#7A4E2A");
  }

  void drawButton() {
    const double corner = std::min({16.0, width_ / 4, height_ / 4}), lip = std::min(6.0, height_ / 10);
    for (size_t i = 0; i < std::max<size_t>(fact_.labels.size(), 1); ++i) {
      const Look& look = lookOf(fact_.labels.empty() ? "" : fact_.labels[i].name);
      const double lower = std::min<double>(look.lower, lip);
      if (frames_ > 1) {
        const int last = i + 1 < fact_.labels.size() ? frameOf(i + 1) - 1 : frames_;
        body_ << "<g data-show=\"" << frameOf(i) << '-' << last << "\">";
      }
      rectangle(0, lower, width_, height_ - lower, corner, look.lip);
      rectangle(0, lower, width_, height_ - lip, corner, look.plate);
      write(captionOf(fact_), width_ / 2, (height_ - lip) / 2 + lower, width_ * 0.86, height_ * 0.4,
            look.ink);
      if (frames_ > 1) body_ << "</g>";
    }
  }

  void drawPanel() {
    const double shorter = std::min(width_, height_), rim = std::min(3.0, shorter / 12);
    const double corner = std::min(24.0, shorter / 5);
    rectangle(0, 0, width_, height_, corner, fact_.kind == "clip" ? "#4FA9D8" : "#DDBB82");
    rectangle(rim, rim, width_ - 2 * rim, height_ - 2 * rim, corner - rim,
              fact_.kind == "clip" ? "#D9F1FB" : "#FFF6E3");
    const bool isLarge = height_ > 120;
    write(captionOf(fact_), width_ / 2, isLarge ? 24 : height_ * 0.4, width_ * 0.86,
          std::min(20.0, height_ * 0.4), "#3B2A1E");
    if (frames_ > 1) drawFrameMarks();
  }

  // A number for each frame when every frame has its own meaning, else a ball that runs along.
  void drawFrameMarks() {
    const double size = std::min({width_, height_, 60.0}) * 0.3, y = height_ - size;
    if (!fact_.frames || frames_ > 20) {
      body_ << "<g data-keys=\"1 translate(0 0); " << frames_ << " translate(" << width_ - 2 * size
            << " 0)\"><circle cx=\"" << size << "\" cy=\"" << y << "\" r=\"" << size / 2
            << "\" fill=\"#F2765B\"/></g>";
      return;
    }
    for (int frame = 1; frame <= frames_; ++frame) {
      body_ << "<g data-show=\"" << frame << "\">";
      write(std::to_string(frame), width_ / 2, y, width_, size * 1.4, "#B93A32");
      body_ << "</g>";
    }
  }

  const Fact& fact_;
  double width_;
  double height_;
  int frames_ = 1;
  std::ostringstream body_;
};

}  // namespace

std::string placeholderPicture(const Fact& fact) { return Drawing(fact).text(); }

std::string placeholderRecipe(const Fact& fact) {
  const double seconds = fact.seconds ? fact.seconds : 0.3;
  std::ostringstream recipe;
  recipe << "length " << seconds << "\n";
  if (seconds >= SILENT_FROM) return recipe.str();
  const double pitch = 330 + std::hash<std::string>{}(fact.name) % 12 * 30;
  recipe << "softer 6\ntone round pitch " << pitch << " ring " << std::min(0.3, seconds / 2) << "\n";
  return recipe.str();
}

}  // namespace workshop
