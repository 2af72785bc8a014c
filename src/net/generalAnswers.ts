import { EventManager } from '../core/EventManager';
import { LG } from '../core/LG';
import { consoleLog } from '../core/log';
import { TimerManager } from '../core/TimerManager';
import { now } from '../engine/clock';
import type { ResFailure, ResHeart, ResSucceed } from './messages';
import { notices } from './notices';
import { handlerOf } from './SocketHandler';

const RANK_CHANGED = 57;
const NEW_FRIEND_APPLICATION = 20001;

/** Keeps the offset of the server's clock. */
export class ServerHeartHandler extends handlerOf('ResHeart')<number> {
  override success({ time }: ResHeart): void {
    TimerManager.SERVER_TIME_LATER = time * 1000 - now();
    consoleLog('服务器返回心跳', time);
    super.success(time);
  }
}

/** Tells the player why the server refused a request. */
export class ServerResFailure extends handlerOf('ResFailure')<undefined> {
  override success({ code }: ResFailure): void {
    notices.failure(code === RANK_CHANGED ? '该玩家名次已发生变化,请刷新对手列表' : LG.getTXT(`server.notice${code}`));
    super.success(undefined);
  }
}

export class ServerResSuccessed extends handlerOf('ResSucceed') {
  override success(answer: ResSucceed): void {
    if (answer.code === NEW_FRIEND_APPLICATION) EventManager.ins.dispatchEvent(EventManager.FRIEND_APPLY_NEW);
    super.success(answer);
  }
}
