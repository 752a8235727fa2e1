#include "server/state/AnsweredRequests.h"

#include "server/state/Clock.h"
#include "server/state/Database.h"
#include "server/state/Secret.h"
#include "server/web/Request.h"

namespace {

// What comes again later may count once more.
constexpr std::int64_t KEEP_FOR = 90 * 24 * 60 * 60;
constexpr int OK = 200;
constexpr int ALREADY_REPORTED = 208;

// The same for a request that is sent again; empty for one that can't be told from a new one. With a key the
// body doesn't count, for it may bring another web token.
std::string printOf(const Request& request) {
  const std::string sender = std::to_string(request.student) + request.path + '\n';
  if (!request.repeatKey.empty()) return fingerprint(sender + "key " + request.repeatKey);
  return request.variable("timestamp").empty() ? "" : fingerprint(sender + request.body);
}

}  // namespace

AnsweredRequests::AnsweredRequests(Database& database) : database_(database) {
  database_.run("DELETE FROM answered WHERE time < ?", {secondsNow() - KEEP_FOR});
}

Reply AnsweredRequests::once(const Request& request, const std::function<Reply(const Request&)>& handler) {
  Reply reply;
  database_.together([&] {
    const std::string print = printOf(request);
    const std::string session = fingerprint(request.session);
    const auto kept =
        database_.run("SELECT status, type, body, session FROM answered WHERE request = ?", {print});
    if (!kept.empty()) {
      reply.status = static_cast<int>(kept[0].number(0));
      if (reply.status == OK && kept[0].text(3) != session) reply.status = ALREADY_REPORTED;
      reply.type = kept[0].text(1);
      reply.body = kept[0].text(2);
      return;
    }
    reply = handler(request);
    // A refusal has changed nothing, and may be a yes the next time.
    if (print.empty() || reply.body.starts_with("Error")) return;
    database_.run("INSERT INTO answered VALUES (?, ?, ?, ?, ?, ?)",
                  {print, reply.status, reply.type, reply.body, secondsNow(), session});
  });
  return reply;
}
