export interface Food {
  propId: bigint;
  num: number;
  /** Experience from one piece. */
  exp: number;
}

/**
 * Food for the next level: in the given order, as much of each as fits into the missing experience. The last food
 * covers the rest, rounded up. If it runs out, another round starts with the remaining foods.
 */
export function quickFeed(foods: readonly Food[], missing: number): { propId: bigint; num: number }[] {
  const eaten = new Map<bigint, number>();
  let left = foods.map((food) => ({ ...food }));
  let need = missing;
  while (need > 0 && left.length > 0) {
    const last = left.at(-1);
    for (const food of left) {
      if (need <= 0) break;
      const wanted = food === last ? Math.ceil(need / food.exp) : Math.floor(need / food.exp);
      const num = Math.min(food.num, wanted);
      if (num === 0) continue;
      food.num -= num;
      need -= num * food.exp;
      eaten.set(food.propId, (eaten.get(food.propId) ?? 0) + num);
    }
    left = left.filter(({ num }) => num > 0);
  }
  return [...eaten].map(([propId, num]) => ({ propId, num }));
}
