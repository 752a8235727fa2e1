#pragma once

#include "comprehension/extract/ExtractBuilderV2.h"

namespace comprehension {

// A newspaper: the text runs down one column after the other, below its title. A tall picture fills the first
// column, a wide one the last two.
class ArticleExtractBuilder2 : public ExtractBuilderV2 {
 public:
  using ExtractBuilderV2::ExtractBuilderV2;

 protected:
  void additionalParams(const stage::Value& look) override;
  void createTitlePage() override;
  void createPage() override;
  void createReferencePage() override;
  void buildFooter(common::VBox& footer, int number) override;
  double titleImageScale(double width, double height) const override;

  // The next page, with its header.
  void beginPage();
  void endPage();
  void addRow(const std::vector<stage::Ref<common::Box>>& parts);
  // Columns for the text.
  stage::Ref<common::HBox> makeColumns(int count, double height);
  // The picture in the middle of the columns that it takes.
  stage::Ref<common::VBox> makeImageColumns(double height) const;
  // 0 without a picture, and for one that would leave no column for the text.
  int imageColumns() const;
  int textColumns() const { return numColumns_ - imageColumns(); }
  double widthOf(int columns) const { return columns * columnWidth_ + (columns - 1) * columnSpacing_; }
  double fullWidth() const { return widthOf(numColumns_); }
  void addTitle(common::VBox& box, double width, const char* alignment = nullptr) const;
  // Below what stands in the box, in design units.
  double heightBelow(const common::VBox& box) const;

  // What a picture is smaller than its columns.
  virtual double imageMargin() const { return 0; }

 private:
  int numColumns_ = 1;
  double columnSpacing_ = 0;
  double columnWidth_ = 0;
};

// A magazine: title and subheading stand above all columns.
class FeatureArticleExtractBuilder2 : public ArticleExtractBuilder2 {
 public:
  using ArticleExtractBuilder2::ArticleExtractBuilder2;

 protected:
  void createTitlePage() override;
  bool subheadingIsText() const override { return false; }
  double imageMargin() const override { return 50; }

 private:
  void addSubheading(common::VBox& block) const;
};

}  // namespace comprehension
