/*
 * Fills the attribute area of an equipment card from a piece's record and its config row.
 * `fillInfoData` is the entry: it fills the base and extra attributes first and then stacks the
 * set boxes beneath them, because the position of a box derives from the height of the one above.
 * The set comes from the config row, and the number of its pieces in use comes from the wearer and
 * decides which effects look active. A view can be filled again, so visibility left by the
 * previous piece is reset on the way.
 */
import { GameConfig } from '../../core';
import type { Image, Label } from '../../engine';
import type { EquipVo, HeroVo } from '../../state';
import type { EquipConfig, EquipSuitConfig } from '../../tables';
import { amountOf, attributeName } from '../attributes';
import { setOf } from '../sets';
import { EquipInfoUI, LINE } from './EquipInfoUI';

const GAP = 5;
const INACTIVE_COLOR = '#896659';
const ACTIVE_COLORS = { tip: '#adff4b', effect: '#d5bdb4' } as const;
/**
 * Both states name the same three properties, because `Object.assign` leaves an unnamed one as it
 * was: without `alpha: 1`, an effect that becomes active would stay at 0.6.
 */
const backgrounds = {
  active: { skin: 'common/board.png', sizeGrid: '16,18,16,18', alpha: 1 },
  inactive: { skin: 'common/well.png', sizeGrid: '18,20,20,20', alpha: 0.6 },
} as const;

/** Position below the heading. */
const EFFECTS_Y = 40;

/** Attributes of a piece: base value, bonus of its level, extra attributes, and effects of its set. */
export class EquipInfoView extends EquipInfoUI {
  /** Shows a piece. The set effects in force depend on the wearer's other pieces. */
  fillInfoData(piece: EquipVo, wearer?: HeroVo): void {
    const { pan_InfoPanel, box_ExtraPro, box_SuitBaseIInfo, box_SuitDetail } = this;
    const row = piece.getEquipConfig();
    const set = setOf(row);
    this.fillBaseProperty(piece);
    this.fillExtraProperty(piece);
    // Needs the height that `fillExtraProperty` has just set. With two extra attributes that is 2
    // * 29 + 5 = 63, so the set starts at 98 + 63 = 161; with none it starts at 98.
    box_SuitBaseIInfo.y = box_ExtraPro.y + box_ExtraPro.height;
    box_SuitBaseIInfo.visible = set !== undefined;
    box_SuitDetail.y = box_SuitBaseIInfo.y + box_SuitBaseIInfo.height;
    box_SuitDetail.visible = set !== undefined;
    if (row && set) this.fillSuit(row, set, wearer);
    // The panel may still be scrolled down from the previous piece.
    if (pan_InfoPanel.scrollBar) pan_InfoPanel.scrollBar.scrollValue = 0;
  }

  private fillBaseProperty(piece: EquipVo): void {
    const { lab_BasePro, lab_ExtraPro } = this;
    const { type = 0, value = 0 } = piece.att ?? {};
    lab_BasePro.text = `${attributeName(type)}+${value}`;
    // A bonus of zero leaves the label empty instead of showing `(+0)`.
    lab_ExtraPro.text = piece.bonusAt() ? `(+${piece.bonusAt()})` : '';
    // `textWidth` depends on the text, so this has to follow the assignment of `lab_BasePro.text`.
    lab_ExtraPro.x = lab_BasePro.x + lab_BasePro.textWidth + GAP;
  }

  private fillExtraProperty({ attList }: EquipVo): void {
    const { box_BasePro, box_ExtraPro } = this;
    const boxes = [this.box_Extra0, this.box_Extra1, this.box_Extra2, this.box_Extra3, this.box_Extra4];
    const labels = [this.lab_ExtraPro0, this.lab_ExtraPro1, this.lab_ExtraPro2, this.lab_ExtraPro3, this.lab_ExtraPro4];
    // There are five rows, so a sixth attribute would not be drawn.
    const shown = attList.slice(0, boxes.length);
    // Runs over all boxes and not just the filled ones, which hides rows left from a piece with
    // more attributes.
    for (const [i, box] of boxes.entries()) box.visible = i < shown.length;
    for (const [i, { type, value }] of shown.entries())
      Object.assign(labels[i] ?? {}, { text: `增加${amountOf({ type, value })}${attributeName(type)}` });
    box_ExtraPro.y = box_BasePro.height;
    box_ExtraPro.height = shown.length > 0 ? shown.length * LINE + GAP : 0;
  }

  private fillSuit(row: EquipConfig, set: EquipSuitConfig, wearer: HeroVo | undefined): void {
    const { lab_SuitName, lab_SuitCount } = this;
    // `flatMap` with an empty array drops pieces that have no config row. Without a wearer the
    // list is empty, so the count is 0 and the effects appear inactive.
    const worn = (wearer?.equipList ?? []).flatMap((piece) => piece.getEquipConfig() ?? []);
    // Compares by identity, so `setOf` has to return the same object for each piece of a set.
    const ofSet = worn.filter((piece) => setOf(piece) === set);
    lab_SuitName.text = set.name;
    lab_SuitCount.text = wearer ? `(${ofSet.length}/${set.GetSuitCaseLength()})` : '';
    lab_SuitCount.x = lab_SuitName.x + lab_SuitName.textWidth + GAP;
    // The highlight follows the quality of the piece on the card, not that of each worn piece. If
    // there is no colour for it, `undefined` makes `fillCases` use its default.
    this.fillCases(set, new Set(ofSet.map(({ position }) => position)), GameConfig.QUALITY_COLORS[row.quality]);
    this.fillSuitDetail(set, ofSet.length);
  }

  /** Worn pieces are matched by position, so a mutated piece counts as the plain one of the set. */
  private fillCases(set: EquipSuitConfig, positions: ReadonlySet<number>, color = INACTIVE_COLOR): void {
    const names = [this.lab_Case0, this.lab_Case1, this.lab_Case2, this.lab_Case3];
    const boards = [this.img_Case0, this.img_Case1, this.img_Case2, this.img_Case3];
    for (const [i, piece] of set.GetSuitCase().entries()) {
      // Positions count from 1 and the cases of a set from 0: with pieces worn at positions 1 and
      // 3, cases 0 and 2 are highlighted.
      const isWorn = positions.has(i + 1);
      Object.assign(names[i] ?? {}, { text: piece?.name ?? '', color: isWorn ? color : INACTIVE_COLOR, bold: isWorn });
      // Measured after the text and the bold style are set, as both affect the width. The 24
      // leaves 12 on either side of the name. For a case beyond the fourth, the values go to a
      // throwaway object.
      Object.assign(boards[i] ?? {}, { visible: isWorn, width: (names[i]?.textWidth ?? 0) + 24 });
    }
  }

  private fillSuitDetail(set: EquipSuitConfig, worn: number): void {
    const { spr_TwoSuit, spr_ThreeSuit, spr_FourSuit, box_SuitDetail } = this;
    // A set need not have all three effects, so they start hidden and the loop shows those it
    // finds.
    for (const group of [spr_TwoSuit, spr_ThreeSuit, spr_FourSuit]) group.visible = false;
    let y = EFFECTS_Y;
    for (const [i, { type, value }] of set.GetSuitInfo().entries()) {
      // `suitInfoCaseArr` runs parallel to the effects: entry i is the number of pieces that
      // effect i needs. A missing entry becomes 0, for which `effectOf` has no row, so the effect
      // is skipped. With three pieces worn, the effects for two and three are active and the one
      // for four is not.
      const pieces = set.suitInfoCaseArr[i] ?? 0;
      const group = this.effectOf(pieces);
      if (!group) continue;
      const [box, background, tip, text] = group;
      const isActive = worn >= pieces;
      Object.assign(box, { visible: true, y });
      Object.assign(background, isActive ? backgrounds.active : backgrounds.inactive);
      Object.assign(tip, { text: `(${pieces})套装`, color: isActive ? ACTIVE_COLORS.tip : INACTIVE_COLOR });
      text.text = `增加${amountOf({ type, value })}${attributeName(type)}`;
      text.color = isActive ? ACTIVE_COLORS.effect : INACTIVE_COLOR;
      y += box.height;
    }
    // `y` has moved on by 42 for each row shown, so three effects give 40 + 3 * 42 = 166.
    box_SuitDetail.height = y;
  }

  private effectOf(pieces: number): readonly [box: { height: number }, Image, Label, Label] | undefined {
    if (pieces === 2) return [this.spr_TwoSuit, this.img_TwoSuit, this.lab_TwoSuitTip, this.lab_TwoSuitEft];
    if (pieces === 3) return [this.spr_ThreeSuit, this.img_ThreeSuit, this.lab_ThreeSuitTip, this.lab_ThreeSuitEft];
    if (pieces === 4) return [this.spr_FourSuit, this.img_FourSuit, this.lab_FourSuitTip, this.lab_FourSuitEft];
    return undefined;
  }
}
