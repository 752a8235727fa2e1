#include "mvc/Facade.h"
#include "mvc/pipes/JunctionMediator.h"
#include "mvc/pipes/TeeMerge.h"
#include "mvc/pipes/TeeSplit.h"

namespace mvc {
namespace {

class End : public JunctionMediator {
 public:
  End() : JunctionMediator("End") {}

  void handlePipeMessage(const PipeMessage& message) override {
    heard.push_back(message.type + "=" + message.body.toText());
    if (message.type == "clear") {
      junction().removePipe("up");
      junction().removePipe("down");
    }
  }
  bool send(const char* type, const stage::Value& body = {}) {
    return junction().sendMessage("up", {type, {}, body});
  }

  std::vector<std::string> heard;
};

// A shell with both tees, connected to a module's end as the launcher does it.
class JunctionTest : public testing::Test {
 protected:
  ~JunctionTest() override {
    Facade::removeCore("module");
    end = nullptr;
    stage::Graveyard::empty();
  }

  stage::Ref<End> connect() {
    shell.registerPipe("down", Junction::Kind::OUTPUT, stage::make<TeeSplit>());
    shell.registerPipe("up", Junction::Kind::INPUT, stage::make<TeeMerge>());
    shell.addPipeListener(
        "up", {owner.get(), [this](const PipeMessage& message) { heard.push_back(message.type); }});

    Facade::removeCore("module");
    const auto core = Facade::getInstance<Facade>("module");
    const auto mediator = stage::make<End>();
    core->registerMediator(mediator);
    const auto up = stage::make<Pipe>();
    core->sendNotification(JunctionMediator::ACCEPT_OUTPUT_PIPE, up, "up");
    shell.retrievePipe<TeeMerge>("up")->connectInput(*up);
    const auto down = stage::make<Pipe>();
    core->sendNotification(JunctionMediator::ACCEPT_INPUT_PIPE, down, "down");
    shell.retrievePipe("down")->connect(down);
    return mediator;
  }

  stage::Ref<Mediator> owner = stage::make<Mediator>("owner");
  Junction shell;
  std::vector<std::string> heard;
  stage::Ref<End> end = connect();
};

TEST_F(JunctionTest, MessagesTravelBothWaysWithinTheCall) {
  EXPECT_TRUE(shell.sendMessage("down", {"start", {}, 0}));
  EXPECT_EQ(end->heard, std::vector<std::string>{"start=0"});
  EXPECT_TRUE(end->send("exit"));
  EXPECT_EQ(heard, std::vector<std::string>{"exit"});
  EXPECT_FALSE(shell.sendMessage("up", {"wrong way"}));
}

TEST_F(JunctionTest, AHandlerRemovesThePipeThatDelivers) {
  shell.sendMessage("down", {"clear"});
  shell.sendMessage("down", {"late"});
  EXPECT_EQ(end->heard, std::vector<std::string>{"clear=null"});
  EXPECT_FALSE(end->send("late"));
}

TEST_F(JunctionTest, AnOldModuleNoLongerReachesTheShell) {
  shell.removePipe("up");
  shell.removePipe("down");
  const stage::Ref<End> next = connect();
  end->send("late");
  shell.sendMessage("down", {"start"});
  EXPECT_TRUE(heard.empty());
  EXPECT_TRUE(end->heard.empty());
  EXPECT_EQ(next->heard.size(), 1u);
}

}  // namespace
}  // namespace mvc
