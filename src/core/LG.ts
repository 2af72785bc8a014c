/** The language table: texts by key, with numbered placeholders. */
export class LG {
  private static readonly dic = new Map<string, string>();

  /** Adds all entries of a language file. A missing file is ignored. */
  static parse(file: string | undefined): void {
    for (const raw of (file ?? '').split('\r\n')) {
      if (raw.startsWith('#')) continue;
      const line = raw.replaceAll('\\r', '\r').replaceAll('\\n', '\n');
      const colon = line.indexOf(':');
      if (colon < 0) continue;
      const [text = ''] = line.slice(colon + 1).split('##', 1);
      LG.dic.set(line.slice(0, colon), text);
    }
  }

  /** Returns the text of a key, or the key itself if it is missing. Placeholders without an argument become "{}". */
  static getTXT(key: string | number, args: readonly unknown[] = []): string {
    const text = LG.dic.get(String(key)) || String(key);
    if (args.length === 0) return text;
    return text.replace(/\{(\d+)\}/g, (_, index) => (Number(index) < args.length ? String(args[Number(index)]) : '{}'));
  }
}
