// Motions of figures. A key is a complete pose: bones that it doesn't name are at rest.
import type { SkeletonKey, SkeletonMotion } from '../../src/engine/formats.ts';
import type { Build } from './joints.ts';

/**
 * A pose maps bone names to shifts, turns and scales. Poses are put together by spreading, which
 * merges whole bones and not their fields: if a bone is named twice, the later entry replaces the
 * earlier one. That is why a turn and a squash of the body are written inside one `body` entry, as
 * in `body: { turn: -12, ...squash(-0.04) }`.
 */
type Pose = SkeletonKey['bones'];

/**
 * Values for `show` map a slot, eyes or mouth, to the name of a drawn part, so these names must
 * match the part keys that figures use. In `wait` this one is set at 2 and ended by the empty
 * `show` at 2.13, which makes a blink of 0.13 seconds.
 */
const blink = { eyes: 'eyesShut' };
/**
 * Names the mouth only. In `strike` it is set at 0.32 and the hit pose comes at 0.47, so the mouth
 * is open before the blow lands.
 */
const roar = { mouth: 'mouthOpen' };
/**
 * Set at time 0 in `damage` and `fall`, while the pose is still at rest, so the face reacts before
 * the body does.
 */
const hurt = { eyes: 'eyesHurt', mouth: 'mouthHurt' };
/**
 * Follows `hurt` in `fall` at 0.46: the eyes close and the mouth is named again to stay as it was.
 * No later key of `fall` has a `show`, so nothing there opens the eyes again.
 */
const faint = { eyes: 'eyesShut', mouth: 'mouthHurt' };
/**
 * The face for the leap in `entrance`; the key at 0.46, just after touching down, ends it.
 */
const joy = { eyes: 'eyesShut', mouth: 'mouthOpen' };

/**
 * The far wing turns by nine tenths of the near one, so the pair doesn't move as one flat shape:
 * 30 gives 30 and 27. A positive and a negative turn in neighbouring keys make one beat.
 */
const wings = (turn: number): Pose => ({ wingNear: { turn }, wingFar: { turn: turn * 0.9 } });
/**
 * Missing values copy the one before them, because a default can refer to an earlier parameter.
 * `tail(8)` turns the three pieces by 8, 8, 8, and `tail(-8, -12)` gives -8, -12, -12. An explicit
 * 0 counts as a value: `tail(0, 8, 10)` keeps the first piece straight.
 */
const tail = (a: number, b = a, c = b): Pose => ({ tail1: { turn: a }, tail2: { turn: b }, tail3: { turn: c } });
/**
 * With one argument both arms turn alike. Motions shared by several builds multiply the turns by
 * `free`, so `arms(-70 * free)` gives -70 for free arms and no turn for front legs.
 */
const arms = (near: number, far = near): Pose => ({ armNear: { turn: near }, armFar: { turn: far } });
/**
 * Both turns are required, since legs mostly work against each other: a step such as `legs(24,
 * -26)` is followed by its counterpart `legs(-24, 24)`.
 */
const legs = (near: number, far: number): Pose => ({ legNear: { turn: near }, legFar: { turn: far } });
/**
 * A positive `k` makes a part wider and lower, a negative one narrower and taller: 0.1 gives sx
 * 1.1 and sy 0.87, -0.04 gives 0.96 and 1.052. The height changes 1.3 times as much as the width.
 * `k` has to stay below about 0.77, where sy would reach 0; the poses here go up to 0.11. The
 * result holds scales only, so it can be spread beside a turn or a shift of the same bone.
 */
const squash = (k: number) => ({ sx: 1 + k, sy: 1 - k * 1.3 });

/** Breathing with one blink. `free` is 0 if the arms are front legs, which must not move. */
const wait = (free: number): SkeletonMotion => ({
  duration: 2.4,
  loop: true,
  keys: [
    { time: 0, bones: {} },
    {
      time: 1.1,
      ease: 'soft',
      bones: {
        body: squash(0.026),
        head: { y: 2, turn: 2 },
        ...arms(5 * free, -4 * free),
        ...wings(-9),
        ...tail(4, 7, 10),
      },
    },
    { time: 2, ease: 'soft', show: blink, bones: { body: squash(-0.004), ...wings(2) } },
    { time: 2.13, show: {}, bones: {} },
    { time: 2.4, bones: {} },
  ],
});

/**
 * A quick jerk back followed by a slower recovery. The strongest pose comes after 0.09 seconds; at
 * 0.26 head, wings and body scale have swung past their rest values to the other side, which makes
 * the recoil look springy. The root only eases from -20 to -15 and then to 0. The tail isn't named
 * at 0.26, so it is back at rest earlier than the other bones. First and last pose are both the
 * rest pose, so the motion joins on to others that start or end there. It has no `loop`.
 */
const damage = (free: number): SkeletonMotion => ({
  duration: 0.5,
  keys: [
    { time: 0, show: hurt, bones: {} },
    {
      time: 0.09,
      ease: 'out',
      bones: {
        root: { x: -20 },
        body: { turn: -12, ...squash(-0.04) },
        head: { turn: -14, x: -5 },
        ...arms(-38 * free),
        ...wings(24),
        ...tail(12, 14, 16),
      },
    },
    {
      time: 0.26,
      ease: 'soft',
      bones: {
        root: { x: -15 },
        body: { turn: -7, ...squash(0.04) },
        head: { turn: 8, y: 4 },
        ...arms(-16 * free),
        ...wings(-8),
      },
    },
    { time: 0.5, ease: 'soft', show: {}, bones: {} },
  ],
});

/** Two steps: a and b are the poses with a foot down, `up` is between them. */
const walk = (duration: number, a: Pose, b: Pose, up: Pose): SkeletonMotion => ({
  duration,
  loop: true,
  keys: [
    { time: 0, bones: a },
    { time: duration / 4, ease: 'out', bones: up },
    { time: duration / 2, ease: 'in', bones: b },
    { time: duration * 0.75, ease: 'out', bones: up },
    { time: duration, ease: 'in', bones: a },
  ],
});

/** Draw back, strike, hold briefly, return. Fights expect the hit after half a second. */
const strike = (back: Pose, hit: Pose, hold: Pose): SkeletonMotion => ({
  duration: 0.9,
  keys: [
    { time: 0, bones: {} },
    { time: 0.32, ease: 'soft', show: roar, bones: back },
    { time: 0.47, ease: 'in', bones: hit },
    { time: 0.64, ease: 'out', bones: hold },
    { time: 0.9, ease: 'soft', show: {}, bones: {} },
  ],
});

/** Thrown back, sway, sink to the ground with a small bounce; the last pose stays. */
const fall = (thrown: Pose, sway: Pose, down: Pose, bounce: Pose): SkeletonMotion => ({
  duration: 1.1,
  keys: [
    { time: 0, show: hurt, bones: {} },
    { time: 0.14, ease: 'out', bones: thrown },
    { time: 0.46, ease: 'soft', show: faint, bones: sway },
    { time: 0.8, ease: 'in', bones: down },
    { time: 0.92, ease: 'out', bones: bounce },
    { time: 1.1, ease: 'in', bones: down },
  ],
});

/**
 * The first pose of `fall`, shared by the builds. Where arms need other turns, a build spreads
 * this and then names them again: 'quadruped' uses `arms(-14, -10)` because its arms are front
 * legs, and 'upright' gives `armFar` a turn of -16. The override has to come after `...reel`, or
 * the -50 from here would win. Several motions hold this same object, so build a new pose from it
 * instead of changing it.
 */
const reel = { root: { x: -12 }, body: { turn: -13 }, head: { turn: -16 }, ...arms(-50), ...wings(24), ...tail(8) };

// ---- all dragons ------------------------------------------------------------------------------------------

/** Leaps in from above, lands hard, rises and greets its keeper. */
const entrance = (free: number): SkeletonMotion => ({
  duration: 1.9,
  keys: [
    {
      time: 0,
      show: joy,
      bones: { root: { x: -90, y: -260, turn: -10 }, ...arms(-70 * free), ...wings(30), ...tail(-14, -16, -18) },
    },
    {
      time: 0.36,
      ease: 'in',
      bones: { root: { y: 0 }, body: squash(0.02), ...arms(-50 * free), ...wings(34), ...tail(-20) },
    },
    {
      time: 0.46,
      ease: 'out',
      show: {},
      bones: { body: squash(0.1), head: { y: 16, turn: 6 }, ...arms(20 * free), ...wings(-30), ...tail(12) },
    },
    {
      time: 0.72,
      ease: 'soft',
      bones: { root: { y: -18 }, body: squash(-0.06), head: { turn: -4 }, ...wings(10), ...tail(-4) },
    },
    {
      time: 0.88,
      ease: 'in',
      show: roar,
      bones: { body: squash(0.04), head: { turn: -10 }, ...arms(-40 * free), ...wings(30), ...tail(10, 12, 14) },
    },
    {
      time: 1.45,
      ease: 'out',
      bones: { body: squash(-0.02), head: { turn: -14, x: 4 }, ...arms(-60 * free), ...wings(22), ...tail(14, 18, 22) },
    },
    { time: 1.9, ease: 'soft', show: {}, bones: {} },
  ],
});

/** Lunges and snaps. */
const bite: SkeletonMotion = {
  duration: 0.8,
  keys: [
    { time: 0, bones: {} },
    {
      time: 0.22,
      ease: 'soft',
      show: roar,
      bones: { root: { x: -24 }, neck: { turn: -14 }, head: { turn: -10 }, ...wings(16), ...tail(8) },
    },
    {
      time: 0.34,
      ease: 'in',
      bones: {
        root: { x: 60, y: -6 },
        neck: { turn: 14, x: 6 },
        head: { turn: 4, x: 14 },
        ...wings(-24),
        ...tail(-10),
      },
    },
    {
      time: 0.4,
      show: {},
      bones: { root: { x: 66 }, neck: { turn: 16, x: 6 }, head: { turn: 10, x: 12 }, ...wings(-20), ...tail(-12) },
    },
    {
      time: 0.54,
      ease: 'soft',
      bones: { root: { x: 62 }, neck: { turn: 8 }, head: { turn: -12, x: 6 }, ...wings(-10) },
    },
    { time: 0.8, ease: 'soft', bones: {} },
  ],
};

/** Whirls around, so that the tail hits first. */
const sweep: SkeletonMotion = {
  duration: 0.9,
  keys: [
    { time: 0, bones: {} },
    {
      time: 0.2,
      ease: 'soft',
      bones: { root: { x: -10 }, body: { turn: -6, ...squash(0.05) }, head: { turn: 8 }, ...tail(-16, -20, -20) },
    },
    { time: 0.32, ease: 'in', bones: { root: { x: 30, y: -10, sx: -1 }, ...wings(24), ...tail(34, 22, 12) } },
    {
      time: 0.46,
      ease: 'out',
      bones: { root: { x: 46, sx: -1 }, body: { turn: 6 }, head: { turn: -8 }, ...wings(12), ...tail(-26, -22, -26) },
    },
    { time: 0.6, ease: 'soft', bones: { root: { x: 40, sx: -1 }, ...tail(-10, -14, -20) } },
    { time: 0.72, ease: 'in', bones: { root: { x: 14, y: -8 }, ...wings(16), ...tail(10) } },
    { time: 0.9, ease: 'soft', bones: {} },
  ],
};

/** Jumps and lands with its whole weight. */
const stomp: SkeletonMotion = {
  duration: 0.9,
  keys: [
    { time: 0, bones: {} },
    { time: 0.18, ease: 'soft', bones: { body: squash(0.07), head: { y: 8 }, ...wings(-14), ...tail(6) } },
    {
      time: 0.4,
      ease: 'out',
      show: roar,
      bones: { root: { x: 24, y: -96, turn: -6 }, body: squash(-0.06), ...wings(34), ...tail(-14) },
    },
    {
      time: 0.5,
      ease: 'in',
      bones: { root: { x: 34 }, body: squash(0.11), head: { y: 18, turn: 8 }, ...wings(-30), ...tail(16, 18, 20) },
    },
    { time: 0.68, ease: 'soft', bones: { root: { x: 34 }, body: squash(0.02), head: { turn: -4 } } },
    { time: 0.9, ease: 'soft', show: {}, bones: {} },
  ],
};

/** Gathers strength, then lets it out to all sides. */
const cheer = (free: number): SkeletonMotion => ({
  duration: 1.1,
  keys: [
    { time: 0, bones: {} },
    {
      time: 0.34,
      ease: 'soft',
      show: blink,
      bones: { body: squash(0.08), head: { y: 10, turn: 10 }, ...arms(24 * free), ...wings(-26), ...tail(10) },
    },
    {
      time: 0.52,
      ease: 'out',
      show: roar,
      bones: {
        root: { y: -16 },
        body: squash(-0.07),
        neck: { turn: -6 },
        head: { turn: -14 },
        ...arms(-74 * free),
        ...wings(34),
        ...tail(-12, -14, -18),
      },
    },
    {
      time: 0.84,
      ease: 'soft',
      bones: { body: squash(-0.02), head: { turn: -12 }, ...arms(-60 * free), ...wings(24), ...tail(12, 16, 20) },
    },
    { time: 1.1, ease: 'soft', show: {}, bones: {} },
  ],
});

/** Lowers the head and charges. */
const ram: SkeletonMotion = {
  duration: 0.85,
  keys: [
    { time: 0, bones: {} },
    {
      time: 0.28,
      ease: 'soft',
      bones: {
        root: { x: -34 },
        body: squash(0.05),
        neck: { turn: 12 },
        head: { turn: 16, y: 8 },
        ...wings(-16),
        ...tail(8),
      },
    },
    {
      time: 0.42,
      ease: 'in',
      bones: { root: { x: 78 }, neck: { turn: 18, x: 6 }, head: { turn: 16, x: 10 }, ...wings(26), ...tail(-14) },
    },
    {
      time: 0.5,
      ease: 'out',
      show: blink,
      bones: { root: { x: 60 }, body: squash(-0.05), neck: { turn: 2 }, head: { turn: -10 }, ...tail(14) },
    },
    { time: 0.85, ease: 'soft', show: {}, bones: {} },
  ],
};

/** Motions named in the skill tables. */
const skills = (free: number) => ({
  z_z_dengchangdongzuo: entrance(free),
  z_z_yao: bite,
  z_z_saowei: sweep,
  z_z_caidi: stomp,
  z_z_buff: cheer(free),
  z_z_touchui: ram,
});

// ---- by build --------------------------------------------------------------------------------------------

const wyrmling = {
  ...skills(1),
  wait: wait(1),
  damage: damage(1),
  move: walk(
    0.64,
    { root: { turn: 3 }, body: squash(0.03), ...legs(24, -26), ...arms(-18, 16), ...wings(-12), tail1: { turn: -4 } },
    { root: { turn: 3 }, body: squash(0.03), ...legs(-24, 24), ...arms(18, -16), ...wings(-12), tail1: { turn: -4 } },
    { root: { y: -14, turn: 4 }, body: squash(-0.025), head: { y: 2 }, ...wings(16), ...tail(8) },
  ),
  attack: strike(
    {
      root: { x: -18 },
      body: { turn: -12, ...squash(0.06) },
      head: { turn: -6 },
      ...arms(-75, -60),
      ...wings(26),
      ...tail(-8, -12),
    },
    {
      root: { x: 52, y: -12 },
      body: { turn: 20, ...squash(-0.05) },
      head: { turn: -6, x: 10 },
      armNear: { turn: 20, x: 10 },
      armFar: { turn: 10 },
      ...legs(24, -20),
      ...wings(-28),
      ...tail(14, 16, 18),
    },
    {
      root: { x: 56 },
      body: { turn: 15, ...squash(0.05) },
      head: { turn: -10, x: 6 },
      armNear: { turn: 34, x: 6 },
      armFar: { turn: 20 },
      ...wings(-14),
    },
  ),
  die: fall(
    reel,
    { body: { turn: 8, y: 4 }, head: { turn: 14, y: 6 }, ...arms(16, 12), ...wings(-20) },
    {
      body: { turn: 38, x: -20, y: 3, ...squash(0.06) },
      head: { turn: -20, x: 16, y: 34 },
      ...arms(20, -20),
      ...wings(-92),
      ...tail(-36, -4, -20),
    },
    {
      body: { turn: 35, x: -20, y: 2 },
      head: { turn: -26, x: 16, y: 28 },
      ...arms(20, -20),
      ...wings(-80),
      ...tail(-33, -4, -14),
    },
  ),
};

/**
 * Walks on two legs with free arms, hence the 1 for `skills`, `wait` and `damage`. The two step
 * poses swap near and far: `legs(-34, 32)` becomes `legs(32, -34)`, and each arm turns against the
 * leg on its side. The head turns by -5 against the lean of the root and body. With a duration of
 * 0.56 the feet are down at 0, 0.28 and 0.56, and the raised pose comes at 0.14 and 0.42. In `die`
 * the legs fold while the body drops by 44; the bounce lifts it to 38, and the repeated last pose
 * lowers it to 44 again.
 */
const biped = {
  ...skills(1),
  wait: wait(1),
  damage: damage(1),
  move: walk(
    0.56,
    {
      root: { turn: 4 },
      body: { turn: 3, ...squash(0.02) },
      head: { turn: -5 },
      ...legs(-34, 32),
      ...arms(12, -14),
      ...wings(-10),
      ...tail(-4, -3),
    },
    {
      root: { turn: 4 },
      body: { turn: 3, ...squash(0.02) },
      head: { turn: -5 },
      ...legs(32, -34),
      ...arms(-14, 12),
      ...wings(-10),
      ...tail(-4, -3),
    },
    { root: { y: -12, turn: 4 }, body: squash(-0.02), head: { turn: -2 }, ...wings(12), ...tail(6, 7) },
  ),
  attack: strike(
    {
      root: { x: -22 },
      body: { turn: -14, ...squash(0.05) },
      neck: { turn: -8 },
      head: { turn: 6 },
      ...arms(-30),
      ...wings(24),
      ...tail(8),
    },
    {
      root: { x: 56, y: -8 },
      body: { turn: 18 },
      neck: { turn: 14, x: 6 },
      head: { turn: -18, x: 10 },
      ...arms(20),
      ...legs(22, -26),
      ...wings(-26),
      ...tail(-10, -8),
    },
    {
      root: { x: 58 },
      body: { turn: 14, ...squash(0.03) },
      neck: { turn: 12 },
      head: { turn: -10, x: 6 },
      ...arms(10),
      ...legs(12, -16),
      ...wings(-12),
      ...tail(-4),
    },
  ),
  die: fall(
    reel,
    { body: { turn: 6, y: 6 }, neck: { turn: 6 }, head: { turn: 12 }, ...arms(16), ...wings(-20) },
    {
      body: { turn: 16, y: 44 },
      neck: { turn: 38, y: 8 },
      head: { turn: -36, x: 8, y: 12 },
      ...arms(30),
      legNear: { turn: -52, y: 34 },
      legFar: { turn: -46, y: 30 },
      ...wings(-60),
      ...tail(-26, -4, -14),
    },
    {
      body: { turn: 14, y: 38 },
      neck: { turn: 34, y: 6 },
      head: { turn: -38, x: 8, y: 8 },
      ...arms(30),
      legNear: { turn: -48, y: 32 },
      legFar: { turn: -42, y: 28 },
      ...wings(-48),
      ...tail(-22, -4, -8),
    },
  ),
};

/**
 * The arms are front legs here, so the shared motions get 0 and leave them standing. `bite`,
 * `sweep`, `stomp` and `ram` take no such number because they never name the arms; a new skill
 * that does needs `free` as well. The poses written for this build move the arms on purpose. In
 * the walk, diagonal limbs go together: near leg and far arm both turn by -24 while far leg and
 * near arm turn by 22 and 20. In `die` legs and arms turn in opposite directions, 60 against -62,
 * so the limbs spread and the body sinks between them.
 */
const quadruped = {
  ...skills(0),
  wait: wait(0),
  damage: damage(0),
  move: walk(
    0.56,
    { body: squash(0.015), head: { turn: 3 }, ...legs(-24, 22), ...arms(20, -24), ...wings(-10), ...tail(-4) },
    { body: squash(0.015), head: { turn: 3 }, ...legs(22, -24), ...arms(-24, 20), ...wings(-10), ...tail(-4) },
    { root: { y: -9 }, body: squash(-0.015), head: { turn: -2 }, ...wings(12), ...tail(8) },
  ),
  attack: strike(
    {
      root: { x: -22 },
      body: { x: -6, y: 8, turn: -3 },
      neck: { turn: -10 },
      head: { turn: 4 },
      ...legs(-10, -10),
      ...arms(-14, -14),
      ...wings(24),
      ...tail(10),
    },
    {
      root: { x: 58, y: -20, turn: -6 },
      neck: { turn: 16 },
      head: { turn: -2, x: 8 },
      ...legs(38, 32),
      ...arms(-44, -36),
      ...wings(-26),
      ...tail(-12, -8),
    },
    {
      root: { x: 62, turn: 2 },
      body: squash(0.03),
      neck: { turn: 12 },
      head: { turn: -6, x: 6 },
      ...legs(14, 10),
      ...arms(-12, -8),
      ...wings(-12),
    },
  ),
  die: fall(
    { ...reel, ...arms(-14, -10) },
    { body: { y: 4 }, neck: { turn: 6 }, head: { turn: 10 }, ...wings(-20) },
    {
      body: { y: 22, turn: 2 },
      neck: { turn: 32, y: 6 },
      head: { turn: -24, x: 8, y: 14 },
      legNear: { turn: 60, y: 8 },
      legFar: { turn: 54, y: 8 },
      armNear: { turn: -62, y: 30 },
      armFar: { turn: -56, y: 26 },
      ...wings(-56),
      ...tail(-24, -4, -14),
    },
    {
      body: { y: 17, turn: 1 },
      neck: { turn: 28, y: 6 },
      head: { turn: -26, x: 8, y: 10 },
      legNear: { turn: 56, y: 6 },
      legFar: { turn: 50, y: 6 },
      armNear: { turn: -58, y: 27 },
      armFar: { turn: -52, y: 23 },
      ...wings(-46),
      ...tail(-20, -4, -8),
    },
  ),
};

/**
 * Serves as both step poses of the serpent's walk, since there are no feet to alternate, so the
 * movement repeats twice within one duration of 0.8. Neck and head turn by 9 and -9, so the head
 * stays level. The tail pieces alternate in sign, 6, -16, 18, and the pose in between reverses
 * them, which sends a wave through the tail. The body scales are written out because
 * `squash(0.06)` would lower it more, to 0.922 instead of 0.96.
 */
const glide: Pose = {
  body: { sx: 1.06, sy: 0.96 },
  neck: { turn: 9 },
  head: { turn: -9 },
  ...arms(14),
  ...wings(-10),
  ...tail(6, -16, 18),
};
/**
 * None of its motions names a leg, so figures without legs lose nothing. The neck does the work
 * that legs and body do elsewhere: in the attack it goes from -22 to 34 while the head turns the
 * other way, from 16 to -30, and so keeps facing forward. The same pairing in `die`, 76 against
 * -74, lays the neck down with the head nearly level. The body itself hardly turns, and in `die`
 * its last pose is only squashed.
 */
const serpent = {
  ...skills(1),
  wait: wait(1),
  damage: damage(1),
  move: walk(0.8, glide, glide, {
    root: { x: 6 },
    body: { sx: 0.95, sy: 1.03 },
    neck: { turn: -5 },
    head: { turn: 6 },
    ...arms(-14),
    ...wings(12),
    ...tail(-4, 14, -16),
  }),
  attack: strike(
    {
      root: { x: -16 },
      body: { turn: -4, ...squash(0.05) },
      neck: { turn: -22 },
      head: { turn: 16 },
      ...arms(-40),
      ...wings(24),
      ...tail(6, 10),
    },
    {
      root: { x: 44 },
      body: { turn: 4 },
      neck: { turn: 34, x: 6 },
      head: { turn: -30, x: 12 },
      ...arms(10),
      ...wings(-26),
      ...tail(-4, 16, 20),
    },
    {
      root: { x: 46 },
      body: squash(0.03),
      neck: { turn: 26 },
      head: { turn: -22, x: 8 },
      ...arms(20),
      ...wings(-12),
      ...tail(0, 8, 10),
    },
  ),
  die: fall(
    reel,
    { neck: { turn: 8 }, head: { turn: 12 }, ...arms(16), ...wings(-20) },
    {
      body: squash(0.08),
      neck: { turn: 76, x: 4, y: 32 },
      head: { turn: -74, x: 30, y: 6 },
      ...arms(20),
      ...wings(-60),
      ...tail(0, -10, -50),
    },
    {
      body: squash(0.05),
      neck: { turn: 70, x: 4, y: 29 },
      head: { turn: -76, x: 24, y: 6 },
      ...arms(20),
      ...wings(-50),
      ...tail(0, -8, -40),
    },
  ),
};

/** Keepers raise their crook, and sit down when they are beaten. */
const upright = {
  ...wyrmling,
  attack: strike(
    {
      root: { x: -8 },
      body: { turn: -6, ...squash(0.04) },
      head: { turn: -4 },
      armNear: { turn: 26 },
      armFar: { turn: 12, y: 6 },
      wingFar: { turn: -8 },
    },
    {
      root: { x: 16, y: -10 },
      body: { turn: 6, ...squash(-0.04) },
      head: { turn: -8 },
      armNear: { turn: 48 },
      armFar: { turn: 4, x: 12, y: -30 },
      ...legs(16, -14),
      wingFar: { turn: 26 },
      tail1: { turn: 20 },
    },
    {
      root: { x: 16 },
      body: { turn: 4 },
      head: { turn: -6 },
      armNear: { turn: 40 },
      armFar: { turn: 2, x: 10, y: -26 },
      wingFar: { turn: 16 },
      tail1: { turn: 10 },
    },
  ),
  die: fall(
    { ...reel, armFar: { turn: -16 } },
    { body: { turn: 4, y: 4 }, head: { turn: 10 }, armFar: { turn: 20 } },
    {
      body: { turn: -4, y: 36 },
      head: { turn: 14, y: 4 },
      legNear: { turn: -64, y: 38 },
      legFar: { turn: -58, y: 36 },
      armNear: { turn: 8 },
      armFar: { turn: 80, y: 6 },
      wingFar: { turn: -4, sy: 0.7 },
    },
    {
      body: { turn: -2, y: 32 },
      head: { turn: 8, y: 2 },
      legNear: { turn: -62, y: 36 },
      legFar: { turn: -56, y: 34 },
      armNear: { turn: 4 },
      armFar: { turn: 76, y: 6 },
      wingFar: { turn: -4, sy: 0.74 },
    },
  ),
};

/**
 * The motions for each build, by name. `Record<Build, …>` makes the compiler demand an entry for
 * each build, but the inner names are plain strings, so a mistyped motion name passes the type
 * check. Each build has the same eleven names: six skills plus `wait`, `damage`, `move`, `attack`
 * and `die`. 'upright' spreads 'wyrmling' and replaces just `attack` and `die`, so a change to the
 * wyrmling's walk changes both. Motions such as `bite` are single objects shared by the builds, so
 * copy a motion before adapting it to one figure.
 */
export const MOTIONS: Record<Build, Record<string, SkeletonMotion>> = { wyrmling, biped, quadruped, serpent, upright };
