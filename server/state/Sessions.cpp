#include "server/state/Sessions.h"

#include "server/state/Clock.h"
#include "server/state/Database.h"
#include "server/state/Secret.h"

namespace {

constexpr std::int64_t LONGEST_PAUSE = 12 * 60 * 60;
constexpr std::int64_t WEB_TOKEN_LIFE = 10 * 60;
constexpr std::int64_t NOTE_USE_EVERY = 5 * 60;
constexpr std::int64_t FORMER_COOKIE_LIFE = 60;

}  // namespace

bool Sessions::Visitor::brings(const std::string& token) const { return fingerprint(token) == tokenPrint; }

Sessions::Opened Sessions::open() {
  const Opened opened{newSecret(), newSecret()};
  database_.together([&] {
    database_.run("DELETE FROM sessions WHERE used < ?", {secondsNow() - LONGEST_PAUSE});
    database_.run("INSERT INTO sessions (cookie, token, student, used) VALUES (?, ?, 0, ?)",
                  {fingerprint(opened.cookie), fingerprint(opened.token), secondsNow()});
  });
  return opened;
}

std::optional<Sessions::Visitor> Sessions::find(const std::string& cookie) {
  const std::string print = fingerprint(cookie);
  const auto rows = database_.run(
      "SELECT student, token, used, former_cookie <> '' FROM sessions WHERE cookie = ?", {print});
  if (rows.empty()) return std::nullopt;
  const std::int64_t pause = secondsNow() - rows[0].number(2);
  if (pause > LONGEST_PAUSE) return std::nullopt;
  // The new cookie has arrived: a sign-in that comes late with the former one must not renew it again.
  if (rows[0].number(3)) database_.run("UPDATE sessions SET former_cookie = '' WHERE cookie = ?", {print});
  if (pause > NOTE_USE_EVERY)
    database_.run("UPDATE sessions SET used = ? WHERE cookie = ?", {secondsNow(), print});
  return Visitor{static_cast<int>(rows[0].number(0)), rows[0].text(1)};
}

std::optional<Sessions::Visitor> Sessions::findByFormerCookie(const std::string& cookie) {
  const auto rows = database_.run(
      "SELECT student, token FROM sessions WHERE former_cookie = ? AND former_cookie <> '' AND signed_in >= "
      "?",
      {fingerprint(cookie), secondsNow() - FORMER_COOKIE_LIFE});
  if (rows.empty()) return std::nullopt;
  return Visitor{static_cast<int>(rows[0].number(0)), rows[0].text(1)};
}

std::string Sessions::signIn(const std::string& cookie, int student) {
  const std::string renewed = newSecret();
  database_.run(
      "UPDATE sessions SET cookie = ?1, former_cookie = ?2, student = ?3, used = ?4, signed_in = ?4 "
      "WHERE cookie = ?2 OR (former_cookie = ?2 AND former_cookie <> '')",
      {fingerprint(renewed), fingerprint(cookie), student, secondsNow()});
  return renewed;
}

void Sessions::end(const std::string& cookie) {
  database_.run("DELETE FROM sessions WHERE cookie = ?", {fingerprint(cookie)});
}

std::string Sessions::newWebToken(int student) {
  const std::string token = newSecret();
  database_.together([&] {
    database_.run("DELETE FROM web_tokens WHERE made < ?", {secondsNow() - WEB_TOKEN_LIFE});
    database_.run("INSERT INTO web_tokens VALUES (?, ?, ?)", {fingerprint(token), student, secondsNow()});
  });
  return token;
}

int Sessions::ownerOf(const std::string& webToken) const {
  const auto rows = database_.run("SELECT student FROM web_tokens WHERE token = ? AND made >= ?",
                                  {fingerprint(webToken), secondsNow() - WEB_TOKEN_LIFE});
  return rows.empty() ? 0 : static_cast<int>(rows[0].number(0));
}

void Sessions::endAllOf(int student) {
  database_.together([&] {
    database_.run("DELETE FROM sessions WHERE student = ?", {student});
    database_.run("DELETE FROM web_tokens WHERE student = ?", {student});
  });
}
