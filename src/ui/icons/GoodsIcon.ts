/*
 * Draws an icon with frame, name and amount for any kind of item. setData clears the optional
 * parts, lets lookOf reduce the item to a quality, name and picture, and writes these to the view
 * and the public fields. setGoodIdData does the same after deriving the kind from the id. The
 * methods for amounts and for the claimed mark adjust an icon that is already filled, so they
 * belong after setData, which overwrites their result.
 */
import { BagItemType, GameConfig, HeroAttributeType, PropType, RoleAttributeType } from '../../core';
import { layout } from '../../engine';
import { HeroVo } from '../../state';
import { ConfigManager, goodsName, type PropConfig } from '../../tables';
import { InfoTips } from '../dialogs/InfoTips';
import { image, inks, label, nameStyle } from '../parts';
import { iconOf } from './iconOf';

/** Data of the item behind an icon, for all kinds of items. Missing values are not shown. */
export interface Goods {
  /**
   * Takes precedence over configId in table lookups. Coins are recognised by this id alone.
   */
  id?: number | bigint | undefined;
  configId?: number | undefined;
  num?: number | bigint | undefined;
  addLv?: number | undefined;
  /** Reward for clearing a gate for the first time. */
  isFirst?: boolean | undefined;
}

/**
 * What every kind of item is reduced to. Where a lookup returns undefined instead, the icon falls
 * back to an empty frame.
 */
interface Look {
  quality: number;
  name: string;
  skin: string;
}

const { EXP_HERO, GOLD, EQUIP_SMELT, ARENA_COIN, CLAN_COIN, EXPEDITION_COIN, GEMS } = RoleAttributeType;
/**
 * Items that have no row of their own here are looked up as props. Hero and pet experience share
 * one picture.
 */
const coinSkins = new Map<number, string>([
  [EXP_HERO, GameConfig.ICON_EXP_URL],
  [GOLD, GameConfig.ICON_SHELL_URL],
  [HeroAttributeType.EXP_PET, GameConfig.ICON_EXP_URL],
  [HeroAttributeType.SKILL_PET, GameConfig.ICON_PET_SKILL_EXP_URL],
  [EQUIP_SMELT, GameConfig.ICON_EQUIP_SMELT_COIN_URL],
  [ARENA_COIN, GameConfig.ICON_ARENA_COIN_URL],
  [CLAN_COIN, GameConfig.ICON_CLAN_COIN_URL],
  [EXPEDITION_COIN, GameConfig.ICON_EXPEDITION_COIN_URL],
  [GEMS, GameConfig.ICON_PEARL_URL],
]);

/** Kinds of items by id range. Both bounds are exclusive. */
const ranges: readonly [from: number, to: number, kind: BagItemType][] = [
  [110_000_000, 200_000_000, BagItemType.DRAGON],
  [400_000_000, 410_000_000, BagItemType.GOODS],
  [410_000_000, 500_000_000, BagItemType.EQUIP],
  [100, 1000, BagItemType.GOODS],
];

class GoodsIconUI extends layout({
  type: 'View',
  props: { width: 120, height: 110 },
  child: [
    {
      type: 'Clip',
      var: 'clipQuality',
      props: { x: 17, width: 86, height: 86, skin: 'unpack/comp/clip_wpk.png' },
    },
    {
      type: 'Image',
      var: 'img_equipBg',
      props: { x: 26, y: 8, width: 68, height: 68, skin: 'bag/equip_paper.png', visible: false },
      child: [image('img_equip', { x: 17, y: 17, width: 34, height: 34 })],
    },
    image('imgIcon', { x: 25, y: 7, width: 70, height: 70 }),
    image('img_tip', { x: 74, y: -4, skin: 'bag/debris.png', visible: false }),
    label('lblName', {
      x: 5,
      y: 85,
      width: 110,
      fontSize: 19,
      align: 'center',
      color: '#acf9fe',
      ...nameStyle,
    }),
    image('img_Get', { x: 10, y: 8, skin: 'mail/img_ylq3.png', visible: false }),
    image('img_Need', {
      ...{ x: 18, y: 56, width: 84, height: 28, visible: false },
      ...{ skin: 'common/board.png', sizeGrid: '12,16,12,16' },
    }),
    label('lblNum', {
      x: 14,
      y: 55,
      width: 84,
      fontSize: 22,
      font: 'digits',
      bold: true,
      align: 'right',
      color: inks.light,
      stroke: 4,
      strokeColor: inks.ink,
    }),
    {
      type: 'FontClip',
      var: 'clip_addLv',
      props: { x: 20, y: 6, skin: 'equip/detail/clip_addNum.png', sheet: '0123456789+', visible: false },
    },
    image('img_firstSuc', { x: 2, y: -20, skin: 'battlesuccess/firstSuc.png', visible: false }),
  ],
}) {}

/** Icon of anything that the player can own, win, pay or be offered. It can be refilled with any kind of item. */
export class GoodsIcon extends GoodsIconUI {
  goodsType: BagItemType | undefined;
  goods: Goods | undefined;
  itemName = '';
  qualityInd = 0;
  /**
   * Never zero after setData: a missing or zero amount is stored as 1, although the label then
   * stays empty.
   */
  itemNum: number | bigint = 1;

  /** Items that are in no table show an empty frame. */
  setData(goodsType: BagItemType | undefined, data: Goods, noNum = false, noName = false, nameColor?: string): void {
    this.goodsType = goodsType;
    this.goods = data;
    // Must precede lookOf, which shows the paper, fragment mark or level again and registers the
    // click handler for the new item.
    this.clear();
    const look = this.lookOf(goodsType, data);
    const { quality, name, skin } = look ?? { quality: 0, name: '', skin: '' };
    this.img_firstSuc.visible = data.isFirst === true;
    this.clipQuality.index = quality;
    this.imgIcon.skin = skin;
    this.itemName = name;
    this.qualityInd = quality;
    this.itemNum = data.num || 1;
    // Zero is treated like a missing amount, and an item without a look shows none even if its
    // data has one.
    this.lblNum.text = noNum || !look || !data.num ? '' : data.num;
    this.lblName.text = noName ? '' : name;
    // An explicit colour wins over the quality's colour. A quality outside the colour table gets
    // the light ink.
    this.lblName.color = nameColor ?? GameConfig.QUALITY_COLORS[quality] ?? inks.light;
  }

  /** Derives the kind of item from its id. */
  setGoodIdData(goodsId: number, data: Goods, noNum = false, noName = false): void {
    // Because the bounds are exclusive, 410,000,001 is equipment, but 410,000,000 itself matches
    // no range. Its kind is then undefined and the frame stays empty.
    const range = ranges.find(([from, to]) => goodsId > from && goodsId < to);
    this.setData(range?.[2], data, noNum, noName);
  }

  /** Shows a material as "owned/needed". Without one of the two, only the other is shown. */
  setNumberStr(owned: number | bigint = -1, needed: number | bigint = -1): void {
    // The default of -1 stands for a missing amount, so zero is kept: (0, 5) gives "0/5", and (3)
    // gives "3".
    const amounts = [owned, needed].filter((amount) => amount > -1);
    this.lblNum.text = amounts.join('/');
    // The board and the warning colour need both amounts: 3 of 5 is marked as short, 5 of 5 is
    // not. With only the needed amount, -1 < needed holds too, but showNeed ignores it.
    this.showNeed(amounts.length === 2, owned < needed);
  }

  /**
   * Replaces the label only. itemNum and the board behind the number keep their values.
   */
  setNum(num: number | bigint): void {
    this.lblNum.text = num;
  }

  /** Marks the item as already claimed. */
  getState(get = true): void {
    // Both directions are handled, so passing false removes the mark and the grey. The name then
    // gets the layout's default colour, not that of its quality.
    this.stamp(get);
    this.lblName.color = get ? '#dad1c5' : '#acf9fe';
  }

  private stamp(isClaimed: boolean): void {
    this.img_Get.visible = isClaimed;
    this.imgIcon.gray = isClaimed;
    this.clipQuality.gray = isClaimed;
  }

  private showNeed(isNeed: boolean, isShort = false): void {
    this.img_Need.visible = isNeed;
    this.lblNum.align = isNeed ? 'center' : 'right';
    this.lblNum.color = isNeed && isShort ? '#ffa08a' : inks.light;
  }

  private showTips(prop: PropConfig): void {
    InfoTips.ins.showByGood(prop);
  }

  /** Resets the parts that only some items use. */
  private clear(): void {
    this.img_equipBg.visible = false;
    this.img_tip.visible = false;
    this.clip_addLv.visible = false;
    this.stamp(false);
    this.showNeed(false);
    // Without this, a refilled icon would keep the handler of its previous prop and open the tips
    // of the wrong item.
    this.off('click', this, this.showTips);
  }

  /**
   * Besides returning the look, the branches for equipment and props also change parts of the
   * view, so it relies on a preceding clear.
   */
  private lookOf(kind: BagItemType | undefined, data: Goods): Look | undefined {
    switch (kind) {
      case BagItemType.DRAGON:
        // Only a HeroVo carries what the picture needs. Plain data with an id in the dragon range
        // gives an empty frame.
        return data instanceof HeroVo ? dragonLook(data) : undefined;
      case BagItemType.EGG:
        return eggLook(data);
      case BagItemType.EQUIP:
        // Ids of eggs lie within the range of equipment.
        return this.equipLook(data) ?? eggLook(data);
      case BagItemType.GOODS:
        // Coins are tried first. A missing id becomes NaN, which is no key of the map, so the
        // lookup goes on to the props with configId.
        return coinLook(Number(data.id)) ?? this.propLook(tableId(data));
      default:
        return undefined;
    }
  }

  private equipLook(data: Goods): Look | undefined {
    const row = ConfigManager.ins.getEquipConfig(tableId(data));
    // Returns before the level is touched, so an egg that is looked up here first shows no level.
    if (!row) return undefined;
    const { addLv = 0 } = data;
    this.clip_addLv.visible = addLv > 0;
    this.clip_addLv.value = `+${addLv}`;
    return { quality: row.quality, name: row.name, skin: iconOf.equip(row.icon) };
  }

  private propLook(id: number | bigint | undefined): Look | undefined {
    const row = ConfigManager.ins.getPropConfig(id);
    if (!row) return undefined;
    // Only props open tips on a tap. The row is passed to the handler as its argument.
    this.on('click', this, this.showTips, [row]);
    const { quality, name, effect, icon } = row;
    if (effect === PropType.MAKE_DRAWING) {
      this.img_equipBg.visible = true;
      this.img_equip.skin = iconOf.equip(icon);
      // The picture sits on the paper background, so the main icon is left empty.
      return { quality, name, skin: '' };
    }
    this.img_tip.visible = effect === PropType.HERO_DEBRIS;
    return { quality, name, skin: effect === PropType.HERO_DEBRIS ? iconOf.dragon(icon) : iconOf.prop(icon) };
  }
}

function coinLook(id: number): Look | undefined {
  const skin = coinSkins.get(id);
  return skin ? { quality: 1, name: goodsName(id) ?? '', skin } : undefined;
}

/**
 * An id of zero counts as missing as well, and configId is used instead.
 */
const tableId = ({ id, configId }: Goods) => id || configId;

function dragonLook(hero: HeroVo): Look | undefined {
  hero.calQualityData();
  const kind = hero.getHeroTypeConfig();
  // The picture's key joins the type's icon and the hero's image as text: 12 and 3 become "123".
  // Without a type row the result is undefined.
  return (
    kind && { quality: hero.getShowQualityInd(), name: kind.name, skin: iconOf.dragon(`${kind.icon}${hero.image}`) }
  );
}

function eggLook(data: Goods): Look | undefined {
  const row = ConfigManager.ins.getEggConfig(tableId(data));
  return row && { quality: row.quality, name: row.name, skin: iconOf.egg(row.icon) };
}
