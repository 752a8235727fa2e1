#include "stage/net/HttpThread.h"

#include <curl/curl.h>

#include <array>

#include "stage/values/Encoding.h"

namespace stage {

namespace {

using Time = std::chrono::steady_clock;

constexpr std::array<std::string_view, 6> METHODS = {"GET", "POST", "PUT", "DELETE", "HEAD", "OPTIONS"};
constexpr int MOST_REDIRECTS = 5;
constexpr std::size_t MOST_BYTES = 256 << 20;
constexpr std::chrono::seconds LONGEST_WAIT{1};

std::shared_ptr<void> newCookies() {
  CURLSH* cookies = curl_share_init();
  curl_share_setopt(cookies, CURLSHOPT_SHARE, CURL_LOCK_DATA_COOKIE);
  return {cookies, curl_share_cleanup};
}

// Blanks, control characters and bytes of UTF-8, which some addresses carry as they are.
std::string withoutRawBytes(const std::string& url) {
  std::string result;
  for (const char& byte : url) {
    if (byte > ' ' && byte < 127)
      result += byte;
    else
      result += encoding::percentEncoded({&byte, 1});
  }
  return result;
}

bool isThisMachine(std::string_view host) {
  return host == "localhost" || host == "[::1]" ||
         (host.starts_with("127.") && host.find_first_not_of("0123456789.") == std::string_view::npos);
}

std::string partOf(CURLU* address, CURLUPart part) {
  char* text = nullptr;
  const std::string copy = curl_url_get(address, part, &text, 0) == CURLUE_OK ? text : "";
  curl_free(text);
  return copy;
}

bool holdsLineBreak(const std::string& text) {
  return text.find_first_of(std::string("\r\n\0", 3)) != std::string::npos;
}

}  // namespace

// One order with all that libcurl needs for it.
class HttpThread::Job {
 public:
  Job(Order order, std::shared_ptr<void> cookies)
      : order_(std::move(order)),
        cookies_(std::move(cookies)),
        address_(curl_url()),
        handle_(curl_easy_init()) {}
  ~Job() {
    if (connections_) curl_multi_remove_handle(connections_, handle_);
    curl_easy_cleanup(handle_);
    curl_url_cleanup(address_);
    curl_slist_free_all(headers_);
  }

  // The reason why this order must not be sent, "" when it may.
  std::string prepare() {
    if (std::find(METHODS.begin(), METHODS.end(), order_.method) == METHODS.end()) return "no such method";
    for (const auto& [name, value] : order_.headers) {
      if (holdsLineBreak(name + value)) return "a header holds a line break";
      headers_ = curl_slist_append(headers_, (name + (value.empty() ? ";" : ": " + value)).c_str());
    }
    headers_ = curl_slist_append(headers_, "Expect:");

    set(CURLOPT_PRIVATE, this);
    set(CURLOPT_SHARE, cookies_.get());
    set(CURLOPT_COOKIEFILE, "");
    set(CURLOPT_ACCEPT_ENCODING, "");
    set(CURLOPT_HTTPHEADER, headers_);
    set(CURLOPT_NOSIGNAL, 1L);
    set(CURLOPT_QUICK_EXIT, 1L);
    set(CURLOPT_WRITEFUNCTION, take);
    set(CURLOPT_WRITEDATA, this);
    set(CURLOPT_HEADERFUNCTION, takeHeader);
    set(CURLOPT_HEADERDATA, this);
    set(CURLOPT_XFERINFOFUNCTION, notice);
    set(CURLOPT_XFERINFODATA, this);
    set(CURLOPT_NOPROGRESS, 0L);
    // When a used connection turns out to be dead, libcurl sends the order again by itself. What changes
    // something on the server may have been done by then.
    if (order_.method != "GET") set(CURLOPT_FRESH_CONNECT, 1L);
    if (order_.body) {
      set(CURLOPT_POSTFIELDSIZE_LARGE, static_cast<curl_off_t>(order_.body->size()));
      set(CURLOPT_POSTFIELDS, order_.body->data());
    }
    if (order_.method == "HEAD")
      set(CURLOPT_NOBODY, 1L);
    else
      set(CURLOPT_CUSTOMREQUEST, order_.method.c_str());
    return direct(order_.url);
  }

  std::string direct(const std::string& url) {
    const bool wasSafe = partOf(address_, CURLUPART_SCHEME) == "https";
    if (curl_url_set(address_, CURLUPART_URL, withoutRawBytes(url).c_str(), 0) != CURLUE_OK)
      return "no valid address";
    const std::string scheme = partOf(address_, CURLUPART_SCHEME);
    const bool local = isThisMachine(partOf(address_, CURLUPART_HOST));
    if (scheme != "https" && !(scheme == "http" && local && !wasSafe))
      return "only https may leave this machine";
    set(CURLOPT_CURLU, address_);
    set(CURLOPT_NOPROXY, local ? "*" : nullptr);
    return "";
  }

  void join(CURLM* connections) {
    connections_ = connections;
    lastByte = Time::now();
    data.clear();
    curl_multi_add_handle(connections_, handle_);
  }
  void leave() { curl_multi_remove_handle(std::exchange(connections_, nullptr), handle_); }

  int status() const {
    long status = 0;
    curl_easy_getinfo(handle_, CURLINFO_RESPONSE_CODE, &status);
    return static_cast<int>(status);
  }

  // Where the reply sends a download, "" when it doesn't.
  std::string redirection() const {
    char* url = nullptr;
    if (order_.isDownload) curl_easy_getinfo(handle_, CURLINFO_REDIRECT_URL, &url);
    return url ? url : "";
  }
  std::string follow(const std::string& url) {
    return ++redirects_ > MOST_REDIRECTS ? "too many redirections" : direct(url);
  }

  std::uint64_t number() const { return order_.number; }
  bool isDownload() const { return order_.isDownload; }

  const Time::time_point start = Time::now();
  std::string data;
  Time::time_point lastByte;

 private:
  template <class Setting>
  void set(CURLoption option, Setting setting) {
    curl_easy_setopt(handle_, option, setting);
  }

  static std::size_t take(const char* bytes, std::size_t, std::size_t count, Job* job) {
    if (job->data.size() + count > MOST_BYTES) return 0;
    job->data.append(bytes, count);
    return count;
  }

  static std::size_t takeHeader(const char*, std::size_t, std::size_t count, Job* job) {
    job->lastByte = Time::now();
    return count;
  }

  static int notice(Job* job, curl_off_t, curl_off_t received, curl_off_t, curl_off_t sent) {
    if (std::exchange(job->moved_, received + sent) != received + sent) job->lastByte = Time::now();
    return 0;
  }

  Order order_;
  std::shared_ptr<void> cookies_;
  CURLU* address_;
  CURL* handle_;
  CURLM* connections_ = nullptr;
  curl_slist* headers_ = nullptr;
  curl_off_t moved_ = 0;
  int redirects_ = 0;
};

HttpThread::HttpThread(Limits limits, std::function<void(Reply)> report)
    : limits_(limits), report_(std::move(report)) {
  curl_global_init(CURL_GLOBAL_DEFAULT);
  connections_ = {curl_multi_init(), curl_multi_cleanup};
  cookies_ = newCookies();
  thread_ = std::thread([this] { serve(); });
}

HttpThread::~HttpThread() {
  tell([this] { ending_ = true; });
  thread_.join();
  jobs_.clear();
}

void HttpThread::start(Order order) {
  tell([this, order = std::move(order)]() mutable { begin(std::move(order)); });
}

void HttpThread::stop(std::uint64_t number) {
  tell([this, number] { jobs_.erase(number); });
}

void HttpThread::forgetCookies() {
  tell([this] { cookies_ = newCookies(); });
}

void HttpThread::tell(std::function<void()> command) {
  {
    std::lock_guard lock(mutex_);
    commands_.push_back(std::move(command));
  }
  curl_multi_wakeup(connections_.get());
}

void HttpThread::serve() {
  while (!ending_) {
    std::vector<std::function<void()>> commands;
    {
      std::lock_guard lock(mutex_);
      commands.swap(commands_);
    }
    for (const auto& command : commands) command();

    int count = 0;
    curl_multi_perform(connections_.get(), &count);
    while (const CURLMsg* message = curl_multi_info_read(connections_.get(), &count)) {
      Job* job = nullptr;
      curl_easy_getinfo(message->easy_handle, CURLINFO_PRIVATE, &job);
      finish(*job, message->data.result);
    }
    endSlow();
    const auto wait = std::min<std::chrono::milliseconds>(limits_.silence, LONGEST_WAIT).count();
    if (!ending_) curl_multi_poll(connections_.get(), nullptr, 0, static_cast<int>(wait), nullptr);
  }
}

void HttpThread::begin(Order order) {
  auto job = std::make_unique<Job>(std::move(order), cookies_);
  const std::string refusal = job->prepare();
  if (!refusal.empty()) return report(*job, refusal);
  job->join(connections_.get());
  jobs_.emplace(job->number(), std::move(job));
}

void HttpThread::finish(Job& job, int result) {
  job.leave();
  std::string error = result == CURLE_OK ? "" : curl_easy_strerror(static_cast<CURLcode>(result));
  const std::string next = error.empty() ? job.redirection() : "";
  if (!next.empty()) {
    error = job.follow(next);
    if (error.empty()) return job.join(connections_.get());
  }
  report(job, std::move(error));
  jobs_.erase(job.number());
}

void HttpThread::report(Job& job, std::string error) {
  if (error.empty())
    report_({job.number(), job.status(), std::move(job.data), ""});
  else
    report_({job.number(), 0, "", std::move(error)});
}

void HttpThread::endSlow() {
  const auto now = Time::now();
  std::vector<Job*> slow;
  for (const auto& [number, job] : jobs_)
    if (now - job->lastByte > limits_.silence || (!job->isDownload() && now - job->start > limits_.total))
      slow.push_back(job.get());
  for (Job* job : slow) finish(*job, CURLE_OPERATION_TIMEDOUT);
}

}  // namespace stage
