import { SoundsManager } from '../../core';
import type { Point, Sprite } from '../../engine';
import type { MapWorldViewUI } from '../../home/map/MapWorldViewUI';
import { GameDataManager } from '../../state';
import { ConfigManager } from '../../tables';
import { BaseMediator, iconOf } from '../../ui';
import { BossInfoMediator } from './BossInfoMediator';
import { BossStandUI } from './BossStandUI';
import type { BossVo } from './BossVo';

const FIRST_MAP = 1001;
const PLAIN_LOOK = 11;
const TOP = -9;

/** Offsets that keep the stands clear of other things on the map. */
const corrections: Partial<Record<number, Point>> = {
  1001: { x: -100, y: -50 },
  1002: { x: -125, y: 82 },
  1003: { x: -20, y: -20 },
};

/** Half the size of the next block is added to the block's position; the last block has no next one. */
function placeOn({ blocks }: MapWorldViewUI, mapId: number): Point | undefined {
  const own = blocks[mapId - FIRST_MAP];
  if (!own) return undefined;
  const { width, height } = blocks[mapId - FIRST_MAP + 1] ?? own;
  const { x, y } = corrections[mapId] ?? { x: 0, y: 0 };
  return { x: own.x + width / 2 + x, y: own.y + height / 2 + y };
}

/** The stand of a boss on the world map. It opens the boss screen once the player has reached the map. */
export class BossStandMedator extends BaseMediator<BossStandUI> {
  private bossInfoMediator: BossInfoMediator | undefined;

  /** `whenOver` is called at the end of the raid. */
  constructor(
    private readonly box: Sprite,
    readonly bossVo: BossVo,
    private readonly map: MapWorldViewUI,
    private readonly whenOver: () => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const { bossVo } = this;
    const mapId = ConfigManager.ins.getBossLocationConfig(bossVo.bossId)?.mapId ?? 0;
    const view = this.show(new BossStandUI(), this.box);
    Object.assign(view, placeOn(this.map, mapId));
    view.img_BossHead.skin = iconOf.dragon(`${bossVo.enemyPropertyConfig?.icon}${PLAIN_LOOK}`);
    view.disabled = (GameDataManager.ins.selfPlayerData.mapMaxId ?? 0n) < mapId;
    this.tap(view, this.onclick);
    this.move(view.img_ShowBossBox, { y: TOP }, 500, { yoyo: true });
  }

  private onclick(): void {
    SoundsManager.ins.playEffect('common_click_2');
    if (this.bossInfoMediator) this.closeChild(this.bossInfoMediator);
    this.bossInfoMediator = this.openChild(new BossInfoMediator(this.bossVo, this.whenOver));
  }
}
