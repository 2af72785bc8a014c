import { EventManager, fire, SoundsManager } from '../../core';
import { type HeroSkillVo, type HeroVo, pages } from '../../state';
import { iconOf, TipsManager } from '../../ui';
import { DragonView } from '../DragonView';
import { familyOf, ResPetAdvancedHandler, ResPetResetSkillHandler, ResPetStudySkillHandler } from '../skills/handlers';
import { HeroTabSkillViewUI, type SkillGridViewUI, STRIP_WIDTH } from './HeroTabSkillViewUI';
import { openSkillDialog } from './skillDialogs';

const RULE = 10;
const PLACES = 6;
/** The first places never wear a lock. */
const FREE_PLACES = 2;

/** The chosen dragon's skills: what they do, and the way to more of them and to better ones. */
export class HeroTabSkillMediator extends DragonView<HeroTabSkillViewUI> {
  protected override readonly page = pages.MEDIATOR_PET_SKILL;
  private curSkillVo: HeroSkillVo | undefined;

  protected initView(): void {
    const view = this.show(new HeroTabSkillViewUI(), this.heroMediator.middleBoxView);
    this.tapWithSound(view.btnAdvanced, 'common_click_2', this.onBtnAdvanced);
    this.tapWithSound(view.btnResetSkill, 'common_click_2', this.onResetSkill);
    this.explainWith(view.btn_Rule, RULE);
    this.answer(ResPetStudySkillHandler, this.onPointsChanged);
    this.answer(ResPetAdvancedHandler, this.onAdvanced);
    this.answer(ResPetResetSkillHandler, this.onReset);
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  /** Another dragon is shown with its first skill; news of the same one leave the chosen skill chosen. */
  updateProperty(heroVo: HeroVo): void {
    const skills = heroVo.skillList;
    const isKept = this.curSkillVo && this.heroVo === heroVo && skills.includes(this.curSkillVo);
    this.heroVo = heroVo;
    this.view.sur_SkillPoint.text = heroVo.skillCount;
    this.choose(isKept ? this.curSkillVo : skills[0]);
    const places = Array.from({ length: PLACES }, (_, i) => skills[i]);
    this.fill(this.view.listIcon, places, this.onListIconHanlder, this.listIconMouse);
    this.pointAt(skills.length);
  }

  /** The guide has the player tap a free place. */
  private pointAt(free: number): void {
    const { btnGSkillStudy, listIcon } = this.view;
    const place = listIcon.cellAt(free);
    if (place) Object.assign(btnGSkillStudy, { x: listIcon.x + place.x, y: listIcon.y + place.y });
  }

  private showAgain(): void {
    if (this.heroVo) this.updateProperty(this.heroVo);
  }

  private onListIconHanlder(cell: SkillGridViewUI, skill: HeroSkillVo | undefined, index: number): void {
    const { skillCount = 0, skillList = [] } = this.heroVo ?? {};
    const isNext = skillCount > 0 && index === skillList.length;
    const isLocked = !skill && index >= FREE_PLACES && !isNext;
    cell.img_Selected.visible = skill !== undefined && skill === this.curSkillVo;
    cell.clip_lock.visible = isLocked;
    cell.img_Plus.visible = !skill && !isLocked;
    cell.boxStudy.visible = !skill && skillCount > 0;
    for (const part of [cell.spr_Starts, cell.spr_rankLv, cell.spr_exp]) part.visible = skill !== undefined;
    cell.imgIcon.skin = 'comp/img_cwskill.png';
    if (skill) this.drawSkill(cell, skill);
  }

  private drawSkill(cell: SkillGridViewUI, skill: HeroSkillVo): void {
    const row = skill.getHeroSkillConfig();
    if (!row) return;
    const { icon, lv, rankLv, exp, nextId, rankNextId } = row;
    const isFull = !exp;
    const share = isFull ? 1 : Math.min(1, skill.exp / exp);
    const top = nextId || rankNextId ? '可进阶' : '已满级';
    cell.imgIcon.skin = iconOf.skill(icon);
    for (const [i, star] of [cell.lv_1, cell.lv_2, cell.lv_3, cell.lv_4, cell.lv_5].entries())
      star.skin = i < lv ? 'common/star.png' : 'common/star_off.png';
    for (const [i, mark] of [cell.rank_1, cell.rank_2, cell.rank_3, cell.rank_4].entries()) mark.visible = i < rankLv;
    cell.lblProficiency.text = isFull ? top : `${Math.floor(share * 100)}%`;
    cell.imgProficiency.skin = isFull ? 'hero/skill/img_bg_jndson.png' : 'hero/skill/img_bg_skillt.png';
    cell.imgProficiency.width = STRIP_WIDTH * share;
  }

  private listIconMouse(skill: HeroSkillVo | undefined): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (skill) {
      this.choose(skill);
      this.view.listIcon.refresh();
    } else if (!this.heroVo?.skillCount) TipsManager.ins.showCenterFloatMsg('技能点不足！', 24);
    else openSkillDialog('SkillStudyMediator', this.heroVo);
  }

  /** A dragon without any skill shows none. */
  private choose(skill: HeroSkillVo | undefined): void {
    const { view } = this;
    const row = skill?.getHeroSkillConfig();
    this.curSkillVo = skill;
    view.lblName.text = row?.name ?? '';
    view.lblDesc.text = row?.skillDesc ?? '';
    view.lab_cd.text = '';
    if (row) view.lab_cd.text = row.cd > 0 ? `冷却时间:${row.cd}回合` : '被动技能';
    view.btnAdvanced.disabled = !skill || !row || skill.exp < row.exp || !(row.nextId || row.rankNextId);
  }

  private onBtnAdvanced(): void {
    const { heroVo, curSkillVo } = this;
    if (!heroVo || !curSkillVo) return;
    openSkillDialog('SkillAdvancedMediator', { heroVo, skillVo: curSkillVo });
    this.guideStepDone();
  }

  /** All but the skill that its kind is born with can be forgotten. */
  private onResetSkill(): void {
    const { heroVo } = this;
    if (!heroVo) return;
    const own = familyOf(heroVo.getHeroTypeConfig()?.skillKey ?? 0);
    const skills = heroVo.skillList.filter(({ skillId }) => familyOf(skillId) !== own);
    if (skills.length === 0) TipsManager.ins.showCenterFloatMsg('没有可重置技能！');
    else openSkillDialog('SkillResetMediator', { heroVo, skills });
  }

  /** A skill point was spent, or came back with what was forgotten. */
  private onPointsChanged(): void {
    this.showAgain();
    fire(EventManager.PET_SKILL_COUNT_CHANGE);
  }

  /** The player may have closed the list of skills by now. */
  private onReset(heroVo: HeroVo | undefined): void {
    if (!heroVo) return;
    this.onPointsChanged();
    TipsManager.ins.showCenterFloatMsg('重置成功');
  }

  private onAdvanced(answer: readonly [HeroVo, HeroSkillVo] | undefined): void {
    this.showAgain();
    if (answer) openSkillDialog('SkillAdvancedNoticeMediator', answer[1]);
  }
}
