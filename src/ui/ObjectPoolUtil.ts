interface Pool {
  idle: object[];
  /** Creates another object when the pool is empty. Without it, `borrowObjcet` returns nothing. */
  spare: (() => object) | undefined;
}

/** Pools of display objects that fights and tips reuse. */
export class ObjectPoolUtil {
  static readonly FLOAT_FONT_TIPS = 'floatFontTips';
  static readonly HERO_ROLE = 'hero';
  static readonly ENEMY_ROLE = 'enemy';
  static readonly SKILL = 'skill';

  private static readonly pools = new Map<string, Pool>();

  /** Fills a pool. With `grows`, further objects are created when it is empty. */
  static fill(kind: string, count: number, make: () => object, grows = false): void {
    ObjectPoolUtil.pools.set(kind, { idle: Array.from({ length: count }, make), spare: grows ? make : undefined });
  }

  static borrowObjcet<T extends object>(kind: string): T | undefined {
    const pool = ObjectPoolUtil.pools.get(kind);
    return (pool?.idle.pop() ?? pool?.spare?.()) as T | undefined;
  }

  /** Returns an object to its pool. Repeated calls have no effect. */
  static stillObject(kind: string, object: object): void {
    const idle = ObjectPoolUtil.pools.get(kind)?.idle;
    if (idle && !idle.includes(object)) idle.push(object);
  }

  /** Number of objects in the pool, for tests that look for leaks. */
  static idleCount(kind: string): number {
    return ObjectPoolUtil.pools.get(kind)?.idle.length ?? 0;
  }
}
