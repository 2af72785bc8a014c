/** Modules that the code refers to: ids of `module.xml`. */
export class ModuleRegister {
  /**
   * `ModuleManager` opens this one without closing the current module, and its closing triggers no
   * return to the parent.
   */
  static readonly battleSuccessMediator = 1000;
  /**
   * `isMainModule` tests the range from here to `bagMediator`, so an id placed between them counts
   * as a main module, as 100003 does without being in `TABS`.
   */
  static readonly playerVillageMediator = 100001;
  static readonly mapWorldMediator = 100002;
  static readonly mapBattleMediator = 100003;
  static readonly heroMediator = 100004;
  static readonly bagMediator = 100005;
  static readonly gachaMediator = 100006;
  static readonly houseMainMediator = 100007;
  static readonly equipCraftingMediator = 100008;
  static readonly friendMainMediator = 100009;
  /**
   * Outside that range, so `isMainModule` checks it separately.
   */
  static readonly againstMainMediator = 100010;
  static readonly altarMediator = 100011;
  static readonly arenaMediator = 100012;
  static readonly clanApplyMediator = 100013;
  static readonly clanMainMediator = 100014;
  static readonly trainingMainMediator = 100015;
  static readonly shopBlackMediator = 100016;
  static readonly shopMysteryMediator = 100017;
  static readonly expeditionMainMediator = 100018;
  static readonly growTaksInfoMediator = 100019;
  static readonly questDailyMediator = 100020;
  static readonly roleSkillMediator = 100021;
  static readonly feeding = 200304;
  static readonly gateListMediator = 200901;
}
