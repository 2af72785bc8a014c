import { consoleLog, GameConfig } from '../core';
import { type Shell, shell, timers, type UpdateEvent } from '../engine';
import { ZipUpdateLoading } from './ZipUpdateLoading';

/** URL of the archive with newer resources. */
const ARCHIVE = import.meta.env.VITE_ARCHIVE_URL ?? '';

/** The update is given up after this time without a report from the shell. */
const TIMEOUT = 60_000;

/** Lets the shell update the resources if its package has another version, then starts the game. */
export function apkZipUpdate(isUpdate: boolean, gameMain: () => void): void {
  const native = shell();
  if (native && isUpdate && GameConfig.SWITCH_ZIPUPDATE) new ArchiveUpdate(gameMain).start(native);
  else gameMain();
}

/** A running update. It ends once; later reports are ignored. */
class ArchiveUpdate {
  private readonly view = new ZipUpdateLoading();
  private isOver = false;

  constructor(private readonly gameMain: () => void) {}

  start(native: Shell): void {
    this.restartTimeout();
    native.updateByZip(
      ARCHIVE,
      (kind, percent) => this.onReport(kind, percent),
      () => this.end(),
    );
  }

  private onReport(kind: UpdateEvent, percent: number): void {
    if (this.isOver) return;
    this.restartTimeout();
    if (kind === 'downloading') this.view.setProgressValue(percent);
    else if (kind === 'downloadError' || kind === 'updateError') this.end(kind);
  }

  private restartTimeout(): void {
    timers.once(TIMEOUT, this, this.end, ['no report']);
  }

  private end(fault?: string): void {
    if (this.isOver) return;
    this.isOver = true;
    if (fault) consoleLog('archive update', fault, true);
    timers.stopOwner(this);
    this.view.destroy();
    this.gameMain();
  }
}
