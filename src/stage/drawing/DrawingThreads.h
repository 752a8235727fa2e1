#pragma once

#include <condition_variable>
#include <cstdint>
#include <deque>
#include <exception>
#include <functional>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

#include "stage/time/Service.h"

namespace stage {

// Threads that draw pictures while the app goes on. Once a second, when there is nothing to draw, the first
// of them gives the memory that the app has freed back to the system.
class DrawingThreads : public Service<DrawingThreads> {
 public:
  // Gets clear pixels, row by row, and may touch no Object.
  using Work = std::function<void(std::uint32_t* pixels, int width, int height)>;

  // One picture on its way. Whoever wants it before its turn has come draws it himself.
  class Task {
   public:
    Task(int width, int height, Work work) : width_(width), height_(height), work_(std::move(work)) {}

    // The picture, once; throws what the work has thrown.
    std::vector<std::uint32_t> take();

   private:
    friend class DrawingThreads;

    void finish();

    int width_;
    int height_;
    Work work_;
    std::once_flag once_;
    std::vector<std::uint32_t> pixels_;
    std::exception_ptr error_;
  };

  DrawingThreads();
  // Ends after the pictures that are being drawn.
  ~DrawingThreads();

  void draw(const std::shared_ptr<Task>& task);
  // Calls work(i) for every i below the count, which may throw nothing, and returns when all is done. Threads
  // that have nothing else to do help.
  void share(int count, const std::function<void(int)>& work);

 private:
  void serve(bool tidies);

  std::mutex mutex_;
  std::condition_variable changed_;
  std::deque<std::weak_ptr<Task>> tasks_;
  bool ending_ = false;
  std::vector<std::thread> threads_;
};

}  // namespace stage
