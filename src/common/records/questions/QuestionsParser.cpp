/*
 * Builds questions from JSON in two passes. The first collects the tags of all paint actions, so
 * that colours are picked before any question of the list is made. The second reads a question's
 * body and then its answer parts: a table leads from the component name to a maker, and a filler
 * chosen by the JSON's "element" adds the choices or the text, and the right answer. A part that
 * can't be filled is left out alone, while a question is left out only when it has no numeric id.
 */
#include "common/records/questions/QuestionsParser.h"

#include "common/tools/ArrayTool.h"
#include "common/tools/QMLogger.h"
#include "common/tools/elements/Action.h"
#include "common/tools/elements/ChoiceElements.h"
#include "common/tools/elements/ElementParser.h"
#include "common/tools/elements/ModifySentenceElement.h"
#include "common/tools/elements/TextElements.h"

namespace common {

namespace {

using stage::make;
using stage::Value;
using Element = stage::Ref<ComponentElement>;
using Names = ExerciseElementConstants;

template <class T>
Element simple(const Value& json) {
  return make<T>(json.get("id").toInteger(), json.get("tag").text());
}

Element orderedList(const Value& json) {
  std::vector<int> order;
  for (const Value& id : json.get("order").items()) order.push_back(id.toInteger());
  return make<OrderedListElement>(json.get("id").toInteger(), json.get("tag").text(), std::move(order));
}

Element modifySentence(const Value& json) {
  // The action and its meta go in here, as fillAction() adds only the right answer and the label.
  return make<ModifySentenceElement>(make<ActionElementValue>(
      json.get("id").toInteger(), json.get("tag").text(), json.get("value").text(), json.get("meta").text()));
}

// A new kind needs a row here, and its class must suit the "element" form that comes with it: each
// filler casts to the type it needs, and fails when the element is something else.
constexpr struct {
  std::string_view component;
  Element (*make)(const Value& json);
} KINDS[] = {
    {Names::COMP_MULTICHOICE, simple<MultipleChoiceElement>},
    {Names::COMP_ORDERING, simple<OrderingElement>},
    {Names::COMP_FLIPBOOK, simple<FlipBookElement>},
    {Names::COMP_DROPDOWN, simple<DropDownElement>},
    {Names::COMP_ORDEREDLIST, orderedList},
    {Names::COMP_CLOSEEXERCISE, simple<CloseExerciseElement>},
    {Names::COMP_MATCHTEXT, simple<TextInputElement>},
    {Names::COMP_MIXEDLETTERS, simple<MixedLettersElement>},
    {Names::COMP_WORDFORM, simple<WordFormElement>},
    {Names::COMP_MISSINGLETTERS, simple<MissingLetterElement>},
    {Names::COMP_MODIFYSENTENCE, modifySentence},
};

// The fillers below say whether the element can take the data.

bool fillValues(ComponentElement& element, const Value& json) {
  auto* choices = dynamic_cast<IValueArrayElement*>(&element);
  if (!choices) return false;
  auto* list = dynamic_cast<OrderedListElement*>(&element);
  stage::List values = json.get("values").items();
  if (list)
    ArrayTool::randomiseNoOriginalIndexes(values);
  else
    ArrayTool::randomise(values);
  for (const Value& value : values) {
    // One value without a numeric id fails the whole element, not just that choice.
    if (!value.get("id").isNumber()) return false;
    choices->values().push_back({value.get("id").toInteger(), value.get("answer").toFlag(),
                                 ElementParser::elements(value.get("value"))});
  }
  // Both kinds of answer go by id, so the shuffle above doesn't touch them: an "order" of 3, 1, 2
  // stays the answer wherever those values have ended up. When answer() finds no choice, no source
  // answer is set here.
  if (list)
    element.sourceAnswer().setData(ArrayAnswer::ofIds(list->correctOrder()));
  else if (const ArrayElementValue* answer = choices->answer())
    element.sourceAnswer().setData(answer->id);
  return true;
}

bool fillText(ComponentElement& element, const Value& json) {
  auto* text = dynamic_cast<IStringElement*>(&element);
  if (!text || !json.get("value").isText()) return false;
  text->setValue(json.get("value").text());
  element.meta = json.get("meta");
  // The text that came is itself the right answer.
  element.sourceAnswer().setData(text->value());
  return true;
}

bool fillAction(ComponentElement& element, const Value& json, const QuestionElements& body) {
  auto* modified = dynamic_cast<ModifySentenceElement*>(&element);
  if (!modified) return false;
  std::vector<int> ids;
  for (const ActionWordElement* word : Action::words(body))
    if (word->tag() == element.tag()) ids.push_back(word->id());
  // Sorted, so that the answer doesn't depend on where the words stand in the body: words 7 and 3
  // give 3, 7.
  std::sort(ids.begin(), ids.end());
  element.sourceAnswer().setData(ArrayAnswer::ofIds(ids));
  modified->label = ElementParser::firstText(json.get("label"));
  return true;
}

bool fill(ComponentElement& element, const Value& json, const QuestionElements& body) {
  const std::string& form = json.get("element").text();
  if (!json.get("id").isNumber()) return false;
  if (form == "element_with_values") return fillValues(element, json);
  if (form == "element_with_string") return fillText(element, json);
  if (form == "element_with_sentence_action") return fillAction(element, json, body);
  // A form without a filler is no failure: the element stays as its maker left it.
  return true;
}

// None for a kind that this version of the app doesn't know.
Element answerElement(const Value& json, const QuestionElements& body) {
  const std::string& component = json.get("component").text();
  for (const auto& kind : KINDS) {
    if (kind.component != component) continue;
    const Element element = kind.make(json);
    if (fill(*element, json, body)) return element;
    QMLogger::error(QMError("Tried to parse an incomplete answer element"),
                    stage::Record{{"component", component}, {"id", json.get("id")}});
    return nullptr;
  }
  // Unlike an incomplete element, an unknown kind is dropped without a report.
  return nullptr;
}

// A tag is listed once for each paint element that has it, so a tag used in two questions goes in
// twice.
void pickColours(const Value& questions) {
  std::vector<std::string> tags;
  for (const Value& question : questions.items())
    for (const Value& element : question.get("elements").items())
      if (element.get("component").text() == Names::COMP_MODIFYSENTENCE &&
          element.get("value").text() == Action::ACTION_PAINT)
        tags.push_back(element.get("tag").text());
  Action::pickUniqueColours(std::move(tags));
}

}  // namespace

std::vector<stage::Ref<QuestionObject>> QuestionsParser::questions(const Value& json) {
  pickColours(json);
  std::vector<stage::Ref<QuestionObject>> found;
  for (const Value& each : json.items())
    if (const auto made = question(each)) found.push_back(made);
  return found;
}

stage::Ref<QuestionObject> QuestionsParser::question(const Value& json) {
  if (!json.get("id").isNumber()) {
    QMLogger::error(QMError("Tried to parse a question without an id"));
    return nullptr;
  }
  Action::resetColours();
  const auto question = make<QuestionObject>(static_cast<std::uint32_t>(json.get("id").toInteger()),
                                             json.get("strategy").text());
  // The body must be there before the elements are made, as fillAction() searches it for the words
  // of its tag.
  question->body = ElementParser::firstText(json.get("body"));
  question->instruction = ElementParser::firstText(json.get("instruction"));
  stage::List elements = json.get("elements").items();
  for (const Value& element : ArrayTool::randomise(elements))
    if (const Element made = answerElement(element, question->body)) question->elements.push_back(made);
  return question;
}

}  // namespace common
