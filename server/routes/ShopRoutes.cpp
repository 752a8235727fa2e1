#include "server/School.h"
#include "server/routes/Routes.h"
#include "server/state/Clock.h"
#include "server/web/Refusal.h"
#include "server/web/Text.h"

#include <algorithm>
#include <array>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>

namespace {

using nlohmann::json;

constexpr const char* LOOK = "avatarXML";
// They stand for a type of which the avatar wears nothing.
constexpr std::array<std::string_view, 4> NOTHING{"no_headwear", "no_top", "no_bottom", "no_suit"};

bool owns(const Item& item, const std::set<std::string>& owned) {
  return item.price == 0 || owned.contains(item.name);
}

Reply merchandise(const School& school, const Request& request) {
  const auto owned = school.wardrobe.items(request.student);
  const int points = school.accounts.balance(request.student).points;
  json rows = json::array();
  for (const Item& item : school.merchandise.items()) {
    const bool purchased = owns(item, owned);
    rows.push_back({{"itemType", item.type},
                    {"itemName", item.name},
                    {"price", item.price},
                    {"title", item.title},
                    {"desc", item.description},
                    {"unlocked", purchased || item.points <= points},
                    {"purchased", purchased}});
  }
  return Reply::json(rows);
}

Reply refused(const std::string& reason) { return Reply::text("Error: " + reason); }

Reply purchase(School& school, const Request& request) {
  const Item* const item = school.merchandise.find(request.variable("item_name"));
  if (!item) return refused("no such item");
  if (owns(*item, school.wardrobe.items(request.student))) return refused("already owned");
  if (item->points > school.accounts.balance(request.student).points) return refused("not for sale yet");
  if (!school.accounts.spend(request.student, item->price)) return refused("not enough credits");
  school.wardrobe.add(request.student, item->name);
  return Reply::text("OK");
}

Reply avatar(const School& school, const Request& request) {
  std::string items;
  for (const auto& [type, name] : school.wardrobe.look(request.student)) {
    items += "<item><itemType>" + xmlEscaped(type) + "</itemType><itemName>" + xmlEscaped(name) +
             "</itemName></item>";
  }
  return Reply::xml("<data><avatarAppearance>" + items + "</avatarAppearance></data>");
}

Reply saveLook(School& school, const Request& request) {
  if (request.variable("name") != LOOK) throw Refusal(422, "Only the avatar's look is kept here.");
  pugi::xml_document document;
  document.load_string(request.variable("data").c_str());
  const pugi::xml_node appearance = document.child("data").child("avatarAppearance");
  if (!appearance) throw Refusal(400, "data is no avatar's look.");
  const auto owned = school.wardrobe.items(request.student);
  Wardrobe::Look look;
  for (const pugi::xml_node& worn : appearance.children("item")) {
    const std::string name = worn.child_value("itemName");
    if (std::find(NOTHING.begin(), NOTHING.end(), name) != NOTHING.end()) continue;
    const Item* const item = school.merchandise.find(name);
    if (!item || item->type != worn.child_value("itemType") || !owns(*item, owned))
      return refused("not owned");
    look[item->type] = name;
  }
  const int waited = request.variable("waited").empty() ? 0 : request.number("waited");
  school.wardrobe.setLook(request.student, look, secondsNow() - waited);
  return Reply::text("OK");
}

}  // namespace

std::vector<Route> shopRoutes(School& school) {
  return {
      {"GET", "/merchandise/{student}.json", Access::Student,
       [&](const Request& request) { return merchandise(school, request); }},
      {"POST", "/purchase", Access::StudentWithToken,
       [&](const Request& request) { return purchase(school, request); }},
      {"GET", "/api/avatars/{student}", Access::Student,
       [&](const Request& request) { return avatar(school, request); }},
      {"POST", "/user_data_store", Access::StudentWithToken,
       [&](const Request& request) { return saveLook(school, request); }},
  };
}
