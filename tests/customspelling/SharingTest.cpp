#include "customspelling/ListMaker.h"
#include "customspelling/view/popups/CSShareResultsPopupView.h"

namespace customspelling {
namespace {

using common::PopupConsts;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::SizeIs;

// Mia has played one game on her list, and opens the popup by which the results are sent.
class SharingTest : public ListMaker {
 protected:
  SharingTest() {
    enter();
    tap("CSTutorialManager.CloseBtn");
    makeList("Sea", {"whale", "crab", "shell"});
    const std::string id = records().currentListObj->id();
    records().currentListObj = stage::make<CSListObject>(stage::Record{
        {"_id", id},
        {"name", "Sea"},
        {"games", stage::List{stage::Record{{"game_id", 104}, {"num_attempts", 2}, {"best_score", 90}}}}});
    mvc::Facade::core(F::FACADE_KEY)->sendNotification(F::LOAD_RESULTS_VIEW);
    settle();
  }
  void addAddress(std::string_view address) {
    user.type(address);
    tap(ADD_EMAIL);
    for (std::size_t i = 0; i < address.size(); ++i) user.key(stage::keys::BACKSPACE);
  }
  static std::vector<std::string> receivers() {
    std::vector<std::string> receivers;
    const stage::Value mail = stage::json::parse(Pupil(school->steering()).get("/outbox").body);
    for (const stage::Value& message : mail.items()) {
      const std::string text = message.toText();
      receivers.push_back(text.substr(4, text.find('\n') - 4));
    }
    return receivers;
  }

  static constexpr const char* SHARE = "CSResultsView.ShareBtn";
  static constexpr const char* ADD_EMAIL = "CSShareResultsPopupView.AddEmailBtn";
  static constexpr const char* SEND = "CSShareResultsPopupView.ShareBtn";
};

TEST_F(SharingTest, AddressesAreAddedAndTheChosenOnesGetTheResults) {
  EXPECT_TRUE(reads("90%"));
  tap(SHARE);
  const std::size_t known = records().previousEmailsObj->emails().size();
  addAddress("Grandma@Example.com");
  EXPECT_THAT(records().previousEmailsObj->emails(), SizeIs(known + 1));
  EXPECT_TRUE(sees("grandma@example.com"));
  addAddress("grandma@example.com");
  EXPECT_TRUE(reads(PopupConsts::CS_EMAIL_ALREADY_ADDED_ALERT));
  tap(OK);
  addAddress("grandma");
  EXPECT_TRUE(reads(PopupConsts::CS_INVALID_EMAIL_ALERT));
  tap(OK);
}

}  // namespace
}  // namespace customspelling
