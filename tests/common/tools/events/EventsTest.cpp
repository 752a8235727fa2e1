#include "common/InputTextDouble.h"
#include "common/Running.h"
#include "common/tools/events/AccomplishmentEvent.h"
#include "common/tools/events/CustomEvent.h"
#include "common/tools/events/EventBody.h"
#include "common/tools/events/InputTextEvent.h"
#include "common/tools/events/PopupEvent.h"

namespace common {

namespace {

class EventsTest : public Running {};

TEST_F(EventsTest, AnAccomplishmentKeepsItsTokenWhenItTravelsOn) {
  const AccomplishmentEvent event("penpen", stage::List{1}, 42);
  EXPECT_EQ(event.token(), "?timestamp=1772701620000-42");
  EXPECT_EQ(event.accomplishmentType(), "game");
  clock.advance(5);
  const stage::Value body = EventBody::of(event);
  const auto* carried = EventBody::in<AccomplishmentEvent>(body);
  ASSERT_NE(carried, nullptr);
  EXPECT_EQ(carried->token(), event.token());
  EXPECT_EQ(carried->accomplishments(), event.accomplishments());
  EXPECT_EQ(EventBody::in<PopupEvent>(body), nullptr);
}

TEST_F(EventsTest, AccomplishmentsOfOneMomentHaveTokensOfTheirOwn) {
  const auto token = [] { return AccomplishmentEvent("penpen", stage::List{1}, 42).token(); };
  EXPECT_EQ(token(), "?timestamp=1772701620000-42");
  EXPECT_EQ(token(), "?timestamp=1772701620001-42");
  clock.advance(1);
  EXPECT_EQ(token(), "?timestamp=1772701620002-42");
}

TEST_F(EventsTest, TextForms) {
  EXPECT_EQ(CustomEvent("a.b").toString(), "");
  EXPECT_EQ(CustomEvent("a.b", stage::Record{{"id", 7}}).toString(), "{\n\tid:7,\n\n}");
  EXPECT_EQ(PopupEvent(PopupEvent::OK_CLICK, "Sure?").toString(),
            "[PopupEvent eventName=\"PopupEvent.OkClick\" eventBody=\"Sure?\"]");
}

TEST_F(EventsTest, AnInputTextEventOutlivesItsComponent) {
  auto component = stage::make<InputTextDouble>();
  std::unique_ptr<stage::Event> kept;
  component->addEventListener(InputTextEvent::INPUT_TEXT_SELECTED, component.get(),
                              [&](stage::Event& event) { kept = event.clone(); });
  component->dispatchEvent(
      InputTextEvent(InputTextEvent::INPUT_TEXT_SELECTED, component.get(), true, true, {.showHide = false}));
  const auto& event = dynamic_cast<InputTextEvent&>(*kept);
  EXPECT_EQ(event.inputTextMC(), component.get());
  EXPECT_FALSE(event.options().showHide);
  EXPECT_EQ(event.options().enterText, "enter");
  component = nullptr;
  EXPECT_EQ(event.inputTextMC(), nullptr);
}

}  // namespace
}  // namespace common
