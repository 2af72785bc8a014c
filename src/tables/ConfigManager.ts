/*
 * Keeps the game's tables in memory as one shared object. Each table pairs a dictionary with a
 * parse function that takes the file's text through `takeTable`, turns it into rows and stores
 * them by key, normally the sid. Creating the object reads nothing: it only registers the parse
 * functions in one of the two phases of `TablePhases`, whose methods run them later. Until then
 * the dictionaries are empty and lookups find nothing. A few tables derive more from their rows
 * after reading, and some lookups search by other columns than the key.
 */
import { GameConfig } from '../core/GameConfig';
import { Dictionary, type DictionaryKey } from '../engine/platform/dictionary';
import { BlockWordReader } from './BlockWordReader';
import { provideTableHooks, takeTable } from './hooks';
import * as row from './rows';
import { TablePhases } from './TablePhases';

/** A row id: a number, a 64-bit integer or its decimal text. */
type Id = DictionaryKey | undefined;

/** The game tables. Each table has a dictionary of rows, a parse function and usually a getter. */
export class ConfigManager extends TablePhases {
  /**
   * Built while the class is evaluated, which runs the field initializers below and so fills the
   * phase lists. No hook is called at that point, so `takeText` can still be provided afterwards,
   * as long as it happens before the first parse.
   */
  static readonly ins = new ConfigManager();

  readonly heroTypeDic = new Dictionary<row.HeroTypeConfig>();
  /**
   * `first` returns the function it registers, so a table can also be parsed alone. Its place
   * among the `first` calls sets its delay in `parseGameConfigs`: this one runs after 0 ms, the
   * next after 10 ms, and the block words, at place 5, after 50 ms.
   */
  readonly parseHeroType = this.first(() => this.read('pet_type.xml', row.HeroTypeConfig, this.heroTypeDic));
  readonly getHeroTypeConfig = (sid: Id) => this.heroTypeDic.get(sid);
  readonly getHeroTypeConfigs = () => this.heroTypeDic;

  readonly friendGiftDic = new Dictionary<row.FriendGiftConfig>();
  readonly parseFriendGift = this.first(() => this.read('friend_gift.xml', row.FriendGiftConfig, this.friendGiftDic));
  readonly getFriendGiftConfig = (sid: Id) => this.friendGiftDic.get(sid);

  /**
   * Holds the rows of task_main.xml; those of task.xml are in `questDailyConfigDic`.
   */
  readonly growTaskDic = new Dictionary<row.MainTaskConfig>();
  readonly parseGrowTaskConfig = this.first(() => this.read('task_main.xml', row.MainTaskConfig, this.growTaskDic));
  readonly getGrowTaskConfig = (sid: Id) => this.growTaskDic.get(sid);

  readonly newGuideDic = new Dictionary<row.NewGuideConfig>();
  /** Events that end a step of the guide. */
  readonly endEventTypeDic = new Set<string>();
  readonly parseNewGuideConfig = this.first(() => {
    this.read('new_guide.xml', row.NewGuideConfig, this.newGuideDic);
    // Needs the rows stored by the read above. Empty text and the text '0' both count as no event.
    // Rows with the end events '0', 'x' and 'x' leave a single entry, because a set ignores
    // repeats.
    for (const { endEvent } of this.newGuideDic.values)
      if (endEvent && endEvent !== '0') this.endEventTypeDic.add(endEvent);
  });
  readonly getNewGuideConfig = (sid: Id) => this.newGuideDic.get(sid);

  readonly moduleConfigDic = new Dictionary<row.ModuleConfig>();
  readonly parseModuleConfigDic = this.first(() => this.read('module.xml', row.ModuleConfig, this.moduleConfigDic));
  readonly getModuleConfig = (sid: Id) => this.moduleConfigDic.get(sid);

  /** Words that are masked in players' texts. */
  readonly blockwordDic = new Dictionary<string>();
  /**
   * Does not go through `read`, which needs a row class with a numeric sid; the values here are
   * plain strings. A missing table reaches the reader as an empty string.
   */
  readonly parseBlockwordConfig = this.first(() =>
    new BlockWordReader(this.blockwordDic).blockWordToObject(takeTable('block_words.xml')),
  );

  readonly heroSkinDic = new Dictionary<row.HeroSkinConfig>();
  /**
   * `preload` puts the table in phase 2, where tables are parsed without pauses in the order of
   * these declarations. The phase can run repeatedly: if a text was already taken and not loaded
   * again, `takeTable` logs it and returns an empty text, so no rows are set and the earlier ones
   * stay.
   */
  readonly parseHeroSkin = this.preload(() => this.read('skin.xml', row.HeroSkinConfig, this.heroSkinDic));
  readonly getHeroSkinConfigById = (sid: Id) => this.heroSkinDic.get(sid);

  /**
   * Has no getter, so callers look rows up in the dictionary itself.
   */
  readonly advanceSkillDic = new Dictionary<row.AdvanceSkillConfig>();
  readonly parseAdvanceSkill = this.preload(() =>
    this.read('advance_skill.xml', row.AdvanceSkillConfig, this.advanceSkillDic),
  );

  readonly enemyPropertyDic = new Dictionary<row.EnemyPropertyConfig>();
  readonly parseEnemyProperty = this.preload(() =>
    this.read('enemy_property.xml', row.EnemyPropertyConfig, this.enemyPropertyDic),
  );
  readonly getEnemyPropertyConfig = (sid: Id) => this.enemyPropertyDic.get(sid);

  /**
   * Also serves the `equip` hook, which passes the sid as text; `Id` accepts both forms.
   */
  readonly equipDic = new Dictionary<row.EquipConfig>();
  readonly parseEquip = this.preload(() => this.read('equip.xml', row.EquipConfig, this.equipDic));
  readonly getEquipConfig = (sid: Id) => this.equipDic.get(sid);

  readonly equipIntensifyDic = new Dictionary<row.EquipIntensifyConfig>();
  readonly parseEquipIntensify = this.preload(() =>
    this.read('equip_intensify.xml', row.EquipIntensifyConfig, this.equipIntensifyDic),
  );
  readonly getEquipIntensifyConfig = (sid: Id) => this.equipIntensifyDic.get(sid);

  readonly equipSuitDic = new Dictionary<row.EquipSuitConfig>();
  readonly parseEquipSuit = this.preload(() => this.read('equip_set.xml', row.EquipSuitConfig, this.equipSuitDic));
  readonly getEquipSuitConfig = (sid: Id) => this.equipSuitDic.get(sid);

  readonly equipCreateLvDic = new Dictionary<row.EquipCreateLvConfig>();
  readonly parseEquipCreateLv = this.preload(() =>
    this.read('equip_create_level.xml', row.EquipCreateLvConfig, this.equipCreateLvDic),
  );
  readonly getEquipCreateLevelConfig = (sid: Id) => this.equipCreateLvDic.get(sid);

  readonly equipCreateDic = new Dictionary<row.EquipCreateConfig>();
  readonly parseEquipCreate = this.preload(() =>
    this.read('equip_create.xml', row.EquipCreateConfig, this.equipCreateDic),
  );
  readonly getEquipCreateConfig = (sid: Id) => this.equipCreateDic.get(sid);

  readonly roleLevelDic = new Dictionary<row.RoleLevelConfig>();
  readonly parseRoleLevel = this.preload(() => this.read('hero_level.xml', row.RoleLevelConfig, this.roleLevelDic));
  readonly getRoleLevelConfig = (sid: Id) => this.roleLevelDic.get(sid);

  readonly roleSkillFireDic = new Dictionary<row.RoleSkillConfig>();
  readonly roleSkillLandDic = new Dictionary<row.RoleSkillConfig>();
  readonly roleSkillWindDic = new Dictionary<row.RoleSkillConfig>();
  readonly roleSkillWaterDic = new Dictionary<row.RoleSkillConfig>();
  /**
   * `read` needs nothing from its target but `set`, so an object with that one method can take the
   * place of a dictionary and spread one file over four.
   */
  readonly parseRoleSkill = this.preload(() =>
    this.read('hero_skill.xml', row.RoleSkillConfig, {
      // Each row goes to the dictionary of its `elementType`: type 2 ends up in
      // `roleSkillLandDic`. For a type outside 1 to 4, `talentsOf` returns undefined and the row
      // is dropped without a log entry.
      set: (sid, skill) => this.talentsOf(skill.elementType)?.set(sid, skill),
    }),
  );

  readonly mapDic = new Dictionary<row.MapConfig>();
  readonly parseMap = this.preload(() => {
    this.read('map.xml', row.MapConfig, this.mapDic);
    // Must follow the read, since the keys come from the stored rows: maps 1, 2 and 3 give [1, 2,
    // 3]. Each run assigns a new list, so code that kept the old array does not see the change.
    GameConfig.GATE_MAP_KEYS = this.mapDic.values.map(({ sid }) => sid);
  });
  readonly getMapConfig = (sid: Id) => this.mapDic.get(sid);

  readonly heroFeatureDic = new Dictionary<row.HeroFeatureConfig>();
  readonly parseHeroFeature = this.preload(() =>
    this.read('pet_feature.xml', row.HeroFeatureConfig, this.heroFeatureDic),
  );
  readonly getHeroFeatureConfig = (sid: Id) => this.heroFeatureDic.get(sid);

  readonly heroLevelDic = new Dictionary<row.HeroLevelConfig>();
  readonly parseHeroLevel = this.preload(() => this.read('pet_level.xml', row.HeroLevelConfig, this.heroLevelDic));
  readonly getHeroLevelSConfig = (sid: Id) => this.heroLevelDic.get(sid);
  /**
   * A second name for the same function. Field initializers run from top to bottom, so this line
   * has to stay below `getHeroLevelSConfig`, or it would copy undefined.
   */
  readonly getHeroLvConfig = this.getHeroLevelSConfig;

  readonly heroOriDic = new Dictionary<row.HeroOriConfig>();
  readonly parseHeroOri = this.preload(() => this.read('pet_ori.xml', row.HeroOriConfig, this.heroOriDic));

  readonly heroPropertyDic = new Dictionary<row.HeroPropertyConfig>();
  readonly parseHeroProperty = this.preload(() =>
    this.read('pet_property.xml', row.HeroPropertyConfig, this.heroPropertyDic),
  );
  readonly getHeroPropertyConfig = (sid: Id) => this.heroPropertyDic.get(sid);

  readonly heroQualityDic = new Dictionary<row.HeroQualityConfig>();
  readonly parseHeroQuality = this.preload(() =>
    this.read('pet_quality.xml', row.HeroQualityConfig, this.heroQualityDic),
  );
  readonly getHeroQualityConfig = (sid: Id) => this.heroQualityDic.get(sid);

  readonly heroSkillDic = new Dictionary<row.HeroSkillConfig>();
  readonly parseHeroSkill = this.preload(() => this.read('pet_skill.xml', row.HeroSkillConfig, this.heroSkillDic));
  readonly getHeroSkillConfig = (sid: Id) => this.heroSkillDic.get(sid);

  readonly heroSkillGroupDic = new Dictionary<row.HeroSkillGroupConfig>();
  readonly parseHeroSkillGroup = this.preload(() =>
    this.read('pet_skill_group.xml', row.HeroSkillGroupConfig, this.heroSkillGroupDic),
  );
  readonly getHeroSkillGroupConfig = (sid: Id) => this.heroSkillGroupDic.get(sid);

  /**
   * `goodsName` looks here before it tries `equipDic` and `eggConfigDic`, so an id present in
   * several of them gets the name of the prop.
   */
  readonly propDic = new Dictionary<row.PropConfig>();
  readonly parseProp = this.preload(() => this.read('prop.xml', row.PropConfig, this.propDic));
  readonly getPropConfig = (sid: Id) => this.propDic.get(sid);

  readonly sceneDic = new Dictionary<row.GateSceneConfig>();
  readonly parseGateScene = this.preload(() => this.read('scene.xml', row.GateSceneConfig, this.sceneDic));
  readonly getGateSceneConfig = (sid: Id) => this.sceneDic.get(sid);

  readonly vipDic = new Dictionary<row.VipConfig>();
  readonly parseVip = this.preload(() => this.read('vip_data.xml', row.VipConfig, this.vipDic));
  readonly getVipConfig = (sid: Id) => this.vipDic.get(sid);

  readonly buffEffectDic = new Dictionary<row.BuffEffectConfig>();
  /**
   * The last argument makes the `type` column the key instead of the sid. If two rows share a
   * type, the later one in the file replaces the earlier.
   */
  readonly parseBuffEffect = this.preload(() =>
    this.read('buff_effect.xml', row.BuffEffectConfig, this.buffEffectDic, 'type'),
  );
  readonly getBuffEffectConfig = (type: Id) => this.buffEffectDic.get(type);

  readonly eggConfigDic = new Dictionary<row.EggConfig>();
  readonly parseEggConfig = this.preload(() => this.read('egg.xml', row.EggConfig, this.eggConfigDic));
  readonly getEggConfig = (sid: Id) => this.eggConfigDic.get(sid);

  /**
   * Stored by sid, but `getHeroEvoConfig` searches by level and quality and falls back to the last
   * row, so the order of the rows matters.
   */
  readonly heroEvoConfigDic = new Dictionary<row.HeroEvoConfig>();
  readonly parseHeroEvoConfigDic = this.preload(() =>
    this.read('pet_evo.xml', row.HeroEvoConfig, this.heroEvoConfigDic),
  );

  readonly questDailyConfigDic = new Dictionary<row.QuestDailyConfig>();
  readonly parseQuestDailyConfigDic = this.preload(() =>
    this.read('task.xml', row.QuestDailyConfig, this.questDailyConfigDic),
  );
  readonly getQuestDailyConfig = (sid: Id) => this.questDailyConfigDic.get(sid);

  readonly questActiveConfigDic = new Dictionary<row.QuestActiveConfig>();
  readonly parseQuestActiveConfigDic = this.preload(() =>
    this.read('task_active.xml', row.QuestActiveConfig, this.questActiveConfigDic),
  );
  readonly getQuestActiveConfig = (sid: Id) => this.questActiveConfigDic.get(sid);

  readonly expeditionDic = new Dictionary<row.ExpeditionConfig>();
  readonly parseexpeditionDiceConfig = this.preload(() =>
    this.read('expedition_reward.xml', row.ExpeditionConfig, this.expeditionDic),
  );
  readonly getExpeditionConfig = (sid: Id) => this.expeditionDic.get(sid);

  readonly TrainingConfigDic = new Dictionary<row.TrainingConfig>();
  readonly parseTrainingConfig = this.preload(() =>
    this.read('dragon_training.xml', row.TrainingConfig, this.TrainingConfigDic),
  );
  readonly getTrainingConfig = (sid: Id) => this.TrainingConfigDic.get(sid);

  readonly shopConfigDic = new Dictionary<row.ShopConfig>();
  readonly parseShopConfig = this.preload(() => this.read('shop.xml', row.ShopConfig, this.shopConfigDic));
  readonly getShopConfig = (sid: Id) => this.shopConfigDic.get(sid);

  readonly broadCastInfoConfigDic = new Dictionary<row.BroadCastInfoConfig>();
  readonly parseBroadCastInfoConfigDic = this.preload(() =>
    this.read('broadcast_info.xml', row.BroadCastInfoConfig, this.broadCastInfoConfigDic),
  );
  readonly getBroadCastInfoConfig = (sid: Id) => this.broadCastInfoConfigDic.get(sid);

  readonly arenaRankRewardDic = new Dictionary<row.ArenaRankRewardConfig>();
  readonly parsearenaRank = this.preload(() => {
    this.read('pvp_reward.xml', row.ArenaRankRewardConfig, this.arenaRankRewardDic);
    // `readRows` constructs a row first and assigns its columns afterwards, so work that uses the
    // columns cannot happen in the constructor. It is done here, once the whole table is stored.
    for (const reward of this.arenaRankRewardDic.values) reward.praseExtraItem();
  });
  /**
   * Takes a rank, not an sid. `arenaBracketOf` turns it into a bracket, and the sids are one
   * higher: bracket 0 is row 1, bracket 3 is row 4.
   */
  readonly getArenaRankReward = (rank: number) => this.arenaRankRewardDic.get(row.arenaBracketOf(rank) + 1);

  readonly clanBuildDic = new Dictionary<row.ClanBuildConfig>();
  readonly parseClanBuild = this.preload(() => this.read('clan_build.xml', row.ClanBuildConfig, this.clanBuildDic));
  readonly getClanBuild = (sid: Id) => this.clanBuildDic.get(sid);

  readonly clanDonateDic = new Dictionary<row.ClanDonateConfig>();
  readonly parseClanDonate = this.preload(() => this.read('clan_donate.xml', row.ClanDonateConfig, this.clanDonateDic));
  readonly getClanDonate = (sid: Id) => this.clanDonateDic.get(sid);

  readonly clanDonateRewardDic = new Dictionary<row.ClanDonateRewardConfig>();
  readonly parseClanDonateReward = this.preload(() =>
    this.read('clan_donate_reward.xml', row.ClanDonateRewardConfig, this.clanDonateRewardDic),
  );
  readonly getClanDonateReward = (sid: Id) => this.clanDonateRewardDic.get(sid);

  readonly clanLevelDic = new Dictionary<row.ClanLevelConfig>();
  readonly parseClanLevel = this.preload(() => this.read('clan_level.xml', row.ClanLevelConfig, this.clanLevelDic));
  readonly getClanLevel = (sid: Id) => this.clanLevelDic.get(sid);

  readonly clanMemberDic = new Dictionary<row.ClanMemberConfig>();
  readonly parseClanMember = this.preload(() => this.read('clan_member.xml', row.ClanMemberConfig, this.clanMemberDic));
  readonly getClanMember = (sid: Id) => this.clanMemberDic.get(sid);

  readonly clanTaskDic = new Dictionary<row.ClanTaskConfig>();
  readonly parseClanTaskConfig = this.preload(() => this.read('clan_task.xml', row.ClanTaskConfig, this.clanTaskDic));
  readonly getClanTaskConfig = (sid: Id) => this.clanTaskDic.get(sid);

  readonly clanTaskActiveDic = new Dictionary<row.ClanTaskActiveConfig>();
  readonly parseClanTaskActiveConfig = this.preload(() =>
    this.read('clan_task_active.xml', row.ClanTaskActiveConfig, this.clanTaskActiveDic),
  );
  readonly getClanTaskActiveConfig = (sid: Id) => this.clanTaskActiveDic.get(sid);

  /**
   * Filled from its own file and separate from `bossLocationDic`, so an sid of one table must not
   * be looked up in the other.
   */
  readonly clanbossLocationDic = new Dictionary<row.ClansBossLocationConfig>();
  readonly parseBossClansLocationConfig = this.preload(() =>
    this.read('boss_clan_location.xml', row.ClansBossLocationConfig, this.clanbossLocationDic),
  );
  readonly getClanBossLocationConfig = (sid: Id) => this.clanbossLocationDic.get(sid);

  readonly bossAwardDic = new Dictionary<row.BossAwardConfig>();
  readonly parseBossAward = this.preload(() =>
    this.read('boss_rank_reward.xml', row.BossAwardConfig, this.bossAwardDic),
  );
  readonly getBossAwardConfig = (sid: Id) => this.bossAwardDic.get(sid);

  readonly bossLocationDic = new Dictionary<row.BossLocationConfig>();
  readonly parseBossLocationConfig = this.preload(() =>
    this.read('boss_location.xml', row.BossLocationConfig, this.bossLocationDic),
  );
  readonly getBossLocationConfig = (sid: Id) => this.bossLocationDic.get(sid);

  readonly crusadeDic = new Dictionary<row.CrusadeInfoConfig>();
  readonly parsecrusadeDiceConfig = this.preload(() =>
    this.read('crusade_info.xml', row.CrusadeInfoConfig, this.crusadeDic),
  );
  readonly getCrusadeInfoConfig = (sid: Id) => this.crusadeDic.get(sid);

  readonly crusadeEnemyDic = new Dictionary<row.CrusadeEnemyConfig>();
  readonly parseCrusadeEnemy = this.preload(() =>
    this.read('crusade_enemy.xml', row.CrusadeEnemyConfig, this.crusadeEnemyDic),
  );

  readonly altarDic = new Dictionary<row.AltarCoinfig>();
  readonly parseAltarConfig = this.preload(() => this.read('altar.xml', row.AltarCoinfig, this.altarDic));
  readonly getAltarConfig = (sid: Id) => this.altarDic.get(sid);

  readonly treasureDic = new Dictionary<row.TreasureConfig>();
  readonly parseTreasureConfig = this.preload(() => this.read('treasure.xml', row.TreasureConfig, this.treasureDic));
  readonly getTreasureConfig = (sid: Id) => this.treasureDic.get(sid);

  readonly activityDic = new Dictionary<row.ActivityConfig>();
  readonly parseActivityConfig = this.preload(() => this.read('activity.xml', row.ActivityConfig, this.activityDic));
  readonly getActivityConfig = (sid: Id) => this.activityDic.get(sid);

  readonly petLineupDic = new Dictionary<row.PetLineupConfig>();
  readonly parsePetLineupConfig = this.preload(() =>
    this.read('pet_lineup.xml', row.PetLineupConfig, this.petLineupDic),
  );
  readonly getPetLineupConfig = (sid: Id) => this.petLineupDic.get(sid);

  readonly signInDic = new Dictionary<row.SignInConfig>();
  readonly parseSingInConfig = this.preload(() => this.read('signup.xml', row.SignInConfig, this.signInDic));
  readonly getSignInConfig = (sid: Id) => this.signInDic.get(sid);

  readonly onlineDic = new Dictionary<row.OnlineRewardConfig>();
  readonly parseOnlineReward = this.preload(() =>
    this.read('online_reward.xml', row.OnlineRewardConfig, this.onlineDic),
  );
  readonly getOnlineReward = (sid: Id) => this.onlineDic.get(sid);

  readonly powerDic = new Dictionary<row.PowerRewardConfig>();
  readonly parsePowerReward = this.preload(() => this.read('power_reward.xml', row.PowerRewardConfig, this.powerDic));
  readonly getPowerReward = (sid: Id) => this.powerDic.get(sid);

  readonly ruleDic = new Dictionary<row.RuleConfig>();
  readonly parseRule = this.preload(() => this.read('rule.xml', row.RuleConfig, this.ruleDic));
  readonly getRule = (sid: Id) => this.ruleDic.get(sid);

  /**
   * Stored by sid like most tables, so the price passed to `getpay` has to equal the sid of a row.
   */
  readonly payDic = new Dictionary<row.PayConfig>();
  readonly parsePay = this.preload(() => this.read('pay.xml', row.PayConfig, this.payDic));
  /** The recharge pack of a price. */
  readonly getpay = (sid: Id) => this.payDic.get(sid);

  /** The block words read so far. */
  get blockWords(): readonly string[] {
    // Empty until `parseBlockwordConfig` has run, which is the last parse of phase 1.
    return this.blockwordDic.values;
  }

  /** Returns a talent skill of any element. */
  getRoleSkillConfig(sid: Id): row.RoleSkillConfig | undefined {
    const { roleSkillFireDic, roleSkillLandDic, roleSkillWaterDic, roleSkillWindDic } = this;
    // The first hit wins. An sid present in both the land and the wind dictionary gives the land
    // skill, so a skill is certain to be found here only if its sid is unique across the elements.
    return (
      roleSkillFireDic.get(sid) ?? roleSkillLandDic.get(sid) ?? roleSkillWaterDic.get(sid) ?? roleSkillWindDic.get(sid)
    );
  }

  /** Returns an evolution step. After the last step, the last row of the table applies. */
  getHeroEvoConfig(advanceLv: number, quality: number): row.HeroEvoConfig | undefined {
    const steps = this.heroEvoConfigDic.values;
    // Both columns have to match. With rows for level 1 and level 2, both of quality 2, a query
    // for level 3 and quality 2 gives the second row. The fallback also covers any other absent
    // pair, such as level 1 and quality 9, so a caller that needs an exact step has to compare the
    // columns of the result. An empty table gives undefined.
    return steps.find((step) => step.level === advanceLv && step.quality === quality) ?? steps.at(-1);
  }

  /**
   * Goes through the whole table, since scenes are stored by their own sid and not by map. The
   * result is a new array, empty for an unknown map.
   */
  getGateScenesByMapId(mapId: number): row.GateSceneConfig[] {
    return this.sceneDic.values.filter((gate) => gate.mapId === mapId);
  }

  /**
   * Elements count from 1 and the array from 0: element 3 reads index 2, the wind dictionary,
   * while 0 and 5 give undefined. The array order defines the numbering and must not be aligned
   * with the search order in `getRoleSkillConfig`, where water comes before wind.
   */
  private talentsOf(element: number): Dictionary<row.RoleSkillConfig> | undefined {
    return [this.roleSkillFireDic, this.roleSkillLandDic, this.roleSkillWindDic, this.roleSkillWaterDic][element - 1];
  }
}

// Runs when the module is loaded and replaces only these two hooks; the others keep their current
// functions. `ins` is consulted on each call, so rows parsed later are found too. Through the
// hooks, other code can look up gates and equipment without importing this class.
provideTableHooks({
  gate: (sid) => ConfigManager.ins.getGateSceneConfig(sid),
  equip: (sid) => ConfigManager.ins.getEquipConfig(sid),
});
