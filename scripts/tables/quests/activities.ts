/*
 * Builds the table of activities from short entries by id. An entry states only what differs from
 * the defaults; the final mapping fills in the running time, "0" for missing texts and arguments,
 * and the end type. Rows come out in ascending order of id, because object keys that are whole
 * numbers are listed that way; the display value sortId does not affect it.
 */
import type { ActivityConfig } from '../../../src/tables/rows';
import { table } from '../format.ts';

interface Activity {
  readonly sortId: number;
  readonly desc?: string;
  /**
   * Up to three values, which become arg1 to arg3; a fourth would be dropped. Where they are
   * lists, positions correspond: in SPENDING, 500 goes with box 93 and 20000 with box 100.
   */
  readonly args?: readonly string[];
  /** Start and end. By default the activity always runs. */
  readonly from?: string;
  readonly to?: string;
}

/** Gems spent and the matching reward box. The server-wide activity uses the same steps as the personal one. */
const SPENDING = ['500,1000,2000,3000,5000,10000,15000,20000', '93,94,95,96,97,98,99,100'];

/** Texts must not contain spaces, as in all tables. */
const ACTIVITIES: Record<number, Activity> = {
  10001: { sortId: 170, args: ['14400', '3'], from: '2,2019,6,6,9,0' },
  10002: {
    sortId: 110,
    desc: '活动期间内，个人累计消费钻石达到条件，即可领取对应奖励',
    args: SPENDING,
  },
  10003: {
    sortId: 100,
    desc: '活动期间内，全服累计消费钻石达到条件，人人都能领取对应奖励',
    args: SPENDING,
  },
  10004: {
    sortId: 90,
    desc: '活动期间内，按个人消费钻石排名，活动结束后通过邮件发放奖励',
    args: ['1,2,3,10,20', '6,7,8,9,10'],
  },
  10005: { sortId: 190 },
  10006: {
    sortId: 80,
    desc: '活动期间内，每日充值6元以上，即可领取当日奖励',
    args: ['1,2,3,4,5', '88,89,90,91,92', '6'],
  },
  10007: { sortId: 1, args: ['1', '65'] },
  10008: { sortId: 200, desc: '连续登录7天领取丰厚奖励', args: ['1,2,3,4,5,6,7', '126,127,128,129,130,131,132'] },
  10009: {
    sortId: 70,
    desc: '活动期间内，个人累计充值金额达到条件即可领取对应奖励',
    args: ['50,88,188,388,888,1888,2888,3888', '108,109,110,111,112,113,114,115'],
  },
  10010: { sortId: 160 },
  10011: { sortId: 60, args: ['1,2,3,10,20,50,100000', '57,58,59,60,61,62'] },
  10012: {
    sortId: 180,
    desc: '活动期间内，达到指定等级领取对应奖励',
    args: ['5,10,15,20,25,30,35,40', '80,81,82,83,84,85,86,87'],
  },
  10013: { sortId: 150 },
  10014: { sortId: 140 },
  10015: { sortId: 130 },
  10016: { sortId: 120 },
  10017: {
    sortId: 50,
    desc: '活动期间内，充值指定金额领取对应档位奖励',
    args: ['18,98,198,328,648', '103,104,105,106,107', '5,3,3,2,2'],
  },
};

/** The activity that restarts every month. */
const SIGN_IN = '10005';

/**
 * Object.entries returns the ids as strings. That is why SIGN_IN is a string too, and why sid is
 * compared before Number() turns it into the value of the row. Only 10005 gets end type 2; the
 * others get 1.
 */
export const activity = table<ActivityConfig>(
  'activity',
  Object.entries(ACTIVITIES).map(
    ([sid, { sortId, desc = '0', args = [], from = '2,2019,6,6,9,0', to = '2,2099,12,31,23,59' }]) => ({
      sid: Number(sid),
      begin: from,
      end: to,
      endType: sid === SIGN_IN ? 2 : 1,
      icon: '0',
      title: '0',
      intro: '0',
      desc,
      arg1: args[0] ?? '0',
      arg2: args[1] ?? '0',
      arg3: args[2] ?? '0',
      arg4: '0',
      arg5: '0',
      sortId,
    }),
  ),
  { begin: 2, end: 2 },
);
