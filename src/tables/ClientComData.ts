import { takeTable } from './hooks';
import { attributesOf, tableLines } from './reader';

/** The client's named constants. `client_com_data.xml` gives them at start; a few stand before it is read. */
export class ClientComData {
  /** The letters of the aptitude grades 0 to 7. */
  static heroPropertyQuality: string[] = [];

  /** Minutes of earnings that a quick adventure brings, how they grow with each one made, and by how much at most. */
  static quickFightBaseTime = 0;
  static quickFightAddTime = 0;
  static quickFightTimeLimit = 0;
  /** In gems, by how many were made today; the limit holds past the list. */
  static quickFightPrice: number[] = [];
  static quickFightPriceLimit = 0;
  static sweepPrice: number[] = [];
  static sweepPriceLimit = 0;
  static arenaPrice: number[] = [];
  static arenaPriceLimit = 0;
  static shopTimesPrice: number[] = [];
  /** Past the list its last entry holds. */
  static buyGoldPrice: number[] = [];

  static gachaGoldOne = 0;
  static gachaGoldTen = 0;
  static gachaGemsOne = 0;
  static gachaGemsTen = 0;
  /** The tickets that pay one draw. */
  static gachaGoldOneItem = 0;
  static gachaGemsOneItem = 0;
  /** Image numbers of the dragons on the draw screen with their weights. */
  static gachaCommonImage = '';
  /** The dragon kinds on the draw screen: for gems, for gold. */
  static gachaHeroTypeSids: number[] = [110000001, 110000002];

  /** Resetting the player's skills: the item, the gems in its place, and the level below which it is free. */
  static restSkillPropId = 0;
  static restSkillPrice = 0;
  static restSkillFreeLevel = 0;

  /** The idle fight is reported every so many seconds + 2. */
  static handupTimeLimit = 10;
  /** A normal attack in boss fights: its animation, and the milliseconds until it strikes. */
  static commonAttack = 'common_attack';
  static commonAttackModleTime = 100;
  /** Its hit: the animation, the bone point, and the delay in milliseconds. */
  static commonBite = 'common_bite';
  static commonBiteType = 5;
  static commonBiteModleTime = 100;
  /** Milliseconds between two attacks. */
  static bossBattlePauseTime = 1000;
  /** The player's figure in fights and on screens, in ten-thousandths. */
  static roleSpineScale = 1000;
  static roleUISpineScale = 2000;

  /** Dragon skills: the items that pay an advance and a reset. */
  static skillAdvancedItem = 0;
  static skillResetItem = 0;
  /** A reset takes a × n² + b × n + c items for n locked skills, or so many gems for each of them. */
  static skillResetPara_a = 0;
  static skillResetPara_b = 0;
  static skillResetPara_c = 0;
  static skillResetExchange = 0;

  static petEvoBaseGold = 0;
  /** The player level that opens each slot of the lineup, separated by commas. */
  static petSlotUnlockLv = '';
  /** Dragons of a family that the handbook asks for, and the box for each number. */
  static handBookTypeTarget: number[] = [];
  static handBookTypeAward: number[] = [];

  /** What each luck stone adds to the chance of intensifying, in ten-thousandths, as text. */
  static equipLuckyProb = '';
  static luckyLimitNum = 0;

  static friendLimit = 0;
  static applyLimit = 0;
  static blackListLimit = 0;

  static createClanVipLv = 0;
  static createClanCost = 0;
  static clanRecruitCost = 0;
  static clanChangeNameCost = 0;
  /** How many chests the clan's donations open. */
  static clanDonateRewardMax = 0;

  /** What opens each place of the training ground. */
  static trainingLatticePay: number[] = [];
  static crusadeRefreshPrice: number[] = [];
  static crusadeRefreshTimes = 0;
  static pkDepositGold = 0;
  static pkDepositGems = 0;
  /** The lowest dragon level for the expedition. */
  static expeditionPetLv = 0;

  /** The lowest level for mating, by quality. */
  static petMatingLVLimit: number[] = [];
  /** Dragons on the breeding market at most. */
  static shelvesNumber = 0;
  static applicationsNumber = 0;
  /** Gold for releasing a dragon, by quality, and how it grows with the level in ten-thousandths. */
  static petreleaseMoney: number[] = [];
  static petreleaseByLv = 0;
  /** Attributes of the offspring that can be locked with a partner of one's own and with another player's. */
  static petLockMeLimit = 0;
  static petLockOtherLimit = 0;
  /** The price of a lock by the attribute's grade. */
  static petLockMePrice: number[] = [];
  static petLockOtherPrice: number[] = [];
  static petLockOpenVipLv: number[] = [];
  /** The price of a locked skill by its rank. */
  static skillPriceByClass: number[] = [];
  static lockingProps = 0;
  static lockingSkillVip = 0;

  static parseConfig(): void {
    for (const line of tableLines(takeTable('client_com_data.xml'))) {
      if (!line.includes('<element')) continue;
      const { key, dataType, value = '' } = Object.fromEntries(attributesOf(line));
      const constant = typed(value, dataType);
      if (key && constant !== undefined) Object.assign(ClientComData, { [key]: constant });
    }
  }
}

function typed(value: string, dataType: string | undefined) {
  if (dataType === '0' || dataType === '3') return Number(value);
  if (dataType === '1') return value;
  if (dataType === '2') return value.split(',').map((piece) => (Number.isNaN(Number(piece)) ? piece : Number(piece)));
  return undefined;
}
