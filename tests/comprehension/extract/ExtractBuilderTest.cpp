#include "common/RunningApp.h"
#include "common/records/DownloadedAssetsVO.h"
#include "common/records/questions/QuestionData.h"
#include "common/tools/QMLogger.h"
#include "common/widgets/text/Lines.h"
#include "comprehension/extract/ArticleExtractBuilder2.h"
#include "comprehension/extract/DoublePageExtractBuilder.h"
#include "comprehension/extract/EssayExtractBuilder2.h"
#include "stage/library/Library.h"

namespace comprehension {
namespace {

using stage::List;
using stage::Record;
using stage::Value;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::SizeIs;
using Texts = std::vector<std::string>;

// What one can read on a page, line by line from the top; of lines at one height the left one first. A line
// that is indented begins with a dot for each 10 pixels.
Texts linesOn(const common::QMComponent& page) {
  std::map<std::pair<double, int>, std::string> lines;
  double left = 1e9;
  for (int i = 0; i < page.childCount(); ++i)
    if (dynamic_cast<common::FteWordComponent*>(page.childAt(i))) left = std::min(left, page.childAt(i)->x());
  double end = 0;
  double y = -1;
  std::string* line = nullptr;
  for (int i = 0; i < page.childCount(); ++i) {
    const auto* word = dynamic_cast<common::FteWordComponent*>(page.childAt(i));
    if (!word) continue;
    if (!line || word->y() != y || word->x() < end - 1) {
      line = &lines[{word->y(), int(word->x())}];
      *line = std::string(static_cast<std::size_t>(word->x() - left) % 200 / 10, '.');
      line->append(word->text());
    } else {
      line->append(" ").append(word->text());
    }
    y = word->y();
    end = word->x() + word->width();
  }
  Texts texts;
  for (const auto& [place, text] : lines) texts.push_back(text);
  return texts;
}

Value paragraph(const std::string& text, const char* style = "StyleBody",
                const char* align = "AlignDefault") {
  return Record{
      {"layout", "TextBlock"},
      {"data", Record{{"style", style}, {"align", align}, {"items", common::QuestionData::text(text)}}}};
}
Value room() { return Record{{"layout", "Spacer"}, {"data", Record{}}}; }

// Letters are 12 pixels wide, and a word 4 more. On a page there is room for eight lines of 260 pixels, below
// the title and above the number.
class ExtractBuilderTest : public common::RunningApp {
 protected:
  ExtractBuilderTest() : RunningApp(1280, 768) {
    common::QMLogger::setSendErrorReportCallback(
        {ripper.get(),
         [this](const common::QMError& error, const Value&) { errors.push_back(error.message); }});
    extract = Record{{"title", List{paragraph("Sun", "StyleTitle")}}, {"date", "today"}};
    setLook("body", "fixed,20,20,0,0,0,AlignLeft,false,false");
  }

  void setLook(const char* key, const Value& value) {
    look.set(key, value);
    extract.set("style", look);
  }
  template <class Builder>
  std::vector<Texts> build(const List& body) {
    extract.set("body", body);
    std::vector<Texts> pages;
    for (const auto& page : Builder(paper, ripper).buildExtract(extract)) pages.push_back(linesOn(*page));
    return pages;
  }
  // Without the title page, and without the title and the number of the others.
  std::vector<Texts> bookText(const List& body) {
    std::vector<Texts> pages = build<BookExtractBuilder2>(body);
    pages.erase(pages.begin());
    for (Texts& page : pages) page = Texts(page.begin() + 1, page.end() - 1);
    return pages;
  }

  common::FixedFace face;
  stage::Ref<common::SpriteRipper> ripper = stage::make<common::SpriteRipper>();
  std::vector<std::string> errors;
  ExtractPaper paper{300, 220, "BlankLeftPage", "BlankRightPage"};
  Value look = Record{{"padding", "20,40,20,20"},
                      {"paragraphSpacing", 10},
                      {"inPageTitleFontSize", 10},
                      {"title", "fixed,20,20,0,0,0,AlignLeft,false,false"},
                      {"heading", "fixed,20,20,0,0,0,AlignLeft,false,false"},
                      {"quote", "fixed,20,20,0,30,0,AlignLeft,false,true"}};
  Value extract;
};

TEST_F(ExtractBuilderTest, ABookHasItsTitleOnAPageOfItsOwn) {
  EXPECT_THAT(build<BookExtractBuilder2>({paragraph("one two three four five six")}),
              ElementsAre(ElementsAre("Sun"),
                          ElementsAre(HasSubstr("Sun"), "one two three four five", "six", HasSubstr("1"))));
  extract.set("references", List{Record{{"content", List{paragraph("a book")}}}});
  EXPECT_THAT(build<BookExtractBuilder2>({paragraph("one")}).back(),
              ElementsAre(HasSubstr("Reference"), "References:", "a book", HasSubstr("2")));
}

TEST_F(ExtractBuilderTest, LinesFillPageAfterPage) {
  const List seven(7, paragraph("a"));
  const auto and_ = [](List list, const List& more) {
    list.insert(list.end(), more.begin(), more.end());
    return list;
  };
  EXPECT_THAT(bookText(and_(seven, {paragraph("b")})), ElementsAre(SizeIs(8)));
  EXPECT_THAT(bookText(and_(seven, {paragraph("b | c")})), ElementsAre(SizeIs(8), ElementsAre("c")));
  // A heading keeps a line of its text with it.
  EXPECT_THAT(bookText(and_(seven, {paragraph("H", "StyleHeading"), paragraph("b")})),
              ElementsAre(SizeIs(7), ElementsAre("H", "b")));
  // Room between paragraphs is none at the top of a page.
  EXPECT_THAT(bookText(and_(and_(seven, {paragraph("b"), room(), paragraph("b")}), seven)),
              ElementsAre(SizeIs(8), SizeIs(8)));
}

TEST_F(ExtractBuilderTest, ParagraphsAreIndentedButForTheFirst) {
  setLook("body", "fixed,20,20,20,0,0,AlignLeft,false,false");
  EXPECT_THAT(
      bookText({paragraph("one"), paragraph("two two three four five"),
                paragraph("three three three four", "StyleQuote")}),
      ElementsAre(ElementsAre("one", "..two two three four", "five", "...three three three", "...four")));
}

TEST_F(ExtractBuilderTest, WhatIsTooHighForAPageStandsThereAllTheSame) {
  setLook("body", "fixed,20,900,0,0,0,AlignLeft,false,false");
  EXPECT_THAT(bookText({paragraph("one"), paragraph("two")}),
              ElementsAre(ElementsAre("one"), ElementsAre("two")));
}

TEST_F(ExtractBuilderTest, PagesInABinderComeInPairs) {
  extract.set("references", List{Record{{"content", List{paragraph("a book")}}}});
  EXPECT_THAT(build<DualExtractBuilder2>({paragraph("one")}),
              ElementsAre(ElementsAre(HasSubstr("Sun"), "Sun", "one", HasSubstr("-1-")),
                          ElementsAre(HasSubstr("Sun"), "References:", "a book", HasSubstr("-2-"))));
  extract.remove("references");
  EXPECT_THAT(build<ReportExtractBuilder2>({paragraph("one")}),
              ElementsAre(SizeIs(4), ElementsAre("Sun", "2")));
  EXPECT_THAT(build<EssayExtractBuilder2>({paragraph("one")}), SizeIs(2));
}

TEST_F(ExtractBuilderTest, ANewspaperFillsItsColumns) {
  setLook("numColumns", 2);
  setLook("columnSpacing", 10);
  const List ten(10, paragraph("a"));
  // The title and seven lines stand in the first column.
  const Texts page = build<ArticleExtractBuilder2>(ten).front();
  EXPECT_EQ(std::count(page.begin(), page.end(), "a"), 7);
  EXPECT_EQ(std::count_if(page.begin(), page.end(), [](const auto& line) { return line.ends_with(".a"); }),
            3);

  // A wide picture would leave no column for the text.
  common::DownloadedAssetsVO::getInstance().addSwfObject(
      "map", stage::Library::instance().find("LandscapeBackground1")->makeClip());
  extract.set("image", "map");
  EXPECT_THAT(build<ArticleExtractBuilder2>(ten).front(), SizeIs(1 + 1 + 10 + 1));
  setLook("numColumns", 0);
  EXPECT_THAT(build<ArticleExtractBuilder2>(ten), SizeIs(2));
  EXPECT_THAT(errors, IsEmpty());
}

TEST_F(ExtractBuilderTest, ATextWithoutALookCanBeRead) {
  extract.set("style", Record{{"padding", "20,x"}});
  extract.set("image", "missing");
  EXPECT_THAT(build<BookExtractBuilder2>({paragraph("one", "StyleOdd"), Record{{"layout", "Odd"}}}),
              ElementsAre(ElementsAre("Sun"), ElementsAre(HasSubstr("Sun"), "one", HasSubstr("1"))));
  // Four styles, the padding and the odd element.
  EXPECT_THAT(errors, SizeIs(6));
}

}  // namespace
}  // namespace comprehension
