import { GameConfig } from './GameConfig';

let sink: ((key: string, values: unknown) => void) | undefined;

/** Where forced lines go besides the console: the debug view. */
export function onForcedLog(write: ((key: string, values: unknown) => void) | undefined): void {
  sink = write;
}

/** Writes `key:values` to the console when logging is on, and always when forced. */
export function consoleLog(key: string, values: unknown = '', isForce = false): void {
  if (isForce || GameConfig.isConsoleLog) console.log(`${key}:${String(values)}`);
  if (isForce) sink?.(key, values);
}
