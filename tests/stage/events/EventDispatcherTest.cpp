#include "stage/events/EventDispatcher.h"

namespace stage {
namespace {

class Node : public EventDispatcher {
 public:
  explicit Node(Node* parent = nullptr) : parent_(parent) {}
  void hear(Event& event) { heard.push_back(event.type()); }
  std::vector<std::string> heard;

 protected:
  EventDispatcher* parentDispatcher() const override { return parent_; }

 private:
  Node* parent_;
};

class EventDispatcherTest : public testing::Test {
 protected:
  EventDispatcherTest() { Graveyard::empty(); }
  ~EventDispatcherTest() override { Graveyard::empty(); }
};

TEST_F(EventDispatcherTest, TheSameOperationOfTheSameObjectCountsOnce) {
  auto node = make<Node>();
  node->addEventListener("a", node.get(), &Node::hear);
  node->addEventListener("a", node.get(), &Node::hear);
  node->dispatchEvent(Event("a"));
  EXPECT_EQ(node->heard.size(), 1u);
  node->removeEventListener("a", node.get(), &Node::hear);
  node->dispatchEvent(Event("a"));
  EXPECT_EQ(node->heard.size(), 1u);
  EXPECT_FALSE(node->hasEventListener("a"));
}

TEST_F(EventDispatcherTest, CaptureRunsDownThenTargetThenUp) {
  auto top = make<Node>();
  auto leaf = make<Node>(top.get());
  std::string order;
  const auto note = [&](const char* mark) { return [&order, mark](Event&) { order += mark; }; };
  top->addEventListener("a", top.get(), note("4"));
  leaf->addEventListener("a", leaf.get(), note("3"));
  leaf->addEventListener("a", leaf.get(), note("2"), true);
  top->addEventListener("a", top.get(), note("1"), true);
  leaf->dispatchEvent(Event("a", true));
  EXPECT_EQ(order, "1234");
  order.clear();
  leaf->dispatchEvent(Event("a", false));
  EXPECT_EQ(order, "23") << "what does not bubble is heard on the sender only";
}

TEST_F(EventDispatcherTest, StoppingAtOnceAndStoppingTheWayUpDiffer) {
  auto top = make<Node>();
  auto leaf = make<Node>(top.get());
  top->addEventListener("up", top.get(), &Node::hear);
  top->addEventListener("once", top.get(), &Node::hear);
  leaf->addEventListener("up", leaf.get(), [](Event& event) { event.stopPropagation(); });
  leaf->addEventListener("once", leaf.get(), [](Event& event) { event.stopImmediatePropagation(); });
  leaf->addEventListener("up", leaf.get(), &Node::hear);
  leaf->addEventListener("once", leaf.get(), &Node::hear);
  leaf->dispatchEvent(Event("up", true));
  leaf->dispatchEvent(Event("once", true));
  EXPECT_EQ(leaf->heard, std::vector<std::string>{"up"});
  EXPECT_TRUE(top->heard.empty());
}

TEST_F(EventDispatcherTest, ListenersChangedOnTheWay) {
  auto top = make<Node>();
  auto leaf = make<Node>(top.get());
  auto late = make<Node>();
  auto gone = make<Node>();
  leaf->addEventListener("a", leaf.get(), [&](Event&) {
    leaf->addEventListener("a", late.get(), &Node::hear);
    top->addEventListener("a", late.get(), &Node::hear);
    leaf->removeEventListener("a", gone.get(), &Node::hear);
  });
  leaf->addEventListener("a", gone.get(), &Node::hear);
  leaf->dispatchEvent(Event("a", true));
  EXPECT_TRUE(late->heard.empty());
  EXPECT_TRUE(gone->heard.empty());
  leaf->dispatchEvent(Event("a", true));
  EXPECT_EQ(late->heard.size(), 2u);
}

TEST_F(EventDispatcherTest, EverythingMayBeDroppedWhileItIsNotified) {
  auto top = make<Node>();
  auto leaf = make<Node>(top.get());
  auto listener = make<Node>();
  int calls = 0;
  leaf->addEventListener("a", leaf.get(), [&](Event& event) {
    ++calls;
    Node* sender = leaf.get();
    leaf = nullptr;
    top = nullptr;
    listener = nullptr;
    EXPECT_EQ(event.target(), sender);
    sender->heard.push_back("still there");
  });
  leaf->addEventListener("a", listener.get(), [&](Event&) { ++calls; });
  leaf->dispatchEvent(Event("a", true));
  EXPECT_EQ(calls, 1);
  EXPECT_EQ(Graveyard::size(), 3u);
}

TEST_F(EventDispatcherTest, WhatIsTakenUpAgainInTheSameTurnStaysAsItWas) {
  auto node = make<Node>();
  const Weak<Node> watched = node;
  node->addEventListener("a", node.get(), &Node::hear);
  Node* dropped = node.get();
  node = nullptr;
  EXPECT_FALSE(watched);
  node = dropped;
  Graveyard::empty();
  ASSERT_EQ(watched.get(), dropped);
  node->dispatchEvent(Event("a"));
  EXPECT_EQ(node->heard.size(), 1u);
  node = nullptr;
  node = dropped;
  node = nullptr;
  EXPECT_EQ(Graveyard::size(), 1u) << "dropped twice, freed once";
}

TEST_F(EventDispatcherTest, EndedBondsAreSilentAndNewOnesWork) {
  auto sender = make<Node>();
  auto owner = make<Node>();
  sender->addEventListener("a", owner.get(), &Node::hear);
  owner->endBonds();
  sender->dispatchEvent(Event("a"));
  EXPECT_TRUE(owner->heard.empty());
  sender->addEventListener("a", owner.get(), &Node::hear);
  sender->dispatchEvent(Event("a"));
  EXPECT_EQ(owner->heard.size(), 1u);
}

TEST_F(EventDispatcherTest, AnErrorEndsOnlyItsListener) {
  auto node = make<Node>();
  node->addEventListener("a", node.get(), [](Event&) { throw std::runtime_error("broken"); });
  node->addEventListener("a", node.get(), &Node::hear);
  node->dispatchEvent(Event("a"));
  EXPECT_EQ(node->heard.size(), 1u);
}

TEST_F(EventDispatcherTest, AnEventSentAgainTravelsAsAClone) {
  auto first = make<Node>();
  auto second = make<Node>();
  EventDispatcher* target = nullptr;
  second->addEventListener("a", second.get(), [&](Event& event) { target = event.target(); });
  first->addEventListener("a", first.get(), [&](Event& event) {
    second->dispatchEvent(event);
    EXPECT_EQ(event.target(), first.get());
  });
  first->dispatchEvent(Event("a"));
  EXPECT_EQ(target, second.get());
}

}  // namespace
}  // namespace stage
