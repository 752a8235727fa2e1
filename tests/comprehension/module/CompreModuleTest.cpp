#include "comprehension/module/CompreModule.h"

#include "common/ModuleAtSchool.h"
#include "common/records/questions/CompreModuleVO.h"
#include "comprehension/module/CompreModuleFacade.h"

namespace comprehension {
namespace {

using F = CompreModuleFacade;

class CompreModuleTest : public common::ModuleAtSchool<CompreModule> {
 protected:
  CompreModuleTest() : ModuleAtSchool(F::KEY, {F::EXIT_MODULE, F::SHOW_ERROR_POPUP}) {}
};

TEST_F(CompreModuleTest, AloneItOpensATextWithoutAPicture) {
  open({{"resourceId", "601"}, {"host", school->address() + "/fire/v1"}});
  EXPECT_TRUE(await([&] { return sees("CompreExitButton"); }));
  EXPECT_THAT(common::CompreModuleVO::getInstance().imagesNeeded(), testing::IsEmpty());
  EXPECT_THAT(asked, testing::IsEmpty());
}

}  // namespace
}  // namespace comprehension
