import type * as Message from '../../net/messages';
import { BaseVo, BuffInfo } from '../../state';

/** The state of a fighter after an action or at the start of a round. */
export class SpriteInfo extends BaseVo {
  fighterId = 0n;
  /** The acting fighter's skill: 0 none, 1 a plain attack. */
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

/** One action: the acting fighter and its targets. */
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
  /** The state of all fighters at its start. */
  readonly spriteList: readonly SpriteInfo[];

  constructor({ atkList, spriteList }: Message.VsInfo) {
    this.atkList = atkList.map((action) => new AtkInfo(action));
    this.spriteList = spriteList.map((sprite) => new SpriteInfo(sprite));
  }
}
