/*
 * Holds the measured shapes of four dragon builds as plain data, without any drawing code. Shapes
 * are strings of points, x before y, with commas between the points. Y grows downwards and the
 * feet stand near 0, so heights are negative; the tail runs towards negative x and the belly lies
 * on the positive side. Trunk, neck, tail and limbs overlap, which lets them be separate pieces
 * and still look like one body.
 */
import type { Build } from './joints.ts';
import type { Line } from './outline.ts';

/**
 * Near and far tell the two limbs of a pair apart. A body may leave out any of them, as the
 * serpent does with both legs, so code that reads limbs must expect gaps.
 */
export type Limb = 'legNear' | 'legFar' | 'armNear' | 'armFar';

/** A dragon's trunk and limbs at standard proportions, in the coordinates of its joints. */
export interface Body {
  /**
   * A list of corner points around the body, without repeating the first at the end. Some limb
   * outlines break over two lines, so whoever reads a Line must accept any white space after a
   * comma.
   */
  trunk: Line;
  /** The line from tail to neck that carries crest and markings. */
  back: Line;
  /** The light patch in front, and the lines on it. */
  belly: Line;
  /**
   * May be empty, as for the quadruped and the serpent, whose bellies carry no lines.
   */
  plates: Line[];
  /** Middle lines "x y halfWidth". */
  neck: Line;
  /**
   * Runs from the root to the tip, and the third number is half the thickness there: the
   * wyrmling's goes 26, 17, 13, 10, 6. The first point lies inside the trunk, so the joint is
   * covered. The neck works the same way, from the chest up to the head.
   */
  tail: Line;
  /** Where the belly's colour begins on the neck: 0 in the middle, 1 at the edge. */
  throat: number;
  /** From the head's joint to the middle of the skull. */
  skull: readonly [x: number, y: number];
  /** `fade` is the way on which a near limb grows out of the body. */
  limbs: Partial<Record<Limb, { outline: Line; claws?: Line; fade?: Line }>>;
}

/**
 * The upright build has no entry, so callers must rule it out before they look up a body. Belly
 * patches reach past the trunk on purpose of overlap: the wyrmling's extends to x 90 while its
 * trunk ends at 58, so drawn uncut it would stick out by 32. Near limbs have a fade and far ones
 * have none. A new body must keep its feet near y 0 to stand on the same ground as these.
 */
export const BODIES: Record<Exclude<Build, 'upright'>, Body> = {
  wyrmling: {
    trunk: '-10 -146, -32 -124, -50 -92, -60 -56, -48 -22, -8 -11, 36 -15, 58 -42, 57 -80, 44 -116, 30 -146',
    back: '-60 -56, -50 -92, -32 -124',
    belly: '14 -150, 5 -112, 3 -70, 8 -34, 22 0, 90 0, 90 -150',
    plates: ['4 -100, 30 -93, 64 -101', '1 -73, 30 -64, 66 -73', '4 -46, 30 -37, 66 -45'],
    neck: '12 -120 27, 12 -138 23, 18 -158 21',
    tail: '-24 -38 26, -58 -30 17, -94 -19 13, -124 -32 10, -138 -64 6',
    throat: 0.22,
    skull: [6, -54],
    limbs: {
      legNear: {
        outline: '-44 -66, -14 -66, 6 -44, 8 -24, 22 -14, 26 -2, 10 4, -24 4, -38 -4, -52 -34',
        claws: '0 3, 12 3, 22 1',
        fade: '-34 -60, -24 -48',
      },
      legFar: { outline: '26 -42, 52 -38, 57 -18, 69 -12, 71 -2, 56 2, 34 1, 28 -10', claws: '56 1, 66 0' },
      armNear: {
        outline: '-16 -124, 4 -118, 13 -99, 29 -87, 31 -75, 19 -70, 2 -77, -15 -94, -25 -110',
        fade: '-11 -114, -4 -104',
      },
      armFar: { outline: '38 -114, 56 -106, 68 -90, 79 -83, 77 -72, 62 -71, 46 -86' },
    },
  },
  biped: {
    trunk: '16 -158, -10 -142, -42 -118, -60 -90, -50 -62, -24 -46, 8 -44, 40 -62, 56 -94, 58 -126, 50 -156',
    back: '-66 -96, -42 -118, -10 -142',
    belly: '36 -160, 30 -126, 20 -90, 0 -60, -30 -30, 90 -30, 90 -160',
    plates: ['28 -122, 44 -112, 70 -116', '18 -92, 36 -80, 70 -84', '2 -66, 16 -52, 50 -50'],
    neck: '22 -128 28, 34 -146 25, 44 -172 23',
    tail: '-26 -84 31, -64 -84 22, -100 -73 16, -132 -76 11, -152 -102 5',
    throat: 0.22,
    skull: [10, -50],
    limbs: {
      legNear: {
        outline: `-48 -92, -18 -106, 14 -90, 20 -62, 6 -42, 0 -30, 10 -18, 30 -12, 35 -2, 20 4, -14 4, -25 -6,
          -20 -26, -26 -46, -48 -66`,
        claws: '8 3, 20 3, 31 1',
        fade: '-34 -90, -24 -76',
      },
      legFar: {
        outline: '8 -86, 40 -82, 48 -60, 38 -40, 34 -28, 42 -18, 60 -13, 64 -4, 50 1, 22 1, 12 -8, 16 -26, 10 -46',
        claws: '46 0, 58 -1',
      },
      armNear: {
        outline: '6 -126, 26 -126, 38 -108, 54 -104, 60 -92, 48 -85, 28 -90, 10 -104',
        fade: '12 -118, 21 -109',
      },
      armFar: { outline: '44 -126, 64 -118, 76 -106, 88 -104, 88 -92, 72 -90, 52 -102' },
    },
  },
  quadruped: {
    trunk: '30 -124, 2 -118, -34 -116, -64 -100, -74 -70, -62 -42, -22 -28, 22 -30, 54 -44, 66 -76, 58 -112',
    back: '-74 -82, -62 -102, -34 -116, 2 -118, 18 -121',
    belly: '52 -130, 50 -92, 48 -62, 20 -46, -30 -42, -70 -46, -70 -10, 96 -10, 96 -124',
    plates: [],
    neck: '26 -84 34, 39 -108 29, 48 -134 25',
    tail: '-34 -80 30, -74 -84 19, -104 -74 14, -130 -80 10, -142 -110 5',
    throat: 0.6,
    skull: [14, -48],
    limbs: {
      legNear: {
        outline: `-76 -84, -48 -98, -22 -82, -17 -54, -23 -34, -19 -18, -10 -10, -9 2, -22 4, -56 4, -66 -4,
          -64 -24, -73 -50`,
        claws: '-38 3, -26 3, -15 1',
        fade: '-60 -80, -50 -66',
      },
      legFar: {
        outline: '-30 -62, 2 -64, 12 -38, 10 -20, 18 -11, 18 -2, 6 1, -14 0, -22 -8, -22 -30',
        claws: '2 0, 13 -1',
      },
      armNear: {
        outline: '8 -86, 34 -94, 51 -76, 51 -48, 48 -26, 57 -14, 58 0, 46 4, 20 4, 11 -4, 14 -26, 8 -54',
        claws: '31 3, 43 3, 54 1',
        fade: '18 -78, 25 -62',
      },
      armFar: {
        outline: '46 -68, 68 -72, 77 -46, 76 -24, 86 -13, 86 -3, 72 0, 50 0, 45 -10, 48 -30',
        claws: '68 0, 80 -1',
      },
    },
  },
  serpent: {
    trunk: '-45 -48, -11 -53, 12 -58, 14 -61, 1 -77, 13 -114, 51 -107, 74 -63, 44 -10, -5 -1, -43 -2, -65 -24',
    back: '-30 -50, 0 -54',
    belly: '24 10, 34 -18, 47 -44, 44 -64, 30 -84, 20 -120, 110 -120, 110 10',
    plates: [],
    neck: '40 -74 29, 22 -98 28, 4 -124 25, 4 -146 23, 14 -170 21',
    tail: '-14 -26 25, -58 -24 21, -92 -22 16, -122 -36 11, -132 -72 5',
    throat: 0.22,
    skull: [10, -52],
    limbs: {
      armNear: { outline: '-2 -122, 16 -118, 26 -102, 42 -94, 46 -82, 34 -77, 16 -83, 0 -98', fade: '3 -113, 11 -103' },
      armFar: { outline: '34 -120, 52 -114, 64 -99, 77 -93, 76 -81, 60 -80, 44 -94' },
    },
  },
};
