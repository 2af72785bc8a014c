import { layout } from '../engine';
import { GameDataManager } from '../state';
import type { ServerInfoVo } from '../tables';
import { BaseMediator } from '../ui';
import { image, inks, label, page, words } from '../ui/parts';
import { showServerState } from './serverState';

const headline = (text: string, y: number) =>
  ({
    type: 'Image',
    props: { x: 225, y, width: 300, height: 44, skin: 'login/img_dlxx3.png' },
    child: [words(text, { width: 300, y: 7, fontSize: 24, align: 'center', color: inks.light, bold: true })],
  }) as const;

const dark = { stroke: 3, strokeColor: inks.ink } as const;

const server = <const V extends string>(state: V) =>
  [
    image('imgServState', { x: 4, y: 8 }),
    label('lblServName', { x: 42, y: 7, width: 240, fontSize: 26, bold: true }),
    label(state, { x: 300, y: 9, fontSize: 23, ...dark }),
  ] as const;

export class ChoiceServerViewUI extends layout(
  {
    type: 'View',
    props: { width: 750, height: 1334 },
    child: [
      image('bg', { width: 750, height: 1334, skin: 'comp/blank.png', mouseEnabled: true }),
      page(85, 420, 580, 480),
      headline('最近登录服务器', 451),
      {
        type: 'Box',
        var: 'boxPreServ0',
        props: { x: 180, y: 502, width: 400, height: 45 },
        child: server('lblServstate'),
      },
      headline('所有服务器', 560),
      {
        type: 'List',
        var: 'listServer',
        props: { x: 180, y: 612, width: 400, height: 255, repeatX: 1, selectEnable: true, vScrollBarSkin: '' },
        child: [
          { type: 'Box', renderType: 'render', props: { width: 400, height: 51 }, child: server('lblServState') },
        ],
      },
    ],
  },
  'ui.ChoiceServerViewUI',
) {}

/** The list of game servers inside the entry screen; it is shown and hidden there. */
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
    if (isVisible) this.view.listServer.selectedIndex = -1;
  }

  protected initView(): void {
    const { bg, listServer } = this.view;
    this.tap(bg, this.onSelect, -1);
    listServer.renderHandler = (cell) => {
      const entry: ServerInfoVo = cell.dataSource;
      cell.lblServName.text = entry.serverName;
      showServerState(entry.state, cell.imgServState, cell.lblServState);
    };
    listServer.selectHandler = (index) => this.onSelect(index);
    listServer.array = GameDataManager.ins.serverList;
    this.showRecent(GameDataManager.ins.curServerInfo);
  }

  /** The server that was chosen when the entry screen opened. */
  private showRecent(recent: ServerInfoVo | undefined): void {
    const { boxPreServ0 } = this.view;
    boxPreServ0.visible = recent !== undefined;
    if (!recent) return;
    this.view.lblServName.text = recent.serverName;
    showServerState(recent.state, this.view.imgServState, this.view.lblServstate);
  }

  /** A row was chosen, or none by a tap beside the panel. */
  private onSelect(index: number): void {
    if (index >= 0) GameDataManager.ins.choiceServerInfo(index);
    this.choiceCallBack();
    this.setVisible(false);
  }
}
