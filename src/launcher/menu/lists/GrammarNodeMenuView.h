#pragma once

#include "launcher/menu/MultiNodeMenuView.h"

namespace launcher {

// The exercises of grammar or writing of a year, group by group. The subject is told by the folder's title.
class GrammarNodeMenuView : public MultiNodeMenuView {
 public:
  static constexpr const char* GRAMMAR_BACKGROUND = "GrammarNodeMenuView.GrammarBackground";
  static constexpr const char* GRAMMAR_THUMB = "GrammarNodeMenuView.GrammarThumb";
  static constexpr const char* WRITING_BACKGROUND = "GrammarNodeMenuView.WritingBackground";
  static constexpr const char* WRITING_THUMB = "GrammarNodeMenuView.WritingThumb";

  GrammarNodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper);

 protected:
  stage::Ref<NodeHorizontalScrollPaneComponent> createPane(DataMenuNode& folder) override;

 private:
  struct Subject {
    const char* title;
    const char* background;
    const char* thumbnail;
  };
  static const Subject SUBJECTS[];
  static const Subject& findSubject(const std::string& title);

  GrammarNodeMenuView(const stage::Ref<NoDataMenuNode>& node, common::SpriteRipper* spriteRipper,
                      const Subject& subject)
      : MultiNodeMenuView(node, spriteRipper, subject.background, 38), thumbnail_(subject.thumbnail) {}

  const char* thumbnail_;
};

}  // namespace launcher
