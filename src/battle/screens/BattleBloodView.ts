/*
 * Shows a row of hit points for each fighter of the current log and a button for the playback
 * speed. Events drive it: the visibility event rebuilds all rows from `FightLogs.ins.current`, so
 * the log must be set before it, and later events find their row by fighter id.
 */
import { EventManager, GameConfig, SoundsManager } from '../../core';
import { layout, type Sprite } from '../../engine';
import type { BloodUpdate } from '../index';
import type { FighterPetInfo } from '../log/FighterPetInfo';
import { FightLogs } from '../log/FightLogs';
import { BloodRow } from './BloodRow';
import { speedButton } from './fightButtons';

const ROW_STEP = 43;
const SPEED_STEP = 1.5;
const FASTEST = 4.5;

/** The HP panel for fights on the battle tab. */
export class BattleBloodView extends layout({
  type: 'View',
  props: { width: 750, height: 400, mouseThrough: true },
  child: [
    { type: 'Sprite', var: 'listHero', props: { x: 7, y: 98 } },
    { type: 'Sprite', var: 'listEnemy', props: { x: 535, y: 98 } },
    speedButton(323, 201),
  ],
}) {
  /**
   * Keyed by `roleId`, which the events carry as `atkId` or `defId`.
   */
  private readonly rows = new Map<string, BloodRow>();

  /** Binds the events that show and hide it. */
  initView(): void {
    this.visible = false;
    this.btnTimes.on('click', this, this.onBtnTimes);
    EventManager.ins.addEvent(EventManager.PVE_BOSS_BLOOD_VISIBLE, this, this.setVisible);
    EventManager.ins.addEvent(EventManager.PVE_BOSS_BLOOD_UPDATE, this, this.updateBlood);
    EventManager.ins.addEvent(EventManager.PVE_BOSS_BLOOD_ATK_UPDATE, this, this.updataAtk);
  }

  protected override onDestroy(): void {
    super.onDestroy();
    // Otherwise the events would still reach the destroyed panel.
    EventManager.ins.removeOwner(this);
  }

  private setVisible(isShown: boolean): void {
    // Old rows go on hiding as well as on showing, so showing twice leaves no duplicates.
    for (const row of this.rows.values()) row.destroy();
    this.rows.clear();
    this.visible = isShown;
    const log = FightLogs.ins.current;
    // Shown without a log, the panel stays empty and keeps the current speed.
    if (!isShown || !log) return;
    this.fill(this.listHero, log.challengePetList);
    this.fill(this.listEnemy, log.toChallengePetList);
    this.btnTimes.visible = !GameConfig.isNewPlayer;
    // Each new display starts again at the lowest speed.
    this.setSpeed(SPEED_STEP);
  }

  private fill(list: Sprite, fighters: readonly FighterPetInfo[]): void {
    fighters.forEach((fighter, index) => {
      const row = list.addChild(new BloodRow(fighter));
      row.y = index * ROW_STEP;
      this.rows.set(fighter.roleId, row);
    });
  }

  /** The player's own figure has no row. */
  private updataAtk({ atkId }: { atkId: string }): void {
    this.rows.get(atkId)?.act();
  }

  private updateBlood(change: BloodUpdate): void {
    // Changes for ids without a row are ignored.
    this.rows.get(change.defId)?.update(change);
  }

  private onBtnTimes(): void {
    SoundsManager.ins.playEffect('battle_fast');
    const next = GameConfig.BATTLE_ADDSPEED_TIMES + SPEED_STEP;
    // The speed goes 1.5, 3, 4.5 and then, as 6 is too fast, back to 1.5.
    this.setSpeed(next > FASTEST ? SPEED_STEP : next);
  }

  private setSpeed(speed: number): void {
    GameConfig.BATTLE_ADDSPEED_TIMES = speed;
    // Speeds 1.5, 3 and 4.5 select the pictures 0, 1 and 2.
    this.clipTimes.index = speed / SPEED_STEP - 1;
  }
}
