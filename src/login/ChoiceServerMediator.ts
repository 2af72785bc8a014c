/*
 * Controls the server list inside a view that its owner creates and passes in. On start it fills
 * the list and the row for the recent server; afterwards the owner only toggles it with
 * `setVisible`. Both a tap on a row and a tap beside the panel end in `onSelect`, which stores a
 * real choice, notifies the owner and hides the view.
 */
import { layout } from '../engine';
import { GameDataManager } from '../state';
import type { ServerInfoVo } from '../tables';
import { BaseMediator } from '../ui';
import { image, inks, page, well, words } from '../ui/parts';
import { serverLine, showServer } from './serverLine';

const headline = (text: string, y: number) =>
  ({
    type: 'Image',
    props: { x: 225, y, width: 300, height: 44, skin: 'login/img_dlxx3.png' },
    child: [words(text, { width: 300, y: 7, fontSize: 24, align: 'center', color: inks.light, bold: true })],
  }) as const;

export class ChoiceServerViewUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    image('bg', { width: 750, height: 1334, skin: 'comp/blank.png', mouseEnabled: true }),
    page(85, 420, 580, 524),
    headline('最近登录服务器', 458),
    {
      type: 'Box',
      var: 'boxPreServ0',
      props: { x: 175, y: 508, width: 400, height: 46 },
      child: [well(0, 0, 400, 46), ...serverLine('lblServstate')],
    },
    headline('所有服务器', 572),
    {
      type: 'List',
      var: 'listServer',
      props: { x: 175, y: 622, width: 400, height: 280, spaceY: 6, selectEnable: true, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: { width: 400, height: 46 },
          child: [well(0, 0, 400, 46), ...serverLine('lblServState')],
        },
      ],
    },
  ],
}) {}

/** List of game servers on the server entry screen, which shows and hides it. */
export class ChoiceServerMediator extends BaseMediator<ChoiceServerViewUI> {
  constructor(
    list: ChoiceServerViewUI,
    private readonly choiceCallBack: () => void,
  ) {
    super();
    this.view = list;
  }

  setVisible(isVisible: boolean): void {
    this.view.visible = isVisible;
    // Each reopening starts without a selected row; -1 is also the index that `onSelect` takes as
    // no choice.
    if (isVisible) this.view.listServer.selectedIndex = -1;
  }

  protected initView(): void {
    const { bg, listServer } = this.view;
    // `bg` covers the whole stage beneath the panel, so it receives the taps that miss the panel.
    this.tap(bg, this.onSelect, -1);
    // Both handlers are set before the array is assigned, so no row can be drawn or selected
    // without them.
    listServer.renderHandler = (cell) => {
      showServer(cell.dataSource, cell.lblServName, cell.imgServState, cell.lblServState);
    };
    listServer.selectHandler = (index) => this.onSelect(index);
    listServer.array = GameDataManager.ins.serverList;
    this.showRecent(GameDataManager.ins.curServerInfo);
  }

  /** Shows the server that was selected when the entry screen opened. */
  private showRecent(recent: ServerInfoVo | undefined): void {
    // The state label of this box is `lblServstate`, with a small second s, whereas the list cells
    // have `lblServState`.
    const { boxPreServ0, lblServName, imgServState, lblServstate } = this.view;
    boxPreServ0.visible = recent !== undefined;
    if (recent) showServer(recent, lblServName, imgServState, lblServstate);
  }

  /** `index` is -1 for a tap beside the panel. */
  private onSelect(index: number): void {
    // The list shows `serverList` in its own order, so the row index is passed on as the index of
    // the server.
    if (index >= 0) GameDataManager.ins.choiceServerInfo(index);
    // The owner is notified even when nothing was chosen, and before the view disappears.
    this.choiceCallBack();
    this.setVisible(false);
  }
}
