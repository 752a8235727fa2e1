#include "common/records/requests/FreeLearningMenuRequest.h"

#include "common/tools/QMURLEncoder.h"
#include "common/tools/consts/SubjectConsts.h"

namespace common {

FreeLearningMenuRequest::FreeLearningMenuRequest(std::string url, const std::string& subjectMenuKey)
    : APIRequest(std::move(url)) {
  const stage::List subjects(SubjectConsts::APP1_MENU_SUBJECTS_AR.begin(),
                             SubjectConsts::APP1_MENU_SUBJECTS_AR.end());
  const stage::Value options = stage::Record{{"country", subjectMenuKey}, {"subjects", subjects}};
  const auto variables = stage::Variables::parse(QMURLEncoder::urlEncodeObject(options, "options"));
  for (const auto& [name, value] : variables.pairs()) setVariable(name, value);
}

}  // namespace common
