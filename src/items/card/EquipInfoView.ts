import { GameConfig } from '../../core';
import type { Image, Label } from '../../engine';
import type { EquipVo, HeroVo } from '../../state';
import type { EquipConfig, EquipSuitConfig } from '../../tables';
import { amountOf, attributeName } from '../attributes';
import { setOf } from '../sets';
import { EquipInfoUI, LINE } from './EquipInfoUI';

const GAP = 5;
const QUIET = '#896659';
const IN_FORCE = { tip: '#adff4b', effect: '#d5bdb4' } as const;
const grounds = {
  inForce: { skin: 'common/board.png', sizeGrid: '16,18,16,18', alpha: 1 },
  idle: { skin: 'common/well.png', sizeGrid: '18,20,20,20', alpha: 0.6 },
} as const;

/** Below the heading of the set's effects. */
const EFFECTS_Y = 40;

/** What a piece of equipment gives: by itself, by its level, and as one of a set that a dragon wears. */
export class EquipInfoView extends EquipInfoUI {
  /** Shows a piece; the wearer's other pieces tell what of the set is in force. */
  fillInfoData(piece: EquipVo, wearer?: HeroVo): void {
    const { pan_InfoPanel, box_ExtraPro, box_SuitBaseIInfo, box_SuitDetail } = this;
    const row = piece.getEquipConfig();
    const set = setOf(row);
    this.fillBaseProperty(piece);
    this.fillExtraProperty(piece);
    box_SuitBaseIInfo.y = box_ExtraPro.y + box_ExtraPro.height;
    box_SuitBaseIInfo.visible = set !== undefined;
    box_SuitDetail.y = box_SuitBaseIInfo.y + box_SuitBaseIInfo.height;
    box_SuitDetail.visible = set !== undefined;
    if (row && set) this.fillSuit(row, set, wearer);
    if (pan_InfoPanel.scrollBar) pan_InfoPanel.scrollBar.scrollValue = 0;
  }

  private fillBaseProperty(piece: EquipVo): void {
    const { lab_BasePro, lab_ExtraPro } = this;
    const { type = 0, value = 0 } = piece.att ?? {};
    lab_BasePro.text = `${attributeName(type)}+${value}`;
    lab_ExtraPro.text = piece.bonusAt() ? `(+${piece.bonusAt()})` : '';
    lab_ExtraPro.x = lab_BasePro.x + lab_BasePro.textWidth + GAP;
  }

  private fillExtraProperty({ attList }: EquipVo): void {
    const { box_BasePro, box_ExtraPro } = this;
    const boxes = [this.box_Extra0, this.box_Extra1, this.box_Extra2, this.box_Extra3, this.box_Extra4];
    const labels = [this.lab_ExtraPro0, this.lab_ExtraPro1, this.lab_ExtraPro2, this.lab_ExtraPro3, this.lab_ExtraPro4];
    const shown = attList.slice(0, boxes.length);
    for (const [i, box] of boxes.entries()) box.visible = i < shown.length;
    for (const [i, { type, value }] of shown.entries())
      Object.assign(labels[i] ?? {}, { text: `增加${amountOf({ type, value })}${attributeName(type)}` });
    box_ExtraPro.y = box_BasePro.height;
    box_ExtraPro.height = shown.length > 0 ? shown.length * LINE + GAP : 0;
  }

  private fillSuit(row: EquipConfig, set: EquipSuitConfig, wearer: HeroVo | undefined): void {
    const { lab_SuitName, lab_SuitCount } = this;
    const worn = (wearer?.equipList ?? []).flatMap((piece) => piece.getEquipConfig() ?? []);
    const ofSet = worn.filter((piece) => setOf(piece) === set);
    lab_SuitName.text = set.name;
    lab_SuitCount.text = wearer ? `(${ofSet.length}/${set.GetSuitCaseLength()})` : '';
    lab_SuitCount.x = lab_SuitName.x + lab_SuitName.textWidth + GAP;
    this.fillCases(set, new Set(ofSet.map(({ position }) => position)), GameConfig.QUALITY_COLORS[row.quality]);
    this.fillSuitDetail(set, ofSet.length);
  }

  /** A worn piece counts by its place: a mutated one lights the name of the plain one. */
  private fillCases(set: EquipSuitConfig, places: ReadonlySet<number>, color = QUIET): void {
    const names = [this.lab_Case0, this.lab_Case1, this.lab_Case2, this.lab_Case3];
    const boards = [this.img_Case0, this.img_Case1, this.img_Case2, this.img_Case3];
    for (const [i, piece] of set.GetSuitCase().entries()) {
      const isWorn = places.has(i + 1);
      Object.assign(names[i] ?? {}, { text: piece?.name ?? '', color: isWorn ? color : QUIET, bold: isWorn });
      Object.assign(boards[i] ?? {}, { visible: isWorn, width: (names[i]?.textWidth ?? 0) + 24 });
    }
  }

  private fillSuitDetail(set: EquipSuitConfig, worn: number): void {
    const { spr_TwoSuit, spr_ThreeSuit, spr_FourSuit, box_SuitDetail } = this;
    for (const group of [spr_TwoSuit, spr_ThreeSuit, spr_FourSuit]) group.visible = false;
    let y = EFFECTS_Y;
    for (const [i, { type, value }] of set.GetSuitInfo().entries()) {
      const pieces = set.suitInfoCaseArr[i] ?? 0;
      const group = this.effectOf(pieces);
      if (!group) continue;
      const [box, ground, tip, text] = group;
      const isInForce = worn >= pieces;
      Object.assign(box, { visible: true, y });
      Object.assign(ground, isInForce ? grounds.inForce : grounds.idle);
      Object.assign(tip, { text: `(${pieces})套装`, color: isInForce ? IN_FORCE.tip : QUIET });
      text.text = `增加${amountOf({ type, value })}${attributeName(type)}`;
      text.color = isInForce ? IN_FORCE.effect : QUIET;
      y += box.height;
    }
    box_SuitDetail.height = y;
  }

  private effectOf(pieces: number): readonly [box: { height: number }, Image, Label, Label] | undefined {
    if (pieces === 2) return [this.spr_TwoSuit, this.img_TwoSuit, this.lab_TwoSuitTip, this.lab_TwoSuitEft];
    if (pieces === 3) return [this.spr_ThreeSuit, this.img_ThreeSuit, this.lab_ThreeSuitTip, this.lab_ThreeSuitEft];
    if (pieces === 4) return [this.spr_FourSuit, this.img_FourSuit, this.lab_FourSuitTip, this.lab_FourSuitEft];
    return undefined;
  }
}
