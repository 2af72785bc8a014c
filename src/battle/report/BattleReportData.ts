import { EventManager, GameButtomTabIndex } from '../../core';
import { GameDataManager } from '../../state';
import { BattleReportVo } from './BattleReportVo';

/** The newest lines of what happened in the fights of the battle tab. */
export class BattleReportData {
  static readonly REPORT_SUM_LIMIT = 100;

  static readonly ins = new BattleReportData();

  /** Oldest first. */
  readonly reportVos: BattleReportVo[] = [];

  /** Only who looks at the battle tab is told of the new line; the others read them all when they come. */
  addBattleReportVo(...entry: ConstructorParameters<typeof BattleReportVo>): void {
    const reportVo = new BattleReportVo(...entry);
    if (this.reportVos.length >= BattleReportData.REPORT_SUM_LIMIT) this.reportVos.shift();
    this.reportVos.push(reportVo);
    if (GameDataManager.showModuleViewInd === GameButtomTabIndex.BATTLE)
      EventManager.ins.dispatchEvent(EventManager.REPORT_DATA_UPDATE, reportVo);
  }
}
