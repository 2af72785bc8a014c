interface Pool {
  idle: object[];
  /** Makes a further object when all are lent; none lets the borrower go without. */
  spare: (() => object) | undefined;
}

/** Display objects that fights and tips use over and over: made once at start, then lent and given back. */
export class ObjectPoolUtil {
  static readonly FLOAT_FONT_TIPS = 'floatFontTips';
  static readonly HERO_ROLE = 'hero';
  static readonly ENEMY_ROLE = 'enemy';
  static readonly SKILL = 'skill';

  private static readonly pools = new Map<string, Pool>();

  /** Fills a pool; `grows` makes fresh objects for those who borrow more than it holds. */
  static fill(kind: string, count: number, make: () => object, grows = false): void {
    ObjectPoolUtil.pools.set(kind, { idle: Array.from({ length: count }, make), spare: grows ? make : undefined });
  }

  static borrowObjcet<T extends object>(kind: string): T | undefined {
    const pool = ObjectPoolUtil.pools.get(kind);
    return (pool?.idle.pop() ?? pool?.spare?.()) as T | undefined;
  }

  /** Takes an object back, once. */
  static stillObject(kind: string, object: object): void {
    const idle = ObjectPoolUtil.pools.get(kind)?.idle;
    if (idle && !idle.includes(object)) idle.push(object);
  }

  /** How many objects lie idle; for tests that look for lent ones. */
  static idleCount(kind: string): number {
    return ObjectPoolUtil.pools.get(kind)?.idle.length ?? 0;
  }
}
