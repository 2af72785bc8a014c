import { RoleAttributeType, TimerManager } from '../../core';
import { type EquipVo, GameDataManager, type GoodsVo, type HeroVo, moduleEvents, type WarInfoVo } from '../../state';
import { ClientComData } from '../../tables';

/** The result of a draw. */
export type Prize = HeroVo | GoodsVo | EquipVo | WarInfoVo;

/** One of the two draws: its prices, guarantee and pictures. */
export interface Hunt {
  /** Its number in requests. */
  readonly type: number;
  readonly currency: number;
  readonly coin: string;
  readonly one: number;
  readonly ten: number;
  /** The ticket for one draw. */
  readonly ticket: number;
  /** The guaranteed quality, and the draws left until it is certain. */
  readonly quality: string;
  readonly left: bigint;
  /** Server time of the next free draw in milliseconds; 0 if a free draw is available. */
  readonly freeTime: bigint;
  /** The species on display. */
  readonly dragon: number;
  readonly promise: string;
  readonly event: number;
}

const player = () => GameDataManager.ins.selfPlayerData;

/** Paid in gold. */
export const NORMAL: Hunt = {
  type: 0,
  currency: RoleAttributeType.GOLD,
  coin: 'comp/icon_beike.png',
  quality: 'A',
  promise: 'unpack/gacha/promise_normal.png',
  event: moduleEvents.ID_REGULAR_LOTTERY,
  get one() {
    return ClientComData.gachaGoldOne;
  },
  get ten() {
    return ClientComData.gachaGoldTen;
  },
  get ticket() {
    return ClientComData.gachaGoldOneItem;
  },
  get left() {
    return player().gachaGoldFreeNum ?? 0n;
  },
  get freeTime() {
    return player().gachaGoldFreeTime ?? 0n;
  },
  get dragon() {
    return ClientComData.gachaHeroTypeSids[1] ?? 0;
  },
};

/** Paid in gems. */
export const ELITE: Hunt = {
  type: 1,
  currency: RoleAttributeType.GEMS,
  coin: 'comp/icon_zhenszhu.png',
  quality: 'S',
  promise: 'unpack/gacha/promise_elite.png',
  event: moduleEvents.ID_SENIOR_DRAW,
  get one() {
    return ClientComData.gachaGemsOne;
  },
  get ten() {
    return ClientComData.gachaGemsTen;
  },
  get ticket() {
    return ClientComData.gachaGemsOneItem;
  },
  get left() {
    return player().gachaGemsFreeNum ?? 0n;
  },
  get freeTime() {
    return player().gachaGemsFreeTime ?? 0n;
  },
  get dragon() {
    return ClientComData.gachaHeroTypeSids[0] ?? 0;
  },
};

export const TICKET = 'main/img_quan.png';

/** Seconds until the next free draw; negative if it is overdue. */
export const secondsToFree = ({ freeTime }: Hunt): number =>
  freeTime === 0n ? 0 : Number(freeTime - TimerManager.getServerMillisecond()) / 1000;
