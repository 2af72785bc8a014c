/*
 * Provides both sides of a dragon's trait display: builders that place the controls in a layout,
 * and `showTraits`, which fills them. The constant lists tie the two together, since control
 * names, the `Traits` type and the filling loops all derive from them. A view spreads one of the
 * grade builders, the feature line and the skill places into its layout, and adds name, origin and
 * sex mark itself.
 */
import type { Clip, FontClip, Image, Label } from '../../engine';
import { ConfigManager, type HeroFeatureConfig, type HeroSkillConfig } from '../../tables';
import { CommonUtil, InfoTips, iconOf } from '../../ui';
import { image, inks, picture, well, words } from '../../ui/parts';
import type { Parent } from './Parent';

const FEATURES = [0, 1, 2, 3] as const;
const SKILLS = [0, 1, 2, 3, 4, 5] as const;
/**
 * Control name, title and the middle part of the icon's file name. The first column also gives
 * `Grades` its keys, so a renamed control changes the required type as well.
 */
const GRADES = [
  ['clip_Hp', '生命', 'life'],
  ['clip_Atk', '攻击', 'attack'],
  ['clip_Def', '防御', 'defence'],
  ['clip_Speed', '速度', 'speed'],
] as const;
const MALE = 1;

/** Sprite sheet of the grade letters. */
export const letters = { skin: 'common/clip_sxdj.png', sheet: 'dcbaszxe' } as const;

/** The four grades in two rows. */
export const gradeWells = (x: number, y: number) =>
  GRADES.flatMap(([name, title, icon], i) => {
    // Fills row by row: grade 3 lands in column 1 of row 1, at x + 164 and y + 50.
    const [left, top] = [x + (i % 2) * 164, y + Math.floor(i / 2) * 50];
    return [
      well(left, top, 156, 44),
      picture(`common/att_${icon}.png`, { x: left - 1, y: top - 2, width: 44, height: 46 }),
      words(title, { x: left + 50, y: top + 11, fontSize: 20 }),
      { type: 'FontClip', var: name, props: { x: left + 108, y: top + 3, ...letters } },
    ] as const;
  });

/** The four grades in one line. */
export const gradeLine = (x: number, y: number, step: number) =>
  GRADES.flatMap(([name, title, icon], i) => {
    const left = x + i * step;
    return [
      picture(`common/att_${icon}.png`, { x: left, y, width: 32, height: 34 }),
      words(title, { x: left + 34, y: y + 6, fontSize: 18, color: inks.quiet }),
      { type: 'FontClip', var: name, props: { x: left + 70, y: y - 1, ...letters, scaleX: 0.85, scaleY: 0.85 } },
    ] as const;
  });

/**
 * The images get no skin here, because it depends on the dragon. The literal names let the layout
 * type its fields.
 */
export const featureLine = (x: number, y: number, size: number, step: number) =>
  FEATURES.map((i) => image(`img_feature${i}` as const, { x: x + i * step, y, width: size, height: size }));

/** Six skill slots. Empty ones stay visible. */
export const skillPlaces = (x: number, y: number, columns: number, stepX: number, stepY = 0) =>
  SKILLS.flatMap((i) => {
    // With three columns, skill 4 goes to column 1 of row 1. A single row of six needs no `stepY`.
    const place = { x: x + (i % columns) * stepX, y: y + Math.floor(i / columns) * stepY } as const;
    // The backdrop is a picture of its own, so hiding the skill image above it leaves the slot in
    // view.
    return [
      picture('mating/icon_bz.png', { ...place, width: 60, height: 62, alpha: 0.5 }),
      image(`img_skill${i}` as const, { ...place, width: 60, height: 60 }),
    ] as const;
  });

type Features = { readonly [K in `img_feature${(typeof FEATURES)[number]}`]: Image };
type Skills = { readonly [K in `img_skill${(typeof SKILLS)[number]}`]: Image };
type Grades = { readonly [K in (typeof GRADES)[number][0]]: FontClip };

/** Controls that a view needs for `showTraits`. */
export interface Traits extends Features, Skills, Grades {
  readonly lab_Name: Label;
  readonly clip_Origin: Clip;
  readonly img_sex: Image;
}

/**
 * Both look up `InfoTips.ins` only at the tap. As arrow functions they do not depend on `this`,
 * for which `showIcon` registers the icon.
 */
const explainFeature = (row: HeroFeatureConfig) => InfoTips.ins.showByFeature(row);
const explainSkill = (row: HeroSkillConfig) => InfoTips.ins.showBySkill(row);

/**
 * Without a row the icon is merely hidden and keeps its former skin. The row travels as the
 * listener's argument, so a tap needs no further look-up.
 */
function showIcon<Row>(
  icon: Image,
  row: Row | undefined,
  skin: (row: Row) => string,
  explain?: (row: Row) => void,
): void {
  icon.visible = row !== undefined;
  if (!row) return;
  icon.skin = skin(row);
  if (explain) icon.on('click', icon, explain, [row]);
}

/** Fills in a dragon's traits. With `explains`, taps on features and skills open their descriptions. */
export function showTraits(view: Traits, parent: Parent, explains = false): void {
  const tables = ConfigManager.ins;
  view.lab_Name.text = tables.getHeroTypeConfig(parent.configId)?.name;
  // Origins count from 1 and frames from 0. An own dragon without a known origin has 0 and yields
  // -1.
  view.clip_Origin.index = parent.sourceType - 1;
  view.img_sex.skin = parent.gender === MALE ? 'common/login_image_man.png' : 'common/login_image_woman.png';
  view.clip_Hp.value = CommonUtil.quaTovalue(parent.hp);
  view.clip_Atk.value = CommonUtil.quaTovalue(parent.atk);
  view.clip_Def.value = CommonUtil.quaTovalue(parent.def);
  view.clip_Speed.value = CommonUtil.quaTovalue(parent.spd);
  // Runs over the slots rather than the dragon's list, so slots beyond a short list are hidden and
  // show nothing of the previous dragon. Entries past the fourth are not shown.
  for (const i of FEATURES)
    showIcon(
      view[`img_feature${i}`],
      tables.getHeroFeatureConfig(parent.features[i]),
      ({ icon }) => iconOf.feature(icon),
      explains ? explainFeature : undefined,
    );
  for (const i of SKILLS)
    showIcon(
      view[`img_skill${i}`],
      tables.getHeroSkillConfig(parent.skills[i]),
      ({ icon }) => iconOf.skill(icon),
      explains ? explainSkill : undefined,
    );
}
