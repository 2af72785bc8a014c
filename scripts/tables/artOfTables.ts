/*
 * Derives from the game tables which art files they need, so that a new row adds its pictures,
 * models, effects and sounds to the list. Helpers read columns as distinct strings, and the final
 * list turns these names into URLs under `res`. The sets drop names that several rows share.
 * Everything is computed once, when the module is loaded.
 */
import { tables } from './files.ts';
import { LOOKS } from './names.ts';

type Row = Readonly<Record<string, number | string>>;

/**
 * An unknown table name gives no rows and no error, so a misspelt one shows only as absent art.
 */
const rowsOf = (name: string): readonly Row[] => tables.find(({ file }) => file === `${name}.xml`)?.rows ?? [];

/** The distinct values of a column, except "0". */
const column = (name: string, key: string): string[] => [
  ...new Set(
    rowsOf(name)
      .map((row) => String(row[key] ?? '0'))
      .filter((value) => value !== '0'),
  ),
];

const icons = (folder: string, names: readonly string[]): string[] =>
  names.map((name) => `res/outside/icons/${folder}/${name}.png`);

/** Skin numbers of an enemy: the keys of its weighted list. */
const imagesOf = (row: Row): string[] =>
  String(row.image)
    .split(';')
    .map((entry) => entry.split(',')[0] ?? '');

/**
 * Each icon stem is combined with each look. The elders use the models of other species, but
 * `column` has already merged equal stems.
 */
const dragons = column('pet_type', 'icon').flatMap((stem) => LOOKS.map((look) => `${stem}${look}`));
/**
 * Model id and skin number are joined as text: the image list `11,7000;21,3000` gives two names,
 * ending in 11 and 21.
 */
const enemies = [
  ...new Set(rowsOf('enemy_property').flatMap((row) => imagesOf(row).map((image) => `${row.modelId}${image}`))),
];

const propsBy = (isWanted: (effect: number) => boolean): string[] => [
  ...new Set(rowsOf('prop').flatMap((row) => (isWanted(Number(row.effect)) ? [String(row.icon)] : []))),
];
/**
 * Fragments take their icons from the `heros` folder, not from `props`. Blueprints are left out of
 * both lists.
 */
const [FRAGMENT, BLUEPRINT] = [7, 8];

/**
 * A skill may name two models. `column` drops the 0 of rows without one.
 */
const effects = ['pet_skill', 'hero_skill'].flatMap((name) => [
  ...column(name, 'modelId'),
  ...column(name, 'subModelId'),
]);
const bubbles = column('buff_effect', 'modelId');

/** All pictures, figures, effects and sounds referenced by the tables, as URLs. */
export const artOfTables: readonly string[] = [
  ...new Set([
    ...icons('heros', [...dragons, ...enemies, ...propsBy((effect) => effect === FRAGMENT)]),
    ...icons(
      'herosbattle',
      [...column('pet_type', 'icon'), ...column('enemy_property', 'icon')].map((stem) => `${stem}11`),
    ),
    ...icons('heroSkills', column('pet_skill', 'icon')),
    ...icons(
      'skills',
      column('hero_skill', 'skillIcon').flatMap((icon) => [icon, `${icon}_gray`]),
    ),
    ...icons('features', column('pet_feature', 'icon')),
    ...icons('buffs', column('buff_effect', 'icon')),
    ...icons(
      'props',
      propsBy((effect) => effect !== FRAGMENT && effect !== BLUEPRINT),
    ),
    ...icons('equip', column('equip', 'icon')),
    ...icons('egg', column('egg', 'icon')),
    ...icons('maps', column('crusade_info', 'map')),
    ...icons('build', ['0']),
    ...[...dragons, ...enemies].map((model) => `res/outside/spine/role/${model}.sk`),
    ...[...effects, ...bubbles].flatMap((name) => [`res/ani/skills/${name}.ani`, `res/atlas/ani/${name}.atlas`]),
    ...column('pet_type', 'dragonRoaring').map((name) => `res/outside/sound/effect/${name}.ogg`),
    ...[...column('pet_skill', 'sound'), ...column('hero_skill', 'heroSound')].map(
      (name) => `res/outside/sound/effect/skill/${name}.ogg`,
    ),
    ...column('map', 'map_sound').map((name) => `res/outside/sound/bg/${name}.mp3`),
    ...column('map', 'sid').flatMap((sid) =>
      ['far.jpg', 'middle.png', 'near.png', 'boss_middle.jpg', 'boss_near.png'].map(
        (file) => `res/outside/map/${sid}/${file}`,
      ),
    ),
  ]),
];
