/*
 * Plays the animations of a fighter's bubble debuffs one after another in front of a bubble
 * picture. `showEffect` rebuilds the list and starts it; after that, `playNext` runs at the end of
 * an animation and starts the next, so the cycle needs no timer.
 */
import { Box, Image } from '../../engine';
import type { BuffInfo } from '../../state';
import { FrameAnimation } from '../../ui/roles';
import { buffRows } from './BuffView';

/** A bubble over a fighter that shows its debuffs in turn. */
export class BubbleView extends Box {
  private readonly imgBg = this.addChild(new Image());
  private buffEffects: FrameAnimation[] = [];
  private curAni: FrameAnimation | undefined;
  /** The next debuff. */
  private playInd = 0;

  constructor() {
    super();
    this.scaleX = 0.8;
    this.scaleY = 0.8;
    this.imgBg.skin = 'main/img_bubble.png';
    this.imgBg.anchorX = 0.5;
    this.imgBg.anchorY = 0.3;
  }

  showEffect(buffs: readonly Pick<BuffInfo, 'type'>[] | undefined, isEnemy = false): void {
    for (const effect of this.buffEffects) effect.dispose();
    this.imgBg.scaleX = isEnemy ? -1 : 1;
    this.buffEffects = buffRows(buffs)
      .filter(({ isBubble }) => isBubble)
      .reverse()
      .map(({ modelId }) => this.effect(modelId));
    this.visible = this.buffEffects.length > 0;
    // The list is reversed, so its last entry is the first debuff given. On a new view, debuffs a,
    // b, c are stored as c, b, a: a plays first, then c and b from index 0.
    this.play(this.buffEffects.at(-1));
  }

  private effect(modelId: string): FrameAnimation {
    const effect = new FrameAnimation(this, 0, 0, true, 1, 1, false);
    effect.modelId = modelId;
    return effect;
  }

  private play(effect: FrameAnimation | undefined): void {
    this.curAni = effect;
    effect?.playAni(effect.modelId, false, this, this.playNext);
  }

  private playNext(): void {
    this.curAni?.aniStop(false);
    // `showEffect` keeps `playInd`, so the index can also lie beyond a list that has become
    // shorter.
    if (this.playInd >= this.buffEffects.length) this.playInd = 0;
    this.play(this.buffEffects[this.playInd++]);
  }
}
