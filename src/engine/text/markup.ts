/*
 * Turns a small subset of HTML into styled runs, and escapes text that must not be read as tags.
 * The parser goes from tag to tag with a stack of open fonts, so text between two tags takes the
 * style and link of the innermost one. Entities are decoded only after the tags are found, so an
 * escaped '<' cannot start a tag.
 */
import type { Run, TextLook } from './typeset';

const entities: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'" };
const tags = /<font((?:\s+[a-z]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*>|<\/font\s*>|<br\s*\/?>/gi;
const attributes = /([a-z]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/gi;

/** Escapes text for use in markup. Needed for all text from players, tables or the server. */
export function escapeHtml(text: string | number | bigint): string {
  // '&' goes first, otherwise the '&' of the other entities would be escaped again.
  return String(text)
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&#39;');
}

/**
 * A single pass, so that decoded text is not decoded again: '&amp;lt;' becomes '&lt;' and not '<'.
 */
const unescapeHtml = (text: string): string =>
  text.replace(/&(amp|lt|gt|quot|#39);/g, (_, name) => entities[name] ?? '');

/**
 * Parses `<font style='font:bold 20px chat;color:#fff' href='…'>…</font>` and `<br>`. Everything else is plain text.
 */
export function parseMarkup(markup: string, look: TextLook): Run[] {
  const runs: Run[] = [];
  const open: Omit<Run, 'text'>[] = [];
  let from = 0;
  const add = (text: string) => {
    if (text) runs.push({ look, ...open.at(-1), text });
  };
  for (const tag of markup.matchAll(tags)) {
    add(unescapeHtml(markup.slice(from, tag.index)));
    from = tag.index + tag[0].length;
    if (/^<br/i.test(tag[0])) add('\n');
    else if (tag[0].startsWith('</')) open.pop();
    else open.push(fontOf(tag[1] ?? '', open.at(-1) ?? { look }));
  }
  add(unescapeHtml(markup.slice(from)));
  return runs;
}

function fontOf(source: string, outer: Omit<Run, 'text'>): Omit<Run, 'text'> {
  let { look, href } = outer;
  for (const [, name, double, single] of source.matchAll(attributes)) {
    const value = unescapeHtml(double ?? single ?? '');
    if (name?.toLowerCase() === 'style') look = { ...look, ...styleOf(value) };
    if (name?.toLowerCase() === 'href') href = value;
  }
  return { look, href };
}

function styleOf(style: string): Partial<TextLook> {
  // Size and name are both required. A font without bold switches off an outer bold, while a style
  // without a font keeps it.
  const [, bold, size, font] = /(?:^|;)\s*font\s*:\s*(bold\s+)?(\d+)px\s+([^;]+)/i.exec(style) ?? [];
  const color = /(?:^|;)\s*color\s*:\s*(#[0-9a-f]{3,8})/i.exec(style)?.[1];
  return {
    ...(font && { bold: !!bold, fontSize: Number(size), font: font.trim() }),
    ...(color && { color }),
  };
}
