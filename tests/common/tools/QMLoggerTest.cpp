/*
 * Checks what the logger writes and where errors go. Log lines are read through takeLog(), while
 * errors reach the callback that the fixture set and end up in its reports.
 */
#include "common/tools/QMLogger.h"

#include "common/Running.h"
#include "stage/events/ErrorHook.h"

namespace common {
namespace {

class QMLoggerTest : public Running {};

TEST_F(QMLoggerTest, Lines) {
  QMLogger::info("x", false);
  EXPECT_EQ(takeLog(), "INFO x\n");
  // The warning must stay on the line right below, since its line number is part of the expected
  // text.
  const std::string line = std::to_string(__LINE__ + 1);
  QMLogger::warning("Ready");
  EXPECT_EQ(takeLog(),
            "2026-03-05 09:07:00 [QMLoggerTest_Lines_Test - TestBody() : " + line + "] -  WARN Ready\n");
  QMLogger::object(stage::Record{{"id", 7}, {"password", "s3cret"}});
  EXPECT_EQ(takeLog(), "OBJ {\"id\":7,\"password\":\"received\"}\n");
  QMLogger::bigBreak();
  EXPECT_EQ(takeLog(), "DEBUG " + std::string(124, '-') + "\n");
}

TEST_F(QMLoggerTest, ErrorsGoToTheFirstCallbackAndWriteNothing) {
  class Other : public stage::Object {};
  const auto other = stage::make<Other>();
  // The fixture's callback came first, so this one must be ignored; it fails the test if it is
  // called.
  QMLogger::setSendErrorReportCallback({other.get(), [] { FAIL(); }});
  takeLog();
  QMLogger::error(QMError("Broken"), stage::Record{{"sw", 1}});
  EXPECT_EQ(takeLog(), "");
  stage::guarded("timer", [] { throw std::runtime_error("late"); });
  EXPECT_EQ(reports, (std::vector<std::string>{"Broken {\"sw\":1}", "timer: late null"}));
}

TEST_F(QMLoggerTest, AnErrorTellsWhereItWasMade) {
  // The error is made inside a lambda, yet the first frame names the enclosing test body.
  const stage::Value frame = [] { return QMError("x").toValue().get("backtrace").items()[0]; }();
  EXPECT_EQ(frame.get("file"), stage::Value("QMLoggerTest.cpp"));
  EXPECT_EQ(frame.get("function"), stage::Value("TestBody"));
}

}  // namespace
}  // namespace common
