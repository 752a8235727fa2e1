#pragma once

#include <set>

#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/popups/PopupShell.h"

namespace common {

// The message popup of all types. Whoever asked finds the answer by the text: it comes back unchanged as the
// body of the PopupEvent of the pressed button, which also ends the popup; only File details leaves it open.
// Until then the screen below gets no keys, but hears the release of those that it saw pressed. Return
// presses OK where that is the only button.
class NotificationPopupView : public PopupShell {
 public:
  static constexpr const char* ALERT = "popupTypeAlert";
  static constexpr const char* ERROR = "popupTypeError";
  static constexpr const char* SUCCESS = "popupTypeSuccess";
  static constexpr const char* QUERY = "popupTypeQuery";
  static constexpr const char* TIP = "popupTypeTip";
  static constexpr const char* SAVING = "popupTypeSaving";
  static constexpr const char* SIGNING_IN = "popupTypeSigningIn";
  static constexpr const char* MISSING_FILE = "popupTypeMissingFile";
  static constexpr const char* NO_CONNECTION = "popupTypeNoConnection";
  static constexpr const char* INTERNET_DETECTION = "popupTypeInternetDetection";
  static constexpr const char* NON_CLOSEABLE = "popupTypeNonCloseable";

  // The uid by which the sound manager knows its sound.
  static constexpr const char* SOUND = "NotificationPopupView.sound";

  // An unknown type shows the message alone.
  NotificationPopupView(std::string_view popupType, const std::string& message,
                        std::uint32_t fontColour = ColourConsts::POPUP_BROWN,
                        const std::string& fontName = FontConsts::CFF_MIKADO_BOLD);

 protected:
  // The events of the buttons: one in the middle, or two from the left.
  using Answers = std::vector<std::string_view>;

  void buildStage() override;
  void createKeyboardManager() override;
  void onButtonClick(stage::Event& event) override;
  virtual Answers answers() const;
  virtual void sendAnswer(std::string_view answer) { sendPopupEvent(answer, message_); }
  const std::string& message() const { return message_; }

 private:
  struct Type;
  struct ButtonRow {
    std::string_view answer;
    const char* asset;
  };
  static const std::vector<Type> TYPES;
  static const std::vector<ButtonRow> BUTTONS;

  void createIcon(const std::string& icon);
  void createAnswerButtons();
  void createMessage();
  void swallowPress(stage::Event& event) { event.stopPropagation(); }
  void swallowRelease(stage::Event& event);
  bool canPressOk() const;

  // Those that were held when it came.
  std::set<int> keysOfTheScreen_;
  double shownSince_ = 0;
  const Type* type_ = nullptr;
  std::string message_;
  std::uint32_t fontColour_;
  std::string fontName_;
  std::vector<std::pair<stage::Ref<ButtonComponent>, std::string_view>> buttons_;
};

}  // namespace common
