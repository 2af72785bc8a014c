/** Base of the values that are filled from messages. */
export abstract class BaseVo {
  /** Takes over, under the same names, every field that the message or value itself holds. */
  parseBaseData(from: object | undefined): this {
    return Object.assign(this, from);
  }
}
