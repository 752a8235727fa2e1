/*
 * Asks for the menu of one country key and names the subjects as an indexed list:
 * options[subjects][0], then options[subjects][1], in the array's order.
 */
#include "common/api/FreeLearningMenuRequest.h"

#include "common/consts/SubjectConsts.h"

namespace common {

FreeLearningMenuRequest::FreeLearningMenuRequest(std::string url, const std::string& subjectMenuKey)
    : APIRequest(std::move(url)) {
  setVariable("options[country]", subjectMenuKey);
  int index = 0;
  for (const char* subject : SubjectConsts::APP1_MENU_SUBJECTS_AR)
    setVariable("options[subjects][" + std::to_string(index++) + "]", subject);
}

}  // namespace common
