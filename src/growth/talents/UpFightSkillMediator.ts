/*
 * Shows eight slots and lets the player fill or empty them with learned talents. Each slot pairs
 * an icon with the server's record, and the icon is redrawn whenever that record is replaced. A
 * click leads to the details of a filled slot or to the list of talents for an empty one; a choice
 * there sends a request. The answers alone write `grid`, so the slots show what the server has
 * confirmed.
 */
import { consoleLog, SoundsManager } from '../../core';
import { ClientSender, type GridInfo, type Message, Protocol } from '../../net';
import { pages } from '../../state';
import { ConfigManager, type RoleSkillConfig } from '../../tables';
import { iconOf, Screen, TipsManager } from '../../ui';
import { buttonSkins } from '../../ui/parts';
import { type selectSkillItem, UpFightSkillUI } from './UpFightSkillUI';
import type { UpSkillIcon } from './UpSkillIcon';

/**
 * These values are sent with a request and compared with the `type` of its answer, so they have to
 * match the protocol.
 */
enum FightType {
  PVE = 1,
  PVP = 2,
}

/** The details panel slides in from below the stage. */
const DETAIL = { shown: 1062, hidden: 1420, ms: 500 } as const;

/** Number of slots for each type of fight. */
const PLACES = 4;

interface Slot {
  readonly fightType: FightType;
  readonly icon: UpSkillIcon;
  /** The server's record; undefined for a locked slot. */
  grid?: GridInfo | undefined;
}

/**
 * Undefined for a locked slot and also for an open one whose skillId has no row. Callers that need
 * the difference look at `grid`.
 */
const skillOf = ({ grid }: Slot): RoleSkillConfig | undefined =>
  grid && ConfigManager.ins.getRoleSkillConfig(grid.skillId);

/** Assigns talents to the slots for fights. Fights against players and adventures have separate slots. */
export class UpFightSkillMediator extends Screen<UpFightSkillUI> {
  protected override readonly page = pages.MEDIATOR_SET_SKILL;
  private slots: readonly Slot[] = [];
  /** The slot whose details are shown. */
  private detailSlot: Slot | undefined;

  constructor(private readonly learned: readonly RoleSkillConfig[]) {
    super();
  }

  protected initView(): void {
    const view = this.show(new UpFightSkillUI());
    const { pve_0, pve_1, pve_2, pve_3, pvp_0, pvp_1, pvp_2, pvp_3 } = view;
    this.slots = [
      ...[pve_0, pve_1, pve_2, pve_3].map((icon) => ({ icon, fightType: FightType.PVE })),
      ...[pvp_0, pvp_1, pvp_2, pvp_3].map((icon) => ({ icon, fightType: FightType.PVP })),
    ];
    for (const slot of this.slots) {
      // No slot has a record yet, so all are drawn as locked until the list arrives.
      this.updateGrid(slot);
      this.tap(slot.icon.img_icon_bg1, () => this.onGridClick(slot));
      this.tap(slot.icon.btn_DownSkill, () => this.onDownSkill(slot));
    }
    this.tapWithSound(view.btn_UpClose, 'close_click', this.Close);
    this.tapWithSound(view.btn_ClseUpSkill, 'close_click', this.CloseUpSkill);
    this.answer(Protocol.RESP_FIGHT_SKILL_LIST, this.onWebSocketResFightSkillList);
    this.answer(Protocol.RESP_ALTER_GRID_SKILL, this.onWebSocketResAlterGridSkill);
    ClientSender.reqFightSkillList();
  }

  private Close(): void {
    this.dispose();
    this.guideStepDone();
  }

  private CloseUpSkill(): void {
    this.view.spr_UpSkill.visible = false;
  }

  private slotsFor(fightType: FightType): Slot[] {
    return this.slots.filter((slot) => slot.fightType === fightType);
  }

  private updateGrid(slot: Slot): void {
    slot.icon.updateIcon(skillOf(slot), slot.grid !== undefined, slot.fightType === FightType.PVP);
  }

  private onWebSocketResFightSkillList(answer: Message<typeof Protocol.RESP_FIGHT_SKILL_LIST>): void {
    const grids = { [FightType.PVE]: answer.pveGridList, [FightType.PVP]: answer.pvpGridList };
    for (const [i, slot] of this.slots.entries()) {
      // The index within a type is the place in its list: `pve_2` at index 2 and `pvp_2` at index
      // 6 both take record 2. This relies on `slots` holding four icons of one type and then four
      // of the other. Where a list is too short, the slot gets undefined and is locked.
      slot.grid = grids[slot.fightType][i % PLACES];
      this.updateGrid(slot);
    }
  }

  private onWebSocketResAlterGridSkill({ type, grid }: Message<typeof Protocol.RESP_ALTER_GRID_SKILL>): void {
    // Locked slots have no gridId, so an answer without a grid would match the first of them. The
    // check of `grid` below rejects that case.
    const slot = this.slotsFor(type).find((one) => one.grid?.gridId === grid?.gridId);
    if (!grid || !slot) {
      consoleLog('技能上阵信息错误', type, true);
      return;
    }
    slot.grid = grid;
    this.updateGrid(slot);
    // A filled slot brings up its details. An emptied one clears the text only if that text is its
    // own, so the details of another slot stay.
    if (skillOf(slot)) this.showDetails(slot);
    else if (slot === this.detailSlot) this.setDetailText('', '');
  }

  /**
   * A locked slot gives a message, a filled one its details, and an open one with skillId 0 the
   * list of talents. The old highlight goes first in each case.
   */
  private onGridClick(slot: Slot): void {
    this.highlight(undefined);
    if (!slot.grid) TipsManager.ins.showCenterFloatMsg('该技能格未开放');
    else if (skillOf(slot)) {
      this.showDetails(slot);
      this.highlight(slot);
      this.slide(DETAIL.shown);
    } else if (!slot.grid.skillId) this.updateCanUpSkillsView(slot);
  }

  // Details of a slot

  private showDetails(slot: Slot): void {
    const skill = skillOf(slot);
    if (!skill) return;
    this.detailSlot = slot;
    this.setDetailText(skill.skillName, skill.skillDescription);
    this.view.imge_icon.skin = iconOf.talent(skill.skillIcon);
  }

  private setDetailText(name: string, description: string): void {
    this.view.lab_DetailName.text = name;
    this.view.lab_DetailDesc.text = description;
  }

  /**
   * Undefined equals no slot and so clears the highlight everywhere.
   */
  private highlight(slot: Slot | undefined): void {
    for (const one of this.slots) one.icon.img_icon_bg.visible = one === slot;
  }

  private slide(y: number): void {
    this.move(this.view.spr_Detail, { y }, DETAIL.ms, { ease: 'expoOut' });
  }

  // Talents for an empty slot

  private updateCanUpSkillsView(slot: Slot): void {
    const { view, learned } = this;
    // Only slots of the same type count: a talent placed against players is still offered as free
    // for adventures.
    const used = this.slotsFor(slot.fightType).map(({ grid }) => grid?.skillId);
    const draw = (row: selectSkillItem, skill: RoleSkillConfig) => {
      const isUsed = used.includes(skill.sid);
      row.img_Icon.skin = iconOf.talent(skill.skillIcon);
      row.lab_Name.text = skill.skillName;
      row.lab_desc.text = skill.skillDescription;
      row.btn_Select.label = isUsed ? '已上阵' : '上阵';
      row.btn_Select.skin = isUsed ? buttonSkins.off : buttonSkins.jade;
    };
    this.slide(DETAIL.hidden);
    this.fill(
      view.list_Skills,
      learned,
      draw,
      (skill, hit, row) => hit === row.btn_Select && this.onUpSkill(slot, skill),
    );
    view.lab_tip.visible = learned.length === 0;
    view.spr_UpSkill.visible = true;
  }

  /**
   * The icon is shown at once, but the name and description stay blank until the answer reaches
   * `showDetails`.
   */
  private onUpSkill(slot: Slot, skill: RoleSkillConfig): void {
    SoundsManager.ins.playEffect('add_click');
    this.CloseUpSkill();
    this.highlight(slot);
    this.setDetailText('', '');
    this.view.imge_icon.skin = iconOf.talent(skill.skillIcon);
    this.slide(DETAIL.shown);
    this.requestSkill(slot, skill.sid);
  }

  private onDownSkill(slot: Slot): void {
    this.highlight(undefined);
    this.slide(DETAIL.hidden);
    // skillId 0 asks the server to empty the slot.
    this.requestSkill(slot, 0);
  }

  /** The slot changes only with the server's answer. */
  private requestSkill({ fightType, grid }: Slot, skillId: number): void {
    // A locked slot has no gridId to send, so nothing is requested for it.
    if (grid) ClientSender.reqAlterGridSkill(fightType, { gridId: grid.gridId, skillId });
  }
}
