import { SoundsManager } from '../../core';
import type { Button, Clip, Image, List, Sprite } from '../../engine';
import { GameDataManager, type HeroVo } from '../../state';
import { type IconView, TipsManager } from '../../ui';
import type { DragonInfoVer } from '../card/DragonInfoVer';
import { hasEgg, isSpent, isWaiting, isYoung, type Standing, standingOf } from '../standing';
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

/** A reason to refuse a dragon, and what the player is told. */
export type Check = readonly [holds: (hero: HeroVo) => boolean, tip: string];

/** The frames of the marks. */
const marks: readonly Standing[] = ['registered', 'applied', 'egg'];

const eggs = () => GameDataManager.ins.bagEggDic.values;

/** Refuses what the player has tried. */
export function refuse(tip: string): void {
  TipsManager.ins.showCenterFloatMsg(tip);
  SoundsManager.ins.playEffect('common_click_3');
}

/** A tab on which two dragons are brought together, with all of the player's below. */
export abstract class PairPage<V extends PairView> extends HousePage<V> {
  protected leftHero: HeroVo | undefined;

  protected readonly young: Check = [isYoung, '交配等级不足'];
  protected readonly spent: Check = [isSpent, '交配次数不足'];
  protected readonly busy: Check = [(hero) => isWaiting(hero, this.curTime), '请先前往仓库取消申请'];
  protected readonly hatching: Check = [(hero) => hasEgg(hero, eggs()), '请先领取蛋'];

  constructor(
    host: Sprite,
    /** When the tab was built: it judges all dragons by that moment. */
    private readonly curTime: bigint,
  ) {
    super(host);
  }

  /** What keeps a dragon from being chosen, in the order in which the player is told. */
  protected abstract readonly checks: readonly Check[];

  /** Whether a dragon cannot be part of the pair that is looked for. */
  protected abstract isUnfit(hero: HeroVo): boolean;

  protected abstract choose(hero: HeroVo): void;

  /** Lists the player's dragons, the strongest first. */
  protected showDragons(): void {
    const heroes = [...GameDataManager.ins.selfPlayerData.heroVoDic.values];
    const force = ({ attInfo }: HeroVo) => attInfo?.force ?? 0;
    heroes.sort((a, b) => force(b) - force(a));
    this.fill(this.view.pan_dragons, heroes, this.drawDragon, this.onIconClick);
  }

  /** Fills one of the two places, or leaves it to the dragon of stone. */
  protected seat(side: 'left' | 'right', isTaken: boolean): void {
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
    const isBarred = [this.young, this.spent, this.busy, this.hatching].some(([holds]) => holds(hero));
    icon.gray = isBarred || this.isUnfit(hero);
    const mark = marks.indexOf(standingOf(hero, eggs(), this.curTime));
    clip_Standing.visible = mark >= 0;
    clip_Standing.index = mark;
  }

  private onIconClick(hero: HeroVo): void {
    const found = this.checks.find(([holds]) => holds(hero));
    if (found) {
      refuse(found[1]);
      return;
    }
    SoundsManager.ins.playEffect('common_click_2');
    this.choose(hero);
    this.view.pan_dragons.refresh();
  }
}
