#pragma once

#include <functional>

#include "child/driver/User.h"
#include "common/tools/consts/SubjectConsts.h"
#include "server/visitor/SchoolProcess.h"

namespace visit {

// The whole app with a school of its own, on a driven clock, and a child in front of it. Nothing of it lasts.
class Visit {
 public:
  // Further options are those of the school server.
  explicit Visit(const stage::StartOptions& options, std::vector<std::string> schoolOptions = {},
                 bool beginsWithoutNetwork = false);
  ~Visit();

  stage::Runtime& runtime() { return runtime_; }
  driver::User& child() { return child_; }

  // Whether the child can read a text of just this wording, or see an object of this name.
  bool reads(std::string_view text);
  bool sees(std::string_view name) const { return child_.find(name); }
  // The lobby's name of the module that is open; empty in the launcher's own menus.
  std::string module();
  // What stands in an input text.
  std::string typedInto(std::string_view name) const;

  // These wait until it is there, and throw when it doesn't come.
  void awaitText(std::string_view text);
  void awaitNoText(std::string_view text);
  void awaitObject(std::string_view name);
  void tap(std::string_view name);
  void tapText(std::string_view text);
  // Pulls the scroll of the main menu until the tile stands free, and waits until it rests.
  void reachTile(std::string_view name);
  // Flicks through a menu of islands until this one can be tapped.
  void reachIsland(std::string_view name);

  // On the login screen, in place of what stands there.
  void logIn(const std::string& name, const std::string& password);
  // From the start of the app to the main menu.
  void signIn(const std::string& name, const std::string& password);

  // Without the way through the menus; from any of them.
  void openSpellingGame(int gameId);
  // An exercise of questions, by the number of its worksheet.
  void openWorksheet(int id, const char* subject = common::SubjectConsts::COMPRE_QUARTZ);

  // Changes what the school knows of a student, as {"spin":true}.
  void changeStudent(const std::string& login, const std::string& changes);
  // What the school knows of a student: credits, points, what was played and paid, lists, records of games.
  stage::Value account(const std::string& login) const;
  // What the school does with all calls that begin so, as "POST /api/tablet/v1/sessions.json".
  void rule(const std::string& match, const std::string& deed);
  void dropRules();
  // All e-mails that the school has sent, one behind the other.
  std::string outbox() const;
  // Every connection to the school breaks off at once, or works again.
  void loseNetwork();
  void restoreNetwork() { dropRules(); }

 private:
  void await(std::string_view what, const std::function<bool()>& isThere);

  SchoolProcess school_;
  stage::Runtime runtime_;
  driver::User child_;
};

}  // namespace visit
