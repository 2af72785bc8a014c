/*
 * Runs the learning of a skill as a card game. Before the start, the cards show the skills that
 * can be learned, and a tap explains one. After it they fly to the middle and `deal` lays them out
 * again face down; the first card tapped sends the request. The answer and the end of the flash
 * can come in either order, so both call `reveal`, which waits until a card is picked, the result
 * is there and the cards are dealt.
 */
import { SoundsManager } from '../../core';
import { random } from '../../engine';
import { ClientSender } from '../../net';
import { CollectionDataManager, type HeroSkillVo, type HeroVo, moduleEvents } from '../../state';
import { ConfigManager } from '../../tables';
import { InfoTips, iconOf, NewGuideManager, Screen, TipsManager } from '../../ui';
import { FrameAnimation } from '../../ui/roles';
import { ResPetStudySkillHandler } from './handlers';
import { CARDS, HeroSkillIconUI, MIDDLE, placeOf, SkillStudyViewUI } from './SkillStudyViewUI';

const BACK = 'hero/img_bg_cwjn2.png';
const BLANK = 'common/img_cwkill.png';
const FAILED = 'comp/img_dcwkill.png';
/**
 * Milliseconds for half a turn of a card: one half to narrow it, another to widen it again.
 */
const TURN = 100;
const REVEAL = 500;

/** A dragon learns a skill. The server draws it; the player picks the card that reveals it. */
export class SkillStudyMediator extends Screen<SkillStudyViewUI> {
  /**
   * The index in this array decides a card's place, both at the opening and after the deal.
   */
  private readonly cards = Array.from({ length: CARDS }, () => new HeroSkillIconUI());
  /**
   * Switches the meaning of a tap on a card from explaining its skill to picking it.
   */
  private isStarted = false;
  /** The cards are shuffled and face down. */
  private isDealt = false;
  /**
   * Set once and not cleared, so one screen sends at most one request.
   */
  private picked: HeroSkillIconUI | undefined;
  /**
   * Keeps an answer that arrives before the cards are dealt; `reveal` clears it.
   */
  private result: HeroSkillVo | undefined;
  private studyAni: FrameAnimation | undefined;

  constructor(private readonly heroVo: HeroVo) {
    super();
  }

  protected initView(): void {
    const view = this.show(new SkillStudyViewUI());
    const group = ConfigManager.ins.getHeroSkillGroupConfig(this.heroVo.getHeroTypeConfig()?.skillGroup);
    const skills = group?.getStudySkillIds() ?? [];
    for (const [i, card] of this.cards.entries()) {
      // Places beyond the end of the group's list look up id 0. A card without a configuration
      // shows the blank picture and does nothing when tapped before the start.
      const skill = ConfigManager.ins.getHeroSkillConfig(skills[i] ?? 0);
      Object.assign(view.panelSkill.addChild(card), placeOf(i));
      card.imgIcon.skin = skill ? iconOf.skill(skill.icon) : BLANK;
      this.tap(card, () => {
        if (this.isStarted) this.onSkillIconClick(card);
        else if (skill) InfoTips.ins.showBySkill(skill);
      });
    }
    // The guide points at a card only once the cards are dealt.
    view.btnGUnderstandSkill.alpha = 0;
    this.closeWith(view.btnSkillStartClose);
    this.tapWithSound(view.btnStart, 'common_click_2', this.onBtnStartClick);
    this.answer(ResPetStudySkillHandler, this.showGetSkillIcon);
    NewGuideManager.ins.initGuide();
  }

  protected override closing(): void {
    this.guideStepDone();
  }

  private onBtnStartClick(): void {
    this.isStarted = true;
    this.view.btnStart.visible = false;
    this.studyAni = new FrameAnimation(this.view.spr_Ani, 0, 0, false, 2);
    this.studyAni.playAni('skill_study', true);
    SoundsManager.ins.playEffect('skill_learning');
    this.guideStepDone();
    // The cards arrive at different times, so they are counted, and the last one starts the deal.
    let gathered = 0;
    for (const card of this.cards) {
      // Farther cards tend to take longer. The first card is 220 and 165 away from the middle, so
      // if `random()` gives 0.5 twice, it takes 600 + 110 + 82.5 = 792.5 ms.
      const ms = 600 + random() * Math.abs(card.x - MIDDLE.x) + random() * Math.abs(card.y - MIDDLE.y);
      const done = () => ++gathered === CARDS && this.deal();
      this.move(card, { ...MIDDLE, scaleX: 0.01, scaleY: 0.01, rotation: 720 }, ms, { done });
    }
  }

  /** Puts the cards back in their places, face down, behind a flash. */
  private deal(): void {
    const { panelSkill, spr_Ani, btnGUnderstandSkill } = this.view;
    // The flash below is drawn on the same sprite, so the first animation has to go before it
    // starts.
    this.studyAni?.dispose();
    panelSkill.visible = false;
    for (const [i, card] of this.cards.entries()) {
      // Undoes the shrinking and spinning of the flight; without this the cards would stay at a
      // hundredth of their size.
      Object.assign(card, placeOf(i), { scaleX: 1, scaleY: 1, rotation: 0 });
      card.imgIcon.skin = BACK;
    }
    const flash = new FrameAnimation(spr_Ani, 0, 0, false, 4);
    // Handed over as two callbacks below. A second run does no harm, because `reveal` has cleared
    // the result by then.
    const show = this.whileOpen(() => {
      panelSkill.visible = true;
      btnGUnderstandSkill.alpha = 1;
      this.isDealt = true;
      this.reveal();
    });
    flash.playAni('skill_study1', false, this, show, this, show);
  }

  private onSkillIconClick(card: HeroSkillIconUI): void {
    // The first pick counts. It may come while the cards are still flying; the request is then
    // sent at once and the card turns later.
    if (this.picked) return;
    this.picked = card;
    ClientSender.reqPetStudySkill(this.heroVo.heroId);
  }

  private showGetSkillIcon(answer: readonly [HeroVo, HeroSkillVo] | undefined): void {
    // `answer` is undefined if the handler doesn't know the dragon. Answers for another dragon, or
    // before a pick, are dropped.
    if (!this.picked || answer?.[0].heroId !== this.heroVo.heroId) return;
    this.result = answer[1];
    this.reveal();
    this.guideStepDone();
  }

  /** Turns the picked card over once the cards are dealt and the server has answered. */
  private reveal(): void {
    const { picked, result, heroVo } = this;
    if (!picked || !result || !this.isDealt) return;
    // Cleared before the turn starts, so that a later call can't turn the card or send the event
    // again.
    this.result = undefined;
    // At `scaleX` 0 the card is seen edge-on, which hides the change of picture in
    // `turnOverIconAni`.
    this.move(picked, { scaleX: 0 }, TURN, { done: () => this.turnOverIconAni(picked, result) });
    const isLearned = result.skillId > 0 ? 1 : 0;
    const data = [heroVo.lv, isLearned, heroVo.skillList.length, result.skillId, -1, -1];
    CollectionDataManager.ins.moduleEventSend(moduleEvents.ID_PET_SKILL, data.join('_'));
  }

  private turnOverIconAni(card: HeroSkillIconUI, result: HeroSkillVo): void {
    const skill = result.getHeroSkillConfig();
    const { imgIcon } = card;
    SoundsManager.ins.playEffect(skill ? 'skill_learning_success' : 'skill_learning_fail');
    if (skill) {
      TipsManager.ins.showCenterFloatMsg(`领悟成功，获得技能${skill.name}`, 24, '#00ff00');
      imgIcon.skin = iconOf.skill(skill.icon);
      // The icon grows from nothing inside the card. The card itself widens in 100 ms, the icon
      // needs 500.
      Object.assign(imgIcon, { scaleX: 0, scaleY: 0, rotation: 0 });
      this.move(imgIcon, { scaleX: 1, scaleY: 1, rotation: 360 }, REVEAL, { ease: 'backOut' });
    } else {
      TipsManager.ins.showCenterFloatMsg('领悟失败', 24);
      imgIcon.skin = FAILED;
    }
    this.move(card, { scaleX: 1 }, TURN);
  }
}
