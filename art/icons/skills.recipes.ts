// Icons of skills, talents, traits and buffs. The background colour shows the kind.
import {
  ACTIVE_SKILLS,
  BORN_SKILLS,
  BUFFS,
  FEATURES,
  type Icon,
  PASSIVE_SKILLS,
  TALENT_ATTRIBUTES,
  TALENT_ELEMENTS,
  talentIcon,
} from '../../scripts/tables/names.ts';
import { centred, circle, document, face, icon, inked, rect, relic, type ToneName, tile, tones } from '../kit/index.ts';
import { picture } from '../pipeline/pictures.ts';
import { glyphOf } from './glyphs.ts';

const sharp = { scale: 1.5 };

/** Pale backgrounds have dark glyphs. */
const pale = new Set<ToneName>(['light', 'parchment', 'cream', 'gold', 'leaf']);
const glyphTone = (ground: ToneName): ToneName => (pale.has(ground) ? 'wood' : 'cream');

/** A square card, 90 by 90; the game shows it without a frame. */
const skill = ({ icon: name, glyph, tone }: Icon) =>
  picture(
    `res/outside/icons/heroSkills/${name}.png`,
    () =>
      document(
        90,
        90,
        centred(
          45,
          43,
          84,
          tile(84, tone, (px) => relic(glyphOf({ icon: name, glyph }), px, glyphTone(tone), 'gold'), 0.74),
        ),
      ),
    sharp,
  );

/** A round badge: shown at 36 and 60. */
const feature = ({ icon: name, glyph, tone }: Icon) =>
  picture(
    `res/outside/icons/features/${name}.png`,
    () =>
      document(
        60,
        60,
        circle(30, 31.5, 27, { fill: tones[tone].edge, ...inked }),
        circle(30, 29, 27, { fill: face(tone), ...inked }),
        centred(30, 29, 36, relic(glyphOf({ icon: name, glyph }), 36, glyphTone(tone))),
      ),
    sharp,
  );

/** A buff icon of 30. Positive effects have the colour of their kind, negative ones are dark. */
const buff = ({ icon: name, glyph, tone }: Icon) =>
  picture(
    `res/outside/icons/buffs/${name}.png`,
    () =>
      document(
        30,
        30,
        rect(1.5, 1.5, 27, 27, 8, { fill: face(tone), ...inked, strokeWidth: 2.4 }),
        centred(15, 15, 21, icon(glyph, 21, 'cream')),
      ),
    { scale: 2 },
  );

/** A talent fits into the ring of its slot: coloured when learned, otherwise grey. */
const talent = (name: string, glyph: string, tone: ToneName) =>
  (['', '_gray'] as const).map((state) =>
    picture(
      `res/outside/icons/skills/${name}${state}.png`,
      () => document(90, 90, centred(45, 44, 62, state ? relic(glyph, 62, 'stone', 'stone') : relic(glyph, 62, tone))),
      sharp,
    ),
  );

const elements = Object.entries(TALENT_ELEMENTS).flatMap(([element, { tone, active }]) =>
  active.flatMap((glyph, i) => talent(talentIcon(element as keyof typeof TALENT_ELEMENTS, i + 1), glyph, tone)),
);

export default [
  ...[...BORN_SKILLS, ...Object.values(ACTIVE_SKILLS), ...Object.values(PASSIVE_SKILLS)].map(skill),
  ...Object.values(FEATURES).map(feature),
  ...[...new Map([...BUFFS.values()].map((mark) => [mark.icon, mark])).values()].map(buff),
  ...elements,
  ...Object.values(TALENT_ATTRIBUTES).flatMap(({ icon: name, glyph, tone }) => talent(name, glyph, tone)),
];
