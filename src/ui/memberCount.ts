import { ConfigManager } from '../tables';

/** Number of a clan's members, and the maximum at its level. */
export function memberCount(memberNum: number, lv: number): string {
  const max = ConfigManager.ins.getClanLevel(lv)?.maxNum;
  return max === undefined ? String(memberNum) : `${memberNum}/${max}`;
}
