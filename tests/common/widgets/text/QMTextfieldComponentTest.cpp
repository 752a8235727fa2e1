#include "common/widgets/text/QMTextfieldComponent.h"

#include "common/RunningApp.h"
#include "common/records/QMStaticVars.h"
#include "common/widgets/text/ArcadeModuleFonts.h"

namespace common {
namespace {

TEST_F(RunningApp, AClassicTextKeepsItsFormatAndItsWidth) {
  QMStaticVars::setScaleAmount(1.5);
  const auto score = stage::make<QMTextfieldComponent>();
  score->setupTextComponent("12");
  EXPECT_EQ(score->width(), 0);

  ArcadeModuleFonts();
  score->setText("12 < 345");
  EXPECT_GT(score->width(), 60);
  EXPECT_THAT(score->text(), testing::HasSubstr("size=\"30\" color=\"#000000\">12 &lt; 345<"));

  const auto narrow = stage::make<QMTextfieldComponent>();
  narrow->setupTextComponent("a long text", FontConsts::DYNAMIC_MIKADO_BOLD, 20, 0, 60);
  EXPECT_EQ(narrow->width(), 90);
}

}  // namespace
}  // namespace common
