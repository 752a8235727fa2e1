#include "stage/files/FileWriter.h"

#include "stage/files/WholeFile.h"
#include "stage/time/Background.h"

namespace stage {

void FileWriter::write(const std::string& path, std::string bytes) {
  Background::instance().run([path, bytes = std::move(bytes)] { wholefile::write(path, bytes); },
                             [self = Ref<FileWriter>(this)](const std::string& error) {
                               if (error.empty())
                                 self->dispatchEvent(Event(CLOSE));
                               else
                                 self->dispatchEvent(ErrorEvent(error));
                             });
}

}  // namespace stage
