#include "common/frame/commands/ExternalInterfaceController.h"

#include "common/Running.h"
#include "common/frame/QMFacade.h"

namespace common {
namespace {

using stage::Record;
using stage::Value;

// A page that notes what is called.
class Page : public ExternalInterfaceController {
 public:
  std::vector<std::string> calls;

 protected:
  void makeExternalInterfaceCall(const std::string& className, const std::string& function,
                                 const Value& arguments) override {
    calls.push_back(className + "." + function + stage::json::write(arguments));
  }
  void makeFlashBridgeExternalInterfaceCall(const std::string& function, const Value& parameters) override {
    calls.push_back(function + stage::json::write(parameters));
  }
};

using ExternalInterfaceControllerTest = Running;

TEST_F(ExternalInterfaceControllerTest, CallsThePageOrItsBridge) {
  const auto page = stage::make<Page>();
  page->execute({QMFacade::MAKE_EXTERNAL_INTERFACE_CALL, Record{{"className", "book"},
                                                                {"javascriptFunctionName", "saveScore"},
                                                                {"extraParametersAr", stage::List{7}}}});
  page->execute({QMFacade::MAKE_FLASH_BRIDGE_EXTERNAL_INTERFACE_CALL,
                 Record{{"javascriptFunctionName", "saveScore"}, {"extraParamsObj", Record{{"score", 7}}}}});
  page->execute({"saveScore"});
  EXPECT_THAT(page->calls, testing::ElementsAre("book.saveScore[7]", R"(saveScore{"score":7})"));
  EXPECT_THAT(reports, testing::ElementsAre(R"(Switch not found {"sw":"saveScore"})"));
}

}  // namespace
}  // namespace common
