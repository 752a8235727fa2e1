#include "common/Running.h"
#include "common/records/questions/QuestionsParser.h"
#include "common/tools/QMJson.h"
#include "common/tools/elements/Action.h"
#include "common/tools/elements/BlockElement.h"
#include "common/tools/elements/ChoiceElements.h"
#include "common/tools/elements/ElementParser.h"
#include "common/tools/elements/HyperLinkWordElement.h"
#include "common/tools/elements/ModifySentenceElement.h"
#include "common/tools/elements/TextElements.h"

namespace common {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using testing::UnorderedElementsAre;

class QuestionsParserTest : public Running {
 protected:
  static stage::Ref<QuestionObject> question(const std::string& members) {
    return QuestionsParser::question(QMJson::parse(R"({"id":7,)" + members + "}"));
  }
  static QuestionElements elements(const std::string& json) {
    return ElementParser::elements(QMJson::parse(json));
  }
  // "1+" is the right choice 1.
  static std::vector<std::string> choices(const ComponentElement& element) {
    std::vector<std::string> found;
    for (const ArrayElementValue& value : dynamic_cast<const IValueArrayElement&>(element).values())
      found.push_back(std::to_string(value.id) + (value.isAnswer ? "+" : ""));
    return found;
  }
  static std::vector<int> ids(const stage::Value& answers) {
    std::vector<int> found;
    for (const stage::Value& each : answers.items()) found.push_back(each.as<IdAnswer>()->id());
    return found;
  }
  static std::string paint(int question, const std::vector<std::string>& tags) {
    std::string json;
    for (const std::string& tag : tags)
      json +=
          std::string(json.empty() ? "" : ",") +
          R"({"component":"modify-sentence","element":"element_with_sentence_action","id":1,"value":"paint","tag":")" +
          tag + R"(","meta":"noun","label":[]})";
    return R"({"id":)" + std::to_string(question) + R"(,"elements":[)" + json + "]}";
  }
  static std::map<std::string, std::string> brushes(const QuestionObject& question) {
    std::map<std::string, std::string> found;
    for (const auto& element : question.elements)
      found[element->tag()] = dynamic_cast<ModifySentenceElement&>(*element).action()->name();
    return found;
  }
};

TEST_F(QuestionsParserTest, AWordKeepsItsLooksSoundAndLink) {
  const auto made = elements(R"([
    {"layout":"Word","data":{"word":"Cat,","sanitized_word":"cat","bold":true,"audio":[4,1]}},
    {"layout":"Hyper Link Word","data":{"word":"here","link":"https://example.org","italic":true}}])");
  ASSERT_EQ(made.size(), 2);
  const auto& cat = dynamic_cast<WordElement&>(*made[0]);
  EXPECT_EQ(cat.text() + "|" + cat.audio(), "Cat,|cat");
  EXPECT_TRUE(cat.bold() && !cat.italic());
  auto& link = dynamic_cast<HyperLinkWordElement&>(*made[1]);
  link.setColour(0xFF0000);
  EXPECT_EQ(link.hyperlink(), "https://example.org");
  EXPECT_EQ(link.colour(), 0x0000EE);
  EXPECT_TRUE(link.italic());
}

TEST_F(QuestionsParserTest, ABlockKeepsWordsAndReferencesOnly) {
  const auto made = elements(R"([{"layout":"Block","data":{"items":[
    {"layout":"LineBreak","data":{}}, {"layout":"Word","data":{"word":"a"}}, {"layout":"Reference","data":{"id":3}},
    {"layout":"Block","data":{"items":[{"layout":"Word","data":{"word":"b"}}]}}]}}])");
  const auto& items = dynamic_cast<BlockElement&>(*made.at(0)).items();
  ASSERT_EQ(items.size(), 2);
  EXPECT_EQ(items[0]->layout(), "Word");
  EXPECT_EQ(dynamic_cast<ReferenceElement&>(*items[1]).tag(), "");
}

TEST_F(QuestionsParserTest, WhatCannotBeUsedIsReportedAndLeftOut) {
  EXPECT_EQ(
      elements(R"([{"layout":"Picture"}, {"layout":"Word","data":{}}, {"layout":"Word","data":{"word":"a"}},
                         {"layout":"Reference","data":{"tag":"x"}}, 7, null])")
          .size(),
      1);
  EXPECT_EQ(reports.size(), 5);
  EXPECT_EQ(reports.front(), R"(Tried to parse an unknown element with layout {"layout":"Picture"})");

  reports.clear();
  const auto made = question(R"("body":[], "instruction":{}, "elements":[
    {"component":"multiple-choice","element":"element_with_values","id":1},
    {"component":"hologram","element":"element_with_values","id":2},
    {"component":"multiple-choice","element":"element_with_values"},
    {"component":"word-form","element":"element_with_values","id":3},
    {"component":"match-text","element":"element_with_string","id":4},
    {"component":"correct-order","element":"element_with_values","id":5,"values":[{"value":[]}]}])");
  ASSERT_EQ(made->elements.size(), 1);
  EXPECT_EQ(made->elements[0]->id(), 1);
  EXPECT_EQ(reports.size(), 4);

  EXPECT_THAT(QuestionsParser::questions(QMJson::parse(R"([{"elements":[]}, "x"])")), IsEmpty());
  EXPECT_THAT(QuestionsParser::questions({}), IsEmpty());
}

TEST_F(QuestionsParserTest, EveryKindOfAnswerIsMadeWithItsRightAnswer) {
  const auto made = question(R"("strategy":"Look back", "elements":[
    {"component":"multiple-choice","element":"element_with_values","id":1,"tag":"a",
     "values":[{"id":5,"value":[]},{"id":6,"answer":true,"value":[]}]},
    {"component":"ordering","element":"element_with_values","id":2,"values":[{"id":8}]},
    {"component":"correct-order","element":"element_with_values","id":3,"order":[9,8,7],
     "values":[{"id":7},{"id":8},{"id":9}]},
    {"component":"close-exercise","element":"element_with_string","id":4,"value":"owl"},
    {"component":"word-form","element":"element_with_string","id":5,"value":"ran","meta":"run"}])");
  EXPECT_EQ(made->strategy, "Look back");
  ASSERT_EQ(made->elements.size(), 5);
  ComponentElement& choice = *made->getElementByTag("a");
  EXPECT_THAT(choices(choice), UnorderedElementsAre("5", "6+"));
  EXPECT_EQ(choice.sourceAnswer().data(), stage::Value(6));
  EXPECT_EQ(choice.userAnswer().data(), stage::Value(IdAnswer::NONE));
  EXPECT_EQ(made->getElementById(2)->sourceAnswer().data(), stage::Value(IdAnswer::NONE));
  EXPECT_THAT(ids(made->getElementById(3)->sourceAnswer().data()), ElementsAre(9, 8, 7));
  EXPECT_EQ(made->getElementById(4)->sourceAnswer().data(), stage::Value("owl"));
  EXPECT_EQ(made->getElementById(5)->meta, stage::Value("run"));
  EXPECT_EQ(made->getElementById(9), nullptr);
}

TEST_F(QuestionsParserTest, NoValueToPutInOrderStandsWhereItStood) {
  for (int i = 0; i < 30; ++i) {
    const auto made =
        question(R"("elements":[{"component":"correct-order","element":"element_with_values","id":1,
      "order":[1,2,3],"values":[{"id":1},{"id":2},{"id":3}]}])");
    const auto shown = choices(*made->elements.at(0));
    ASSERT_TRUE(shown[0] != "1" && shown[1] != "2" && shown[2] != "3") << testing::PrintToString(shown);
  }
}

TEST_F(QuestionsParserTest, TheBodyTellsTheOrderOfTheAnswers) {
  const std::string answers = R"("elements":[
    {"component":"close-exercise","element":"element_with_string","id":1,"tag":"a","value":"x"},
    {"component":"close-exercise","element":"element_with_string","id":2,"tag":"b","value":"y"}])";
  const auto made = question(R"("body":[{"data":{"items":[
    {"layout":"Reference","data":{"id":2,"tag":"b"}}, {"layout":"Reference","data":{"id":9,"tag":"lost"}},
    {"layout":"Reference","data":{"id":1,"tag":"a"}}]}}],)" +
                             answers);
  EXPECT_FALSE(made->isFullScreen());
  EXPECT_THAT(made->getElementsInOrder(), ElementsAre(made->getElementById(2), made->getElementById(1)));

  const auto bare = question(answers);
  EXPECT_TRUE(bare->isFullScreen());
  EXPECT_EQ(bare->getElementsInOrder().size(), 2);
}

TEST_F(QuestionsParserTest, AChangeBelongsOnTheWordsWithItsTag) {
  const auto made = question(R"("body":[{"data":{"items":[
    {"layout":"Action Word","data":{"word":"dog","id":12,"tag":"n"}},
    {"layout":"Action Word","data":{"word":"ran","id":11,"tag":"v"}},
    {"layout":"Action Word","data":{"word":"hill","id":5,"tag":"n"}}]}}],
    "elements":[{"component":"modify-sentence","element":"element_with_sentence_action","id":1,"tag":"n",
      "value":"suffix","meta":"!","label":[{"data":{"items":[{"layout":"Word","data":{"word":"Shout"}}]}}]}])");
  const auto& element = dynamic_cast<ModifySentenceElement&>(*made->elements.at(0));
  EXPECT_THAT(ids(element.sourceAnswer().data()), ElementsAre(5, 12));
  EXPECT_EQ(element.action()->name(), "actionExclamation");
  EXPECT_EQ(element.label.size(), 1);
}

TEST_F(QuestionsParserTest, ATagHasOneColourInAllQuestions) {
  const auto parse = [](const std::string& list) { return QuestionsParser::questions(QMJson::parse(list)); };
  const auto few = parse("[" + paint(1, {"x", "y"}) + "," + paint(2, {"y", "z"}) + "]");
  EXPECT_EQ(brushes(*few[0]),
            (std::map<std::string, std::string>{{"x", "actionRedBrush"}, {"y", "actionGreenBrush"}}));
  EXPECT_EQ(brushes(*few[1]),
            (std::map<std::string, std::string>{{"y", "actionGreenBrush"}, {"z", "actionOrangeBrush"}}));

  // With more tags than colours they are random, but each question has different ones while they last.
  const auto many =
      parse("[" + paint(1, {"a", "b", "c", "d", "e", "f", "g", "h"}) + "," + paint(2, {"i"}) + "]");
  std::set<std::string> used;
  for (const auto& [tag, brush] : brushes(*many[0])) used.insert(brush);
  EXPECT_EQ(used.size(), 8);
}

TEST_F(QuestionsParserTest, AQuestionRefusesAnUnknownState) {
  const auto made = question(R"("elements":[])");
  made->setState(ExerciseElementConstants::STATE_ERROR);
  EXPECT_EQ(made->state(), ExerciseElementConstants::STATE_DEFAULT);
  EXPECT_THAT(reports, ElementsAre(R"(Tried to set a question to an invalid state {"state":"STATE_ERROR"})"));
  made->setState(ExerciseElementConstants::STATE_WRONG);
  EXPECT_TRUE(made->isMarked());
}

}  // namespace
}  // namespace common
