/*
 * Requests the log on opening and fills a list with the answer, newest first. The same answer also
 * refreshes the board: the first entries go out as UPDATE_DONATE_LOGS, and BoardTopView takes them
 * as its new log. Both places draw an entry with donationLine, so it reads the same in each.
 */
import { EventManager, fire } from '../../core';
import { layout } from '../../engine';
import { ClientSender, Protocol, type ResClansNoticeMore } from '../../net';
import { Screen } from '../../ui';
import { emptyNote, framedWindow, STAGE } from '../../ui/parts';
import { donationLine, LINE, latestFirst, slate } from './donationLine';

/** Entries that the board itself shows. */
const LATEST = 5;
/**
 * Shared by the list, its row and the line of text, so that their widths agree.
 */
const ROW = { width: 590, height: 46 } as const;

const DonateLogsUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('捐献日志', 690, 900),
    ...slate(62, 294, 626, 760),
    {
      type: 'List',
      var: 'pan_Logs',
      props: { x: 80, y: 312, width: ROW.width, height: 724, vScrollBarSkin: '' },
      child: [
        {
          type: 'Box',
          renderType: 'render',
          props: ROW,
          child: [{ type: 'HTMLDivElement', var: 'html_Line', props: { y: 8, width: ROW.width, ...LINE } }],
        },
      ],
    },
    emptyNote('lab_NoneLogs', '暂无日志', 740),
  ],
});

/** The whole log of donations. */
export class DonateLogsMediator extends Screen<InstanceType<typeof DonateLogsUI>> {
  protected initView(): void {
    const view = this.show(new DonateLogsUI());
    this.closeBeside();
    this.closeWith(view.btn_Close);
    this.answer(Protocol.RES_CLANS_NOTICE_MORE, this.resLogs);
    ClientSender.reqClansNoticeMore();
  }

  private resLogs({ logList }: ResClansNoticeMore): void {
    const { pan_Logs, lab_NoneLogs } = this.view;
    // Sorted before the slice below, which would otherwise not hold the newest entries.
    const logs = latestFirst(logList);
    lab_NoneLogs.visible = logs.length === 0;
    this.fill(pan_Logs, logs, ({ html_Line }, entry) => {
      html_Line.innerHTML = donationLine(entry);
    });
    // An empty answer is not passed on, so it does not clear the board. Of eight entries the first
    // five go out, one for each row of BoardTopUI.
    if (logs.length > 0) fire(EventManager.UPDATE_DONATE_LOGS, logs.slice(0, LATEST));
  }
}
