import type { Food } from './quickFeed';

type Stack = Omit<Food, 'exp'>;

/**
 * Food that was fed but not confirmed by the server yet. It is still in the bag, so on a slow connection quick taps would
 * feed more than there is, or a second meal for the same level.
 */
export class SentFood {
  /** By item id. `num` is the count in the bag that includes the pieces sent. */
  private readonly stacks = new Map<bigint, Food & { sent: number }>();

  /** Experience that the dragon will get from it. */
  get exp(): number {
    return [...this.stacks.values()].reduce((sum, { sent, exp }) => sum + sent * exp, 0);
  }

  /** Returns how many pieces of a stack can still be fed. */
  leftOf({ propId, num }: Stack): number {
    const stack = this.stacks.get(propId);
    return stack ? stack.num - stack.sent : num;
  }

  add(food: Food, pieces: number): void {
    const { num, sent } = this.stacks.get(food.propId) ?? { num: food.num, sent: 0 };
    this.stacks.set(food.propId, { ...food, num, sent: sent + pieces });
  }

  /**
   * Confirms the pieces that are no longer in the bag. The server updates the bag before the dragon's experience, so this
   * is called after the latter.
   */
  confirm(bag: readonly Stack[]): void {
    for (const [propId, stack] of this.stacks) {
      const num = bag.find((one) => one.propId === propId)?.num ?? 0;
      const sent = stack.sent - Math.max(0, stack.num - num);
      if (sent > 0) this.stacks.set(propId, { ...stack, num, sent });
      else this.stacks.delete(propId);
    }
  }

  /** A refused request leaves its food in the bag. */
  clear(): void {
    this.stacks.clear();
  }
}
