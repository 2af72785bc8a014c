/*
 * Turns three general answers of the server into effects: a heartbeat sets the clock offset, a
 * refusal becomes a notice, and one success code fires an event.
 */
import { EventManager, fire } from '../core/EventManager';
import { LG } from '../core/LG';
import { consoleLog } from '../core/log';
import { TimerManager } from '../core/TimerManager';
import { now } from '../engine/clock';
import { notices } from './notices';
import { on } from './on';
import { Protocol } from './Protocol';

const RANK_CHANGED = 57;
const NEW_FRIEND_APPLICATION = 20001;

/** Stores the offset of the server's clock. */
export class ServerHeartHandler extends on(Protocol.RESP_SERV_HERT, ({ time }) => {
  // The server sends seconds, the offset is in milliseconds. It is positive when the server is
  // ahead, so adding it to now() gives server time.
  TimerManager.SERVER_TIME_LATER = time * 1000 - now();
  consoleLog('服务器返回心跳', time);
  return time;
}) {}

/** Shows the player why the server refused a request. */
export class ServerResFailure extends on(Protocol.RESP_OPREATE_FAIL, ({ code }) => {
  notices.failure(code === RANK_CHANGED ? '该玩家名次已发生变化,请刷新对手列表' : LG.getTXT(`server.notice${code}`));
}) {}

export class ServerResSuccessed extends on(Protocol.RESP_OPREATE_SUCCESS, (answer) => {
  if (answer.code === NEW_FRIEND_APPLICATION) fire(EventManager.FRIEND_APPLY_NEW);
  return answer;
}) {}
