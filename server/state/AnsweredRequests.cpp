#include "server/state/AnsweredRequests.h"

#include "server/state/Clock.h"
#include "server/state/Database.h"
#include "server/state/Secret.h"
#include "server/web/Request.h"

namespace {

constexpr std::int64_t KEEP_FOR = 7 * 24 * 60 * 60;

}  // namespace

AnsweredRequests::AnsweredRequests(Database& database) : database_(database) {
  database_.run("DELETE FROM answered WHERE time < ?", {secondsNow() - KEEP_FOR});
}

Reply AnsweredRequests::once(const Request& request, const std::function<Reply(const Request&)>& handler) {
  Reply reply;
  database_.together([&] {
    const bool stamped = !request.variable("timestamp").empty();
    const std::string print =
        fingerprint(std::to_string(request.student) + request.path + '\n' + request.body);
    const auto kept = database_.run("SELECT status, type, body FROM answered WHERE request = ?", {print});
    if (stamped && !kept.empty()) {
      reply.status = static_cast<int>(kept[0].number(0));
      reply.type = kept[0].text(1);
      reply.body = kept[0].text(2);
      return;
    }
    reply = handler(request);
    if (!stamped) return;
    database_.run("INSERT INTO answered VALUES (?, ?, ?, ?, ?)",
                  {print, reply.status, reply.type, reply.body, secondsNow()});
  });
  return reply;
}
