#pragma once

#include <array>

// What each version of the data folder adds to the one before it. A released step never changes.
inline constexpr std::array SCHEMA_STEPS{
    R"(
CREATE TABLE students (id INTEGER PRIMARY KEY, login TEXT UNIQUE COLLATE NOCASE, password TEXT NOT NULL,
    credits INTEGER NOT NULL, points INTEGER NOT NULL, changes TEXT NOT NULL DEFAULT '{}');
CREATE TABLE sessions (cookie TEXT PRIMARY KEY, token TEXT NOT NULL, student INTEGER NOT NULL,
    used INTEGER NOT NULL) WITHOUT ROWID;
CREATE INDEX sessions_by_age ON sessions (used);
CREATE TABLE web_tokens (token TEXT PRIMARY KEY, student INTEGER NOT NULL, made INTEGER NOT NULL)
    WITHOUT ROWID;
CREATE TABLE plays (id INTEGER PRIMARY KEY, student INTEGER NOT NULL, exercise TEXT NOT NULL,
    percent INTEGER NOT NULL, correct INTEGER NOT NULL, out_of INTEGER NOT NULL,
    seconds INTEGER NOT NULL, hints INTEGER NOT NULL, credits INTEGER NOT NULL, points INTEGER NOT NULL,
    report TEXT NOT NULL, time INTEGER NOT NULL);
CREATE INDEX plays_by_exercise ON plays (student, exercise);
CREATE TABLE milestones (student INTEGER NOT NULL, name TEXT NOT NULL, PRIMARY KEY (student, name))
    WITHOUT ROWID;
CREATE TABLE accomplishments (student INTEGER NOT NULL, token TEXT NOT NULL, reply TEXT NOT NULL,
    PRIMARY KEY (student, token)) WITHOUT ROWID;
CREATE TABLE answered (request TEXT PRIMARY KEY, status INTEGER NOT NULL, type TEXT NOT NULL,
    body TEXT NOT NULL, time INTEGER NOT NULL) WITHOUT ROWID;
CREATE TABLE user_data (student INTEGER NOT NULL, name TEXT NOT NULL, data TEXT NOT NULL,
    PRIMARY KEY (student, name));
CREATE TABLE analytics (id INTEGER PRIMARY KEY, student INTEGER NOT NULL, record TEXT NOT NULL,
    time INTEGER NOT NULL);
)",
};
