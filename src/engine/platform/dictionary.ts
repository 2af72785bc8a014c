export type DictionaryKey = string | number | bigint;

/**
 * Ordered dictionary. `keys` and `values` are parallel arrays in insertion order and can be read directly. Keys are
 * compared by their decimal text: 5, "5" and 5n are the same key.
 */
export class Dictionary<V, K extends DictionaryKey = DictionaryKey> {
  readonly keys: K[] = [];
  readonly values: V[] = [];
  private readonly places = new Map<string, number>();

  get length(): number {
    return this.keys.length;
  }

  set(key: K, value: V): void {
    const text = String(key);
    const place = this.places.get(text);
    if (place !== undefined) {
      this.values[place] = value;
      return;
    }
    this.places.set(text, this.keys.length);
    this.keys.push(key);
    this.values.push(value);
  }

  get(key: DictionaryKey | undefined | null): V | undefined {
    const place = this.places.get(String(key));
    return place === undefined ? undefined : this.values[place];
  }

  has(key: DictionaryKey): boolean {
    return this.places.has(String(key));
  }

  indexOf(key: DictionaryKey): number {
    return this.places.get(String(key)) ?? -1;
  }

  remove(key: DictionaryKey): boolean {
    const text = String(key);
    const place = this.places.get(text);
    if (place === undefined) return false;
    this.keys.splice(place, 1);
    this.values.splice(place, 1);
    this.places.delete(text);
    for (let i = place; i < this.keys.length; i++) this.places.set(String(this.keys[i]), i);
    return true;
  }

  /** Keeps the same arrays, since callers may hold references to them. */
  clear(): void {
    this.keys.length = 0;
    this.values.length = 0;
    this.places.clear();
  }
}
