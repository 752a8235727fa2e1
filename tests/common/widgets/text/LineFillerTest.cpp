#include "common/RunningApp.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/boxes/VBox.h"
#include "common/widgets/text/LineFiller.h"
#include "common/widgets/text/Lines.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using testing::IsEmpty;

// Lines with room for ten letters.
class LineFillerTest : public RunningApp {
 protected:
  void add(std::initializer_list<const char*> words) {
    for (const char* word : words) filler.addWord(word, {.font = FixedFace::NAME, .fontSize = 20});
  }

  FixedFace face;
  stage::Ref<VBox> text = make<VBox>();
  std::vector<std::string> finished;
  LineFiller filler{[this] {
                      const auto line = make<FteLineComponent>(0, 130);
                      text->addComponent(line);
                      return line;
                    },
                    [this](FteLineComponent& line) { finished.push_back(linesOf(line).front()); }};
};

TEST_F(LineFillerTest, BeginsALineWhenTheLastOneIsFull) {
  EXPECT_THAT(linesOf(*text), IsEmpty());
  add({"one", "three", "four", "of"});
  EXPECT_THAT(linesOf(*text), ElementsAre("one three", "four of"));
  filler.newLine();
  filler.newLine();
  add({"six"});
  EXPECT_THAT(linesOf(*text), ElementsAre("one three", "four of", "", "six"));
  EXPECT_THAT(finished, ElementsAre("one three", "four of", ""));
}

TEST_F(LineFillerTest, LosesNothingThatIsWiderThanALine) {
  add({"incomprehensibly", "long", "hippopotamuses", "swim"});
  EXPECT_THAT(linesOf(*text), ElementsAre("incomprehensibly", "long", "hippopotamuses", "swim"));
  filler.addComponent(make<EmptyBox>(300, 20));
  filler.addComponent(make<EmptyBox>(60, 20));
  filler.addComponent(make<EmptyBox>(60, 20));
  EXPECT_THAT(linesOf(*text), ElementsAre("incomprehensibly", "long", "hippopotamuses", "swim", "#", "# #"));
}

}  // namespace
}  // namespace common
