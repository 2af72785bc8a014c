import { takeTable } from './hooks';
import { attributesOf, tableLines } from './reader';

/** Named constants of the client, read from `client_com_data.xml` at start. Some have defaults that are used before. */
export class ClientComData {
  /** Names of the aptitude grades 0 to 7. */
  static heroPropertyQuality: string[] = [];

  /** Minutes of earnings per quick adventure: the first one, the increase per further one, and the maximum. */
  static quickFightBaseTime = 0;
  static quickFightAddTime = 0;
  static quickFightTimeLimit = 0;
  /** Prices in gems by number of purchases today. After the end of the list, the limit applies. */
  static quickFightPrice: number[] = [];
  static quickFightPriceLimit = 0;
  static sweepPrice: number[] = [];
  static sweepPriceLimit = 0;
  static arenaPrice: number[] = [];
  static arenaPriceLimit = 0;
  static shopTimesPrice: number[] = [];
  /** After the end of the list, the last price applies. */
  static buyGoldPrice: number[] = [];

  static gachaGoldOne = 0;
  static gachaGoldTen = 0;
  static gachaGemsOne = 0;
  static gachaGemsTen = 0;
  /** Ticket items that pay for one draw. */
  static gachaGoldOneItem = 0;
  static gachaGemsOneItem = 0;
  /** Skin numbers of the dragons on the draw screen, with weights. */
  static gachaCommonImage = '';
  /** Dragon species on the draw screen: for gems, for gold. */
  static gachaHeroTypeSids: number[] = [110000001, 110000002];

  /** Resetting the player's skills: item id, price in gems without the item, and the level below which it is free. */
  static restSkillPropId = 0;
  static restSkillPrice = 0;
  static restSkillFreeLevel = 0;

  /** The idle fight is reported every `handupTimeLimit` + 2 seconds. */
  static handupTimeLimit = 10;
  /** The normal attack in boss fights: animation name, and milliseconds until it hits. */
  static commonAttack = 'common_attack';
  static commonAttackModleTime = 100;
  /** Its hit effect: animation name, bone point, and delay in milliseconds. */
  static commonBite = 'common_bite';
  static commonBiteType = 5;
  static commonBiteModleTime = 100;
  /** Milliseconds between two attacks. */
  static bossBattlePauseTime = 1000;
  /** Scale of the player's figure in fights and on other screens, in ten-thousandths. */
  static roleSpineScale = 1000;
  static roleUISpineScale = 2000;

  /** Dragon skills: items consumed by a rank advance and by a reset. */
  static skillAdvancedItem = 0;
  static skillResetItem = 0;
  /** A reset with n locked skills costs a × n² + b × n + c items, or `skillResetExchange` gems for each of these items. */
  static skillResetPara_a = 0;
  static skillResetPara_b = 0;
  static skillResetPara_c = 0;
  static skillResetExchange = 0;

  static petEvoBaseGold = 0;
  /** Player levels that unlock the lineup slots, separated by commas. */
  static petSlotUnlockLv = '';
  /** Handbook targets for dragons of a family, and the reward box of each target. */
  static handBookTypeTarget: number[] = [];
  static handBookTypeAward: number[] = [];

  /** Additional chance of intensifying per luck stone, in ten-thousandths, as text. */
  static equipLuckyProb = '';
  static luckyLimitNum = 0;

  static friendLimit = 0;
  static applyLimit = 0;
  static blackListLimit = 0;

  static createClanVipLv = 0;
  static createClanCost = 0;
  static clanRecruitCost = 0;
  static clanChangeNameCost = 0;
  /** Number of chests for the clan's donations. */
  static clanDonateRewardMax = 0;

  /** Unlock conditions of the training slots. */
  static trainingLatticePay: number[] = [];
  static crusadeRefreshPrice: number[] = [];
  static crusadeRefreshTimes = 0;
  static pkDepositGold = 0;
  static pkDepositGems = 0;
  /** Minimum dragon level for the expedition. */
  static expeditionPetLv = 0;

  /** Minimum level for mating, by quality. */
  static petMatingLVLimit: number[] = [];
  /** Maximum number of dragons on the breeding market. */
  static shelvesNumber = 0;
  static applicationsNumber = 0;
  /** Gold for releasing a dragon by quality, and its increase per level in ten-thousandths. */
  static petreleaseMoney: number[] = [];
  static petreleaseByLv = 0;
  /** Maximum number of locked attributes of the offspring: with an own partner, and with another player's. */
  static petLockMeLimit = 0;
  static petLockOtherLimit = 0;
  /** Price of a lock, by attribute grade. */
  static petLockMePrice: number[] = [];
  static petLockOtherPrice: number[] = [];
  static petLockOpenVipLv: number[] = [];
  /** Price of a locked skill, by rank. */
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
