/*
 * Shows the skills of the selected dragon in six slots, with the details of one chosen skill
 * beside them. Every update goes through updateProperty, which settles the chosen skill first and
 * then fills the slots, because drawing a slot compares its skill with the chosen one. Taps on
 * slots choose a skill or open the dialog for learning. The server's answers for learning,
 * advancing and resetting are handled here too, and each redraws the dragon.
 */
import { EventManager, fire, SoundsManager } from '../../core';
import { type HeroSkillVo, type HeroVo, pages } from '../../state';
import { iconOf, TipsManager } from '../../ui';
import { DragonView } from '../DragonView';
import { showSkillLevel } from '../showSkillLevel';
import { familyOf, ResPetAdvancedHandler, ResPetResetSkillHandler, ResPetStudySkillHandler } from '../skills/handlers';
import { cdOf, SkillAdvancedMediator } from '../skills/SkillAdvancedMediator';
import { SkillAdvancedNoticeMediator } from '../skills/SkillAdvancedNoticeMediator';
import { SkillResetMediator } from '../skills/SkillResetMediator';
import { SkillStudyMediator } from '../skills/SkillStudyMediator';
import { HeroTabSkillViewUI, type SkillGridViewUI, STRIP_WIDTH } from './HeroTabSkillViewUI';

const RULE = 10;
const PLACES = 6;
/** Number of slots that never show a lock. */
const FREE_PLACES = 2;

/** The selected dragon's skills, with buttons to learn, advance and reset them. */
export class HeroTabSkillMediator extends DragonView<HeroTabSkillViewUI> {
  protected override readonly page = pages.MEDIATOR_PET_SKILL;
  private curSkillVo: HeroSkillVo | undefined;

  protected initView(): void {
    const view = this.show(new HeroTabSkillViewUI(), this.heroMediator.middleBoxView);
    this.tapWithSound(view.btnAdvanced, 'common_click_2', this.onBtnAdvanced);
    this.tapWithSound(view.btnResetSkill, 'common_click_2', this.onResetSkill);
    this.explainWith(view.btn_Rule, RULE);
    this.answer(ResPetStudySkillHandler, this.onStudied);
    this.answer(ResPetAdvancedHandler, this.onAdvanced);
    this.answer(ResPetResetSkillHandler, this.onReset);
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  /** The selected skill is kept after an update of the same dragon. For another dragon the first skill is selected. */
  updateProperty(heroVo: HeroVo): void {
    const skills = heroVo.skillList;
    // Must be computed before heroVo is replaced below, or another dragon would look like the same
    // one. The skill is compared by identity, so it also counts as gone if the list holds a new
    // object for it.
    const isKept = this.curSkillVo && this.heroVo === heroVo && skills.includes(this.curSkillVo);
    this.heroVo = heroVo;
    this.view.sur_SkillPoint.text = heroVo.skillCount;
    this.choose(isKept ? this.curSkillVo : skills[0]);
    // Padded with undefined to six entries, so that empty slots are drawn and can be tapped.
    const places = Array.from({ length: PLACES }, (_, i) => skills[i]);
    this.fill(this.view.listIcon, places, this.onListIconHanlder, this.listIconMouse);
    this.placeGuideTarget(skills.length);
  }

  /** Places the guide's target on the first free slot. */
  private placeGuideTarget(free: number): void {
    const { btnGSkillStudy, listIcon } = this.view;
    const place = listIcon.cellAt(free);
    // A cell's position is relative to the list, so the list's own position is added.
    if (place) Object.assign(btnGSkillStudy, { x: listIcon.x + place.x, y: listIcon.y + place.y });
  }

  private refresh(): void {
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  private onListIconHanlder(cell: SkillGridViewUI, skill: HeroSkillVo | undefined, index: number): void {
    const { skillCount = 0, skillList = [] } = this.heroVo ?? {};
    // The slot right after the last skill opens as soon as there is a skill point. With 3 skills
    // and 1 point, slot 3 shows a plus while 4 and 5 are locked; with no points, all three are
    // locked.
    const isNext = skillCount > 0 && index === skillList.length;
    const isLocked = !skill && index >= FREE_PLACES && !isNext;
    cell.img_Selected.visible = skill !== undefined && skill === this.curSkillVo;
    cell.clip_lock.visible = isLocked;
    cell.img_Plus.visible = !skill && !isLocked;
    cell.boxStudy.visible = !skill && skillCount > 0;
    for (const part of [cell.spr_Starts, cell.spr_rankLv, cell.spr_exp]) part.visible = skill !== undefined;
    // Set before drawSkill, so that an empty slot, or a skill without a table row, does not keep
    // the icon of an earlier skill.
    cell.imgIcon.skin = 'comp/img_cwskill.png';
    if (skill) this.drawSkill(cell, skill);
  }

  private drawSkill(cell: SkillGridViewUI, skill: HeroSkillVo): void {
    const row = skill.getHeroSkillConfig();
    if (!row) return;
    const { icon, lv, rankLv, exp, nextId, rankNextId } = row;
    // A row without required experience counts as full. Otherwise 30 of 120 gives a share of 0.25,
    // the text 25% and a bar 20.5 wide; experience beyond the requirement is capped at 1.
    const isFull = !exp;
    const share = isFull ? 1 : Math.min(1, skill.exp / exp);
    const top = nextId || rankNextId ? '可进阶' : '已满级';
    cell.imgIcon.skin = iconOf.skill(icon);
    showSkillLevel(cell, lv, rankLv);
    cell.lblProficiency.text = isFull ? top : `${Math.floor(share * 100)}%`;
    cell.imgProficiency.skin = isFull ? 'hero/skill/img_bg_jndson.png' : 'hero/skill/img_bg_skillt.png';
    cell.imgProficiency.width = STRIP_WIDTH * share;
  }

  private listIconMouse(skill: HeroSkillVo | undefined): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (skill) {
      this.choose(skill);
      // Choosing only updates the details, so the slots are redrawn to move the selection frame.
      this.view.listIcon.refresh();
    } else if (!this.heroVo?.skillCount) TipsManager.ins.showCenterFloatMsg('技能点不足！', 24);
    else new SkillStudyMediator(this.heroVo).open();
  }

  /** Selects a skill; undefined if the dragon has none. */
  private choose(skill: HeroSkillVo | undefined): void {
    const { view } = this;
    const row = skill?.getHeroSkillConfig();
    this.curSkillVo = skill;
    view.lblName.text = row?.name ?? '';
    view.lblDesc.text = row?.skillDesc ?? '';
    view.lab_cd.text = row ? cdOf(row) : '';
    // Advancing needs enough experience and a next level or a next rank. A row that requires 0
    // experience passes the first test, so only the next ids decide then.
    view.btnAdvanced.disabled = !skill || !row || skill.exp < row.exp || !(row.nextId || row.rankNextId);
  }

  private onBtnAdvanced(): void {
    const { heroVo, curSkillVo } = this;
    if (!heroVo || !curSkillVo) return;
    new SkillAdvancedMediator(heroVo, curSkillVo).open();
    this.guideStepDone();
  }

  /** All skills can be reset except the innate one of the dragon's kind. */
  private onResetSkill(): void {
    const { heroVo } = this;
    if (!heroVo) return;
    const own = familyOf(heroVo.getHeroTypeConfig()?.skillKey ?? 0);
    // Skills are compared by family and not by id, so the innate skill is meant to be recognized
    // whatever id its current level has.
    const skills = heroVo.skillList.filter(({ skillId }) => familyOf(skillId) !== own);
    if (skills.length === 0) TipsManager.ins.showCenterFloatMsg('没有可重置技能！');
    else {
      new SkillResetMediator(heroVo, skills).open();
      fire(EventManager.PET_SKILL_COUNT_CHANGE);
    }
  }

  private onStudied(): void {
    // Redraws first, so that listeners of the event find this tab up to date.
    this.refresh();
    fire(EventManager.PET_SKILL_COUNT_CHANGE);
  }

  /** Handled here because the reset dialog may already be closed. */
  private onReset(heroVo: HeroVo | undefined): void {
    if (!heroVo) return;
    // Redraws the dragon shown in this tab; the dragon in the answer only tells that the reset
    // succeeded.
    this.refresh();
    TipsManager.ins.showCenterFloatMsg('重置成功');
  }

  private onAdvanced(answer: readonly [HeroVo, HeroSkillVo] | undefined): void {
    this.refresh();
    // The tab is redrawn even without a result, but the notice opens only with one.
    if (answer) new SkillAdvancedNoticeMediator(answer[1]).open();
  }
}
