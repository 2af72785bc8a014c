/** JSON has no 64-bit integers: they are written as `{"$": "123"}`. */
export const toText = (value: unknown): string =>
  JSON.stringify(value, (_, item) => (typeof item === 'bigint' ? { $: String(item) } : item));

export const fromText = <T>(text: string): T =>
  JSON.parse(text, (_, item) => (typeof item?.$ === 'string' ? BigInt(item.$) : item)) as T;
