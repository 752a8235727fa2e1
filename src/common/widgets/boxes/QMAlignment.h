#pragma once

namespace common {

// Names of the styles by which boxes place their components, one for each axis.
struct QMAlignment {
  static constexpr const char* ALIGN_LEFT = "qmAlignLeft";
  static constexpr const char* ALIGN_RIGHT = "qmAlignRight";
  static constexpr const char* ALIGN_CENTRE_HORIZONTAL = "qmAlignCentreHorizontal";
  static constexpr const char* JUSTIFY_LEFT = "qmJustifyLeft";

  static constexpr const char* ALIGN_TOP = "qmTopAlign";
  static constexpr const char* ALIGN_BOTTOM = "qmBottomAlign";
  static constexpr const char* ALIGN_CENTRE_VERTICAL = "qmVAlignCentreVertical";
  static constexpr const char* JUSTIFY_TOP = "qmJustifyTop";

  // Names for callers, no styles.
  static constexpr const char* HORIZONTAL = "horizontal";
  static constexpr const char* VERTICAL = "vertical";
};

}  // namespace common
