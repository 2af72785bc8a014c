import { clientComData } from './constants.ts';
import { egg } from './dragons/eggs.ts';
import { petFeature } from './dragons/features.ts';
import { petEvo, petQuality } from './dragons/grades.ts';
import { petOri, petProperty, petType } from './dragons/kinds.ts';
import { heroLevel, petLevel } from './dragons/levels.ts';
import { petLineup } from './dragons/lineups.ts';
import { skin } from './dragons/looks.ts';
import type { Table, TextFile } from './format.ts';
import { treasure } from './items/boxes.ts';
import { equip, equipCreate, equipCreateLevel, equipSet } from './items/equipment.ts';
import { equipIntensify } from './items/intensify.ts';
import { prop } from './items/props.ts';
import { shop } from './items/shops.ts';
import { pay, vipData } from './items/vip.ts';
import { module } from './modules.ts';
import { activity } from './quests/activities.ts';
import { task, taskActive } from './quests/daily.ts';
import { taskMain } from './quests/growth.ts';
import { onlineReward, powerReward } from './quests/rewards.ts';
import { signup } from './quests/signup.ts';
import { buffEffect } from './skills/buffs.ts';
import { petSkill } from './skills/petSkills.ts';
import { petSkillGroup } from './skills/study.ts';
import { advanceSkill, heroSkill } from './skills/talents.ts';
import {
  clanBuild,
  clanDonate,
  clanDonateReward,
  clanLevel,
  clanMember,
  clanTask,
  clanTaskActive,
} from './social/clan.ts';
import { broadcastInfo, friendGift } from './social/friends.ts';
import { blockWords } from './texts/blockWords.ts';
import { newGuide } from './texts/guide.ts';
import { language } from './texts/language.ts';
import { playerRandomName } from './texts/roleNames.ts';
import { rule } from './texts/rules.ts';
import { altar } from './world/altar.ts';
import { bossClanLocation, bossLocation, bossRankReward } from './world/bosses.ts';
import { crusadeEnemy, crusadeInfo } from './world/crusade.ts';
import { enemyProperty } from './world/enemies.ts';
import { scene } from './world/gates.ts';
import { map } from './world/maps.ts';
import { dragonTraining, expeditionReward, pvpReward } from './world/modes.ts';

export const tables: readonly Table[] = [
  activity,
  advanceSkill,
  altar,
  blockWords,
  bossClanLocation,
  bossLocation,
  bossRankReward,
  broadcastInfo,
  buffEffect,
  clanBuild,
  clanDonate,
  clanDonateReward,
  clanLevel,
  clanMember,
  clanTask,
  clanTaskActive,
  clientComData,
  crusadeEnemy,
  crusadeInfo,
  dragonTraining,
  egg,
  enemyProperty,
  equip,
  equipCreate,
  equipCreateLevel,
  equipIntensify,
  equipSet,
  expeditionReward,
  friendGift,
  heroLevel,
  heroSkill,
  map,
  module,
  newGuide,
  onlineReward,
  pay,
  petEvo,
  petFeature,
  petLevel,
  petLineup,
  petOri,
  petProperty,
  petQuality,
  petSkill,
  petSkillGroup,
  petType,
  playerRandomName,
  powerReward,
  prop,
  pvpReward,
  rule,
  scene,
  shop,
  signup,
  skin,
  task,
  taskActive,
  taskMain,
  treasure,
  vipData,
];

export const files: readonly TextFile[] = [...tables, language];
