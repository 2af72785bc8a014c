import { SoundsManager } from '../../core';
import type { Button, Clip, Image, List, Sprite } from '../../engine';
import { GameDataManager, type HeroVo } from '../../state';
import { type IconView, TipsManager } from '../../ui';
import { type BreedingStatus, breedingStatusOf, hasEgg, isSpent, isWaiting, isYoung } from '../breedingStatus';
import type { DragonInfoVer } from '../card/DragonInfoVer';
import { HousePage } from './HousePage';

interface DragonCell extends Sprite {
  readonly icon: IconView;
  readonly clip_Standing: Clip;
}

interface PairView extends Sprite {
  readonly pan_dragons: List<any, DragonCell>;
  readonly spr_left: Sprite;
  readonly spr_right: Sprite;
  readonly img_left: Image;
  readonly img_right: Image;
  readonly left_dragon: DragonInfoVer;
  readonly right_dragon: DragonInfoVer;
  readonly btn_preview: Button;
}

/** A condition that rules a dragon out, and the message for the player. */
export type Check = readonly [applies: (hero: HeroVo) => boolean, tip: string];

/** Statuses in the order of the frames of `clip_Standing`. */
const markedStatuses: readonly BreedingStatus[] = ['registered', 'applied', 'egg'];

const eggs = () => GameDataManager.ins.bagEggDic.values;

/** Shows why an action is not possible. */
export function refuse(tip: string): void {
  TipsManager.ins.showCenterFloatMsg(tip);
  SoundsManager.ins.playEffect('common_click_3');
}

/** A tab that pairs two dragons, with the list of the player's dragons below. */
export abstract class PairPage<V extends PairView> extends HousePage<V> {
  protected leftHero: HeroVo | undefined;

  protected readonly young: Check = [isYoung, '交配等级不足'];
  protected readonly spent: Check = [isSpent, '交配次数不足'];
  protected readonly busy: Check = [(hero) => isWaiting(hero, this.curTime), '请先前往仓库取消申请'];
  protected readonly hatching: Check = [(hero) => hasEgg(hero, eggs()), '请先领取蛋'];

  constructor(
    host: Sprite,
    /** Time at which the tab was opened. All dragons are checked against it. */
    private readonly curTime: bigint,
  ) {
    super(host);
  }

  /** Conditions that rule a dragon out. The message of the first one that applies is shown. */
  protected abstract readonly checks: readonly Check[];

  /** Whether a dragon does not match the one that is already chosen. */
  protected abstract isUnfit(hero: HeroVo): boolean;

  protected abstract choose(hero: HeroVo): void;

  /** Lists the player's dragons, strongest first. */
  protected showDragons(): void {
    const heroes = [...GameDataManager.ins.selfPlayerData.heroVoDic.values];
    const force = ({ attInfo }: HeroVo) => attInfo?.force ?? 0;
    heroes.sort((a, b) => force(b) - force(a));
    this.fill(this.view.pan_dragons, heroes, this.drawDragon, this.onIconClick);
  }

  /** Shows the card of a chosen dragon, or the stone dragon of an empty place. */
  protected setPlace(side: 'left' | 'right', isTaken: boolean): void {
    this.view[`spr_${side}`].visible = isTaken;
    this.view[`img_${side}`].visible = !isTaken;
  }

  protected isChosen(hero: HeroVo): boolean {
    return hero === this.leftHero;
  }

  private drawDragon({ icon, clip_Standing }: DragonCell, hero: HeroVo): void {
    icon.setData(hero, false, true, true);
    icon.setSelect(false);
    icon.Choiced(this.isChosen(hero));
    const isBarred = [this.young, this.spent, this.busy, this.hatching].some(([applies]) => applies(hero));
    icon.gray = isBarred || this.isUnfit(hero);
    const mark = markedStatuses.indexOf(breedingStatusOf(hero, eggs(), this.curTime));
    clip_Standing.visible = mark >= 0;
    clip_Standing.index = mark;
  }

  private onIconClick(hero: HeroVo): void {
    const found = this.checks.find(([applies]) => applies(hero));
    if (found) {
      refuse(found[1]);
      return;
    }
    SoundsManager.ins.playEffect('common_click_2');
    this.choose(hero);
    this.view.pan_dragons.refresh();
  }
}
