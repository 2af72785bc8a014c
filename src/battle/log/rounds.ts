import type * as Message from '../../net/messages';
import { BaseVo, BuffInfo } from '../../state';

/** How one fighter stands after an action, or at the start of a round. */
export class SpriteInfo extends BaseVo {
  fighterId = 0n;
  /** Of who acts: 0 nothing, 1 a plain attack, else a skill. */
  skillId = 0;
  hp = 0;
  /** A player's energy. */
  mp = 0;
  buffList: BuffInfo[] = [];

  constructor(sprite: Message.SpriteInfo) {
    super();
    this.parseBaseData(sprite);
    this.buffList = sprite.buffList.map((buff) => new BuffInfo(buff));
  }
}

/** One action: who acts and whom it touches. */
export class AtkInfo {
  readonly isCrit: boolean;
  readonly atk: SpriteInfo | undefined;
  readonly friendList: readonly SpriteInfo[];
  readonly enemyList: readonly SpriteInfo[];

  constructor({ isCrit, atk, friendList, enemyList }: Message.AtkInfo) {
    this.isCrit = isCrit;
    this.atk = atk && new SpriteInfo(atk);
    this.friendList = friendList.map((sprite) => new SpriteInfo(sprite));
    this.enemyList = enemyList.map((sprite) => new SpriteInfo(sprite));
  }

  getSpriteInfo(fightId: string): SpriteInfo | undefined {
    const sprites = [...(this.atk ? [this.atk] : []), ...this.friendList, ...this.enemyList];
    return sprites.find(({ fighterId }) => String(fighterId) === fightId);
  }
}

/** One round. */
export class VsInfo {
  readonly atkList: readonly AtkInfo[];
  /** Everyone's state as it begins. */
  readonly spriteList: readonly SpriteInfo[];

  constructor({ atkList, spriteList }: Message.VsInfo) {
    this.atkList = atkList.map((action) => new AtkInfo(action));
    this.spriteList = spriteList.map((sprite) => new SpriteInfo(sprite));
  }
}
