import { consoleLog, GameConfig } from '../core';
import { shell, type UpdateEvent } from '../engine';
import { ZipUpdateLoading } from './ZipUpdateLoading';

/** URL of the archive with newer resources. */
const ARCHIVE = import.meta.env.VITE_ARCHIVE_URL ?? '';

/** Lets the shell update the resources if its package has another version, then starts the game, also after an error. */
export function apkZipUpdate(isUpdate: boolean, gameMain: () => void): void {
  const native = shell();
  if (!native || !isUpdate || !GameConfig.SWITCH_ZIPUPDATE) {
    gameMain();
    return;
  }
  const view = new ZipUpdateLoading();
  let isOver = false;
  const end = (): void => {
    if (isOver) return;
    isOver = true;
    view.destroy();
    gameMain();
  };
  const report = (kind: UpdateEvent, percent: number): void => {
    if (kind === 'downloading') view.setProgressValue(percent);
    if (kind !== 'downloadError' && kind !== 'updateError') return;
    consoleLog('archive update', kind, true);
    end();
  };
  native.updateByZip(ARCHIVE, report, end);
}
