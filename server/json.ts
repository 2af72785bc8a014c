declare global {
  interface BigInt {
    toJSON(): { $: string };
  }
}

// JSON has no 64-bit integers. `toJSON` takes half the time of a replacer.
BigInt.prototype.toJSON = function (this: bigint) {
  return { $: String(this) };
};

/** Writes 64-bit integers as `{"$": "123"}`. */
export const toText = (value: unknown): string => JSON.stringify(value);

export const fromText = <T>(text: string): T =>
  JSON.parse(text, (_, item) => (typeof item?.$ === 'string' ? BigInt(item.$) : item)) as T;
