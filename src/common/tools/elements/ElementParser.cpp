#include "common/tools/elements/ElementParser.h"

#include "common/tools/QMLogger.h"
#include "common/tools/elements/ActionWordElement.h"
#include "common/tools/elements/BlockElement.h"
#include "common/tools/elements/HyperLinkWordElement.h"
#include "common/tools/elements/LineBreakElement.h"
#include "common/tools/elements/ReferenceElement.h"
#include "common/tools/elements/SpacerElement.h"

namespace common {

namespace {

using stage::make;
using stage::Value;
using Element = stage::Ref<IQuestionElement>;
using Names = ExerciseElementConstants;

// The makers give none when the data lacks what the element can't do without.

Element word(const Value& data) {
  if (!data.get("word").isText()) return nullptr;
  return make<WordElement>(data.get("word").text(), data.get("sanitized_word").text(),
                           data.get("bold").toFlag(), data.get("italic").toFlag());
}

Element action(const Value& data) {
  if (!data.get("word").isText() || !data.get("id").isNumber()) return nullptr;
  return make<ActionWordElement>(data.get("id").toInteger(), data.get("tag").text(), data.get("word").text(),
                                 data.get("sanitized_word").text(), data.get("bold").toFlag(),
                                 data.get("italic").toFlag());
}

Element hyperlinkWord(const Value& data) {
  if (!data.get("word").isText() || !data.get("link").isText()) return nullptr;
  return make<HyperLinkWordElement>(data.get("word").text(), data.get("link").text(),
                                    data.get("sanitized_word").text(), data.get("bold").toFlag(),
                                    data.get("italic").toFlag());
}

Element spacer(const Value&) { return make<SpacerElement>(); }
Element lineBreak(const Value&) { return make<LineBreakElement>(); }

Element reference(const Value& data) {
  if (!data.get("id").isNumber()) return nullptr;
  const auto made = make<ReferenceElement>(data.get("id").toInteger());
  made->setTag(data.get("tag").text());
  return made;
}

// Of what it holds only words and references stay.
Element block(const Value& data) {
  const auto made = make<BlockElement>();
  for (const Element& item : ElementParser::elements(data.get("items")))
    if (dynamic_cast<WordElement*>(item.get()) || dynamic_cast<ReferenceElement*>(item.get()))
      made->items().push_back(item);
  return made;
}

constexpr struct {
  std::string_view layout;
  Element (*make)(const Value& data);
} LAYOUTS[] = {
    {Names::LAYOUT_WORD, word},
    {Names::ACTION_WORD, action},
    {Names::HYPERLINK_WORD, hyperlinkWord},
    {Names::LAYOUT_SPACER, spacer},
    {Names::LAYOUT_LINEBREAK, lineBreak},
    {Names::LAYOUT_REFERENCE, reference},
    {Names::LAYOUT_BLOCK, block},
};

}  // namespace

QuestionElements ElementParser::elements(const Value& json) {
  QuestionElements found;
  for (const Value& each : json.items())
    if (const Element made = element(each)) found.push_back(made);
  return found;
}

Element ElementParser::element(const Value& json) {
  const stage::Record extra{{"layout", json.get("layout")}};
  for (const auto& known : LAYOUTS) {
    if (known.layout != json.get("layout").text()) continue;
    const Element made = known.make(json.get("data"));
    if (!made) QMLogger::error(QMError("Tried to parse an incomplete element"), extra);
    return made;
  }
  QMLogger::error(QMError("Tried to parse an unknown element with layout"), extra);
  return nullptr;
}

QuestionElements ElementParser::firstText(const Value& containers) {
  return containers.size() ? elements(containers.items()[0].get("data").get("items")) : QuestionElements();
}

}  // namespace common
