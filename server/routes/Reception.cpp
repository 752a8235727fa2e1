#include "server/routes/Reception.h"

#include "server/School.h"
#include "server/routes/Routes.h"
#include "server/web/Refusal.h"

namespace {

// A student may only ask for what is their own, wherever the request names the student.
void checkOwner(const Request& request) {
  const std::string own = std::to_string(request.student);
  for (const std::string& named :
       {request.part("student"), request.variable("user_id"), request.variable("student_id")}) {
    if (!named.empty() && named != own) throw Refusal(403, "This belongs to another student.");
  }
}

}  // namespace

Reception::Reception(School& school) : school_(school) {
  routes_.add(signInRoutes(school));
  routes_.add(menuRoutes(school));
  routes_.add(questionRoutes(school));
  routes_.add(resultRoutes(school));
  routes_.add(studentRoutes(school));
  routes_.add(taskRoutes(school));
  routes_.add(ownListRoutes(school));
  routes_.add(shopRoutes(school));
  routes_.add(arcadeRoutes(school));
  routes_.add(assetRoutes(school));
}

Reply Reception::answer(Request& request) {
  const Route& route = routes_.find(request);
  if (route.access == Access::Anybody) return route.handler(request);
  admit(route, request);
  return route.method == "POST" ? school_.answered.once(request, route.handler) : route.handler(request);
}

void Reception::admit(const Route& route, Request& request) const {
  request.student = senderOf(request, route.access);
  if (request.student == 0) throw Refusal(401, "Nobody is signed in.");
  checkOwner(request);
}

// 0 for a sender who may not send this.
int Reception::senderOf(const Request& request, Access access) const {
  if (access == Access::WebToken) return school_.sessions.ownerOf(request.variable("authorization"));
  const auto visitor = school_.sessions.find(request.session);
  if (!visitor) return 0;
  if (access == Access::StudentWithToken && !visitor->brings(request.variable("authenticity_token")))
    return 0;
  return visitor->student;
}
