#pragma once

#include "common/pages/FlippingDoublePageContainer.h"
#include "common/tools/consts/ViewNamesConsts.h"
#include "common/widgets/QMView.h"
#include "common/widgets/buttons/ButtonComponent.h"
#include "common/widgets/pictures/SpinnerComponent.h"

namespace books {

// The open book. Its pages are turned by their corners, and the two that are seen are read aloud on demand.
class BookView : public common::QMView {
 public:
  static constexpr const char* VIEW_NAME = common::ViewNamesConsts::BOOK_VIEW;

  // Plain
  static constexpr const char* EXIT_BOOK = "BookView.ExitBook";
  static constexpr const char* CONTINUE_BOOK = "BookView.ContinueBook";
  static constexpr const char* SHOW_INSTRUCTION_POPUP = "BookView.ShowInstructionPopup";
  // A CustomEvent with a list of FileAssets; playDownloadedPageVocals() follows when they are there.
  static constexpr const char* REQUEST_PAGE_VOCALS = "BookView.RequestPageVocals";

  std::string_view viewName() const override { return VIEW_NAME; }

  // When the book's pages have been loaded.
  void setupMe();
  void enable() override;
  void disable() override;

  void playDownloadedPageVocals();
  void stopPageVocals();

  void clearViewData() override;

 protected:
  double ripScale(const common::ExerciseAsset& asset) const override;
  void onVocalPlaylistComplete() override { showSoundControl(SoundControl::PLAY); }

 private:
  enum class SoundControl { PLAY, LOADING, STOP };

  void createBook(stage::Container* pages);
  stage::Ref<common::PageFlipBtnComponent> createCorner(const char* name);
  stage::Ref<common::QMComponent> addPage(const std::string& pictureName);
  // With the shade where the paper goes down into the middle of the book.
  void addInnerPage(const std::string& pictureName);
  void createButtons();
  void giveInstruction();

  void onButtonClick(const stage::Event& event);
  void onPageChanged();
  void showContinue();

  void requestPageVocals();
  void showSoundControl(SoundControl control);

  // On the screen, in design units.
  double pageSize_ = 0;
  stage::Ref<common::FlippingDoublePageContainer> bookContainer_;
  int numOfContentPages_ = 0;

  stage::Ref<common::ButtonComponent> backBtn_;
  stage::Ref<common::ButtonComponent> continueBtn_;
  stage::Ref<common::ButtonComponent> playBtn_;
  stage::Ref<common::ButtonComponent> stopBtn_;
  stage::Ref<common::QMComponent> spinnerBackground_;
  stage::Ref<common::SpinnerComponent> spinner_;

  // The left page when voices were asked for.
  int requestedPage_ = -1;
};

}  // namespace books
