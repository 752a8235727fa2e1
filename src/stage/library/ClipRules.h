#pragma once

namespace pugi {
class xml_document;
}

namespace stage {

// Refuses a document that is more than a drawing, or that would take for ever to draw, and takes out what
// editors write beside the drawing. Throws std::runtime_error.
void applyClipRules(pugi::xml_document& document);

}  // namespace stage
