import { consoleLog, GameConfig } from '../core';
import { type Shell, shell, timers, type UpdateEvent } from '../engine';
import { ZipUpdateLoading } from './ZipUpdateLoading';

/** Where the shell finds the archive of newer resources. */
const ARCHIVE = import.meta.env.VITE_ARCHIVE_URL ?? '';

/** A shell that reports nothing for so long has lost the archive. */
const PATIENCE = 60_000;

/** Lets the shell replace the resources when its package differs from this client, then starts the game. */
export function apkZipUpdate(isUpdate: boolean, gameMain: () => void): void {
  const native = shell();
  if (native && isUpdate && GameConfig.SWITCH_ZIPUPDATE) new ArchiveUpdate(gameMain).start(native);
  else gameMain();
}

/** One archive on its way. It ends once; what the shell reports after that changes nothing. */
class ArchiveUpdate {
  private readonly view = new ZipUpdateLoading();
  private isOver = false;

  constructor(private readonly gameMain: () => void) {}

  start(native: Shell): void {
    this.waitOn();
    native.updateByZip(
      ARCHIVE,
      (kind, percent) => this.hear(kind, percent),
      () => this.end(),
    );
  }

  private hear(kind: UpdateEvent, percent: number): void {
    if (this.isOver) return;
    this.waitOn();
    if (kind === 'downloading') this.view.setProgressValue(percent);
    else if (kind === 'downloadError' || kind === 'updateError') this.end(kind);
  }

  private waitOn(): void {
    timers.once(PATIENCE, this, this.end, ['no news']);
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
