import { consoleLog, GameConfig } from '../core';
import { shell } from '../engine';
import { ZipUpdateLoading } from './ZipUpdateLoading';

/** Where the shell finds the archive of newer resources. */
const ARCHIVE = import.meta.env.VITE_ARCHIVE_URL ?? '';

/** Lets the shell replace the resources when its package differs from this client, then goes on. */
export function apkZipUpdate(isUpdate: boolean, gameMain: () => void): void {
  const native = shell();
  if (!native || !isUpdate || !GameConfig.SWITCH_ZIPUPDATE) {
    gameMain();
    return;
  }
  const giveUp = (reason: string): void => {
    consoleLog('archive update', reason, true);
    ZipUpdateLoading.close();
    gameMain();
  };
  native.updateByZip(
    ARCHIVE,
    (kind, percent) => {
      if (kind === 'downloading') ZipUpdateLoading.ins.setProgressValue(percent);
      else if (kind === 'downloadError' || kind === 'updateError') giveUp(kind);
    },
    gameMain,
  );
}
