import { now } from '../engine/clock';

const DAY = 86_400;
const HOUR = 3_600;
const MINUTE = 60;

const two = (value: number): string => String(value).padStart(2, '0');

/** Converts a duration to seconds, at least 0. 64-bit values are in milliseconds. */
const seconds = (value: number | bigint): number =>
  Math.max(0, typeof value === 'bigint' ? Number(value / 1000n) : value);

/** The server's time, synchronised by the heartbeat, and formatting of times. */
export class TimerManager {
  /** Server time minus device time, in milliseconds. */
  static SERVER_TIME_LATER = 0;

  static getServerMillisecond(): bigint {
    return BigInt(Math.trunc(now() + TimerManager.SERVER_TIME_LATER));
  }

  static getServerTime(): number {
    return Number(TimerManager.getServerMillisecond() / 1000n);
  }

  static toHourMin(second: number): string {
    const s = seconds(second);
    return `${Math.floor(s / HOUR)}小时${Math.floor(s / MINUTE) % 60}分钟`;
  }

  static toDayHourMin(second: number | bigint): string {
    const s = seconds(second);
    return `${Math.floor(s / DAY)}天${Math.floor(s / HOUR) % 24}小时${Math.floor(s / MINUTE) % 60}分钟`;
  }

  static toHourMinSecond(second: number): string {
    const s = Math.ceil(seconds(second));
    return [Math.floor(s / HOUR), Math.floor(s / MINUTE) % 60, s % 60].map(two).join(':');
  }

  /** Date and time in the device's time zone, from milliseconds. */
  static toHourMinSecondUTF(time: number | bigint): string {
    const date = new Date(Number(time));
    const clock = [date.getHours(), date.getMinutes(), date.getSeconds()].map(two).join(':');
    return `${date.getFullYear()}年${date.getMonth() + 1}月${date.getDate()}日${clock}`;
  }

  static toYear(): number {
    return new Date(Number(TimerManager.getServerMillisecond())).getFullYear();
  }

  /** 1 for a leap year, else 0. */
  static isLeapYear(year: number): 0 | 1 {
    return (year % 4 === 0 && year % 100 !== 0) || year % 400 === 0 ? 1 : 0;
  }

  /**
   * The approximate remaining time, rounded up to the largest unit. `timer` is a duration in seconds or a 64-bit end
   * time in milliseconds.
   */
  static getVagueTimeStr(timer: number | bigint): string {
    const left = typeof timer === 'bigint' ? Number(timer / 1000n) - TimerManager.getServerTime() : timer;
    const t = Math.max(0, left);
    if (t >= DAY) return `${Math.ceil(t / DAY)}天`;
    if (t >= HOUR) return `${Math.ceil(t / HOUR)}时`;
    if (t >= MINUTE) return `${Math.ceil(t / MINUTE)}分`;
    return `${t}秒`;
  }
}
