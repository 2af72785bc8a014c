// Duels: their three kinds as cards, the comparison of power, the countdown and the end.
import { figure } from '../figures/stills.ts';
import {
  at,
  caption,
  centred,
  circle,
  clipped,
  type Drawing,
  drawn,
  ellipse,
  face,
  fonts,
  framed,
  glow,
  icon,
  ink,
  inked,
  mirrored,
  outline,
  path,
  rect,
  scene,
  type ToneName,
  tag,
  thin,
  tones,
  turned,
  zoom,
} from '../kit/index.ts';
import { atlas, picture } from '../pipeline/pictures.ts';
import { beams } from '../scenery/distance.ts';
import { range } from '../scenery/shapes.ts';
import { rays, spark } from './marks.ts';
import { call, type Draw, fill, plateSkin, round, sized } from './parts.ts';

/** Two dragons face each other above the stake. */
const card =
  (tone: ToneName, left: string, right: string, stake: () => Drawing): Draw =>
  () =>
    scene(
      200,
      260,
      160,
      at(
        10,
        10,
        framed(
          180,
          236,
          18,
          rect(0, 0, 180, 236, 0, { fill: face(tone) }),
          at(90, 96, beams(16, 220, 20, [tones[tone].light], 0.26)),
          circle(90, 96, 100, { fill: glow('cream'), opacity: 0.6 }),
          ellipse(90, 216, 130, 32, { fill: tones[tone].edge, opacity: 0.55 }),
          at(38, 204, zoom(0.46, figure(left, 'wait', 0.3))),
          mirrored(144, 204, -1, zoom(0.46, figure(right, 'wait', 0.6))),
          at(90, 52, stake()),
        ),
      ),
    );

/**
 * The same outline is drawn twice. The darker copy is 5 lower and shows as the thickness of the
 * ribbon.
 */
const ribbon = (tone: ToneName): Draw =>
  sized(
    200,
    54,
    path('M12 4H188V42H12Z', { fill: tones[tone].edge, ...inked, transform: 'translate(0 5)' }),
    path('M12 4H188V42H12Z', { fill: face(tone), ...inked }),
    path('M18 9.5H182M18 36.5H182', outline(tones.gold.base, 2.2)),
  );

/**
 * The marks are 30 degrees apart between radius 45 and 51, on the cream ring that stays visible
 * around the dark disc of 40. Every third one, starting at the top, is thicker. The coral ring
 * reaches from 30.5 to 39.5, so it stays just inside the dark disc.
 */
const clock = sized(
  150,
  156,
  circle(75, 82, 68, { fill: tones.gold.edge, ...inked }),
  circle(75, 76, 68, { fill: face('gold'), ...inked }),
  circle(75, 76, 56, { fill: face('cream'), ...inked }),
  range(12, (i) => at(75, 76, turned(i * 30, path('M0 -51V-45', outline(tones.wood.base, i % 3 ? 3 : 5))))),
  circle(75, 76, 40, { fill: '#2f3132' }),
  circle(75, 76, 35, outline(tones.coral.base, 9)),
);

/**
 * Two captions instead of one, so that the S can be 28 lower than the V and overlap it.
 */
const versus = sized(
  250,
  180,
  caption('V', { x: 84, y: 76, px: 138, font: fonts.number, tone: 'gold' }),
  caption('S', { x: 168, y: 104, px: 138, font: fonts.number, tone: 'gold' }),
);

/** Both sides charge: light behind each, speed lines, and lightning between them. */
const arena = () => {
  // Fifteen lines, 36 apart from y = 30 to 534. A side of 1 sends them to the right, and -1 to the
  // left.
  const rush = (x: number, side: number, tone: ToneName) =>
    range(15, (i) => {
      // Remainders spread the starts and lengths without a random source, so the picture is the
      // same every time. For i = 1 on the left, the line starts at 71 and is 187 long. On the
      // right it starts at 679 and runs 187 to the left.
      const from = x + side * ((i * 61) % 160);
      const length = side * (90 + ((i * 97) % 170));
      return path(`M${from} ${30 + i * 36}h${length}`, outline(tones[tone].light, 5 + (i % 3) * 3, { opacity: 0.3 }));
    });
  // An open line from top to bottom, used for both halves and for the lightning itself. Each half
  // goes on from its lower end to one side, up to y = 18 and back, so the halves meet exactly
  // along the bolt. It must begin with M and stay unclosed for that to work.
  const bolt = 'M462 18L384 190L436 206L338 366L398 382L300 560';
  // Everything in a half is clipped to its shape, so its glow, beams and speed lines cannot cross
  // the bolt.
  const half = (shape: string, tone: ToneName, x: number, side: number) =>
    clipped(
      path(shape),
      rect(-10, 0, 770, 576, 0, { fill: face(tone) }),
      circle(x, 190, 230, { fill: glow(tone), opacity: 0.6 }),
      at(x, 150, beams(18, 460, 28, [tones[tone].light], 0.2)),
      rush(side > 0 ? 10 : 740, side, tone),
    );
  // The three strokes of 26, 17 and 8 make ink, gold and a white core, and hide the seam between
  // the halves. The gold bars come last because they cover the ends of the bolt at y = 18 and 560.
  return scene(
    750,
    576,
    500,
    half(`${bolt}H-10V18Z`, 'coral', 150, 1),
    half(`${bolt}H760V18Z`, 'water', 600, -1),
    path(bolt, outline(ink, 26)),
    path(bolt, outline(tones.gold.base, 17)),
    path(bolt, outline('#fffdf0', 8)),
    [8, 552].map((y) => [
      rect(-6, y, 762, 18, 0, { fill: face('gold'), ...inked }),
      path(`M0 ${y + 5}H750`, outline(tones.gold.light, 2.5)),
    ]),
  );
};

/** The board of a won fight with light above it: a laurel around the new rank, a plate for the rewards. */
const laurels = () => {
  /** Along an arc from the base to the tip, with leaves on both sides. */
  const bow = range(6, (i) => {
    // From 52 degrees at the base, below the middle, to -48 near the tip.
    const angle = 52 - i * 20;
    // A point on a circle of radius 110 around (-110, 0). The first is about (-42, 87), where the
    // stem in branch begins, so the radius and the start have to match that path.
    const [x, y] = [110 * Math.cos((angle * Math.PI) / 180) - 110, 110 * Math.sin((angle * Math.PI) / 180)];
    // The leaf is drawn pointing right. Turning it by angle - 90 points it along the stem towards
    // the tip, and the tilt opens it to one side.
    const leaf = (tilt: number) =>
      at(
        x,
        y,
        turned(angle - 90 + tilt, path('M0 0C8 -14 30 -15 46 0C30 13 8 12 0 0Z', { fill: face('gold'), ...thin })),
      );
    return [leaf(38), leaf(-38)];
  });
  // The stem comes before the leaves, and both branches reuse the same bow. They are placed at x =
  // 677 and 85 and curve outwards.
  const branch = (side: number) =>
    mirrored(381 + side * 296, 136, side, path('M-42 87A110 110 0 0 0 -42 -87', outline(tones.gold.edge, 6)), bow);
  // The rays come first so that the board, which starts at y = 335, covers their lower part. The
  // board runs from -10 to 772, past both sides of the picture, so its ends are never seen.
  return scene(
    762,
    831,
    500,
    tag('g', { opacity: 0.4 }, at(381, 230, rays(1100, 18, 'lamp'))),
    at(
      0,
      335,
      rect(-10, 5, 782, 486, 0, { fill: tones.teal.edge }),
      clipped(
        rect(-10, 5, 782, 486),
        circle(381, 130, 300, { fill: glow('teal'), opacity: 0.45 }),
        at(381, 130, beams(20, 640, 40, [tones.teal.light], 0.14)),
      ),
      rect(-10, 300, 782, 190, 0, { fill: tones.teal.edge, opacity: 0.55 }),
      [2, 484].map((y) => rect(-10, y, 782, 10, 0, { fill: face('gold'), ...thin })),
      branch(1),
      branch(-1),
      rect(196, 206, 370, 74, 37, { fill: '#06202b', opacity: 0.75 }),
      rect(197, 207, 368, 72, 36, outline(tones.gold.base, 2.5, { opacity: 0.8 })),
    ),
  );
};

/**
 * The rays behind both results, centred at (375, 350). The opacity applies to the group as a
 * whole. It has to come first in a scene to stay behind the figures.
 */
const light = (tone: ToneName, opacity: number) => tag('g', { opacity }, at(375, 350, rays(700, 18, tone)));

/** The winners above the result panel. */
const won = () =>
  scene(
    750,
    520,
    300,
    light('lamp', 0.9),
    at(150, 510, zoom(0.94, figure('emberling', 'attack', 0.5))),
    mirrored(600, 510, -1, zoom(0.94, figure('puddlepip', 'attack', 0.5))),
    centred(375, 336, 190, drawn('trophy', 190)),
    [
      [270, 210, 16],
      [486, 192, 20],
      [376, 170, 14],
    ].map(([x = 0, y = 0, r = 0]) => at(x, y, spark(r))),
  );

/**
 * The same size and fighters as the winning scene, with paler light. The fighters are 205 to
 * either side of the middle at x = 375.
 */
const lost = () =>
  scene(
    750,
    520,
    300,
    light('slate', 0.35),
    at(170, 508, zoom(0.86, figure('emberling', 'die', 1.1))),
    mirrored(580, 508, -1, zoom(0.86, figure('puddlepip', 'die', 1.1))),
    centred(375, 362, 160, icon('broken-shield', 160, 'slate')),
  );

/** Both sides look at the clock. */
const waiting = () =>
  scene(
    750,
    360,
    300,
    at(132, 346, zoom(0.78, figure('emberling', 'wait', 0.3))),
    mirrored(618, 346, -1, zoom(0.78, figure('tidefin', 'wait', 0.6))),
  );

/**
 * Each kind of duel keeps one tone for its card and its ribbon: jade, water or dark. Change both
 * together. The stakes are drawn around (0, 0) because card moves them to (90, 52). The large
 * scenes are pictures of their own, outside the atlas.
 */
export default [
  atlas('res/atlas/pk.atlas', {
    'icon_xq.png': round('help', 'teal', 56),
    'img_vs.png': versus,
    'img_bg_pkdjs.png': clock,
    'img_bg_yyjd.png': card('jade', 'leafling', 'cloudneck', () =>
      centred(0, 0, 70, icon('shaking-hands', 70, 'gold')),
    ),
    'img_bg_cjjd.png': card('water', 'emberling', 'tidefin', () =>
      centred(0, 0, 74, icon('crossed-swords', 74, 'gold')),
    ),
    'img_bg_hjjd.png': card('dark', 'scorchjaw', 'cragback', () => centred(0, 0, 78, icon('crown', 78, 'gold'))),
    'btn_jd_yy.png': ribbon('jade'),
    'btn_jd_cj.png': ribbon('water'),
    'btn_jd_gj.png': ribbon('dark'),
    'img_bg_yy.png': plateSkin('gold', 180, 54),
    'img_bg_cj.png': plateSkin('gold', 180, 54),
    'img_bg_gj.png': plateSkin('gold', 180, 54),
    'img_bg_zldbdf.png': fill('water', 120, 34),
    'img_bg_zldbwf.png': fill('coral', 120, 34),
    'img_zldbgb.png': sized(
      36,
      62,
      ellipse(18, 31, 17, 30, { fill: glow('light') }),
      path('M18 3L23 24L34 31L23 38L18 59L13 38L2 31L13 24Z', { fill: '#fffdf0', ...thin }),
    ),
    'img_txt_jdsl.png': call('决斗胜利', 72),
    'img_txt_jdsb.png': call('决斗失败', 72, 'stone'),
  }),
  picture('unpack/comp/img_bg_vs.png', arena),
  picture('unpack/arena/img_board.png', laurels),
  picture('unpack/pk/won.png', won),
  picture('unpack/pk/lost.png', lost),
  picture('unpack/pk/waiting.png', waiting),
];
