import { TimerManager } from '../../core/TimerManager';
import type { DrillGridInfo } from '../../net';
import { ConfigManager } from '../../tables/ConfigManager';
import type { TrainingConfig } from '../../tables/rows';

const MINUTE = 60;
const now = (): number => Number(TimerManager.getServerMillisecond()) / 1000;

/** An unlocked place of the training ground. */
export class TrainingGridVo {
  readonly id: number;
  /** The dragon in training, 0 if the place is free. */
  readonly petId: bigint;
  private readonly end: number;
  private readonly trainingConfig: TrainingConfig | undefined;

  constructor({ id, petId, drillId, time }: DrillGridInfo) {
    this.id = id;
    this.petId = petId;
    this.end = now() + time;
    this.trainingConfig = ConfigManager.ins.getTrainingConfig(drillId);
  }

  /** Seconds left. */
  get time(): number {
    return Math.max(0, Math.round(this.end - now()));
  }

  getDrillTimeString(): string {
    return TimerManager.toHourMinSecond(this.time);
  }

  /** Experience gained so far; undefined for an unknown training. */
  get gains(): { exp: number; skillExp: number } | undefined {
    const row = this.trainingConfig;
    if (!row) return undefined;
    // A late heartbeat can set the clock back, so that more time is left than the training takes.
    const trained = Math.max(0, row.trainingTime - this.time / MINUTE);
    return { exp: Math.floor(row.dragonExp * trained), skillExp: Math.floor(row.dragonskillExp * trained) };
  }
}
