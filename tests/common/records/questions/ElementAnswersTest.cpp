#include "common/tools/elements/ElementAnswers.h"

namespace common {
namespace {

using stage::make;

TEST(ElementAnswersTest, AnIdIsNeverUnsetAgain) {
  const auto answer = make<IdAnswer>();
  answer->setData(3);
  for (const stage::Value& none : {stage::Value(-1), stage::Value("4"), stage::Value()})
    answer->setData(none);
  EXPECT_EQ(answer->id(), 3);
  answer->setData(0);
  EXPECT_EQ(answer->id(), 0);
}

TEST(ElementAnswersTest, AnswersAreEqualInShapeAndContent) {
  const auto id = [](int value) { return stage::Ref<IElementAnswer>(make<IdAnswer>(value)); };
  const auto text = [](const stage::Value& value) {
    const auto answer = make<StringAnswer>();
    if (!value.isNone()) answer->setData(value);
    return stage::Ref<IElementAnswer>(answer);
  };
  const auto sentence = [](const char* value) {
    const auto answer = make<SentenceAnswer>();
    answer->setData(value);
    return stage::Ref<IElementAnswer>(answer);
  };
  const auto list = [](const std::vector<int>& ids) {
    const auto answer = make<ArrayAnswer>();
    answer->setData(ArrayAnswer::ofIds(ids));
    return stage::Ref<IElementAnswer>(answer);
  };
  const struct {
    stage::Ref<IElementAnswer> a, b;
    bool equal;
  } cases[] = {
      {id(-1), id(-1), true},
      {id(3), text("3"), false},
      {text("owl"), text("Owl"), false},
      {text({}), text({}), true},
      {text({}), text(""), false},
      {text("owl"), text("owl"), true},
      {text("owl"), text("owl."), false},
      {sentence("owl"), sentence("OWL ."), true},
      {sentence("owl"), sentence("owls"), false},
      {sentence("?"), sentence("!"), false},
      {list({1, 2}), list({1, 2}), true},
      {list({1, 2}), list({2, 1}), false},
      {list({1, 2}), list({1, 2, 3}), false},
      {list({}), list({}), true},
      {list({}), id(-1), false},
  };
  for (const auto& [a, b, equal] : cases) {
    EXPECT_EQ(a->equals(*b), equal) << a->data().toText() << " and " << b->data().toText();
    EXPECT_EQ(b->equals(*a), equal) << b->data().toText() << " and " << a->data().toText();
  }
}

}  // namespace
}  // namespace common
