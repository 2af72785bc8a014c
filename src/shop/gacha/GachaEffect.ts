import { EventManager, fire, SoundsManager } from '../../core';
import { type Animation, Image, random, type Sprite, stopTweensOf, timers } from '../../engine';
import { HeroVo } from '../../state';
import { TankUtil, UIRole } from '../../ui/roles';
import type { GachaOneEffectUI } from './GachaOneEffectUI';
import { HuntPage } from './HuntPage';
import { qualityOf } from './hints';
import type { Prize } from './hunts';
import { backgroundAt, type CageParts, scenery } from './scenery';

/** Angles of cage and chain, and the milliseconds of both directions. */
const rocks = [
  { cage: 6, chain: -4, there: 50, back: 200 },
  { cage: 10, chain: -6, there: 80, back: 300 },
] as const;

/** The fog strip is twice as wide as the stage. At this speed, in pixels per millisecond, it lasts longer than a draw. */
const FOG_WAY = 750;
const FOG_SPEED = 0.04;

/** Milliseconds before a tap can skip the animation, so that a double tap on the draw button doesn't. */
const SKIPPABLE = 600;

interface Shake {
  times: number;
  offset: number;
  step: number;
}

/**
 * The animation of a draw: leaves fall, the cage rocks twice, then it is lifted and hints at the result. A tap skips to the
 * results, which stay on top until the player closes them.
 */
export abstract class GachaEffect<V extends GachaOneEffectUI> extends HuntPage<V> {
  private isOver = false;

  /** Includes the pictures of the results, so that skipping never waits. */
  protected override assets(): readonly string[] {
    return scenery;
  }

  /** The tabs were hidden when the results arrived. */
  protected override closing(): void {
    fire(EventManager.BOTTOM_BTN_VIEW_SHOW, true);
  }

  protected begin(view: V): void {
    // Dragons are loaded before their reveal.
    for (const prize of this.items)
      if (prize instanceof HeroVo) new UIRole(prize.configId, false, prize.image).prepare();
    view.imgBg.skin = backgroundAt(random());
    this.move(view, { alpha: 1 }, 200);
    this.move(view.imgFog, { x: -FOG_WAY }, FOG_WAY / FOG_SPEED);
    SoundsManager.ins.playEffect('gacha');
    this.listenTo(view.aniLeaf, 'end', this.onLeafComplete);
    for (const film of [view.aniSmoke, view.aniChain]) {
      film.visible = false;
      this.listenTo(film, 'end', () => hide(film));
    }
    view.aniLeaf.play();
    view.aniGrass.play(0, true);
    this.after(SKIPPABLE, () => this.tap(view, this.aniComplete));
  }

  /** Lifts the cage; must end with `aniComplete`. */
  protected abstract lift(): void;

  protected abstract showResults(): void;

  /** Prepares the hint of a result in a cage: a dragon's eyes, or a parcel. */
  protected hintOf(prize: Prize, [eye, dragon, light]: CageParts): () => void {
    const quality = qualityOf(prize);
    if (prize instanceof HeroVo) {
      eye.source = `res/ani/gacha_eyeq${Math.max(1, quality)}.ani`;
      return () => {
        play(eye);
        this.glow(eye, light);
      };
    }
    const parcel = parcelFor(dragon, quality);
    return () => {
      parcel.visible = true;
      this.glow(parcel, light);
      this.move(dragon, { alpha: 0 }, 300);
    };
  }

  private glow(hint: Sprite, light: Sprite): void {
    this.move(light, { alpha: 0.7 }, 300);
    this.move(hint, { alpha: 0.5 }, 500, { yoyo: true });
  }

  protected raise(parts: readonly Sprite[], way: number, ms: number): void {
    for (const part of parts) this.move(part, { y: part.y - way }, ms);
  }

  protected shake(box: Sprite, { times, offset, step }: Shake, done: () => unknown = () => {}): void {
    TankUtil.stageShake(box, times, offset, offset, step, true, this, this.whileOpen(done));
  }

  protected aniComplete(): void {
    if (this.isOver) return;
    this.isOver = true;
    timers.stopOwner(this);
    stopTweensOf(this);
    const { aniSmoke, aniGrass, aniChain, aniLeaf } = this.view;
    for (const animation of [aniSmoke, aniGrass, aniChain, aniLeaf]) animation.destroy();
    this.showResults();
  }

  private onLeafComplete(): void {
    play(this.view.aniChain);
    this.playRockCage(0);
  }

  private playRockCage(i: number): void {
    const rock = rocks[i];
    if (!rock) {
      this.after(2000, this.lift);
      return;
    }
    const { imgCageBg0, imgCage0, imgCageChain0 } = this.view;
    const turn = (part: Sprite, rotation: number, done = () => {}) => {
      const back = () => this.move(part, { rotation: 0 }, rock.back, { ease: 'backIn', done });
      this.move(part, { rotation }, rock.there, { ease: 'backIn', done: back });
    };
    turn(imgCageBg0, rock.cage);
    turn(imgCage0, rock.cage);
    turn(imgCageChain0, rock.chain, () => this.moveCageChain(i));
  }

  private moveCageChain(i: number): void {
    play(this.view.aniSmoke);
    if (i + 1 === rocks.length) {
      this.playRockCage(i + 1);
      return;
    }
    this.shake(this.view.boxCage0, { times: 1, offset: 2, step: 20 });
    this.after(300, () => this.playRockCage(i + 1));
  }
}

/** A hidden parcel over the middle of the dragon, scaled like its cage. */
function parcelFor(dragon: Image, quality: number): Image {
  const { x, y, scaleX, scaleY, parent } = dragon;
  const parcel = new Image();
  parcel.skin = `gacha/img_propq${quality}.png`;
  Object.assign(parcel, { x: x + 150 * scaleX, y: y + 190 * scaleY, scaleX, scaleY });
  Object.assign(parcel, { anchorX: 0.5, anchorY: 0.5, visible: false });
  parent?.addChildAt(parcel, parent.childIndex(dragon) + 1);
  return parcel;
}

function play(film: Animation): void {
  film.visible = true;
  film.play();
}

function hide(film: Animation): void {
  film.visible = false;
}
