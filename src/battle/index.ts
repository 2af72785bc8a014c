export { BattleEngine } from './BattleEngine';
export { FightLogs } from './log/FightLogs';
export { ResTrueFightLogHanlder } from './log/ResTrueFightLogHanlder';
export { MapManager } from './map/MapManager';
export type { BloodUpdate } from './playback/BossBattleData';
export { BattleReportData } from './report/BattleReportData';
export type { ReportReward } from './report/BattleReportVo';
export { FightResult } from './screens/FightResult';
