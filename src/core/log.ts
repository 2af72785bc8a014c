import { GameConfig } from './GameConfig';

let sink: ((key: string, values: unknown) => void) | undefined;

/** Sets an additional output for forced lines, such as the debug view. */
export function onForcedLog(write: ((key: string, values: unknown) => void) | undefined): void {
  sink = write;
}

/** Logs `key:values` if logging is enabled or the line is forced. */
export function consoleLog(key: string, values: unknown = '', isForce = false): void {
  if (isForce || GameConfig.isConsoleLog) console.log(`${key}:${String(values)}`);
  if (isForce) sink?.(key, values);
}
