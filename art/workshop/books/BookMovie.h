#pragma once

#include <string>

#include "workshop/books/Book.h"
#include "workshop/books/Kit.h"

namespace workshop {

// The pages of a book as one clip, a frame a page. Throws when something on a page cannot be drawn.
std::string pageMovie(const Book& book, const Kit& kit);
// Its front cover, for the tile on the shelf.
std::string coverPicture(const Book& book, const Kit& kit);

}  // namespace workshop
