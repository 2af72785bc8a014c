export { AndroidJSCallUtil, type ShellEvent } from './AndroidJSCallUtil';
export { EventManager, fire, type Payload } from './EventManager';
export * from './enums';
export { GameConfig } from './GameConfig';
export { LG } from './LG';
export { LoopManager } from './LoopManager';
export { consoleLog, onForcedLog } from './log';
export { SoundsManager, volumeOf } from './SoundsManager';
export { TimerManager } from './TimerManager';
