#include "common/records/Outbox.h"

#include <algorithm>

#include "common/records/AuthenticityTokenVO.h"
#include "common/records/UserVO.h"
#include "common/records/requests/JWTPostRequest.h"
#include "common/records/requests/LateRequest.h"
#include "common/records/requests/SaveUserDataRequest.h"
#include "common/tools/EncryptedStorageTool.h"
#include "common/tools/QMJson.h"
#include "common/tools/consts/QMRequestConsts.h"
#include "stage/time/Clock.h"

namespace common {

namespace {

constexpr const char* STORE_KEY = "outbox";

bool isOfCurrentStudent(const stage::Value& record) {
  return record.get("student").text() == UserVO::getInstance().schoolAndId();
}

// In ms; none for a time that lies ahead, as the clock was set back.
double waitOf(const stage::Value& record) {
  return std::max(0.0, stage::Clock::instance().wallTime() - record.get("time").toNumber());
}

// For the entry of that call.
auto isOf(const APIRequest& call) {
  return [&call](const auto& entry) { return entry.record.get("key").text() == call.key(); };
}

stage::Ref<APIRequest> makeCall(const stage::Value& record) {
  const stage::Value& content = record.get("content");
  const stage::Value& form = content.get("form");
  const std::string url = QMRequestConsts::QM_CURRENT_SERVER + content.get("path").text();
  if (content.has("record")) return stage::make<JWTPostRequest>(url, content.get("record").members(), true);
  if (url == QMRequestConsts::USER_DATA_STORE())
    return stage::make<SaveUserDataRequest>(form.get("name").text(), form.get("data").text());
  return stage::make<LateRequest>(url, form, record.get("lane").text(), waitOf(record) / 1000);
}

}  // namespace

Outbox::Outbox(Token) {
  const stage::Value records = EncryptedStorageTool::retrieveValue(STORE_KEY);
  for (const stage::Value& record : records.items())
    if (waitOf(record) <= LONGEST_WAIT) entries_.push_back({record, nullptr});
}

void Outbox::keep(const stage::Ref<APIRequest>& call) {
  if (holds(*call)) return;
  const std::string lane = call->lane();
  const auto older = std::find_if(entries_.begin(), entries_.end(), [&](const Entry& entry) {
    return !lane.empty() && entry.record.get("lane").text() == lane && isOfCurrentStudent(entry.record);
  });
  if (older != entries_.end()) {
    call->include(older->record.get("content"));
    entries_.erase(older);
  }
  entries_.push_back({stage::Record{{"student", UserVO::getInstance().schoolAndId()},
                                    {"key", call->key()},
                                    {"time", stage::Clock::instance().wallTime()},
                                    {"lane", lane},
                                    {"content", call->content()}},
                      call});
  save();
}

void Outbox::remove(const APIRequest& call) {
  if (std::erase_if(entries_, isOf(call))) save();
}

void Outbox::release(const APIRequest& call, bool isRefused) {
  const auto entry = std::find_if(entries_.begin(), entries_.end(), isOf(call));
  if (entry == entries_.end()) return;
  entry->call = nullptr;
  if (isRefused) entry->refusedIn = AuthenticityTokenVO::getInstance().authenticityToken();
}

bool Outbox::holds(const APIRequest& call) const {
  return std::any_of(entries_.begin(), entries_.end(), isOf(call));
}

std::vector<stage::Ref<APIRequest>> Outbox::takeWaiting() {
  std::vector<stage::Ref<APIRequest>> calls;
  for (Entry& entry : entries_) {
    const bool isRefused = entry.refusedIn == AuthenticityTokenVO::getInstance().authenticityToken();
    if (entry.call || isRefused || !isOfCurrentStudent(entry.record)) continue;
    calls.push_back(makeCall(entry.record));
    calls.back()->setKey(entry.record.get("key").text());
    entry.call = calls.back();
  }
  return calls;
}

void Outbox::save() {
  stage::Value records = stage::Value::list();
  for (const Entry& entry : entries_) records.push(entry.record);
  EncryptedStorageTool::storeJSON(STORE_KEY, QMJson::stringify(records));
}

}  // namespace common
