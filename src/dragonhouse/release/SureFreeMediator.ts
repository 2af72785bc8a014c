/*
 * Shows a confirmation window for a group of dragons and sends the release request once the player
 * agrees. The caller passes the dragons, the finished coin total and a callback; `initView` builds
 * the window from them, and `onSure` sends the ids and then calls back. The total is not computed
 * here, so the caller must derive it from the same dragons.
 */
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import type { HeroVo } from '../../state';
import { Screen } from '../../ui';
import { button, framedWindow, inks, label, picture, tray, words } from '../../ui/parts';
import { freeList } from './FreeDragonIcon';

class SureFreeUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('放生', 720, 700),
    tray(34, 384, 682, 376),
    freeList(51, 404, 332),
    words('确定放生以上恐龙？', { y: 780, width: 750, align: 'center', fontSize: 28, bold: true, color: inks.head }),
    words('可获得', { x: 226, y: 830, fontSize: 26 }),
    picture('free/img_klfs_yqd.png', { x: 314, y: 826 }),
    words('X', { x: 362, y: 830, fontSize: 26 }),
    label('lab_dragonVal', { x: 390, y: 828, width: 200, fontSize: 30, font: 'digits', bold: true, color: inks.value }),
    button('btn_Sure', '确定', 'gold', { x: 275, y: 892, width: 200, height: 84 }),
  ],
}) {}

/** Asks for confirmation and shows all dragons that will be released. */
export class SureFreeMediator extends Screen<SureFreeUI> {
  constructor(
    private readonly freeDragons: readonly HeroVo[],
    private readonly dragonVal: number,
    private readonly released: () => unknown,
  ) {
    super();
  }

  protected initView(): void {
    const view = this.show(new SureFreeUI());
    this.tap(view.btn_Close, this.dispose);
    this.tap(view.btn_Sure, this.onSure);
    // No card is marked as chosen, because the whole list is up for release.
    this.fill(view.pan_BatchFree, this.freeDragons, (cell, hero) => cell.show(hero, false));
    view.lab_dragonVal.text = this.dragonVal;
  }

  private onSure(): void {
    ClientSender.reqPetFree(this.freeDragons.map(({ heroId }) => heroId));
    // Runs right after the request goes out, without waiting for a reply, so the callback is no
    // proof that the release succeeded.
    this.released();
  }
}
