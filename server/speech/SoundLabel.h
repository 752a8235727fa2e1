#pragma once

#include <string>

struct cst_features_struct;
struct cst_item_struct;

// What the speaker's model asks about a sound before it is spoken: its neighbours, and its place in syllable,
// word, phrase and sentence. The sound is one of flite's, whose language needs the features added once.
std::string soundLabel(const cst_item_struct* sound);
void addLabelFeatures(cst_features_struct* features);

bool isPause(const std::string& label);
bool isVowel(const std::string& label);
bool isStressed(const std::string& label);

// Marks a phrase that asks for yes or no. The model has never heard one.
constexpr const char* RISING_TONE = "H-H%";
