import { EventManager, fire } from '../core/EventManager';
import { BagItemType, PropType } from '../core/enums';
import { GameConfig } from '../core/GameConfig';
import { consoleLog } from '../core/log';
import { Dictionary, type DictionaryKey } from '../engine/platform/dictionary';
import type {
  EggInfo,
  EquipInfo,
  PropInfo,
  ResEggInfo,
  ResEquipInfo,
  ResPackAllInfo,
  ResPropInfo,
  WarInfo,
} from '../net/messages';
import { ConfigManager } from '../tables/ConfigManager';
import { EggInfoVo } from './values/EggInfoVo';
import { EquipVo } from './values/EquipVo';
import { PropVo } from './values/PropVo';
import { WarInfoVo } from './values/WarInfoVo';

/** The value class and the message record of each kind of bag item. Dragons are kept in `DragonStore`. */
interface Values {
  [BagItemType.GOODS]: PropVo;
  [BagItemType.EQUIP]: EquipVo;
  [BagItemType.WAR_INFO]: WarInfoVo;
  [BagItemType.DEBRIS]: PropVo;
  [BagItemType.EGG]: EggInfoVo;
}
interface Records {
  [BagItemType.GOODS]: PropInfo;
  [BagItemType.EQUIP]: EquipInfo;
  [BagItemType.WAR_INFO]: WarInfo;
  [BagItemType.DEBRIS]: PropInfo;
  [BagItemType.EGG]: EggInfo;
}
type Kind = keyof Values;
type PropKind = BagItemType.GOODS | BagItemType.DEBRIS;

/** Creates the value of each kind from its record. */
const make: { [K in Kind]: (data: Records[K]) => Values[K] } = {
  [BagItemType.GOODS]: (prop) => new PropVo(prop),
  [BagItemType.DEBRIS]: (prop) => new PropVo(prop),
  [BagItemType.EQUIP]: (equip) => new EquipVo().parseBaseData(equip),
  [BagItemType.WAR_INFO]: (war) => new WarInfoVo(war),
  [BagItemType.EGG]: (egg) => new EggInfoVo(egg),
};
const idOf: { [K in Kind]: (data: Records[K]) => bigint } = {
  [BagItemType.GOODS]: ({ propId }) => propId,
  [BagItemType.DEBRIS]: ({ propId }) => propId,
  [BagItemType.EQUIP]: ({ equipId }) => equipId,
  [BagItemType.WAR_INFO]: ({ warId }) => warId,
  [BagItemType.EGG]: ({ eggId }) => eggId,
};

/** Values of `type` in the update messages of the bag. */
const ADD = 1;
const DELETE = 2;
const UPDATE = 3;

/** Everything the player owns except dragons and currencies, with one dictionary per kind. */
export class BagStore {
  readonly bagGoodsDic = new Dictionary<PropVo>();
  readonly bagEquipDic = new Dictionary<EquipVo>();
  readonly bagWarInfoDic = new Dictionary<WarInfoVo>();
  readonly bagDebrisDic = new Dictionary<PropVo>();
  readonly bagEggDic = new Dictionary<EggInfoVo>();

  bagEquipLimit = 0;
  bagEggLimit = 0;
  bagWarInfoLimit = 0;

  /** Whether the player has not yet entered the village since the login. */
  firstIntoMain = true;
  /** The bag as sent at login, and the changes received before it was built. */
  BagInfo: ResPackAllInfo | undefined;
  hookAwardInBagInfo: ResPropInfo[] = [];
  private readonly changedIds = new Set<bigint>();
  private isBuilt = false;

  onWebSocketResPackAllInfo(message: ResPackAllInfo): void {
    this.bagEquipLimit = message.equipMaxNum;
    this.bagEggLimit = message.eggMaxNum;
    this.bagWarInfoLimit = message.warMaxNum;
    this.BagInfo = message;
    this.hookAwardInBagInfo = [];
    this.changedIds.clear();
    this.isBuilt = false;
    if (GameConfig.isResLoaded) this.InitBagInfo();
  }

  /**
   * Goods and fragments can only be told apart with the tables, so earlier changes are queued until the bag is built.
   */
  onWebSocketResgetPropInfo(message: ResPropInfo): void {
    if (this.isBuilt) this.ChangePropInfo(message);
    else this.hookAwardInBagInfo.push(message);
  }

  onWebSocketResgetEquipInfo({ type, equipInfo }: ResEquipInfo): void {
    if (equipInfo) this.change(type, BagItemType.EQUIP, equipInfo);
  }

  onWebSocketResgetEggInfo({ type, eggInfo }: ResEggInfo): void {
    if (eggInfo) this.change(type, BagItemType.EGG, eggInfo);
  }

  /**
   * Builds the bag from the snapshot sent at login, once the tables are loaded. Changes received since then take
   * precedence.
   */
  InitBagInfo(): void {
    if (this.isBuilt) return;
    this.isBuilt = true;
    const { propList = [], equipList = [], eggList = [] } = this.BagInfo ?? {};
    for (const prop of propList) this.addBagItem(this.propKind(prop), prop, true);
    for (const equip of equipList) this.addFromSnapshot(BagItemType.EQUIP, equip);
    for (const egg of eggList) this.addFromSnapshot(BagItemType.EGG, egg);
    for (const message of this.hookAwardInBagInfo.splice(0)) this.ChangePropInfo(message);
  }

  ChangePropInfo({ type, propInfo }: ResPropInfo): void {
    if (propInfo) this.change(type, this.propKind(propInfo), propInfo);
  }

  /** Stores a new value, replacing one with the same id. It is marked as new unless it belongs to the initial bag. */
  addBagItem<K extends Kind>(kind: K, data: Records[K], isInit = false): Values[K] | undefined {
    const id = idOf[kind](data);
    if (id === 0n) return undefined;
    const value = make[kind](data);
    this.dicOf(kind).set(id, value);
    if (isInit) return value;
    this.noteChange(id);
    value.isNew = true;
    this.fireNewItem(kind);
    if (kind === BagItemType.GOODS) this.fireFoodUpdate(value as PropVo, 'add');
    return value;
  }

  updateBagItem<K extends Kind>(kind: K, data: Records[K]): Values[K] | undefined {
    if (kind === BagItemType.GOODS || kind === BagItemType.DEBRIS)
      return this.updateProp(kind, data as PropInfo) as Values[K] | undefined;
    if (kind === BagItemType.WAR_INFO) return undefined;
    const id = idOf[kind](data);
    const value = make[kind](data);
    value.isNew = false;
    this.dicOf(kind).set(id, value);
    this.noteChange(id);
    this.fireNewItem(kind);
    return value;
  }

  deleteBagItem<K extends Kind>(kind: K, data: Records[K]): void {
    const id = idOf[kind](data);
    const held = this.dicOf(kind).get(id);
    this.noteChange(id);
    if (!held) return;
    this.dicOf(kind).remove(id);
    if (kind === BagItemType.GOODS) this.fireFoodUpdate(held as PropVo, 'remove');
    fire(EventManager.BAG_UPDATE);
  }

  getBagItem<K extends Kind>(kind: K, id: DictionaryKey | undefined): Values[K] | undefined {
    return id ? this.dicOf(kind).get(id) : undefined;
  }

  /** Returns the first value with that row id. */
  getBagItemByConfigId<K extends Kind>(kind: K, configId: number | string | undefined): Values[K] | undefined {
    return this.dicOf(kind).values.find((value) => value.configId === Number(configId));
  }

  private dicOf<K extends Kind>(kind: K): Dictionary<Values[K]> {
    const dictionaries: { [T in Kind]: Dictionary<Values[T]> } = {
      [BagItemType.GOODS]: this.bagGoodsDic,
      [BagItemType.DEBRIS]: this.bagDebrisDic,
      [BagItemType.EQUIP]: this.bagEquipDic,
      [BagItemType.WAR_INFO]: this.bagWarInfoDic,
      [BagItemType.EGG]: this.bagEggDic,
    };
    return dictionaries[kind];
  }

  private change<K extends Kind>(type: number, kind: K, data: Records[K]): void {
    if (type === ADD) this.addBagItem(kind, data);
    else if (type === DELETE) this.deleteBagItem(kind, data);
    else if (type === UPDATE) this.updateBagItem(kind, data);
  }

  private addFromSnapshot<K extends BagItemType.EQUIP | BagItemType.EGG>(kind: K, data: Records[K]): void {
    const id = idOf[kind](data);
    const held = this.dicOf(kind).get(id);
    if (held) held.isNew = false;
    else if (!this.changedIds.has(id)) this.addBagItem(kind, data, true);
  }

  private noteChange(id: bigint): void {
    if (!this.isBuilt) this.changedIds.add(id);
  }

  /** The server sends the total count, not the difference. */
  private updateProp(kind: PropKind, data: PropInfo): PropVo | undefined {
    const held = this.dicOf(kind).get(data.propId);
    if (!held) {
      consoleLog('背包中没有物品', data.configId);
      return undefined;
    }
    if (data.num <= 0) {
      this.deleteBagItem(kind, data);
      return undefined;
    }
    held.isNew = data.num >= held.num;
    held.num = data.num;
    if (held.isNew) GameConfig.ISNEW_GOODS_ARRAY[kind] = true;
    fire(EventManager.BAG_NEW_STATE_UPDATE);
    fire(EventManager.BAG_UPDATE);
    if (kind === BagItemType.GOODS) this.fireFoodUpdate(held, 'update');
    return held;
  }

  /** Dragon fragments are kept separately. Items without a table row count as goods. */
  private propKind({ configId }: PropInfo): PropKind {
    const row = ConfigManager.ins.getPropConfig(configId);
    if (!row) consoleLog('no row for item', configId, true);
    return row?.effect === PropType.HERO_DEBRIS ? BagItemType.DEBRIS : BagItemType.GOODS;
  }

  private fireNewItem(kind: Kind): void {
    GameConfig.ISNEW_GOODS_ARRAY[kind] = true;
    fire(EventManager.BAG_NEW_STATE_UPDATE);
    fire(EventManager.BAG_UPDATE);
  }

  private fireFoodUpdate(prop: PropVo, change: 'add' | 'update' | 'remove'): void {
    if (prop.isFood) fire(EventManager.FOOD_UPDATE, change);
  }
}
