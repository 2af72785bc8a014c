import { EventManager, fire, GameButtomTabIndex } from '../../core';
import { GameDataManager } from '../../state';
import { BattleReportVo } from './BattleReportVo';

/** The latest entries of the battle report. */
export class BattleReportData {
  static readonly REPORT_SUM_LIMIT = 100;

  static readonly ins = new BattleReportData();

  /** Oldest first. */
  readonly reportVos: BattleReportVo[] = [];

  /** Notifies only while the battle tab is shown; it reads all entries when it opens. */
  addBattleReportVo(...entry: ConstructorParameters<typeof BattleReportVo>): void {
    const reportVo = new BattleReportVo(...entry);
    if (this.reportVos.length >= BattleReportData.REPORT_SUM_LIMIT) this.reportVos.shift();
    this.reportVos.push(reportVo);
    if (GameDataManager.showModuleViewInd === GameButtomTabIndex.BATTLE)
      fire(EventManager.REPORT_DATA_UPDATE, reportVo);
  }
}
