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
  routes_.add(assetRoutes(school));
}

Reply Reception::answer(Request& request) {
  const Route& route = routes_.find(request);
  admit(route, request);
  if (route.access == Access::StudentWithToken) return school_.answered.once(request, route.handler);
  return route.handler(request);
}

void Reception::admit(const Route& route, Request& request) const {
  if (route.access == Access::Anybody) return;
  const auto visitor = school_.sessions.find(request.session);
  const bool known = visitor && visitor->student != 0;
  const bool needsToken = route.access == Access::StudentWithToken;
  if (!known || (needsToken && !visitor->brings(request.variable("authenticity_token")))) {
    throw Refusal(401, "Nobody is signed in.");
  }
  request.student = visitor->student;
  checkOwner(request);
}
