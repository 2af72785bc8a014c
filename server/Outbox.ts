import type { Connection } from './Connection.ts';
import { inSlices } from './slices.ts';

/** Sends pushes in slices, so that a broadcast does not delay the answers to other requests. */
export class Outbox {
  private readonly full = new Set<Connection>();
  private isOpen = false;

  add(connection: Connection): void {
    this.full.add(connection);
  }

  send(): void {
    if (this.isOpen || this.full.size === 0) return;
    this.isOpen = true;
    inSlices(this.deliveries(), () => {
      this.isOpen = false;
    });
  }

  private *deliveries(): Generator<void> {
    for (const connection of this.full) {
      this.full.delete(connection);
      yield connection.flush();
    }
  }
}
