#pragma once

#include "common/consts/ColourConsts.h"
#include "common/layout/alignment/QMAlignment.h"
#include "common/text/FontConsts.h"
#include "common/text/TextSettings.h"

namespace tasks {

// How everything is written in the task menu.
inline common::TextSettings writing(double fontSize) {
  return {.fontSize = fontSize,
          .fontName = common::FontConsts::CFF_MIKADO_BOLD,
          .fontColor = common::ColourConsts::QUEST_BROWN,
          .alignment = common::QMAlignment::ALIGN_LEFT};
}

}  // namespace tasks
