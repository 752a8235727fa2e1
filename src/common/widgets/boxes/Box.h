#pragma once

#include "common/widgets/QMComponent.h"

namespace common {

// Holds components in order and places them anew whenever one comes or goes. Without styles a plain box lays
// them out in a row and in a column at once, so it is for one component; HBox is a row, VBox a column. Sizes
// and spacings are given in design units and hold in display pixels; a maximum of 0 is none, the box is then
// as large as its content.
class Box : public QMComponent {
 public:
  explicit Box(double unscaledSpacing = 0, double unscaledMaxWidth = 0, double unscaledMaxHeight = 0);

  virtual void addComponent(QMComponent* component, std::string_view componentName = {},
                            std::string_view groupName = {});
  // An index from 0 to the number of components; another one adds nothing.
  virtual void addComponentAt(QMComponent* component, int index, std::string_view componentName = {},
                              std::string_view groupName = {});
  // These take components out without clearing them.
  void removeComponentAt(int index = -1);
  void removeComponent(QMComponent* component) { removeComponentAt(getComponentIndex(component)); }
  void removeLastComponent() { removeComponentAt(numComponentsInBox() - 1); }
  // With all backgrounds.
  void removeAllComponents();
  std::vector<stage::Ref<QMComponent>> splice(int index, int count = 1);

  int numComponentsInBox() const { return static_cast<int>(componentsAr.size()); }
  // -1 when it is not in the box.
  int getComponentIndex(const QMComponent* component) const;
  // These give none when there is no such component.
  QMComponent* getCompAtIndex(int index) const;
  QMComponent* getComponentByName(std::string_view componentName) const;
  std::vector<stage::Ref<QMComponent>> getComponentsByGroup(std::string_view groupName) const;

  // Shows the ripper's frame of that name. To be called before components are added, so that it lies beneath
  // them.
  void createBackground(std::string_view sequenceName, SpriteRipper* ripper);
  // Puts an object behind everything.
  void setBackground(stage::DisplayObject* component, int offsetX = 0, int offsetY = 0);
  // 0xAARRGGBB, over the present size of the box; alpha 0 makes the whole area take the pointer.
  void setBackgroundColor(std::uint32_t colour);

  // One of the eight styles of QMAlignment; it replaces the one of the same axis. `isLastLine` changes
  // nothing.
  virtual void applyStyle(std::string_view style, bool isLastLine = false);
  // Empty until a style of the axis was applied.
  std::string_view verticalAlignment() const;
  std::string_view horizontalAlignment() const;

  double width() const override { return scaledMaxWidth_ != 0 ? scaledMaxWidth_ : contentWidth(); }
  double height() const override { return scaledMaxHeight_ != 0 ? scaledMaxHeight_ : contentHeight(); }
  double contentWidth() const { return contentSize(Axis::X); }
  double contentHeight() const { return contentSize(Axis::Y); }

  // A new spacing shows when the next component comes or goes; so does an overridden size.
  double unscaledSpacing() const { return unscaledSpacing_; }
  void setUnscaledSpacing(double spacing);
  double scaledSpacing() const { return scaledSpacing_; }
  // The present size where there is no maximum.
  double unscaledMaxWidth() const;
  double unscaledMaxHeight() const;
  void setUnscaledMaxWidth(double width);
  void setUnscaledMaxHeight(double height);
  void overrideWidth(double unscaledWidth);
  void overrideHeight(double unscaledHeight);
  double scaledMaxWidth() const { return scaledMaxWidth_; }
  double scaledMaxHeight() const { return scaledMaxHeight_; }

  // Appends all components, those of boxes within this one too, and gives them stage coordinates. They stay
  // in their boxes; the caller moves them into a holder at the stage's origin.
  void flatten(std::vector<stage::Ref<QMComponent>>& list);

  void lockMe() override;
  void unlockMe() override;

 protected:
  enum class Axis { X, Y };
  enum class Align { START, CENTRE, END, JUSTIFY };

  // Places all components.
  void redraw();
  // Whether components follow each other along the axis; otherwise each stands there by itself.
  virtual bool lineUp(Axis axis, Align align) const { return axis == Axis::X || align != Align::END; }

 private:
  struct Style {
    std::string_view name;
    Axis axis;
    Align align;
  };
  static const Style STYLES[];

  void place(Axis axis, Align align);
  static double sizeOf(const QMComponent* component, Axis axis);
  double contentSize(Axis axis) const;
  double sumOfSizes(Axis axis) const;

  const Style* verticalStyle_ = nullptr;
  const Style* horizontalStyle_ = nullptr;
  stage::Ref<QMComponent> backgroundSprite_;
  double unscaledSpacing_ = 0;
  double scaledSpacing_ = 0;
  double unscaledMaxWidth_ = 0;
  double scaledMaxWidth_ = 0;
  double unscaledMaxHeight_ = 0;
  double scaledMaxHeight_ = 0;
};

}  // namespace common
