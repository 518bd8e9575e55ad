/** Measures of the cars, in metres from the middle of the car and from the ground. */
export interface Body {
  /**
   * The full width. The drawing code halves it, as the car's middle lies at 0.
   */
  width: number;
  /** Side outline below the windows, front first, with the radius of each corner. */
  shell: readonly (readonly [x: number, y: number, radius: number])[];
  /**
   * The numbers of `foot` and `roof` go from back to front, against the order of `shell`, `posts`
   * and `doors`.
   */
  cabin: {
    /** Where the windows begin and where the roof is. */
    belt: number;
    /**
     * Height above the ground, not above `belt`: the city car's cabin is 1.52 - 1 = 0.52 high.
     */
    top: number;
    /** The cabin from back to front, at its foot and at its roof. */
    foot: readonly [rear: number, front: number];
    /**
     * Shorter than the foot, and the difference is the slope of the front and rear windows.
     */
    roof: readonly [rear: number, front: number];
    /** Posts between the side windows, front to back. */
    posts: readonly number[];
  };
  /** Lines between the doors. */
  doors: readonly number[];
  /**
   * Where the middles of the wheels are along the car, rear first. The shadow in `drawBody` takes
   * its length from the front one alone.
   */
  wheels: readonly [rear: number, front: number];
  /**
   * The radius, which is also the height of the wheel's middle, so that the tyre just touches the
   * ground.
   */
  wheel: number;
  /** Heights of the lamps. */
  lamps: readonly [front: number, rear: number];
  /** An open bed behind the cabin. */
  bed?: true;
}

/**
 * Front is positive: this car reaches from 1.83 to -1.82 and is 3.65 long. In every shell the
 * third and fourth corners must stay the nose and the rear end of the bonnet, because `frontFace`
 * takes them by their position.
 */
const city: Body = {
  width: 1.66,
  shell: [
    [1.8, 0.28, 0.1],
    [1.83, 0.66, 0.14],
    [1.68, 0.88, 0.12],
    [1.05, 1.04, 0.08],
    [-1.62, 1.08, 0.12],
    [-1.82, 0.84, 0.12],
    [-1.8, 0.28, 0.1],
  ],
  cabin: { belt: 1, top: 1.52, foot: [-1.74, 1.18], roof: [-1.42, 0.42], posts: [0.1, -0.85] },
  doors: [0.98, 0.1, -0.82],
  wheels: [-1.18, 1.2],
  wheel: 0.3,
  lamps: [0.76, 0.9],
};

/**
 * The second door line and the first post are both at 0.02, so the seam runs on from the post
 * above it. The other bodies do the same, except the coupe.
 */
const hatchback: Body = {
  width: 1.74,
  shell: [
    [1.94, 0.27, 0.1],
    [1.98, 0.64, 0.14],
    [1.8, 0.86, 0.12],
    [0.98, 1.02, 0.08],
    [-1.72, 1.08, 0.14],
    [-1.96, 0.82, 0.14],
    [-1.92, 0.28, 0.1],
  ],
  cabin: { belt: 0.99, top: 1.5, foot: [-1.84, 1.2], roof: [-1.36, 0.32], posts: [0.02, -0.95] },
  doors: [0.95, 0.02, -0.86],
  wheels: [-1.26, 1.27],
  wheel: 0.32,
  lamps: [0.74, 0.92],
};

/**
 * The shell goes on to -2.24 while the cabin's foot ends at -1.74: that half metre is the boot
 * lid.
 */
const sedan: Body = {
  width: 1.8,
  shell: [
    [2.2, 0.26, 0.1],
    [2.25, 0.6, 0.14],
    [2.05, 0.82, 0.14],
    [1.0, 0.97, 0.08],
    [-1.9, 1.04, 0.14],
    [-2.2, 0.96, 0.12],
    [-2.24, 0.7, 0.12],
    [-2.18, 0.28, 0.1],
  ],
  cabin: { belt: 0.95, top: 1.46, foot: [-1.74, 1.14], roof: [-0.92, 0.2], posts: [-0.08, -1.05] },
  doors: [0.88, -0.08, -1.0],
  wheels: [-1.34, 1.36],
  wheel: 0.33,
  lamps: [0.72, 0.86],
};

/**
 * Its height comes from several numbers that belong together: the shell begins at 0.36, the wheels
 * are larger and the belt is at 1.12.
 */
const suv: Body = {
  width: 1.88,
  shell: [
    [2.12, 0.36, 0.1],
    [2.18, 0.86, 0.14],
    [2.0, 1.04, 0.14],
    [1.05, 1.16, 0.08],
    [-2.0, 1.22, 0.14],
    [-2.18, 0.98, 0.14],
    [-2.14, 0.38, 0.1],
  ],
  cabin: { belt: 1.12, top: 1.7, foot: [-2.04, 1.22], roof: [-1.72, 0.42], posts: [0, -0.98] },
  doors: [0.95, 0, -0.92],
  wheels: [-1.34, 1.36],
  wheel: 0.39,
  lamps: [0.92, 1.06],
};

/**
 * Three posts make four side windows, but three door lines give two handles, as the first line
 * gets none.
 */
const mpv: Body = {
  width: 1.76,
  shell: [
    [2.14, 0.29, 0.1],
    [2.2, 0.7, 0.14],
    [2.02, 0.92, 0.14],
    [1.36, 1.06, 0.08],
    [-2.04, 1.1, 0.14],
    [-2.2, 0.9, 0.12],
    [-2.18, 0.3, 0.1],
  ],
  cabin: { belt: 1.02, top: 1.68, foot: [-2.1, 1.5], roof: [-1.86, 0.6], posts: [0.3, -0.68, -1.42] },
  doors: [1.12, 0.3, -0.66],
  wheels: [-1.4, 1.4],
  wheel: 0.32,
  lamps: [0.8, 1.0],
};

/**
 * `closeness` in `car.ts` knows this body by its name and shows it smaller from the front and rear
 * than the other cars.
 */
const van: Body = {
  width: 1.86,
  shell: [
    [2.36, 0.34, 0.1],
    [2.42, 0.78, 0.14],
    [2.3, 0.98, 0.14],
    [1.85, 1.18, 0.1],
    [-2.34, 1.24, 0.12],
    [-2.42, 0.9, 0.12],
    [-2.4, 0.34, 0.1],
  ],
  cabin: { belt: 1.12, top: 1.98, foot: [-2.38, 2.06], roof: [-2.28, 1.22], posts: [0.82, -0.6, -1.6] },
  doors: [1.7, 0.82, -0.56],
  wheels: [-1.5, 1.56],
  wheel: 0.34,
  lamps: [0.86, 1.02],
};

/**
 * The cabin ends at -0.84, far ahead of the tail at -2.6. `bed` fills the space between, so the
 * rear number of `foot` is also where the bed begins.
 */
const pickup: Body = {
  width: 1.9,
  shell: [
    [2.5, 0.42, 0.1],
    [2.56, 0.92, 0.14],
    [2.4, 1.1, 0.14],
    [1.4, 1.18, 0.08],
    [-2.56, 1.18, 0.06],
    [-2.6, 0.9, 0.08],
    [-2.56, 0.46, 0.08],
  ],
  cabin: { belt: 1.13, top: 1.76, foot: [-0.84, 1.54], roof: [-0.66, 0.74], posts: [0.32] },
  doors: [1.26, 0.32, -0.62],
  wheels: [-1.62, 1.62],
  wheel: 0.4,
  lamps: [0.96, 0.9],
  bed: true,
};

/**
 * One post and two door lines: two side windows and a single handle on each side.
 */
const coupe: Body = {
  width: 1.86,
  shell: [
    [2.14, 0.22, 0.1],
    [2.2, 0.52, 0.14],
    [1.96, 0.74, 0.14],
    [0.8, 0.9, 0.08],
    [-1.8, 0.98, 0.14],
    [-2.14, 0.92, 0.1],
    [-2.2, 0.66, 0.12],
    [-2.14, 0.26, 0.1],
  ],
  cabin: { belt: 0.87, top: 1.28, foot: [-1.9, 0.98], roof: [-0.72, 0], posts: [-0.72] },
  doors: [0.7, -0.66],
  wheels: [-1.3, 1.36],
  wheel: 0.35,
  lamps: [0.64, 0.82],
};

/**
 * `satisfies` checks the measures but keeps the names, from which `CarBody` is made. A body added
 * here can be drawn by `car` at once.
 */
export const bodies = { city, hatchback, sedan, suv, mpv, van, pickup, coupe } as const satisfies Record<
  string,
  Body
>;
