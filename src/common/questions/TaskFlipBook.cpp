#include "common/questions/TaskFlipBook.h"

#include "common/questions/TaskPictures.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/pictures/StaticSpriteComponent.h"
#include "common/widgets/text/ComprehensionFonts.h"
#include "common/widgets/text/TextBuilder.h"
#include "stage/input/PointerEvent.h"

namespace common {

namespace {

constexpr int FONT_SIZE = 25;
constexpr double SECONDS = 1.5;
// Where the cards lie on the book, in design units.
constexpr double CARDS_X = 8;

stage::Ref<StaticSpriteComponent> picture(SpriteRipper* ripper, const char* clip) {
  const auto sprite = stage::make<StaticSpriteComponent>();
  sprite->setupStaticSpriteComponent(ripper, std::string(clip) + "1");
  return sprite;
}

}  // namespace

void TaskFlipBook::setupFlipBook(FlipBookElement* element, SpriteRipper* spriteRipper) {
  setupQuestionComponent(element);
  drawFrom(spriteRipper);
  element_ = element;
  FlipBook::Cards cards;
  for (const ArrayElementValue& value : element->values()) cards.push_back(makeCard(value));
  book_ = stage::make<FlipBook>(makeCover(), picture(pictures(), TaskPictures::FLIP_BOOK_BACKGROUND), cards,
                                SECONDS, stage::Point{CARDS_X * scaleAmount(), 0});
  book_->setHandCursor(true);
  book_->addEventListener(stage::PointerEvent::CLICK, this, &TaskFlipBook::onTapped);
  // A tap may begin on a word and end beside it, which is no click.
  book_->addEventListener(stage::PointerEvent::PRESS, this,
                          [this](const stage::Event& event) { pressed_ = event.target(); });
  book_->addEventListener(stage::PointerEvent::LEAVE, this, [this] { pressed_ = nullptr; });
  book_->addEventListener(stage::PointerEvent::RELEASE, this, [this](const stage::Event& event) {
    if (pressed_ && pressed_ != event.target()) onTapped();
  });
  addComponent(book_);
}

stage::Ref<FlipBookCard> TaskFlipBook::makeCover() const {
  const auto back = picture(pictures(), TaskPictures::FLIP_BOOK_BACKGROUND);
  const auto card = picture(pictures(), TaskPictures::FLIP_CARD_BACK);
  card->setX(CARDS_X * scaleAmount());
  back->addChild(card);
  return stage::make<FlipBookCard>(picture(pictures(), TaskPictures::FLIP_BOOK_COVER), back);
}

stage::Ref<FlipBookCard> TaskFlipBook::makeCard(const ArrayElementValue& value) const {
  const auto front = picture(pictures(), TaskPictures::FLIP_CARD_FRONT);
  QuestionElements words = value.words();
  const double width = front->width() / scaleAmount();
  const auto text = stage::make<VBox>(0, width, front->height() / scaleAmount());
  text->applyStyle(QMAlignment::ALIGN_CENTRE_VERTICAL);
  text->addComponent(TextBuilder::buildTextBlock(words, FONT_SIZE, static_cast<int>(width), 0,
                                                 ComprehensionFonts::QUESTIONS, 0, false,
                                                 {QMAlignment::ALIGN_CENTRE_HORIZONTAL}));
  const auto card = stage::make<FlipBookCard>(front, picture(pictures(), TaskPictures::FLIP_CARD_BACK), text);
  card->tag = value.id;
  return card;
}

void TaskFlipBook::onTapped() {
  if (locked()) return;
  book_->nextPage();
  setAnswered(true);
  testIsReadyForMarking();
}

void TaskFlipBook::retrieveUserData() {
  book_->setHandCursor(false);
  element_->userAnswer().setData(dynamic_cast<FlipBookCard&>(*book_->currentPage()).tag);
  element_->setState(ExerciseElementConstants::STATE_READY);
}

void TaskFlipBook::showUserAnswers() { showCard(element_->userAnswer().data()); }

void TaskFlipBook::showCorrectAnswers() {
  if (const ArrayElementValue* answer = element_->answer()) showCard(answer->id);
}

void TaskFlipBook::showCard(const stage::Value& id) {
  const auto& pages = book_->pages();
  for (std::size_t i = 0; i < pages.size(); ++i)
    if (dynamic_cast<const FlipBookCard&>(*pages[i]).tag == id) book_->gotoPageAt(static_cast<int>(i));
}

}  // namespace common
