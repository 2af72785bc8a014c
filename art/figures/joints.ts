// Joint positions of each build in the resting figure. Its base is at (0, 0), it faces right, and y points down. A bone
// is only a joint: a point to rotate about, without a direction.

/** The proportion that scales the distance from the parent to a joint. */
export type Stretch = 'legs' | 'body' | 'neck' | 'tail' | 'head';

/**
 * One joint of a build. The position belongs to the resting figure as a whole and is not an offset
 * from the parent: tail2 of the wyrmling stands at -90 -21 and its parent at -46 -34, so the bone
 * between them runs 44 to the left and 13 down.
 */
interface Joint {
  /**
   * Either "root", which has no entry of its own, or the name of another joint in the same build.
   */
  parent: string;
  x: number;
  /**
   * Negative above the ground, since y points down.
   */
  y: number;
  /**
   * Scales the way from the parent, not the position itself. For the wyrmling's head that way is 6
   * right and 24 up from the neck.
   */
  stretch: Stretch;
}

/**
 * Reads lines of the form "parent x y stretch". The result is keyed by plain strings, so the
 * compiler does not demand the same joints of each build: the serpent has no legs.
 */
const joints = (lines: Record<string, string>): Record<string, Joint> =>
  Object.fromEntries(
    Object.entries(lines).map(([name, line]) => {
      // Exactly one space must separate the words, as a second one would shift the fields. "body 8
      // -126 body" gives the parent body, x 8, y -126 and the stretch body.
      const [parent = 'root', x, y, stretch] = line.split(' ');
      // A missing or misspelt number becomes NaN without an error, and the cast accepts any fourth
      // word, so new lines need care here.
      return [name, { parent, x: Number(x), y: Number(y), stretch: stretch as Stretch }];
    }),
  );

/** effectPos1 to 5 are the attachment points for effects: head, claw, tail, foot, body. */
export const JOINTS = {
  wyrmling: joints({
    body: 'root 0 -34 legs',
    neck: 'body 8 -126 body',
    head: 'neck 14 -150 neck',
    armNear: 'body -12 -114 body',
    armFar: 'body 44 -106 body',
    legNear: 'root -22 -46 legs',
    legFar: 'root 42 -34 legs',
    wingNear: 'body -28 -120 body',
    wingFar: 'body 6 -130 body',
    tail1: 'body -46 -34 body',
    tail2: 'tail1 -90 -21 tail',
    tail3: 'tail2 -122 -30 tail',
    effectPos1: 'head 22 -204 head',
    effectPos2: 'armNear 26 -78 body',
    effectPos3: 'tail3 -138 -64 tail',
    effectPos4: 'root 0 0 legs',
    effectPos5: 'body 4 -80 body',
  }),
  biped: joints({
    body: 'root -14 -80 legs',
    neck: 'body 30 -136 body',
    head: 'neck 42 -166 neck',
    armNear: 'body 18 -116 body',
    armFar: 'body 50 -116 body',
    legNear: 'root -18 -80 legs',
    legFar: 'root 22 -72 legs',
    wingNear: 'body -14 -130 body',
    wingFar: 'body 16 -142 body',
    tail1: 'body -52 -88 body',
    tail2: 'tail1 -94 -74 tail',
    tail3: 'tail2 -128 -74 tail',
    effectPos1: 'head 52 -216 head',
    effectPos2: 'armNear 54 -96 body',
    effectPos3: 'tail3 -152 -102 tail',
    effectPos4: 'root 0 0 legs',
    effectPos5: 'body 4 -96 body',
  }),
  quadruped: joints({
    body: 'root -6 -60 legs',
    neck: 'body 36 -96 body',
    head: 'neck 48 -126 neck',
    armNear: 'root 26 -70 legs',
    armFar: 'root 54 -62 legs',
    legNear: 'root -44 -66 legs',
    legFar: 'root -12 -58 legs',
    wingNear: 'body -6 -106 body',
    wingFar: 'body 16 -112 body',
    tail1: 'body -62 -82 body',
    tail2: 'tail1 -102 -72 tail',
    tail3: 'tail2 -130 -78 tail',
    effectPos1: 'head 62 -174 head',
    effectPos2: 'armNear 44 -4 legs',
    effectPos3: 'tail3 -142 -110 tail',
    effectPos4: 'root 0 0 legs',
    effectPos5: 'body -4 -78 body',
  }),
  serpent: joints({
    body: 'root 0 -26 legs',
    neck: 'body 20 -92 body',
    head: 'neck 12 -158 neck',
    armNear: 'neck 10 -112 neck',
    armFar: 'neck 42 -110 neck',
    wingNear: 'neck -18 -128 neck',
    wingFar: 'neck 8 -134 neck',
    tail1: 'body -40 -24 body',
    tail2: 'tail1 -88 -22 tail',
    tail3: 'tail2 -120 -34 tail',
    effectPos1: 'head 22 -210 head',
    effectPos2: 'armNear 42 -84 neck',
    effectPos3: 'tail3 -132 -72 tail',
    effectPos4: 'root 0 0 legs',
    effectPos5: 'body 24 -70 body',
  }),
  /** People and upright monsters. wingFar is a cape, tail1 the hair. */
  upright: joints({
    body: 'root 0 -56 legs',
    neck: 'body 2 -112 body',
    head: 'neck 3 -122 neck',
    armNear: 'body -20 -108 body',
    armFar: 'body 22 -106 body',
    legNear: 'root -12 -52 legs',
    legFar: 'root 14 -50 legs',
    wingNear: 'body -18 -110 body',
    wingFar: 'body 0 -110 body',
    tail1: 'head -38 -166 head',
    tail2: 'tail1 -52 -130 tail',
    tail3: 'tail2 -54 -100 tail',
    effectPos1: 'head 11 -168 head',
    effectPos2: 'armFar 64 -77 body',
    effectPos3: 'body -40 -50 body',
    effectPos4: 'root 0 0 legs',
    effectPos5: 'body 2 -86 body',
  }),
};

/**
 * Follows the keys of JOINTS, so a new build extends the type by itself.
 */
export type Build = keyof typeof JOINTS;
