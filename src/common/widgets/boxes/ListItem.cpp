#include "common/widgets/boxes/ListItem.h"

#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/pictures/StretchedArt.h"
#include "common/widgets/text/LetterLevel.h"
#include "common/widgets/text/LineFiller.h"
#include "stage/input/PointerEvent.h"

namespace common {

void ListItem::setup(const stage::Ref<ListItemObject>& data, int fontSize, double unscaledWidth,
                     std::uint32_t colour, const std::string& font) {
  data_ = data;
  fontSize_ = fontSize;
  const auto label = stage::make<VBox>(1);
  LineFiller filler([&] {
    const auto line = stage::make<FteLineComponent>(0, unscaledWidth, fontSize);
    line->applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
    label->addComponent(line);
    return line;
  });
  for (const auto& element : data->value)
    if (const auto* word = dynamic_cast<const WordElement*>(element.get()))
      filler.addWord(word->text(), {.font = font, .fontSize = double(fontSize), .colour = colour});
  // As wide as the words, not as the room that they had.
  for (int i = 0; i < label->numComponentsInBox(); ++i)
    static_cast<Box*>(label->getCompAtIndex(i))->overrideWidth(0);
  label_ = label;
  // A tap may begin on a word and end beside it.
  setChildrenTakeInput(false);
  addComponent(label);
}

void ListItem::spread(double width, double height) {
  overrideWidth(width);
  overrideHeight(height);
  setBackgroundColor(0);
  applyStyle(QMAlignment::ALIGN_CENTRE_HORIZONTAL);
  applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
  LetterLevel::lower(*label_, fontSize_);
}

void ListItem::putOn(SpriteRipper* spriteRipper, const std::string& className, double width, double height) {
  const auto background = stage::make<StaticSpriteComponent>();
  background->setupStaticSpriteComponent(spriteRipper,
                                         StretchedArt::ripSprite(spriteRipper, className, width, height));
  setBackground(background);
  spread(width, height);
}

void ListItem::enableMe() {
  HBox::enableMe();
  addEventListener(stage::PointerEvent::CLICK, this, &ListItem::onClick);
  setHandCursor(true);
}

void ListItem::disableMe() {
  HBox::disableMe();
  removeEventListener(stage::PointerEvent::CLICK, this, &ListItem::onClick);
  setHandCursor(false);
}

}  // namespace common
