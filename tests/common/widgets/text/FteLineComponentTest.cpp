#include "common/RunningApp.h"
#include "common/tools/events/CustomEvent.h"
#include "common/widgets/boxes/EmptyBox.h"
#include "common/widgets/text/DefaultFonts.h"
#include "common/widgets/text/FteLineComponent.h"
#include "common/widgets/text/FteWordComponent.h"
#include "common/widgets/text/Lines.h"
#include "stage/text/TextLine.h"

namespace common {
namespace {

using stage::make;
using testing::ElementsAre;
using testing::IsEmpty;

class FteLineComponentTest : public RunningApp {
 protected:
  FteLineComponentTest() {
    DefaultFonts();
    runtime.stage().addChild(line);
    for (const char* name : {FteWordComponent::PLAY_WORD_REQUESTED, FteWordComponent::WORD_CLICKED,
                             FteLineComponent::ACTION_WORD_CLICKED, TextConst::POPUP_BUTTON_PRESSED})
      line->addEventListener(name, line.get(), [this](stage::Event& event) {
        const auto* custom = dynamic_cast<CustomEvent*>(&event);
        heard.push_back(event.type() + (custom ? " " + custom->eventBody().toText() : ""));
      });
  }

  std::vector<std::string> tapFirst() {
    heard.clear();
    runtime.input().pointer.move({10, 15});
    runtime.input().pointer.press();
    runtime.input().pointer.release();
    return heard;
  }

  std::vector<std::string> heard;
  stage::Ref<FteLineComponent> line = make<FteLineComponent>(0, 0, 0, true);
};

TEST_F(FteLineComponentTest, RefusesWhatHasNoRoom) {
  const auto narrow = make<FteLineComponent>(10, 200);
  const auto add = [&](int width) { return narrow->addComponentToLine(make<EmptyBox>(width, 10)); };
  EXPECT_TRUE(add(100));
  EXPECT_TRUE(add(60));
  EXPECT_FALSE(add(31));
  EXPECT_TRUE(add(30));
  EXPECT_EQ(narrow->contentWidth(), 210);
  narrow->enableOverFlow(10);
  EXPECT_TRUE(add(20));
  EXPECT_FALSE(narrow->addWordToLine("word", {}));
  EXPECT_FALSE(narrow->addWordToLine(" ", {}));
  EXPECT_TRUE(narrow->addWordToLine("word", {}, true));
}

TEST_F(FteLineComponentTest, TappedWordsSayWhatIsWanted) {
  std::vector<std::string> opened;
  stage::Outside::instance().setOpener([&](const std::string& address) { opened.push_back(address); });
  line->addWordToLine("whale", {.soundKey = "whale_1"}, false,
                      {.actionId = 7, .hyperlink = "https://whales.org"});
  line->addPopupEventToLastAddedWord("tag");
  EXPECT_THAT(tapFirst(), ElementsAre("PlayWordRequested whale_1", "ACTION_WORD_CLICKED 7", "WordClicked",
                                      "popupButtonPressed tag"));
  EXPECT_THAT(opened, ElementsAre("https://whales.org"));
  line->lockMe();
  EXPECT_THAT(tapFirst(), ElementsAre("PlayWordRequested whale_1", "popupButtonPressed tag"));
}

TEST_F(FteLineComponentTest, OnlyWebPagesAreOpened) {
  std::vector<std::string> opened;
  stage::Outside::instance().setOpener([&](const std::string& address) { opened.push_back(address); });
  line->addWordToLine("whale", {}, false, {.hyperlink = "file:///etc/passwd"});
  EXPECT_THAT(tapFirst(), ElementsAre("WordClicked"));
  EXPECT_THAT(opened, IsEmpty());
}

TEST_F(FteLineComponentTest, StatesExchangeTheColours) {
  line->addWordToLine("whale", {.fontSize = 30, .colour = 0x0000FF});
  EXPECT_TRUE(showsColour(*line, 0x0000FF));
  line->incorrectState();
  EXPECT_TRUE(showsColour(*line, 0x990000));
  line->correctState();
  EXPECT_TRUE(showsColour(*line, 0x009900));
  line->defaultState();
  EXPECT_TRUE(showsColour(*line, 0x0000FF));
}

TEST_F(FteLineComponentTest, AWordHasAMarginAroundItsLetters) {
  const stage::TextFormat format{FontConsts::CFF_MIKADO_BOLD, 20};
  const auto word = make<FteWordComponent>("whale", WordStyle{.font = FontConsts::CFF_MIKADO_BOLD});
  EXPECT_EQ(word->width(), std::ceil(stage::TextLine::widthOf("whale", format) + 4));
  EXPECT_EQ(word->height(), 32);
  word->highlightState();
  word->setTextColor(0xFF0000);
  EXPECT_TRUE(showsColour(*word, 0xFF0000));

  const auto secret = make<FteWordComponent>("whale", WordStyle{.passwordMode = true});
  EXPECT_EQ(secret->text(), "whale");
  EXPECT_EQ(secret->width(), make<FteWordComponent>("*")->width());
}

}  // namespace
}  // namespace common
