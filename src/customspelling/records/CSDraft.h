#pragma once

#include "customspelling/records/CSListObject.h"

namespace customspelling {

// The new list that a student has begun and not saved yet. It lies on the device, so that no word has to be
// typed again after a lapsed sign-in or the end of the app.
struct CSDraft {
  // In place of the student's last one.
  static void keep(const CSListObject& list);
  // The list is saved, or no longer wanted. Another one that was begun meanwhile stays.
  static void forget(const CSListObject& list);
  // The student's draft, or an empty list when there is none or it is on its way to the school.
  static stage::Ref<CSListObject> resume();
};

}  // namespace customspelling
