/*
 * Shows a picture board that slides in from the right while its title plaque comes from the left.
 * The close button sends both back the way they came, and the screen is disposed when the board
 * has arrived.
 */
import { MusicBGType, SoundsManager } from '../../core';
import { layout } from '../../engine';
import { Screen } from '../../ui';
import { backdrop, page, picture, roundButton, STAGE, titleStyle, words } from '../../ui/parts';

/**
 * The board is 734 wide, and its hidden x lies beyond the right edge.
 */
const PANEL = { shown: 9, hidden: 755 } as const;
/**
 * Minus the plaque's own width of 227, so it is hidden just left of the edge.
 */
const TITLE = { shown: 0, hidden: -227 } as const;
const CATALOGUE = 'unpack/graphtag/grahtagjiatu.png';

/**
 * Both boxes are laid out at their hidden places, from which `initView` moves them in.
 */
const GraphtagViewUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    backdrop,
    {
      type: 'Box',
      var: 'graphtagPanel',
      props: { x: PANEL.hidden, y: 204, width: 734, height: 953 },
      child: [
        page(0, 0, 734, 953),
        picture(CATALOGUE, { centerX: 0, y: 60 }),
        picture('graphtag/atk.png', { x: -9, y: 74, width: 56, height: 59 }),
        picture('graphtag/checkDef.png', { x: -9, y: 140, width: 56, height: 59 }),
        roundButton('btnClose', 'common/btn_close.png', 664, -12, { name: 'btnClose' }),
      ],
    },
    {
      type: 'Box',
      var: 'graptitleImage',
      props: { x: TITLE.hidden, y: 128, width: 227, height: 72 },
      child: [
        picture('common/plaque.png', { width: 227, height: 72, sizeGrid: '24,24,28,24' }),
        words('图鉴', { y: 14, width: 227, align: 'center', ...titleStyle(36) }),
      ],
    },
  ],
});

/** A board with a picture of the collection. */
export class GraphtagMediator extends Screen<InstanceType<typeof GraphtagViewUI>> {
  protected override assets(): readonly string[] {
    return [CATALOGUE];
  }

  protected initView(): void {
    const view = this.show(new GraphtagViewUI());
    // Same time and ease as the board below, so that both arrive together.
    this.move(view.graptitleImage, { x: TITLE.shown }, 500, { ease: 'backInOut' });
    this.move(view.graphtagPanel, { x: PANEL.shown }, 500, { ease: 'backInOut' });
    this.tap(view.btnClose, this.onCloseBtnClick);
  }

  protected override closing(): void {
    // Tied to the closing of the screen and not to the button, whose handler only starts the way
    // out.
    SoundsManager.ins.playerMusicByEnum(MusicBGType.WORLD_MAP);
  }

  private onCloseBtnClick(): void {
    this.move(this.view.graptitleImage, { x: TITLE.hidden }, 100);
    // Both moves take 100 ms, so one of them is enough to trigger the disposal.
    this.move(this.view.graphtagPanel, { x: PANEL.hidden }, 100, { done: () => this.dispose() });
  }
}
