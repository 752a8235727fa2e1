#include "launcher/menu/lists/GrammarNodeMenuView.h"

#include "common/tools/QMLogger.h"
#include "launcher/menu/panes/GrammarNodeHorizontalScrollPaneComponent.h"

namespace launcher {

const GrammarNodeMenuView::Subject GrammarNodeMenuView::SUBJECTS[] = {
    {"Grammar", GRAMMAR_BACKGROUND, GRAMMAR_THUMB},
    {"Writing", WRITING_BACKGROUND, WRITING_THUMB},
};

GrammarNodeMenuView::GrammarNodeMenuView(const stage::Ref<NoDataMenuNode>& node,
                                         common::SpriteRipper* spriteRipper)
    : GrammarNodeMenuView(node, spriteRipper, findSubject(node->title())) {}

const GrammarNodeMenuView::Subject& GrammarNodeMenuView::findSubject(const std::string& title) {
  for (const Subject& subject : SUBJECTS)
    if (subject.title == title) return subject;
  common::QMLogger::error(common::QMError(common::QMError::SWITCH_NOT_FOUND), stage::Record{{"sw", title}});
  return SUBJECTS[0];
}

stage::Ref<NodeHorizontalScrollPaneComponent> GrammarNodeMenuView::createPane(DataMenuNode& folder) {
  return stage::make<GrammarNodeHorizontalScrollPaneComponent>(pictures(), folder, thumbnail_);
}

}  // namespace launcher
