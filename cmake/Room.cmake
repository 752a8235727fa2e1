# A room is one folder below src/ and one static library, called by the folder's last name. Its code is included by its
# path below src/; that path resolves only in rooms that list it after USES, so that a room cannot reach one that comes
# after it.
#
# A main.cpp is the program on top of the library, and no part of it.
#
#   room(mvc USES stage LIBRARIES PkgConfig::SDL2)
#   room(common/widgets USES records)
#   module(books USES pages)  a room above the frame that main and the tests know
#   room_tests(mvc USES mvc)  every tests/mvc/**.cpp, in one test program

# A source for every program that runs under the sanitizers.
set(SANITIZERS $<$<CONFIG:Check>:${CMAKE_SOURCE_DIR}/cmake/Sanitizers.cpp>)

# The standard headers, precompiled; or, behind a compiler cache, which cannot share precompiled ones, included as they are.
function(standard_headers target)
  set(headers ${CMAKE_SOURCE_DIR}/cmake/Standard.h ${ARGN})
  if(NOT CMAKE_CXX_COMPILER_LAUNCHER)
    target_precompile_headers(${target} PRIVATE ${headers})
    return()
  endif()
  foreach(header ${headers})
    string(REGEX REPLACE "[<>]" "" header ${header})
    target_compile_options(${target} PRIVATE "$<$<COMPILE_LANGUAGE:CXX>:SHELL:-include \"${header}\">")
  endforeach()
endfunction()

# The tests' own code need not be quick or checked for undefined behaviour; without that it builds in half the time.
function(fast_to_build target)
  target_compile_options(${target} PRIVATE $<$<CONFIG:Check>:-O0 -fno-sanitize=undefined>)
endfunction()

function(room folder)
  cmake_parse_arguments(ROOM "" "" "USES;LIBRARIES" ${ARGN})
  cmake_path(GET folder FILENAME name)
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/src/${folder}/*.cpp)
  list(REMOVE_ITEM sources ${CMAKE_SOURCE_DIR}/src/${folder}/main.cpp)
  add_library(${name} STATIC ${sources})
  set_target_properties(${name} PROPERTIES LINKER_LANGUAGE CXX)
  open_door(${name} ${folder})
  target_link_libraries(${name} PUBLIC ${ROOM_USES} PRIVATE ${ROOM_LIBRARIES})
  standard_headers(${name})
endfunction()

# The one way to a room's headers: a folder that holds nothing but a link to the room.
function(open_door name folder)
  set(door ${CMAKE_BINARY_DIR}/rooms/${name})
  cmake_path(GET folder PARENT_PATH parent)
  file(REMOVE_RECURSE ${door})
  file(MAKE_DIRECTORY ${door}/${parent})
  file(CREATE_LINK ${CMAKE_SOURCE_DIR}/src/${folder} ${door}/${folder} SYMBOLIC)
  target_include_directories(${name} PUBLIC ${door})
endfunction()

# A room above the frame, known to main and tested by tests/<name>, if there is such a folder.
function(module name)
  room(${name} USES frame ${ARGN})
  set_property(GLOBAL APPEND PROPERTY MODULES ${name})
endfunction()

function(room_tests name)
  cmake_parse_arguments(TESTS "" "" "USES;LIBRARIES" ${ARGN})
  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/${name}/*.cpp)
  add_executable(${name}_tests ${sources} ${SANITIZERS})
  target_include_directories(${name}_tests PRIVATE ${CMAKE_SOURCE_DIR}/tests)
  target_link_libraries(${name}_tests PRIVATE ${TESTS_USES} ${TESTS_LIBRARIES} GTest::gmock_main)
  standard_headers(${name}_tests <gmock/gmock.h> <gtest/gtest.h>)
  fast_to_build(${name}_tests)
  add_dependencies(${name}_tests data)

  # A dozen tests or so are a part; parts run side by side.
  set(all)
  foreach(source ${sources})
    file(STRINGS ${source} tests REGEX "^TEST")
    list(APPEND all ${tests})
  endforeach()
  list(LENGTH all count)
  math(EXPR last "${count} / 12")
  math(EXPR parts "${last} + 1")
  foreach(part RANGE ${last})
    add_test(NAME ${name}_${part} COMMAND ${name}_tests WORKING_DIRECTORY ${CMAKE_SOURCE_DIR})
    set_tests_properties(${name}_${part} PROPERTIES
      ENVIRONMENT "GTEST_TOTAL_SHARDS=${parts};GTEST_SHARD_INDEX=${part}")
  endforeach()
endfunction()
