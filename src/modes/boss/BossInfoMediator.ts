/*
 * Runs the screen of one boss. Name, kind, element, skills and the health known so far are drawn
 * at once, while damage, rank, fights left and the end of the raid follow with the server's reply.
 * The BossVo is shared with the ranking and reward windows opened from here, and a reply writes
 * the new hp into it, so a reward window opened later picks its list by that value.
 */
import { Protocol, type ResBossInfo } from '../../net';
import { ConfirmationDialog, countDown, iconOf, Screen, TextTips, TipsManager } from '../../ui';
import { UIRole } from '../../ui/roles';
import { BossAwardMediator } from './BossAwardMediator';
import { BossInfoUI } from './BossInfoUI';
import { BossRankMediator } from './BossRankMediator';
import type { BossVo } from './BossVo';
import { ask } from './requests';

const NOT_RANKED = -1;
/** By `professionType`. */
const KINDS = ['', '攻', '防', '速', '血'];

/** The screen of a world or clan boss. */
export class BossInfoMediator extends Screen<BossInfoUI> {
  /**
   * The width that stands for full health.
   */
  private fullBar = 0;

  /** `whenOver` is called at the end of the raid. */
  constructor(
    private readonly boss: BossVo,
    private readonly whenOver: () => unknown = () => {},
  ) {
    super();
  }

  protected override assets(): readonly string[] {
    return ['unpack/boss/lair.jpg'];
  }

  protected initView(): void {
    const view = this.show(new BossInfoUI());
    // Read before setBossInfo shortens the bar; later the current width would be taken for the
    // full one.
    this.fullBar = view.progress_BossBlood.width;
    this.closeWith(view.btn_Exit);
    this.tapWithSound(view.btn_Challeng, 'common_click_2', this.onChallenge);
    this.tapWithSound(view.btn_RankShow, 'common_click_2', () => this.openChild(new BossRankMediator(this.boss)));
    this.tapWithSound(view.btn_AwardShow, 'common_click_2', () => this.openChild(new BossAwardMediator(this.boss)));
    // Both kinds of reply go to one handler, which tells the bosses apart by their id.
    this.answer(Protocol.RES_BOSS_INFO, this.respBossInfo);
    this.answer(Protocol.RES_CLANS_BOSS_INFO, this.respBossInfo);
    this.setBossInfo();
  }

  /** Shows the boss's table data, and requests the rest from the server. */
  private setBossInfo(): void {
    this.showBoss();
    this.showSkills();
    this.showHealth();
    ask('info', this.boss);
  }

  private showBoss(): void {
    const { view, boss } = this;
    // A boss without table data gets an empty name, no kind and the first element picture, and no
    // figure is built for it.
    const { name = '', professionType = 0, elementType = 1 } = boss.enemyPropertyConfig ?? {};
    view.lab_BossName.text = name;
    view.lab_BossType.text = `类型 ：${KINDS[professionType] ?? ''}`;
    // The elements count from 1 and the pictures from 0, so element 3 shows picture 2.
    view.clipOrigin.index = elementType - 1;
    if (boss.enemyPropertyConfig) new UIRole(boss.bossId, true).addParent(view.boxRoleUI, 0, 0);
  }

  private showSkills(): void {
    const { view, boss } = this;
    const { arr_Skill, enemyPropertyConfig } = boss;
    // The feature picture tells the first skill's name, while the slots below tell descriptions.
    // Without a skill it gets no tap handler.
    this.explain(view.imgFeature, arr_Skill[0]?.name);
    const slots = [
      [view.icon_Skill1, view.icon_Skill1_Face],
      [view.icon_Skill2, view.icon_Skill2_Face],
      [view.icon_Skill3, view.icon_Skill3_Face],
    ] as const;
    for (const [i, [slot, face]] of slots.entries()) {
      const skill = arr_Skill[i];
      // A boss with fewer than three skills leaves the remaining slots as the layout has them,
      // without a tap.
      if (!skill) continue;
      face.skin = iconOf.skill(skill.icon);
      // The table names one skill as the frenzy, and its description gets a remark at the end.
      const isFrenzy = skill.sid === enemyPropertyConfig?.franticSkill;
      this.explain(slot, isFrenzy ? `${skill.skillDesc}(Boss狂暴技能)` : skill.skillDesc);
    }
  }

  private explain(control: BossInfoUI['imgFeature'], text: string | undefined): void {
    if (text) this.tap(control, () => TextTips.ins.show(text));
  }

  private showHealth(): void {
    // Scales from the full width and not from the present one, so repeated calls do not add up: a
    // full bar of 400 at a health of 0.25 is 100 wide, however often it is drawn.
    this.view.progress_BossBlood.width = this.fullBar * this.boss.health;
  }

  private respBossInfo({ bossId, hp, rank, damage, num, endTime }: ResBossInfo): void {
    const { view, boss } = this;
    // Replies about other bosses arrive here too and must not overwrite this one's values.
    if (bossId !== boss.bossId) return;
    // Stored before showHealth, which reads the boss and not the message. sureBattle checks the
    // same value.
    boss.hp = hp;
    this.showHealth();
    view.lab_AllPlayerDamage.text = `玩家当前造成的总伤害 ：${damage}`;
    view.lab_MyRank.text = `我的当前排名 ：${rank === NOT_RANKED ? '没有排名' : rank}`;
    view.lab_LeaveAttackCount.text = `剩余战斗次数 ：${num}`;
    countDown(view.lab_ChallengeTime, endTime, { over: () => this.timeOver() });
  }

  /**
   * Tells the player and leaves the rest to whenOver; the screen does not close itself here.
   */
  private timeOver(): void {
    TipsManager.ins.showCenterFloatMsg('Boss挑战结束', 30);
    this.whenOver();
  }

  private onChallenge(): void {
    ConfirmationDialog.ins.show('确认战斗？ （一次只能挑战一只Boss）', () => this.sureBattle());
  }

  /**
   * The hp is checked after the player has confirmed, because a reply may have changed it while
   * the question was open. A beaten boss gets a second dialog in place of the request.
   */
  private sureBattle(): void {
    if (this.boss.hp > 0) ask('challenge', this.boss);
    else ConfirmationDialog.ins.show('Boss 已被击败，不能战斗！');
  }
}
