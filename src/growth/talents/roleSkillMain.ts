/*
 * Shows the tree of one element and lets the player raise, advance or reset talents. Presses only
 * send requests; the answers set `points` and change `talents`, and the slots, lines and details
 * are then redrawn from these. `tree` holds one row per slot and `selected` is an index into it,
 * so the study button acts on the row at that index. A talent that advances takes a detour through
 * a popup with two paths before its request is sent.
 */
import { BagItemType, consoleLog, RoleAttributeType, SoundsManager } from '../../core';
import { ClientSender, type Message, Protocol } from '../../net';
import { CollectionDataManager, GameDataManager, moduleEvents, pages } from '../../state';
import { ClientComData, ConfigManager, type RoleSkillConfig } from '../../tables';
import { ConfirmationDialog, canPay, iconOf, Screen, TipsManager } from '../../ui';
import { roleSkillMainUI } from './roleSkillMainUI';
import { Talents } from './Talents';
import { framesOf, POSITIONS, ROOT } from './tree';
import { UpFightSkillMediator } from './UpFightSkillMediator';

const RULE = 5;
/** Level at which a fighting talent advances on one of two paths. */
const ADVANCE_LEVEL = 5;
/**
 * `open` is a threshold between the two resting places of the popup: at y 380 it counts as open,
 * at 1400 as closed.
 */
const POPUP = { shown: 380, hidden: 1400, open: 500, ms: 500 } as const;
const RAISE_MS = 350;

const showTip = (text: string): void => TipsManager.ins.showCenterFloatMsg(text);

/** The player's talents: four elements with a tree of twenty each. */
export class roleSkillMain extends Screen<roleSkillMainUI> {
  static readonly layout = roleSkillMainUI;
  protected override readonly page = pages.MEDIATOR_ROLE_SKILL;
  private readonly talents = new Talents();
  /** The selected element: fire, earth, wind, water. */
  private element = 0;
  /** The element's talents, by slot. */
  private tree: RoleSkillConfig[] = [];
  private selected = ROOT;
  /**
   * Unspent points from the latest answer, checked before a raise is requested.
   */
  private points = 0;

  protected initView(): void {
    const view = this.show(new roleSkillMainUI());
    for (const [i, { clip }] of this.elements.entries()) this.tap(clip, () => this.chooseElement(i));
    for (const [i, slot] of view.slots.entries())
      this.tapWithSound(slot, 'common_click_2', () => this.onSkillDetails(i));
    this.closeWith(view.btn_Close);
    this.explainWith(view.btn_Rule, RULE);
    this.tap(view.btn_Up, this.onSkillStudy);
    this.tap(view.btn_UpFightSkill, this.UpFightSkill);
    this.tap(view.btn_Rest, this.onRest);
    this.tap(view.btn_CloseAdv, this.onCloseAdvance);
    this.tap(view.btn_StudyAdv1, () => this.onAdvanceSkillStudy('skillLink1'));
    this.tap(view.btn_StudyAdv2, () => this.onAdvanceSkillStudy('skillLink2'));
    this.answer(Protocol.RESP_ALL_SKILL_INFO, this.onWebSocketResAllSkillInfo);
    this.answer(Protocol.RESP_UP_SKILL, this.onWebSocketResSkillUpLevel);
    this.answer(Protocol.RESP_RESET_SKILL, this.onWebSocketResSkillReset);
    ClientSender.reqAllSkillInfo();
  }

  /**
   * The order is that of `element` and of the dictionaries in `updatecurAllSkillsPanel`; all three
   * have to agree.
   */
  private get elements() {
    const { clip_0, clip_1, clip_2, clip_3, clip_text0, clip_text1, clip_text2, clip_text3 } = this.view;
    return [
      { clip: clip_0, words: clip_text0 },
      { clip: clip_1, words: clip_text1 },
      { clip: clip_2, words: clip_text2 },
      { clip: clip_3, words: clip_text3 },
    ];
  }

  private chooseElement(element: number): void {
    SoundsManager.ins.playEffect('cutover_click');
    this.element = element;
    for (const [i, { clip, words }] of this.elements.entries()) {
      // Frame 0 marks the chosen element, frame 1 the other three.
      clip.index = i === element ? 0 : 1;
      words.index = clip.index;
    }
    this.updatecurAllSkillsPanel();
  }

  private updatecurAllSkillsPanel(): void {
    const { roleSkillFireDic, roleSkillLandDic, roleSkillWindDic, roleSkillWaterDic } = ConfigManager.ins;
    const rows = [roleSkillFireDic, roleSkillLandDic, roleSkillWindDic, roleSkillWaterDic][this.element]?.values ?? [];
    const tree = this.talents.treeOf(rows);
    // `drawSlot` only switches lines on. Without this, lines of the previous element or from
    // before a reset would remain.
    for (const line of this.view.spr_Line.children) line.visible = false;
    // Rows, slots and positions are matched by index, so a tree of another length is logged and
    // not drawn.
    if (tree.length !== POSITIONS.length) {
      consoleLog('技能数量错误，请检查', tree.length, true);
      return;
    }
    this.tree = tree;
    for (const i of tree.keys()) this.drawSlot(i);
    this.onSkillDetails(ROOT);
  }

  /**
   * The row shown may be the first level of a talent not yet learned; `learnedRow` tells the two
   * apart.
   */
  private drawSlot(i: number): void {
    const slot = this.view.slots[i];
    const row = this.tree[i];
    if (!slot || !row) return;
    const isStudied = this.talents.learnedRow(row) !== undefined;
    slot.setFrames(framesOf(POSITIONS[i] ?? 0, this.element), isStudied);
    slot.updateIcon(row, isStudied);
    for (const line of this.linesFrom(row)) line.visible = true;
  }

  /** The lines from a talent to those that it unlocks. */
  private linesFrom({ skilPosition, rearSkillId }: RoleSkillConfig) {
    // '0' means that the row unlocks nothing, so it has no lines.
    if (rearSkillId === '0') return [];
    return rearSkillId.split(',').flatMap((sid) => {
      // Lines are named by their two ends: a talent at position 3 that unlocks position 5 uses
      // '3_5'. If the row or the line is missing, the empty array drops out in `flatMap`.
      const next = ConfigManager.ins.getRoleSkillConfig(sid);
      return (next && this.view.spr_Line.childNamed(`${skilPosition}_${next.skilPosition}`)) ?? [];
    });
  }

  private onSkillDetails(i: number): void {
    const { view } = this;
    const row = this.tree[i];
    if (!row) return;
    for (const [at, { img_Selected }] of view.slots.entries()) img_Selected.visible = at === i;
    this.selected = i;
    view.img_icon_bg.skin = `roleskill/${row.skillType === 1 ? 'brGrid_hl' : 'bgGrid_hl'}.png`;
    view.img_Icon.skin = iconOf.talent(row.skillIcon);
    view.lab_Name.text = row.skillName;
    view.lab_Desc.text = row.skillDescription;
    // A row with limit 5 that has following talents offers to advance, even though it is at its
    // top level. One with limit 4 at level 4 is full, and one at level 3 can be studied.
    const isAdvancing = row.rearSkillId !== '0' && row.skillLevelLimit === ADVANCE_LEVEL;
    const isFull = !isAdvancing && row.skillLevel >= row.skillLevelLimit;
    view.btn_Up.gray = isFull;
    view.btn_Up.label = isAdvancing ? '进阶' : isFull ? '已满级' : '学习';
  }

  private get chosen(): RoleSkillConfig | undefined {
    return this.tree[this.selected];
  }

  private onSkillStudy(): void {
    const row = this.chosen;
    if (!row) return;
    // A row with paths opens the choice first; `onAdvanceSkillStudy` then continues to
    // `studySkill` with the chosen one.
    if (row.skillLink1 && row.skillLevelLimit === ADVANCE_LEVEL) this.openPaths(row);
    else this.studySkill(row);
  }

  /**
   * Common end of a normal raise and an advance. A refusal is shown without asking the server;
   * otherwise the tree stays as it is until the answer.
   */
  private studySkill(row: RoleSkillConfig): void {
    const refusal = this.talents.refusal(row, this.points);
    if (refusal) showTip(refusal);
    else ClientSender.reqUpSkill([this.talents.stepTo(row)]);
  }

  // Advancing on one of two paths

  private openPaths({ skillLink1, skillLink2 }: RoleSkillConfig): void {
    const { view } = this;
    SoundsManager.ins.playEffect('heroskill_levelup');
    const choices = [
      [skillLink1, view.lab_Adv1Name, view.lab_Adv1Desc, view.img_Adv1Icon],
      [skillLink2, view.lab_Adv2Name, view.lab_Adv2Desc, view.img_Adv2Icon],
    ] as const;
    // A path without a row leaves its texts and icon blank, so nothing remains from the talent
    // shown before.
    for (const [sid, name, description, icon] of choices) {
      const row = ConfigManager.ins.getRoleSkillConfig(sid);
      name.text = row?.skillName ?? '';
      description.text = row?.skillDescription ?? '';
      icon.skin = row ? iconOf.talent(row.skillIcon) : '';
    }
    view.imge_black_bg.visible = true;
    this.move(view.spr_Advance, { y: POPUP.shown }, POPUP.ms, { ease: 'backOut' });
  }

  private onCloseAdvance(): void {
    const { spr_Advance, imge_black_bg } = this.view;
    // The dark backing goes only when the popup has slid away, so it covers the screen during the
    // animation.
    const done = () => {
      imge_black_bg.visible = false;
    };
    this.move(spr_Advance, { y: POPUP.hidden }, POPUP.ms, { ease: 'backIn', done });
  }

  private onAdvanceSkillStudy(path: 'skillLink1' | 'skillLink2'): void {
    const row = this.chosen;
    // Falsy if nothing is selected, the row unlocks nothing or the path has no row. For a learned
    // 150010115 and the path 150010121 the tiers differ, so `stepTo` requests exactly that move.
    const next = row && row.rearSkillId !== '0' && ConfigManager.ins.getRoleSkillConfig(row[path]);
    if (next) this.studySkill(next);
    else consoleLog('进阶技能弹出错误', row?.sid, true);
  }

  // Answers of the server

  private setPoints(points: number): void {
    this.points = points;
    this.view.lab_surPoint.text = points;
  }

  private onWebSocketResAllSkillInfo({ skillCount, skillId }: Message<typeof Protocol.RESP_ALL_SKILL_INFO>): void {
    this.setPoints(skillCount);
    for (const sid of skillId) this.talents.learn(sid);
    // Has to follow the loop, because the tree is built from the learned rows.
    this.chooseElement(0);
  }

  /**
   * Only the first change of the list is used. The points are set even if it is missing.
   */
  private onWebSocketResSkillUpLevel({
    skillCount,
    skillList: [change],
  }: Message<typeof Protocol.RESP_UP_SKILL>): void {
    this.setPoints(skillCount);
    const row = change && this.talents.learn(change.toSkillId);
    if (!row) {
      consoleLog('技能升级返回信息列表为空', change?.toSkillId, true);
      return;
    }
    // The popup is open only after an advance; a normal raise finds it at rest and skips this.
    if (this.view.spr_Advance.y < POPUP.open) this.onCloseAdvance();
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_ROLE_GENIUS, String(row.sid));
    SoundsManager.ins.playEffect('heroskill_learning');
    // `tree` still holds the old row, but `learnedRow` looks up by line, so level 3 of a talent
    // finds its new level 4. The result is -1 if the player has moved to another element
    // meanwhile; then there is nothing to redraw.
    const at = this.tree.findIndex((one) => this.talents.learnedRow(one) === row);
    if (at >= 0) this.updateSkillGrid(at, row);
  }

  /** Redraws a raised talent with an animation, and fades in the lines to the talents that it has unlocked. */
  private updateSkillGrid(at: number, row: RoleSkillConfig): void {
    // Collected before `drawSlot`, which makes these lines visible; afterwards the new ones could
    // not be told from the old.
    const dark = this.linesFrom(row).filter(({ visible }) => !visible);
    this.tree[at] = row;
    this.drawSlot(at);
    // The details hold the texts and button of the old level, so they are refreshed if this talent
    // is selected.
    if (at === this.selected) this.onSkillDetails(at);
    for (const line of dark) {
      line.alpha = 0;
      this.move(line, { alpha: 1 }, RAISE_MS);
    }
    const icon = this.view.slots[at]?.img_Bg;
    if (!icon) return;
    // Starts enlarged, so that the animation shrinks it back to its normal size.
    Object.assign(icon, { scaleX: 1.3, scaleY: 1.3 });
    this.move(icon, { scaleX: 1, scaleY: 1 }, RAISE_MS, { ease: 'backOut' });
  }

  private onWebSocketResSkillReset({ skillCount }: Message<typeof Protocol.RESP_RESET_SKILL>): void {
    this.setPoints(skillCount);
    this.talents.clear();
    // With nothing learned, each slot falls back to the first level and the root is selected.
    this.updatecurAllSkillsPanel();
  }

  private onRest(): void {
    if (this.talents.isEmpty) {
      showTip('还没有学会任何技能,无需重置技能');
      return;
    }
    // The terms are fixed when the question appears, so the price checked on confirmation is the
    // one the player read.
    const { question, price } = resetTerms();
    ConfirmationDialog.ins.show(question, () => {
      if (canPay(RoleAttributeType.GEMS, price)) ClientSender.reqResetSkill();
    });
  }

  private UpFightSkill(): void {
    // The child gets a list made at this moment; it doesn't follow later changes to `talents`.
    this.openChild(new UpFightSkillMediator(this.talents.forFights));
    this.guideStepDone();
  }
}

/** A reset is free at low levels. Otherwise it costs an item, or gems without one; the server charges accordingly. */
function resetTerms(): { question: string; price: number } {
  const { restSkillFreeLevel, restSkillPropId, restSkillPrice } = ClientComData;
  const bag = GameDataManager.ins;
  // Comes before the item, so a low level never uses one up in the question. With a limit of 30,
  // level 29 is free and level 30 is not; a missing level counts as 0.
  if ((bag.selfPlayerData.level ?? 0n) < restSkillFreeLevel) return { question: '是否免费重置技能？', price: 0 };
  // The price counts gems only, so it is 0 when the item pays.
  if (bag.getBagItemByConfigId(BagItemType.GOODS, restSkillPropId)) {
    const name = ConfigManager.ins.getPropConfig(restSkillPropId)?.name ?? '';
    return { question: `是否使用${name}重置技能？`, price: 0 };
  }
  return { question: `是否使用${restSkillPrice}钻石重置技能？`, price: restSkillPrice };
}
