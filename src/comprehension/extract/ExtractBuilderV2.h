#pragma once

#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/pictures/SpriteRipper.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "comprehension/extract/ExtractFlow.h"

namespace comprehension {

// The pages that a look is printed on. Sizes are in design units, for a screen of the usual shape.
struct ExtractPaper {
  double width;
  double height;
  // Library classes; the same for pages that come singly.
  const char* left;
  const char* right;
};

// Base of the looks of reading texts: makes the pages of one text. A subclass decides what stands on a page
// beside the text, and which boxes the text flows through. All sizes here are in design units.
class ExtractBuilderV2 {
 public:
  ExtractBuilderV2(const ExtractPaper& paper, common::SpriteRipper* spriteRipper);
  virtual ~ExtractBuilderV2() = default;

  using Pages = std::vector<stage::Ref<common::QMComponent>>;
  // Called once.
  Pages buildExtract(const stage::Value& extract);

 protected:
  using Lines = std::vector<stage::Ref<common::FteLineComponent>>;
  enum class Side { LEFT, RIGHT };

  // Takes what only this look has in its record.
  virtual void additionalParams(const stage::Value& /*look*/) {}
  // At least one box for the text, on one page or more.
  virtual void createTitlePage() { createPage(); }
  virtual void createPage() = 0;
  virtual void createReferencePage() { createPage(); }
  virtual void buildFooter(common::VBox& footer, int number) = 0;
  // How many times as large the picture of the text is shown; its size is given in pixels of its own.
  virtual double titleImageScale(double width, double height) const;
  // Whether the subheading is the first paragraph of the text, or stands elsewhere.
  virtual bool subheadingIsText() const { return true; }
  // Whether the last page needs one at its side.
  virtual bool comesInPairs() const { return false; }

  // An empty page, and the last one.
  common::VBox& addPage(Side side);
  common::VBox& page() const { return *pages_.back(); }
  // The text flows through these, in their order.
  stage::Ref<common::VBox> makeTextBox(double width, double height);
  void addFooter(double width);

  // The title's words in lines of that width, in the size of its style or in another one.
  Lines createTitle(double width, double size = 0) const;
  Lines createLines(const stage::Value& paragraphs, const ExtractStyle& style, double width,
                    bool allBold = false) const;
  // The text's own date, or today's, at the right end of a row.
  stage::Ref<common::HBox> createDate(const ExtractStyle& style, double size, double width) const;
  static void addRoom(common::Box& box, double width, double height);
  stage::Ref<common::QMComponent> makeNumber(const std::string& text, double width,
                                             const char* alignment) const;

  // None for a text without a picture. Its size is in pixels.
  common::StaticSpriteComponent* titleImage() const { return titleImage_; }

  const stage::Value& extract() const { return extract_; }
  const ExtractStyles& styles() const { return *styles_; }
  common::SpriteRipper* spriteRipper() const { return spriteRipper_; }
  double scale() const { return scale_; }
  double pageWidth() const { return paper_.width; }
  double pageHeight() const { return paper_.height; }
  double headerSize() const { return headerSize_; }
  double leftPadding() const { return leftPadding_; }
  // Between header and footer, and between the paddings.
  double contentHeight() const { return pageHeight() - headerSize_ - footerSize_; }
  double contentWidth() const { return pageWidth() - leftPadding_ - rightPadding_; }

  ExtractInk ink;

 private:
  void readLook(const stage::Value& look);
  void createTitleImage(const std::string& name);
  stage::Ref<common::QMComponent> flatten(common::VBox& page) const;

  ExtractPaper paper_;
  stage::Ref<common::SpriteRipper> spriteRipper_;
  // Of the look's sizes on this screen.
  double scale_;
  stage::Value extract_;
  std::optional<ExtractStyles> styles_;
  double headerSize_ = 0;
  double footerSize_ = 0;
  double leftPadding_ = 0;
  double rightPadding_ = 0;
  double paragraphSpacing_ = 0;
  stage::Ref<common::StaticSpriteComponent> titleImage_;

  std::vector<stage::Ref<common::VBox>> pages_;
  ExtractFlow::Boxes textBoxes_;
  std::vector<stage::Ref<common::VBox>> footers_;
};

}  // namespace comprehension
