#pragma once

#include "common/tools/consts/ColourConsts.h"
#include "common/widgets/boxes/QMAlignment.h"
#include "common/widgets/text/FontConsts.h"
#include "common/widgets/text/TextSettings.h"

namespace tasks {

// How everything is written in the task menu.
inline common::TextSettings writing(double fontSize) {
  return {.fontSize = fontSize,
          .fontName = common::FontConsts::CFF_MIKADO_BOLD,
          .fontColor = common::ColourConsts::QUEST_BROWN,
          .alignment = common::QMAlignment::ALIGN_LEFT};
}

}  // namespace tasks
