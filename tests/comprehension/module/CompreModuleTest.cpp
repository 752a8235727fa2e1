#include "comprehension/module/CompreModule.h"

#include "common/ModuleAtSchool.h"
#include "common/records/questions/CompreModuleVO.h"
#include "common/widgets/text/FteInputTextComponent.h"
#include "comprehension/module/CompreModuleFacade.h"

namespace comprehension {
namespace {

using F = CompreModuleFacade;

class CompreModuleTest : public common::ModuleAtSchool<CompreModule> {
 protected:
  CompreModuleTest() : ModuleAtSchool(F::KEY, {F::EXIT_MODULE, F::SHOW_ERROR_POPUP, F::SHOW_QUERY_POPUP}) {}
};

TEST_F(CompreModuleTest, AloneItOpensATextWithoutAPicture) {
  open({{"resourceId", "601"}, {"host", school->address() + "/fire/v1"}});
  EXPECT_TRUE(await([&] { return sees("CompreExitButton"); }));
  EXPECT_THAT(common::CompreModuleVO::getInstance().imagesNeeded(), testing::IsEmpty());
  EXPECT_THAT(asked, testing::IsEmpty());
}

TEST_F(CompreModuleTest, WhoTypesAtOnceNeedsNoTap) {
  open({{"resourceId", "801"}, {"host", school->address() + "/fire/v1"}});
  ASSERT_TRUE(await([&] { return sees("CompreExitButton"); }));
  user.wait(1000);
  user.type("cow");
  const auto fields = driver::shown<common::FteInputTextComponent>(runtime.stage());
  ASSERT_FALSE(fields.empty());
  EXPECT_EQ(fields.front()->text(), "cow");
}

TEST_F(CompreModuleTest, OnlyWhatIsNotSavedIsAskedAboutAtTheExit) {
  open({{"resourceId", "601"}, {"host", school->address() + "/fire/v1"}});
  ASSERT_TRUE(await([&] { return sees("CompreExitButton"); }));
  touch("CompreExitButton");
  EXPECT_THAT(asked, testing::ElementsAre(F::SHOW_QUERY_POPUP));
  mvc::Facade::core(F::KEY)->sendNotification(F::EXERCISE_SEND_REPORT_SUCCESS);
  touch("CompreExitButton");
  EXPECT_THAT(asked, testing::ElementsAre(F::SHOW_QUERY_POPUP, F::EXIT_MODULE));
}

}  // namespace
}  // namespace comprehension
