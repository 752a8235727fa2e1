#pragma once

#include "comprehension/extract/ExtractBuilderV2.h"

namespace comprehension {

// An essay, written by hand on the lined paper of a binder. The margin lies beside the binder.
class EssayExtractBuilder2 : public ExtractBuilderV2 {
 public:
  EssayExtractBuilder2(const ExtractPaper& paper, common::SpriteRipper* spriteRipper);

 protected:
  void additionalParams(const stage::Value& look) override;
  void createTitlePage() override;
  void createPage() override;
  void buildFooter(common::VBox& footer, int number) override;
  double titleImageScale(double width, double height) const override;
  bool comesInPairs() const override { return true; }

 private:
  stage::Ref<common::VBox> createHeader() const;
  // The next page with this text on it.
  void createPageOf(common::QMComponent* text);
  double textWidth() const { return contentWidth() - marginSize_; }

  double inPageTitleFontSize_ = 16;
  double marginSize_ = 40;
  bool isRightNext_ = false;
};

}  // namespace comprehension
