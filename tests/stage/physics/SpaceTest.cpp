/*
 * Runs whole scenes in a space by fixed steps and looks at where bodies end up, whether they sleep
 * and which contacts were told. The fixture builds bodies with one shape, gives them tags, and
 * lets a hearer collect the contacts that listeners receive. Positive y points down, so gravity is
 * positive and things above a floor have negative y. Expected numbers come from the laws of free
 * fall and from the sizes of the shapes, with room for the error of stepping.
 */
#include "stage/physics/Space.h"

namespace stage {
namespace {

// Sixty steps are one second, which turns the step counts below into fall times.
constexpr double STEP = 1 / 60.0;

class Hearer : public Object {
 public:
  void hear(const Contact& contact) { contacts.push_back(contact); }
  std::vector<Contact> contacts;
};

class SpaceTest : public testing::Test {
 protected:
  // The material is set before the shape joins the body, and the body enters the space complete
  // with its shape.
  Ref<Body> add(Body::Type type, Point position, Ref<Shape> shape, const Material& material = {}) {
    auto body = make<Body>(type, position);
    shape->setMaterial(material);
    body->add(shape);
    space->add(body);
    return body;
  }
  // The given y is the upper edge, so a ball of radius 30 rests on it with its centre at y - 30.
  Ref<Body> floorAt(double y) {
    return add(Body::Type::STATIC, {0, y}, Shape::rectangle({-2000, 0, 4000, 50}));
  }
  Ref<Body> ball(Point position, double radius = 10, const Material& material = {}) {
    return add(Body::Type::DYNAMIC, position, Shape::circle(radius), material);
  }
  // The sensor flag and the tag are set when the body is already in the space, so both must take
  // effect afterwards. Being kinematic by default, it stays where it is put despite the gravity.
  Ref<Body> sensor(Point position, Tag tag, Body::Type type = Body::Type::KINEMATIC) {
    auto body = add(type, position, Shape::circle(10));
    body->shapes()[0]->setSensor(true);
    body->addTag(tag);
    return body;
  }
  void steps(int count) {
    for (int i = 0; i < count; ++i) space->step(STEP);
  }

  Ref<Space> space = make<Space>(Point{0, 600});
  Ref<Hearer> hearer = make<Hearer>();
  Tag one, other;
};

TEST_F(SpaceTest, AStackComesToRestAndSleeps) {
  floorAt(0);
  std::vector<Ref<Body>> pieces;
  // Five columns of ten boxes, 10 pixels apart. The lowest centres are at -16 while half a box is
  // 16.5 high, so the stack starts half a pixel deep in the floor and has to settle.
  for (int i = 0; i < 50; ++i)
    pieces.push_back(add(Body::Type::DYNAMIC, {(i % 5) * 80.0, -16.0 - (i / 5) * 33}, Shape::box(70, 33),
                         i % 2 ? Material::wood() : Material::glass()));
  steps(180);
  for (const auto& piece : pieces)
    EXPECT_TRUE(piece->isSleeping()) << piece->position().x << " " << piece->position().y;
  EXPECT_TRUE(space->awakeBodies().empty());
  EXPECT_NEAR(pieces[49]->position().y, -16.5 - 9 * 33, 3);
  pieces[0]->applyImpulse({100, 0});
  // The impulse wakes the piece at once, before another step is taken.
  EXPECT_FALSE(pieces[0]->isSleeping());
}

TEST_F(SpaceTest, AFastBallStopsAtAPlank) {
  add(Body::Type::STATIC, {0, 0}, Shape::box(13, 400));
  // At 1950 pixels a second the ball covers 32.5 a step, but touches the plank along just 13 + 2 *
  // 7 = 27 pixels, so it could leap over. The starts spread over 50 pixels, more than one step, to
  // try each way the steps can fall around the plank.
  for (int start = 0; start < 200; ++start) {
    auto fast = ball({-300 - start * 0.25, 0}, 7);
    fast->setVelocity({1950, 0});
    steps(20);
    EXPECT_LT(fast->position().x, 0) << start;
    // Otherwise the next ball could run into this one instead of the plank.
    space->remove(fast);
  }
}

TEST_F(SpaceTest, AnImpulseLiftsByMassAndGravity) {
  space = make<Space>(Point{0, 2000});
  floorAt(0);
  auto sheep = ball({0, -30}, 30);
  steps(1);
  sheep->applyImpulse({0, -2000});
  double highest = 0;
  for (int i = 0; i < 60; ++i) {
    steps(1);
    highest = std::min(highest, sheep->position().y);
  }
  EXPECT_NEAR(sheep->mass(), 2.827, 0.01);
  // 2000 / 2.827 gives 707 pixels a second, and 707 squared / (2 * 2000) about 125 pixels of
  // height.
  EXPECT_NEAR(highest, -30 - 127, 6);
}

TEST_F(SpaceTest, ATouchIsToldOnceUntilTheBodiesHaveParted) {
  auto ground = floorAt(0);
  ground->addTag(other);
  auto turtle = ball({0, -40}, 20);
  // A second shape on the same body must not lead to a second contact, as it is the bodies that
  // meet.
  turtle->add(Shape::box(24, 30));
  turtle->addTag(one);
  space->onCollision(one, other, {hearer.get(), &Hearer::hear});
  steps(120);
  ASSERT_EQ(hearer->contacts.size(), 1u);
  // The contact names the bodies in the order of the tags given to the listener, and its impulse
  // is the one on the first: upwards, so negative.
  EXPECT_EQ(hearer->contacts[0].a, turtle);
  EXPECT_EQ(hearer->contacts[0].b, ground);
  EXPECT_NEAR(hearer->contacts[0].point.y, 0, 4);
  // Falling 20 pixels makes it 155 pixels a second fast.
  EXPECT_NEAR(hearer->contacts[0].impulse.y, -155 * turtle->mass(), 30 * turtle->mass());
  // Lifting the turtle parts the two, so that its next landing is told again.
  turtle->setPosition({0, -40});
  steps(60);
  EXPECT_EQ(hearer->contacts.size(), 2u);
}

TEST_F(SpaceTest, TellsOfSolidBodiesOnlyWhenOneIsDynamicAndOfSensorsAlways) {
  using enum Body::Type;
  // The boxes overlap by 15 pixels from the start. The fourth value says whether the second body
  // may move, and the last how many contacts are told over three steps.
  struct Case {
    Body::Type a, b;
    bool sensor;
    bool mayMove;
    std::size_t told;
  } cases[] = {{KINEMATIC, KINEMATIC, false, true, 0}, {KINEMATIC, KINEMATIC, true, true, 1},
               {STATIC, KINEMATIC, false, true, 0},    {STATIC, DYNAMIC, false, true, 1},
               {STATIC, DYNAMIC, false, false, 1},     {STATIC, DYNAMIC, true, true, 1}};
  for (const Case& each : cases) {
    hearer->contacts.clear();
    space = make<Space>();
    space->onCollision(one, other, {hearer.get(), &Hearer::hear});
    // Both kinds of listener feed the same hearer, so a pair told as collision and as sensor would
    // count twice.
    space->onSensor(one, other, {hearer.get(), &Hearer::hear});
    auto a = add(each.a, {0, 0}, Shape::box(20, 20));
    auto b = add(each.b, {5, 0}, Shape::box(20, 20));
    a->shapes()[0]->setSensor(each.sensor);
    b->setAllowMovement(each.mayMove);
    a->addTag(one);
    b->addTag(other);
    steps(3);
    EXPECT_EQ(hearer->contacts.size(), each.told) << &each - cases;
    // A solid dynamic body that may move is pushed out sideways. In the other cases it must keep
    // its exact x.
    EXPECT_EQ(b->position().x == 5, each.sensor || each.b != DYNAMIC || !each.mayMove) << &each - cases;
  }
}

TEST_F(SpaceTest, ABodyThatMayNotMoveFallsOnceItMay) {
  auto block = add(Body::Type::DYNAMIC, {0, 0}, Shape::box(30, 30));
  block->setAllowMovement(false);
  block->applyImpulse({0, 100});
  block->setVelocity({0, 100});
  steps(10);
  EXPECT_EQ(block->position(), (Point{0, 0}));
  block->setAllowMovement(true);
  steps(10);
  // Gravity alone brings about 8 pixels in ten steps, so this holds whether or not the earlier
  // velocity was kept.
  EXPECT_GT(block->position().y, 5);
}

TEST_F(SpaceTest, ListenersMayTakeAwayWhatOthersWouldHearOf) {
  sensor({0, 0}, one);
  sensor({5, 0}, other);
  sensor({-5, 0}, other);
  // The first sensor touches both others, so two contacts are due in this step. Clearing its tags
  // in the first call must keep the second from being told. Removing a body twice and adding one
  // during the call must do no harm.
  space->onSensor(one, other, {hearer.get(), [&](const Contact& contact) {
                                 hearer->hear(contact);
                                 space->remove(contact.b);
                                 space->remove(contact.b);
                                 contact.a->clearTags();
                                 ball({0, 0});
                               }});
  steps(1);
  EXPECT_EQ(hearer->contacts.size(), 1u);
  // Three sensors, less the removed one, plus the new ball.
  EXPECT_EQ(space->bodies().size(), 3u);
  // The whole space is emptied while it is telling of contacts, with several pairs of overlapping
  // sensors still due.
  space->onSensor(other, other, {hearer.get(), [&] { space->clear(); }});
  sensor({3, 3}, other);
  sensor({4, 4}, other);
  steps(2);
  EXPECT_TRUE(space->bodies().empty());
}

TEST_F(SpaceTest, ListenersEndWithTheirOwnerAndOnRequest) {
  auto leaving = make<Hearer>();
  space->onSensor(one, one, {leaving.get(), &Hearer::hear});
  space->onSensor(one, one, {hearer.get(), &Hearer::hear});
  sensor({0, 0}, one);
  sensor({1, 0}, one);
  steps(1);
  // With the same tag twice, the pair fits in either order but is told once.
  EXPECT_EQ(leaving->contacts.size(), 1u);
  space->removeListeners(leaving);
  sensor({2, 0}, one);
  steps(1);
  EXPECT_EQ(leaving->contacts.size(), 1u);
  // The third sensor touches both earlier ones, which adds two contacts to the first.
  EXPECT_EQ(hearer->contacts.size(), 3u);
}

TEST_F(SpaceTest, GroupsAndMasksSayWhoMeets) {
  floorAt(0);
  auto below = ball({0, -30}, 30);
  auto through = ball({0, -120}, 30);
  // Group 1, meeting all but group 2. The other ball's mask would allow group 1, so one refusal is
  // enough to let them pass through each other.
  below->shapes()[0]->setGroups(1, ~2u);
  through->shapes()[0]->setGroups(2, ~2u);
  steps(120);
  // It lies on the floor at the very height of the first ball, not on top of it.
  EXPECT_NEAR(through->position().y, -30, 1);
}

TEST_F(SpaceTest, WoodFloatsAndFallsAsleepWhileGlassSinks) {
  auto sea = add(Body::Type::STATIC, {-500, 0}, Shape::rectangle({0, 0, 1000, 175}));
  sea->shapes()[0]->setFluid({1, 4});
  sea->addTag(one);
  floorAt(175);
  auto wood = add(Body::Type::DYNAMIC, {-100, -60}, Shape::box(71, 13), Material::wood());
  auto glass = add(Body::Type::DYNAMIC, {100, -60}, Shape::box(33, 33), Material::glass());
  auto drum = ball({200, -60}, 26.5, {0.2, 0.57, 0.74, 0.05, 0.001});
  wood->addTag(other);
  space->onFluid(one, other, {hearer.get(), &Hearer::hear});
  steps(300);
  // With 2.6 the centre is just under the surface at 0, and about 9 of the 13 pixels of height are
  // in the water.
  EXPECT_NEAR(wood->position().y, 2.6, 1.5);
  EXPECT_NEAR(glass->position().y, 175 - 16.5, 1);
  // The radius is 26.5, so less than 11.5 pixels of the light drum dip in.
  EXPECT_LT(drum->position().y, -15);
  EXPECT_TRUE(wood->isSleeping());
  EXPECT_TRUE(glass->isSleeping());
  EXPECT_TRUE(drum->isSleeping());
  EXPECT_EQ(hearer->contacts.size(), 1u);
  wood->applyImpulse({0, 20});
  steps(60);
  // Bobbing after a push is still the same stay in the water, so nothing new is told.
  EXPECT_EQ(hearer->contacts.size(), 1u);
}

// A fruit hangs below its branch, and is first pulled up to it.
TEST_F(SpaceTest, AJointBreaksWhenItNeedsMoreThanItsForce) {
  int broken = 0;
  const auto hang = [&](double greatestForce) {
    auto fruit = ball({0, 0}, 17);
    auto anchor = add(Body::Type::STATIC, {0, -40}, Shape::circle(2));
    anchor->shapes()[0]->setSensor(true);
    // The fruit's end starts at -15 and the anchor at -40, which is 25 apart where at most 5 are
    // allowed. The joint therefore pulls the fruit up by 20.
    auto stalk = make<DistanceJoint>(fruit, anchor, Point{0, -15}, Point{0, 0}, 0, 5, greatestForce);
    stalk->addTag(one);
    space->add(stalk);
    return stalk;
  };
  // Counts a break only if the joint has already left the space when the listener is called.
  space->onBreak(one, {hearer.get(), [&](Joint& joint) { broken += !joint.space(); }});
  auto strong = hang(7500);
  steps(180);
  EXPECT_EQ(broken, 0);
  EXPECT_NEAR(strong->a()->position().y, -20, 1);
  strong->a()->applyImpulse({0, 200});
  steps(2);
  EXPECT_EQ(broken, 1);
  hang(6000);
  // The weaker stalk gives way within two steps, where the strong one held for three seconds.
  steps(2);
  EXPECT_EQ(broken, 2);
}

TEST_F(SpaceTest, AWeldHoldsFromWhenBothBodiesAreThereUntilOneLeaves) {
  auto wall = add(Body::Type::STATIC, {0, 0}, Shape::box(20, 20));
  auto arm = make<Body>(Body::Type::DYNAMIC, Point{20, 0});
  arm->add(Shape::box(20, 20));
  auto weld = make<WeldJoint>(wall, arm, Point{10, 0}, Point{-10, 0});
  // The joint enters before one of its bodies does and must wait without effect. Both its points
  // lie at x = 10, so it has nothing to correct once the arm arrives.
  space->add(weld);
  steps(2);
  space->add(arm);
  steps(60);
  EXPECT_NEAR(arm->position().y, 0, 1);
  EXPECT_NEAR(arm->angle(), 0, 0.05);
  space->remove(wall);
  steps(30);
  // Free fall for half a second gives 75 pixels, so the weld no longer holds anything.
  EXPECT_GT(arm->position().y, 50);
  space->remove(weld);
  space->remove(weld);
}

TEST_F(SpaceTest, FindsWhatACircleTouches) {
  auto near = floorAt(100);
  auto edge = ball({60, 0}, 10);
  ball({70, 0}, 10);
  // The nearer ball begins at x = 50, inside the radius of 51, and the other at 60. It is the edge
  // that counts, not the centre.
  EXPECT_THAT(space->bodiesInCircle({0, 0}, 51), testing::ElementsAre(edge));
  EXPECT_THAT(space->bodiesInCircle({0, 60}, 41), testing::ElementsAre(near));
  // No step follows, so the search must already know the new position.
  edge->setPosition({300, 0});
  EXPECT_TRUE(space->bodiesInCircle({0, 0}, 51).empty());
}

TEST_F(SpaceTest, TheSameStartGivesTheSameGame) {
  const auto play = [&] {
    space = make<Space>(Point{0, 600});
    floorAt(0);
    std::vector<Ref<Body>> bodies;
    std::vector<std::unique_ptr<char[]>> elsewhere;
    for (int i = 0; i < 40; ++i) {
      bodies.push_back(i % 3 ? ball({i * 7.0, -50.0 - i * 20}, 12, Material::steel())
                             : add(Body::Type::DYNAMIC, {i * 7.0, -50.0 - i * 20}, Shape::box(30, 14)));
      // Blocks of random size shift the addresses of the bodies between the two runs. An order
      // that depended on addresses would then show up as a different result.
      elsewhere.push_back(std::make_unique<char[]>(1 + std::rand() % 5000));
    }
    steps(200);
    std::vector<double> end;
    for (const auto& body : bodies)
      end.insert(end.end(), {body->position().x, body->position().y, body->angle()});
    return end;
  };
  // The numbers are compared exactly, because even the smallest difference can grow as a game goes
  // on.
  EXPECT_EQ(play(), play());
}

}  // namespace
}  // namespace stage
