/*
 * Defines the learning screen, its card and the grid on which the cards lie. The mediator creates
 * the cards itself and adds them to the empty `panelSkill`, placing them with `placeOf`.
 */
import { layout } from '../../engine';
import { banner, button, cover, frame, guideMarker, haze, image, picture, roundButton, STAGE } from '../../ui/parts';

/**
 * Has to fill whole rows to look even: 20 cards in 5 columns make 4 rows.
 */
export const CARDS = 20;
const COLUMNS = 5;
const STEP = 110;
/**
 * The centre of the first card, not its corner, because cards are anchored in their middle.
 */
const FIRST = { x: 142, y: 467 } as const;
/** Where the cards gather. */
export const MIDDLE = { x: 362, y: 632 } as const;

/**
 * Counts from 0, row by row. Card 7 is in column 2 of row 1: x = 142 + 220 = 362, y = 467 + 110 =
 * 577.
 */
export const placeOf = (i: number): { x: number; y: number } => ({
  x: FIRST.x + (i % COLUMNS) * STEP,
  y: FIRST.y + Math.floor(i / COLUMNS) * STEP,
});

/** A card: a skill, or its back. */
export class HeroSkillIconUI extends layout({
  type: 'View',
  props: { width: 90, height: 90, anchorX: 0.5, anchorY: 0.5 },
  child: [haze(-3, -1, 96, 98), image('imgIcon', { x: 45, y: 45, anchorX: 0.5, anchorY: 0.5, width: 90, height: 90 })],
}) {}

/** Cards in a magic circle. One of them reveals the new skill. */
export class SkillStudyViewUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask'),
    picture('unpack/hero/oracle.jpg', { x: 45, y: 346, mouseEnabled: true }),
    frame(33, 334, 684, 624),
    ...banner('lab_title', '领悟技能', 292, 'middle'),
    { type: 'Sprite', var: 'panelSkill' },
    { type: 'Sprite', var: 'spr_Ani', props: { ...MIDDLE, mouseEnabled: false } },
    guideMarker('btnGUnderstandSkill', 102, 427, 80),
    button('btnStart', '开始领悟', 'gold', { x: 215, y: 894, width: 320, height: 108, skin: 'common/btn_gold.png' }),
    roundButton('btnSkillStartClose', 'common/btn_close.png', 665, 312, { name: 'btnClose' }),
  ],
}) {}
