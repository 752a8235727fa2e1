#include "workshop/books/Book.h"

#include <fstream>
#include <regex>
#include <stdexcept>

#include "workshop/books/PageWords.h"

namespace workshop {
namespace {

constexpr int YOUNGEST = 5, OLDEST = 11;
constexpr std::size_t FEWEST_PAGES = 6, MOST_PAGES = 10, MOST_SPOKEN_PAGES = 7;
// The title on the shelf: two lines of this face and width.
constexpr const char* SHELF_FACE = "Quicksand";
constexpr double SHELF_SIZE = 17, SHELF_WIDTH = 179;

[[noreturn]] void fail(const std::string& what) { throw std::runtime_error(what); }

class BookReader {
 public:
  explicit BookReader(const std::filesystem::path& file) : file_(file), stream_(file) {
    if (!stream_) fail("cannot read " + file.string());
  }

  Book read() {
    int number = 0;
    for (std::string line; std::getline(stream_, line);) {
      ++number;
      try {
        readLine(line);
      } catch (const std::exception& fault) {
        fail(file_.string() + ":" + std::to_string(number) + ": " + fault.what());
      }
    }
    try {
      check();
    } catch (const std::exception& fault) {
      fail(file_.string() + ": " + fault.what());
    }
    return std::move(book_);
  }

 private:
  void readLine(std::string line) {
    const auto first = line.find_first_not_of(" \t\r");
    if (first == line.npos) return;
    line = line.substr(first, line.find_last_not_of(" \t\r") - first + 1);
    if (line.front() == '#') return;
    if (line.front() == '=')
      return beginPage(line.substr(std::min(line.size(), line.find_first_not_of("= "))));
    if (!page_) return readFact(line);
    if (line.front() == '<') return page_->picture.push_back(line);
    if (line.front() == '+') return page_->picture.push_back(withCast(line.substr(1)));
    if (page_ == &book_.cover || isSilent_) fail("words where none are read");
    page_->words += (page_->words.empty() ? "" : " ") + line;
  }

  void readFact(const std::string& line) {
    const auto colon = line.find(':');
    if (colon == line.npos)
      fail("expected \"title: …\", \"category: …\", \"age: …\", \"cast …: …\" or \"= cover\"");
    const std::string name = line.substr(0, colon);
    const std::string value = line.substr(std::min(line.size(), line.find_first_not_of(' ', colon + 1)));
    if (name.starts_with("cast ")) {
      cast_[name.substr(5)] = value;
      return;
    }
    if (name == "title")
      book_.title = value;
    else if (name == "category")
      book_.category = value;
    else if (name == "age")
      book_.age = value;
    else
      fail("a book has no " + name);
  }

  // "2 marcel.run 100 200" becomes "2 adult.run cap top=leaf 100 200".
  std::string withCast(const std::string& line) const {
    static const std::regex form(R"(\s*([0-9]+\s+)?(\w+)(\S*)(.*))");
    std::smatch parts;
    if (!std::regex_match(line, parts, form)) return line;
    const auto actor = cast_.find(parts[2]);
    if (actor == cast_.end()) return line;
    const auto blank = std::min(actor->second.find(' '), actor->second.size());
    return parts[1].str() + actor->second.substr(0, blank) + parts[3].str() + actor->second.substr(blank) +
           parts[4].str();
  }

  void beginPage(const std::string& heading) {
    endPage();
    isSilent_ = heading == "silent page";
    if (heading == "cover") {
      page_ = &book_.cover;
      return;
    }
    if (!isSilent_ && heading != "page" && heading != "page, words below")
      fail("no heading: \"" + heading + "\"");
    page_ = &book_.pages.emplace_back();
    page_->wordsBelow = heading.ends_with("below");
  }

  void endPage() const {
    if (!page_) return;
    if (page_->picture.empty()) fail("the page before has no picture");
    if (page_ != &book_.cover && !isSilent_ && page_->words.empty()) fail("the page before has no words");
  }

  void check() const {
    endPage();
    if (!std::regex_match(book_.title, std::regex("[A-Z][A-Za-z0-9 '?!]{3,21}")))
      fail("a title has 4 to 22 letters, digits, spaces and ' ? !, the first a capital");
    if (!fitsOnShelf()) fail("the title takes more than two lines on the shelf");
    std::smatch ages;
    if (!std::regex_match(book_.age, ages, std::regex("([0-9]+) - ([0-9]+)")) ||
        std::stoi(ages[1]) < YOUNGEST || std::stoi(ages[2]) > OLDEST ||
        std::stoi(ages[1]) >= std::stoi(ages[2]))
      fail("an age is two numbers from 5 to 11, such as \"7 - 8\"");
    if (book_.cover.picture.empty()) fail("no cover");
    const std::size_t most = book_.silentPages().empty() ? MOST_SPOKEN_PAGES : MOST_PAGES;
    if (book_.pages.size() < FEWEST_PAGES || book_.pages.size() > most)
      fail(std::to_string(book_.pages.size()) + " pages; there may be " + std::to_string(FEWEST_PAGES) +
           " to " + std::to_string(most));
    const auto silent = book_.silentPages();
    if (silent.size() > 3 || (!silent.empty() && (silent.front() < 2 || silent.back() > 9)))
      fail("only pages 2 to 9 can be silent, and no more than three");
  }

  bool fitsOnShelf() const {
    std::istringstream words(book_.title);
    std::string line;
    int lines = 0;
    for (std::string word; words >> word;) {
      const std::string longer = line.empty() ? word : line + " " + word;
      if (!line.empty() && PageWords::widthOf(longer, SHELF_FACE, SHELF_SIZE) <= SHELF_WIDTH)
        line = longer;
      else
        line = word, ++lines;
      if (PageWords::widthOf(line, SHELF_FACE, SHELF_SIZE) > SHELF_WIDTH) return false;
    }
    return lines <= 2;
  }

  std::filesystem::path file_;
  std::ifstream stream_;
  Book book_;
  Book::Page* page_ = nullptr;
  bool isSilent_ = false;
  std::map<std::string, std::string> cast_;
};

}  // namespace

Book Book::fromFile(const std::filesystem::path& file) { return BookReader(file).read(); }

std::string Book::key() const {
  std::string key;
  bool begins = true;
  for (const unsigned char letter : title) {
    if (std::isalnum(letter)) key += char(begins ? std::toupper(letter) : letter);
    if (letter != '\'') begins = letter == ' ';
  }
  return key;
}

std::string Book::audio() const {
  std::string audio;
  for (const unsigned char letter : title)
    if (letter == ' ')
      audio += '_';
    else if (std::isalnum(letter))
      audio += char(std::tolower(letter));
  return audio;
}

std::vector<int> Book::silentPages() const {
  std::vector<int> silent;
  for (std::size_t i = 0; i < pages.size(); ++i)
    if (pages[i].words.empty()) silent.push_back(int(i) + 1);
  return silent;
}

int Book::youngestAge() const { return std::atoi(age.c_str()); }

}  // namespace workshop
