/** Base class for values that are filled from messages. */
export abstract class BaseVo {
  /** Copies all own fields of a message or another value. */
  parseBaseData(from: object | undefined): this {
    return Object.assign(this, from);
  }
}
