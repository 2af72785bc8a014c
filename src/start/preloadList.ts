/*
 * Builds the lists of what to load before the game opens and what can follow later. Fixed names
 * become URLs through `atlas`, `skeleton` and the callbacks given to `files`, while picture lists
 * come from JSON files that have to be in the loader's cache by then. Both functions read
 * `GameConfig` at the call, so the sound types and the new-player flag must be set beforehand.
 */
import { consoleLog, GameConfig } from '../core';
import { loader, type Resource, type ResourceKind } from '../engine';

/**
 * Trimming keeps line breaks and indents at the ends from yielding empty names, and a line break
 * between two names separates them like a space. A blank text would still give one empty name.
 */
const words = (text: string): string[] => text.trim().split(/\s+/);

const musics = words(`MAIN map_desert map_flatland map_forest map_hills map_mountain map_swamp opening_cinematic PVE PVP
  ui-bjyy ui-map`);

const motionAtlases = words(
  'click_skip eggHouse dragonHouse clan oldTree arena wishStone fire plant blackmarket smithy',
);

const tables = words(`advance_skill enemy_property equip equip_intensify equip_create_level equip_create equip_set
  hero_level hero_skill map pet_feature pet_level pet_ori pet_property pet_quality pet_skill pet_skill_group skin prop
  scene vip_data buff_effect egg pet_evo broadcast_info task task_active altar shop dragon_training pvp_reward clan_build
  clan_donate clan_donate_reward clan_level clan_member boss_location boss_rank_reward boss_clan_location clan_task
  clan_task_active crusade_enemy crusade_info expedition_reward treasure activity signup online_reward power_reward rule
  pet_lineup pay`);

const atlases =
  words(`rolehead chat shop shop/expedition newguide playervillage boss/awrad boss/map boss/rank equip/detail
  equip/papers hero/lineup hero/skill template/ButtonTab template/PageBar training/trainingInfo training/trainingSelect
  against arena arenasettle bag battlefail battlesuccess boss btnimg clan clan_1 expedition farm free friend gacha graphtag
  hero lineup mail mating quest smelt template training roleskill battle altar setting vip Activity rank handbook`);

/**
 * Needed before the game only by a new player, but also in the later list for everybody, so a new
 * player has these entries in both.
 */
const story = words('cg/CG1 cg/CG2 cg/CG3 cg/CG4');

const skeletons = words(`bottom/beibao bottom/chongwu bottom/cunluo bottom/ditu bottom/zhandou
  village/buluo village/gushu village/heishi village/jingjichang village/longshe role/nanzhujue_idle role/nvzhujue_idle
  village/penren village/shenmishangdian village/shoulie village/taofa village/tiejiangpu village/xinxiang
  village/xunlongchang village/xuyuanshi village/yuanzheng village/tixingbiaozhi battle/shoulingsouxunzhong`);

/** Reads a list of pictures and atlases that the art build has written. */
function listed(file: string): readonly string[] {
  // The content is not typed, so anything but an array, including a file that is not cached, ends
  // as an empty list and the start goes on without it.
  const list = loader.cached<unknown>(file);
  if (Array.isArray(list)) return list;
  consoleLog('preload', `${file} is missing`, true);
  return [];
}

const files = (names: readonly string[], address: (name: string) => string, kind: ResourceKind): Resource[] =>
  names.map((name) => ({ url: address(name), kind }));

/** Pictures that only single screens use. */
const scenes = () => listed('scenes.json');

const atlas = (name: string): string => `res/atlas/${name}.atlas`;
const skeleton = (name: string): string => `res/outside/spine/${name}.sk`;

/** Resources to load before the game opens. Weights are shares of the progress. */
export function requiredResources(): Resource[] {
  const moving = motionAtlases.map((name) => `ani/${name}`);
  const later = new Set(scenes());
  const list: Resource[] = [
    { url: `res/outside/sound/effect/fit${GameConfig.SOUND_NAME_TYPE}`, kind: 'sound' },
    ...['worldmap', 'main'].map((name): Resource => ({ url: atlas(name), kind: 'atlas', weight: 10 })),
    ...files(['pk', ...moving, ...atlases], atlas, 'atlas'),
    ...files(tables, (name) => `res/config/${name}.xml`, 'text'),
    ...files([...skeletons, ...(GameConfig.isNewPlayer ? story : [])], skeleton, 'buffer'),
    ...files(listed('unpack.json'), (path) => path, 'image'),
  ];
  // Whole URLs are compared, so scenes.json must spell an atlas as it is built here: `arena` is
  // held back only by res/atlas/arena.atlas. What is dropped here returns through
  // `laterResources`, there without kind or weight.
  return list.filter(({ url }) => !later.has(url));
}

/** Resources to load after the game has opened: pictures of single screens first, music last. */
export function laterResources(): Resource[] {
  return [
    ...[...scenes(), ...listed('icons.json')].map((url) => ({ url })),
    ...files(story, skeleton, 'buffer'),
    ...files(musics, (name) => `res/outside/sound/bg/${name}${GameConfig.MUSIC_NAME_TYPE}`, 'sound'),
  ];
}
