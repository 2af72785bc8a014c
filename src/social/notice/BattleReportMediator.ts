import { BattleReportData } from '../../battle/report/BattleReportData';
import type { BattleReportVo } from '../../battle/report/BattleReportVo';
import { EventManager } from '../../core';
import { BaseMediator } from '../../ui';
import { ChatDataManager } from '../chat/ChatDataManager';
import type { LineColumn } from '../chat/lines/LineColumn';
import { HtmlLine } from './HtmlLine';

const lineOf = (entry: BattleReportVo): HtmlLine => new HtmlLine(entry.getReportDataHtml());

/** The battle report in the chat panel. The enlarged panel keeps its position, so that earlier lines can be read. */
export class BattleReportMediator extends BaseMediator {
  constructor(private readonly column: LineColumn) {
    super();
  }

  protected initView(): void {
    this.column.fill(BattleReportData.ins.reportVos.map(lineOf));
    this.listen(EventManager.REPORT_DATA_UPDATE, (entry) =>
      this.column.add(lineOf(entry), BattleReportData.REPORT_SUM_LIMIT, !ChatDataManager.ins.isBigWindow),
    );
  }
}
