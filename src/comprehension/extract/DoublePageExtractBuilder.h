#pragma once

#include "comprehension/extract/ExtractBuilderV2.h"

namespace comprehension {

// Base of the looks whose pages lie side by side, with the title above the text of each.
class DoublePageExtractBuilder : public ExtractBuilderV2 {
 public:
  using ExtractBuilderV2::ExtractBuilderV2;

 protected:
  void additionalParams(const stage::Value& look) override;
  void createPage() override { createPageBelow(createRunningTitle()); }
  bool comesInPairs() const override { return true; }

  // The title as it stands above the text of each page.
  Lines createRunningTitle() const { return createTitle(contentWidth(), inPageTitleFontSize_); }
  void createPageBelow(const Lines& header);
  // The next page, with its header.
  void beginPage(const Lines& header);
  // Sets the page's footer and its parts in the middle.
  void endPage();
  // The picture on a left page of its own, if there is one.
  void createImagePage();

  double inPageTitleFontSize() const { return inPageTitleFontSize_; }

 private:
  double inPageTitleFontSize_ = 0;
  bool isRightNext_ = false;
};

// A printed book: the title on a page of its own, which lies on the right.
class BookExtractBuilder2 : public DoublePageExtractBuilder {
 public:
  using DoublePageExtractBuilder::DoublePageExtractBuilder;

 protected:
  void createTitlePage() override;
  // With a heading of its own.
  void createReferencePage() override;
  void buildFooter(common::VBox& footer, int number) override;
  bool comesInPairs() const override { return false; }
};

// Plain or lined paper in a binder.
class DualExtractBuilder2 : public DoublePageExtractBuilder {
 public:
  using DoublePageExtractBuilder::DoublePageExtractBuilder;

 protected:
  void additionalParams(const stage::Value& look) override;
  void createTitlePage() override;
  void buildFooter(common::VBox& footer, int number) override;
};

// A report: the picture stands above the title on the first page.
class ReportExtractBuilder2 : public DoublePageExtractBuilder {
 public:
  using DoublePageExtractBuilder::DoublePageExtractBuilder;

 protected:
  void createTitlePage() override;
  void buildFooter(common::VBox& footer, int number) override;
  double titleImageScale(double width, double height) const override;
};

}  // namespace comprehension
