/** A dragon or item shared in a chat line. Written by another client, so any field may be missing or wrong. */
export interface Shared {
  pId?: unknown;
  type?: unknown;
  tId?: unknown;
  cId?: unknown;
  qua?: unknown;
}

const MARK = /\[:([^\]]*)\]/g;

/** A run of a chat line: text, a face, or a link to something shared. */
export class ChatItemContentVo {
  static readonly TYPE_MSG = 0;
  static readonly TYPE_FACE = 1;
  static readonly TYPE_SHOW = 2;

  /** Values of `Shared.type`. */
  static readonly SHOW_DRAGON = 1;
  static readonly SHOW_EQUIP = 2;

  constructor(
    readonly type: number,
    readonly data: unknown,
  ) {}

  /** Splits a line into runs. Marks that can't be parsed stay text. */
  static parse(text: string): ChatItemContentVo[] {
    const runs: ChatItemContentVo[] = [];
    const addText = (from: number, to: number): void => {
      if (to > from) runs.push(new ChatItemContentVo(ChatItemContentVo.TYPE_MSG, text.slice(from, to)));
    };
    let end = 0;
    for (const match of text.matchAll(MARK)) {
      addText(end, match.index);
      end = match.index + match[0].length;
      runs.push(ChatItemContentVo.ofMark(match[0], match[1] ?? ''));
    }
    addText(end, text.length);
    return runs.length > 0 ? runs : [new ChatItemContentVo(ChatItemContentVo.TYPE_MSG, text)];
  }

  private static ofMark(mark: string, body: string): ChatItemContentVo {
    try {
      const data: unknown = JSON.parse(body);
      const isShared = typeof data === 'object' && data !== null;
      return new ChatItemContentVo(isShared ? ChatItemContentVo.TYPE_SHOW : ChatItemContentVo.TYPE_FACE, data);
    } catch {
      return new ChatItemContentVo(ChatItemContentVo.TYPE_MSG, mark);
    }
  }
}
