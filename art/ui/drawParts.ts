// Controls and icons of the draws and their results.
import {
  at,
  caption,
  circle,
  clipped,
  column,
  document,
  ellipse,
  face,
  fonts,
  glow,
  icon,
  ink,
  inked,
  mirrored,
  outline,
  path,
  qualityTone,
  rect,
  strip,
  type ToneName,
  tab,
  tones,
  turned,
} from '../kit/index.ts';
import { range } from '../scenery/shapes.ts';
import { gradeSigns, grades } from './grades.ts';
import { spark, star } from './marks.ts';
import { type Draw, signs, sized } from './parts.ts';

/** A tab of the draw screen on the edge of the counter, selected at the top and unselected below. */
const drawTab =
  (words: string): Draw =>
  () =>
    column(220, 102, at(2, 3, tab(words, { chosen: true, width: 216 })), at(2, 3, tab(words, { width: 216 })));

/** The pennant behind the rarity of the dragon on display. */
const rarityPennant = sized(
  132,
  150,
  path('M6 -6H126V112L66 142L6 112Z', { fill: tones.coral.edge, ...inked }),
  path('M11 -6H121V108L66 135L11 108Z', { fill: face('coral'), stroke: tones.gold.base, strokeWidth: 3.5 }),
  caption('稀有度', { x: 66, y: 24, px: 25, tone: 'cream' }),
);

/** D, C, B, A, S and SS, side by side. */
const rarities = () =>
  strip(
    110,
    84,
    ...grades.slice(0, 6).map(([text, tone]) =>
      caption(text, {
        x: text.length > 1 ? 52 : 55,
        y: 44,
        px: text.length > 1 ? 58 : 72,
        tone,
        font: fonts.number,
        letterSpacing: text.length > 1 ? -4 : 0,
      }),
    ),
  );

/**
 * The position here is the cell in clip_type.png, and the same index picks the colour there: gold,
 * water, wind, coral. A fifth entry would fall back to gold.
 */
const kinds = ['攻击型', '防御型', '速度型', '血量型'];

/** Quality letters in the game's order. */
const letters = (): string => {
  // The first grade that starts with the letter gives the colour, so the order of grades decides
  // which one S gets. A letter that no grade starts with is drawn in the light tone.
  const toneOf = (letter: string): ToneName => grades.find(([text]) => text.startsWith(letter))?.[1] ?? 'light';
  // Spreading the string gives one 72 × 96 cell per letter, from D in the first to X in the
  // seventh.
  return strip(
    72,
    96,
    ...[...'DCBASEX'].map((letter) =>
      caption(letter, { x: 36, y: 51, px: 84, tone: toneOf(letter), font: fonts.number }),
    ),
  );
};

/**
 * The size of the card body alone. resultCard adds 8 to the width and 28 to the height, so the
 * whole picture is 146 × 240.
 */
const CARD = { width: 138, height: 212 };

/** The card of one of ten results. From quality 4 on it has a gold frame and stars. */
const resultCard =
  (quality: number): Draw =>
  () => {
    const tone = qualityTone(quality);
    // Gold replaces only the frame. The field inside keeps the tone of the quality, so great
    // results can still be told apart.
    const isGreat = quality > 3;
    const { width, height } = CARD;
    // The body is at (4, 16): the space above holds the upper half of the stars, the space below
    // the edge that shows 6 under the card. Quality 4 has one star in the middle, at x = 69.
    // Quality 6 has three, at 41, 69 and 97, because half the row is subtracted from each index.
    return document(
      width + 8,
      height + 28,
      at(
        4,
        16,
        rect(0, 6, width, height, 20, { fill: tones[isGreat ? 'gold' : tone].edge, ...inked }),
        rect(0, 0, width, height, 20, { fill: face(isGreat ? 'gold' : tone), ...inked }),
        isGreat && rect(3, 3, width - 6, height - 6, 17, outline(tones.gold.light, 2)),
        clipped(
          rect(7, 7, width - 14, height - 14, 14),
          rect(0, 0, width, height, 0, { fill: tones[tone].edge }),
          ellipse(width / 2, 70, 110, 120, { fill: glow(tone), opacity: isGreat ? 0.95 : 0.5 }),
          rect(0, 156, width, 60, 0, { fill: '#1d1028', opacity: 0.62 }),
        ),
        rect(7, 7, width - 14, height - 14, 14, outline(ink, 2)),
        isGreat && range(quality - 3, (i) => at(width / 2 + (i - (quality - 4) / 2) * 28, 2, star(12, 'gold'))),
      ),
    );
  };

/** The glow of a high-quality result, below all cards. */
const shine =
  (quality: number): Draw =>
  () => {
    const tone = qualityTone(quality);
    // The rays are 220 long and the ellipse at most 198 high from its centre, so the clip gives
    // them a rounded end. The sparks come after the clip and are not cut. Their places come from
    // remainders, which look scattered but are the same on every run: spark 3 is at (81, 137).
    return document(
      300,
      400,
      clipped(
        ellipse(150, 200, 148, 198),
        ellipse(150, 200, 148, 198, { fill: glow(tone) }),
        range(16, (i) =>
          at(150, 200, turned(i * 22.5 + 8, path('M0 0L-15 -220H15Z', { fill: 'url(#glow-lamp)', opacity: 0.7 }))),
        ),
      ),
      ellipse(150, 200, 110, 150, { fill: glow('lamp'), opacity: 0.8 }),
      range(8, (i) => at(30 + ((i * 97) % 240), 30 + ((i * 149) % 340), spark(9 + (i % 3) * 4))),
    );
  };

/** A golden caption between two sprays of laurel. */
const won = (): string => {
  const spray = (side: number) => {
    // Follows the drawn stem closely and shares its ends: t = 0 gives (196, 40) and t = 1 gives
    // (288, -56). If the path below changes, this must change with it, or the leaves leave the
    // stem.
    const stem = (t: number): readonly [number, number] => [196 + 92 * t, 40 - 96 * t * t];
    const leaf = (i: number) => {
      // The 0.6 keeps leaves off both ends: t runs from 0.1 for the first to about 0.93 for the
      // last.
      const t = (i + 0.6) / 6;
      const [x, y] = stem(t);
      // The stem starts almost level and ends steep, so the lean falls from about 63 degrees at
      // the first pair to about 19 at the last. The two leaves of a pair open 42 degrees to either
      // side of it.
      const lean = 68 - 52 * t;
      return [-1, 1].map((half) =>
        at(
          x,
          y,
          turned(
            lean + half * 42,
            path('M0 2Q-10 -12 0 -30Q10 -12 0 2Z', { fill: face('gold'), ...inked, strokeWidth: 2.6 }),
          ),
        ),
      );
    };
    // The wide ink stroke under the narrow gold one gives the stem its outline, and the leaves
    // cover both.
    return mirrored(
      310,
      78,
      side,
      path('M196 40Q252 38 288 -56', outline(ink, 8)),
      path('M196 40Q252 38 288 -56', outline(tones.gold.deep, 3.5)),
      range(6, leaf),
    );
  };
  // The stems cover x 506 to 598 on the right and 22 to 114 on the left, which leaves the middle
  // free for the caption.
  return document(
    620,
    160,
    ellipse(310, 80, 300, 74, { fill: glow('lamp'), opacity: 0.45 }),
    spray(-1),
    spray(1),
    caption('恭喜获得', { x: 310, y: 76, px: 92, tone: 'gold' }),
    at(136, 30, spark(12)),
    at(486, 24, spark(15)),
  );
};

/** The golden frame of a single result, 320 wide, with an opening of 224. */
const setting = (): string => {
  // The inner at moves the jewel out to radius 128, the middle line of the ring, and the outer
  // turn then carries it round. The turn of 45 degrees stands the square on its corner. Even
  // places are coral, odd ones jade.
  const jewel = (i: number) =>
    at(
      160,
      158,
      turned(
        i * 45,
        at(
          0,
          -128,
          turned(45, rect(-9, -9, 18, 18, 3, { fill: face(i % 2 ? 'jade' : 'coral'), ...inked, strokeWidth: 2.4 })),
        ),
      ),
    );
  // Half a step of 22.5 degrees puts the points between the jewels.
  const point = (i: number) =>
    at(160, 158, turned(i * 45 + 22.5, path('M-26 -132L0 -157L26 -132Z', { fill: face('gold'), ...inked })));
  // The points come first so that the ring covers their bases and only the tips, at radius 157,
  // stand out. A stroke of 32 on radius 128 ends at 112 on the inside, which is the radius of the
  // purple disc and half the opening of 224. The darker ring 6 lower gives the frame its
  // thickness.
  return document(
    320,
    324,
    range(8, point),
    circle(160, 164, 128, outline(ink, 38)),
    circle(160, 164, 128, outline(tones.gold.edge, 32)),
    circle(160, 158, 128, outline(ink, 38)),
    circle(160, 158, 128, outline(face('gold'), 32)),
    circle(160, 158, 141, outline(tones.gold.light, 2.5)),
    circle(160, 158, 115, outline(tones.gold.edge, 2.5, { opacity: 0.7 })),
    circle(160, 158, 112, { fill: '#3a1f74' }),
    circle(160, 158, 112, { fill: glow('lamp'), opacity: 0.9 }),
    range(8, jewel),
  );
};

/** A winged medal for the grade of a new dragon, 290 × 176, with the letters in its centre. */
const crest = (): string => {
  // The two wings are 46 to either side of the middle and are drawn before the medal, which hides
  // their roots.
  const wing = (side: number) => mirrored(145 + side * 46, 6, side, icon('feathered-wing', 92, 'cream'));
  return document(
    290,
    176,
    wing(-1),
    wing(1),
    circle(145, 96, 70, { fill: tones.gold.edge, ...inked }),
    circle(145, 91, 70, { fill: face('gold'), ...inked }),
    circle(145, 91, 63, outline(tones.gold.light, 2.5)),
    circle(145, 91, 55, { fill: tones.dark.edge, stroke: ink, strokeWidth: 2.5 }),
    circle(145, 91, 54, { fill: glow('dark'), opacity: 0.8 }),
    path('M118 26L124 2L138 18L145 -2L152 18L166 2L172 26Q145 36 118 26Z', { fill: face('gold'), ...inked }),
  );
};

/**
 * Each key is the file name of the frame its function draws. There is a card for each quality from
 * 0 to 6, but a shine only for 4, 5 and 6, the same qualities that get a gold frame in resultCard.
 */
export const drawParts: Record<string, Draw> = {
  'clip_jysl.png': drawTab('精英狩猎'),
  'clip_ptsl.png': drawTab('普通狩猎'),
  'img_xyd.png': rarityPennant,
  'clip_Rarity.png': rarities,
  'clip_type.png': () =>
    column(
      90,
      34,
      ...kinds.map((text, i) =>
        caption(text, { x: 45, y: 16, px: 24, tone: (['gold', 'water', 'wind', 'coral'] as const)[i] ?? 'gold' }),
      ),
    ),
  'price.png': sized(
    60,
    42,
    rect(2, 2, 56, 38, 16, { fill: tones.wood.edge, opacity: 0.42 }),
    rect(2, 2, 56, 38, 16, outline(ink, 2, { opacity: 0.45 })),
  ),
  'clip_num.png': signs('0123456789', 58, 84, 'gold'),
  'clip_quality.png': letters,
  'img_txt_gxhd.png': won,
  'setting.png': setting,
  'crest.png': crest,
  'clip_grade.png': gradeSigns(130, 84),
  ...Object.fromEntries(range(7, (quality): [string, Draw] => [`card_${quality}.png`, resultCard(quality)])),
  ...Object.fromEntries([4, 5, 6].map((quality): [string, Draw] => [`shine_${quality}.png`, shine(quality)])),
};
