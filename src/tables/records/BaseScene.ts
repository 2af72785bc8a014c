/** One of the client's scenes; the one before is left first. */
export class BaseScene {
  enter(): void {}
  leave(): void {}
}
