#pragma once

#include "common/tools/elements/IQuestionElement.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/LineFiller.h"
#include "comprehension/extract/ExtractStyle.h"

namespace comprehension {

// The colour of a text, and whether it underlines what leans, as one does by hand.
struct ExtractInk {
  std::uint32_t colour = 0;
  bool underlinesItalics = false;
};

// Sets the paragraphs of a reading text line by line into one box after the other: the bodies of pages, or
// the columns of a newspaper. Words are never split, and none is left out.
class ExtractFlow {
 public:
  using Boxes = std::vector<stage::Ref<common::VBox>>;

  // The first box must be there. When the boxes are full, `addPage` adds more.
  ExtractFlow(const ExtractStyles& styles, const ExtractInk& ink, const Boxes& boxes,
              std::function<void()> addPage);
  ExtractFlow(const ExtractFlow&) = delete;

  // In design units.
  double paragraphSpacing = 0;

  // Layout objects, as the question server sends them. All in one style, if it is given.
  void add(const stage::Value& paragraphs, std::string_view style = {});
  void addRoom(double height);
  // From the last box on no paragraph is indented.
  void addReferences(const stage::Value& content);

 private:
  void addParagraph(const stage::Value& data, std::string_view style);
  void addElement(const common::IQuestionElement& element);
  void beginLines();
  stage::Ref<common::FteLineComponent> makeLine();
  void endParagraph();

  common::VBox& box() const { return *boxes_[boxIndex_]; }
  bool fits(double height) const;
  void findRoom(double height);
  void setStyle(const ExtractStyle& style, const std::string& align);

  const ExtractStyles& styles_;
  ExtractInk ink_;
  const Boxes& boxes_;
  std::function<void()> addPage_;
  std::size_t boxIndex_ = 0;

  ExtractStyle style_;
  const char* alignment_ = nullptr;
  std::optional<common::LineFiller> lines_;
  // The last one, until its paragraph ends.
  stage::Ref<common::FteLineComponent> line_;
  bool indentsNextLine_ = false;
  bool isFirstParagraph_ = true;
  bool inReferences_ = false;
};

// The name of QMAlignment for the alignment of a style.
const char* alignmentOf(std::string_view align);

}  // namespace comprehension
