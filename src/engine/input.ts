import type { PointerType, Sprite } from './sprite';

/** What a pointer listener is told, after its fixed arguments. */
export interface PointerNews {
  readonly type: PointerType;
  /** The node that was hit; none for a dead click that only the stage hears. */
  readonly target: Sprite | undefined;
  /** The node that the handler is bound to. */
  readonly current: Sprite;
  readonly stageX: number;
  readonly stageY: number;
}
