// Pictures that most screens need in some tone, size or wording. Each function returns the drawing of a recipe.
import {
  at,
  barFill,
  barGroove,
  button,
  type CaptionStyle,
  caption,
  centred,
  circle,
  type Drawing,
  document,
  face,
  fonts,
  glow,
  ink,
  inked,
  text as kitText,
  type Mark,
  outline,
  type PanelStyle,
  type PlateStyle,
  panel,
  plate,
  rect,
  roundButton,
  signStrip,
  stack,
  type ToneName,
  tones,
  turned,
} from '../kit/index.ts';

export type Draw = () => string;

/** Chinese characters are as wide as they are high, others a bit more than half. */
export const widthOf = (words: string, px: number) =>
  [...words].reduce((sum, sign) => sum + (sign > '\u2e80' ? px : px * 0.58), 0);

/** Text as a picture of just its size. */
export const words =
  (text: string, style: CaptionStyle = {}): Draw =>
  () => {
    const { px = 34, tone = 'cream' } = style;
    const [width, height] = [Math.ceil(widthOf(text, px) + px * 0.34), Math.ceil(px * 1.36)];
    return document(width, height, caption(text, { x: width / 2, y: height / 2 - px * 0.02, ...style, px, tone }));
  };

/** The name of a screen, for a title banner. */
export const title = (text: string) => words(text, { px: 44, tone: 'light' });
/** A large golden caption. */
export const call = (text: string, px = 64, tone: ToneName = 'gold') => words(text, { px, tone });
/** Text on a button. */
export const label = (text: string) => words(text, { px: 34 });

/** Width of a bold digit with its outline, relative to its size. */
const INKED_DIGIT = 0.92;

/** A row of equally wide characters for a digit control. Their outlines may overlap. */
export const signs =
  (list: string | readonly string[], width: number, px: number, tone: ToneName = 'cream'): Draw =>
  () => {
    const height = Math.ceil(px * 1.2);
    const sign = (text: string) =>
      caption(text, { x: width / 2, y: height / 2 + px * 0.04, px, tone, font: fonts.number });
    const overlap = Math.max(0, 2 * Math.ceil((px * INKED_DIGIT - width) / 2));
    return signStrip(width, overlap, height, ...[...list].map(sign));
  };

/** An empty button for a label. */
export const buttonSkin =
  (tone: ToneName, width: number, height: number): Draw =>
  () =>
    document(width, height, at(3, 2, button('', { tone, width: width - 6, height: height - 14 })));

export const round =
  (mark: Mark, tone: ToneName, px: number): Draw =>
  () =>
    document(px + 4, Math.round(px * 1.12) + 2, at(2, 1, roundButton(mark, tone, px)));

/** A panel that stretches between margins of 80 px. */
export const panelSkin =
  (width = 190, height = 190, style: PanelStyle = {}): Draw =>
  () =>
    document(width, height, at(6, 5, panel(width - 12, height - 16, { slice: true, ...style })));

/** A plate in one tone. Stretches between margins slightly wider than `r`. */
export const plateSkin =
  (tone: ToneName, width: number, height: number, style: PlateStyle = {}): Draw =>
  () => {
    const { lip = 5 } = style;
    return document(width, height, at(2, 2, plate(width - 4, height - 5 - lip, { tone, ...style, lip })));
  };

/** A drawing in a picture of the given size. */
export const sized =
  (width: number, height: number, ...drawing: Drawing[]): Draw =>
  () =>
    document(width, height, ...drawing);

/** A round medal with a drawing on it. */
export const medal = (px: number, tone: ToneName, draw: (px: number) => Drawing): string =>
  stack(
    circle(0, px * 0.05, px / 2, { fill: tones.gold.edge, ...inked }),
    circle(0, 0, px / 2, { fill: face('gold'), ...inked }),
    circle(0, 0, px * 0.41, { fill: face(tone), stroke: ink, strokeWidth: 2 }),
    circle(-px * 0.08, -px * 0.1, px * 0.34, { fill: glow(tone), opacity: 0.7 }),
    centred(0, -px * 0.02, px * 0.66, draw(px * 0.66)),
  );

/** The background and the fill of a bar. The game changes the fill's width. */
export const groove =
  (width: number, height: number): Draw =>
  () =>
    document(width, height, at(4, 4, barGroove(width - 8, height - 8)));
export const fill =
  (tone: ToneName, width: number, height: number): Draw =>
  () =>
    document(width, height, barFill(width, height, tone));

/** Text stamped diagonally on a card. */
export const stamp =
  (text: string, tone: ToneName = 'coral', px = 30): Draw =>
  () => {
    const [width, height] = [widthOf(text, px) + 30, px * 1.5];
    const side = Math.ceil(width * 0.98 + 6);
    return document(
      side,
      Math.ceil(side * 0.62),
      at(
        side / 2,
        side * 0.31,
        turned(
          -14,
          rect(-width / 2, -height / 2, width, height, 10, { fill: tones.cream.light, ...inked, opacity: 0.92 }),
          rect(-width / 2 + 4, -height / 2 + 4, width - 8, height - 8, 7, outline(tones[tone].base, 3)),
          kitText(text, { px, font: fonts.title, fill: tones[tone].deep }),
        ),
      ),
    );
  };

/** A button with its text in one picture. */
export const wordButton =
  (text: string, tone: ToneName, width: number, height: number, px = 32): Draw =>
  () =>
    document(width, height, at(3, 2, button(text, { tone, width: width - 6, height: height - 14, px })));
