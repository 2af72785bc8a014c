import { consoleLog, GameConfig } from '../core';
import { loader, type Resource } from '../engine';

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

const skeletons =
  words(`cg/CG1 cg/CG2 cg/CG3 cg/CG4 bottom/beibao bottom/chongwu bottom/cunluo bottom/ditu bottom/zhandou
  village/buluo village/gushu village/heishi village/jingjichang village/longshe role/nanzhujue_idle role/nvzhujue_idle
  village/penren village/shenmishangdian village/shoulie village/taofa village/tiejiangpu village/xinxiang
  village/xunlongchang village/xuyuanshi village/yuanzheng village/tixingbiaozhi battle/shoulingsouxunzhong`);

/** The pictures of "unpack.json", which the first load left in the cache. */
function singleImages(): readonly string[] {
  const list = loader.cached<unknown>('unpack.json');
  if (Array.isArray(list)) return list;
  consoleLog('preload', 'unpack.json is missing', true);
  return [];
}

/** All that the game needs beyond the login screen; the weights are the shares in the progress. */
export function preloadList(): Resource[] {
  const { MUSIC_NAME_TYPE, SOUND_NAME_TYPE } = GameConfig;
  return [
    { url: `res/outside/sound/effect/fit${SOUND_NAME_TYPE}`, kind: 'sound', weight: 20 },
    ...musics.map(
      (name): Resource => ({
        url: `res/outside/sound/bg/${name}${MUSIC_NAME_TYPE}`,
        kind: 'sound',
        weight: 10,
      }),
    ),
    ...['worldmap', 'main'].map((name): Resource => ({ url: `res/atlas/${name}.atlas`, kind: 'atlas', weight: 10 })),
    ...['pk', ...motionAtlases.map((name) => `ani/${name}`), ...atlases].map(
      (name): Resource => ({
        url: `res/atlas/${name}.atlas`,
        kind: 'atlas',
      }),
    ),
    ...tables.map((name): Resource => ({ url: `res/config/${name}.xml`, kind: 'text' })),
    ...skeletons.map((name): Resource => ({ url: `res/outside/spine/${name}.sk`, kind: 'buffer' })),
    ...singleImages().map((url): Resource => ({ url, kind: 'image' })),
  ];
}
