#pragma once

namespace stage {

// What a shape is made of. Of two shapes that touch, the mean
// elasticity counts, held to 0 to 1, and the root of the product of their frictions; the static one while
// they hardly slide.
struct Material {
  // So many square pixels of density 1 have a mass of 1.
  static constexpr double AREA_UNIT = 1000;

  double elasticity = 0;
  double dynamicFriction = 1;
  double staticFriction = 2;
  double density = 1;
  double rollingFriction = 0.01;

  static constexpr Material wood() { return {0.4, 0.2, 0.38, 0.7, 0.005}; }
  static constexpr Material steel() { return {0.2, 0.57, 0.74, 7.8, 0.001}; }
  static constexpr Material glass() { return {0.4, 0.4, 0.94, 2.6, 0.002}; }
};

// What fills a shape that others can sink into: it lifts them by its density and slows them by its viscosity.
struct Fluid {
  double density = 1;
  double viscosity = 1;
};

}  // namespace stage
