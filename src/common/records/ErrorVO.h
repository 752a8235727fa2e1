#pragma once

#include <string>

#include "common/tools/Singleton.h"

namespace common {

// The failure that the user looks at. Its popups are known by their texts, so whoever shows one and whoever
// answers it take the text from here.
class ErrorVO : public Singleton<ErrorVO> {
 public:
  explicit ErrorVO(Token) {}

  std::string missingFilePopupMsg() const;
  std::string blockedFilePopupMsg() const;
  std::string corruptLocalFilePopupMsg() const;
  std::string loginServerPopupMsg() const { return "User " + loginServerError; }

  // Whether the popup with this text tells of a file that is missing or blocked.
  bool isFilePopup(const std::string& popupText) const {
    return popupText == missingFilePopupMsg() || popupText == blockedFilePopupMsg();
  }

  // The name of the file that failed, short enough for a popup.
  std::string shortErrorURL() const;
  void setShortErrorURL(const std::string& address) { shortErrorURL_ = address; }

  // What File details opens.
  std::string errorRemoteURLToNavigateTo;
  // What the login server says of the user.
  std::string loginServerError;

 private:
  std::string shortErrorURL_;
};

}  // namespace common
