#pragma once

#include "server/visitor/Pupil.h"
#include "server/visitor/SchoolProcess.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <fstream>
#include <nlohmann/json.hpp>
#include <set>

using nlohmann::json;

inline json read(const Answer& answer) { return json::parse(answer.body, nullptr, false); }

// The row with that name. The test fails when there is none.
inline json rowNamed(const json& rows, const std::string& name) {
  for (const json& row : rows) {
    if (row.at("name") == name) return row;
  }
  ADD_FAILURE() << "no row \"" << name << "\" in " << rows;
  return {{"id", 0}};
}

// One school for all tests of a suite; each test signs in for itself.
class SchoolTest : public testing::Test {
 protected:
  static void SetUpTestSuite() { school_ = std::make_unique<SchoolProcess>(); }
  static void TearDownTestSuite() { school_.reset(); }

  static std::unique_ptr<Pupil> signedIn(const std::string& login, const std::string& password) {
    auto pupil = std::make_unique<Pupil>(school_->address());
    pupil->signIn(login, password);
    EXPECT_GT(pupil->id(), 0) << login;
    return pupil;
  }

  static inline std::unique_ptr<SchoolProcess> school_;
};
