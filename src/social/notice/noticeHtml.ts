/*
 * Builds the rich text of a notice from its template and arguments. noticeHtml splits the template
 * at its placeholders and picks a formatter by the notice's kind, which joins the pieces with
 * coloured names and links. A link holds the notice's id and the placeholder's number, which
 * followLink takes apart again.
 */
import { GameConfig } from '../../core';
import { escapeHtml } from '../../engine';
import { ConfigManager } from '../../tables';
import { tidy } from '../../ui/tidy';
import { ChatDataManager } from '../chat/ChatDataManager';
import type { NoticeInfo } from '../chat/NoticeInfo';
import { NoticeKind } from './NoticeKind';

const { MSG_FONT, MSG_FONT_SIZE } = ChatDataManager;

const SYSTEM = '#F980CD';
const PLAIN = '#D4BEC0';
const NAME = '#35CFCF';
const WINNER = '#FF9A66';
const CLAN = '#4FD65E';

/** A template split at its placeholders, with their values. */
interface FilledTemplate {
  /**
   * 'A %s got %s' gives 'A ', ' got ' and '': piece n stands before placeholder n, and the last
   * one after them all.
   */
  readonly pieces: readonly string[];
  readonly args: readonly string[];
  /** Text that links to the value of a placeholder. */
  link(place: number, text: string, color: string): string;
}

/**
 * Escapes the text, so names can't add markup of their own. Without `href` the attribute is left
 * out, and the run isn't a link.
 */
const run = (text: string, color: string, href = ''): string =>
  `<font style='font:${MSG_FONT_SIZE}px ${MSG_FONT};color:${color}'${href && ` href='${href}'`}>${escapeHtml(text)}</font>`;

const plain = (piece = ''): string => (piece ? run(piece, PLAIN) : '');
/**
 * Unlike `plain`, adds a space on both sides, and returns a run even for a missing piece.
 */
const between = (piece = ''): string => run(` ${piece} `, PLAIN);
const named = (name = ''): string => `[${tidy(name)}]`;
/**
 * A quality without a colour of its own falls back to the plain one.
 */
const colourAt = (quality: number): string => GameConfig.QUALITY_COLORS[quality] ?? PLAIN;

/**
 * Expects a name, a grade and a type as arguments. The type's name is the link, in the grade's
 * colour. Only with `isClosed` is the text after the last placeholder added.
 */
const dragon =
  (nameColor: string, isClosed = false) =>
  ({ pieces, args, link }: FilledTemplate): string => {
    const grade = ConfigManager.ins.getHeroQualityConfig(args[1] ?? '');
    const kind = ConfigManager.ins.getHeroTypeConfig(args[2] ?? '');
    const color = colourAt(grade?.getShowQualityInd() ?? 0);
    const [first, second, third, last] = pieces;
    return (
      plain(first) +
      run(named(args[0]), nameColor) +
      between(second) +
      run(named(grade?.name.toUpperCase()), color) +
      between(third) +
      link(2, kind?.name ?? '', color) +
      (isClosed ? between(last) : '')
    );
  };

function equipment({ pieces, args, link }: FilledTemplate): string {
  // One id gives both the quality and the name, but the link belongs to the third placeholder,
  // place 2. An unknown id counts as quality 0 with an empty name.
  const piece = ConfigManager.ins.getEquipConfig(args[1] ?? '');
  const color = colourAt(piece?.quality ?? 0);
  const [first, second, third] = pieces;
  return (
    plain(first) +
    run(named(args[0]), NAME) +
    between(second) +
    run(named(GameConfig.QUALITY_NAME[piece?.quality ?? 0]), color) +
    between(third) +
    link(2, piece?.name ?? '', color)
  );
}

/**
 * An empty first piece, from a template that starts with the name, is left out.
 */
const player =
  (firstColor: string) =>
  ({ pieces: [first = '', last], args, link }: FilledTemplate): string =>
    (first && run(first, firstColor)) + link(0, named(args[0]), NAME) + between(last);

/**
 * Both names are links, with places 0 and 1.
 */
const duel = ({ pieces: [first, second, last], args, link }: FilledTemplate): string =>
  plain(first) + link(0, named(args[0]), NAME) + between(second) + link(1, named(args[1]), NAME) + between(last);

const formatters: Partial<Record<number, (filled: FilledTemplate) => string>> = {
  [NoticeKind.DRAWN]: dragon(WINNER),
  [NoticeKind.FORGED]: equipment,
  [NoticeKind.REGISTERED]: dragon(NAME, true),
  [NoticeKind.HATCHED]: dragon(NAME),
  [NoticeKind.CHAMPION]: player(CLAN),
  [NoticeKind.RECRUITING]: player(CLAN),
  [NoticeKind.DUEL]: duel,
  [NoticeKind.TAUNT_1]: player(PLAIN),
  [NoticeKind.TAUNT_2]: player(PLAIN),
  [NoticeKind.TAUNT_3]: player(PLAIN),
};

/** A notice as rich text. Free text, and notices without a known template, are shown unchanged. */
export function noticeHtml({ id, configId, args }: NoticeInfo): string {
  const model = ConfigManager.ins.getBroadCastInfoConfig(configId)?.model;
  const link = (place: number, text: string, color: string) => run(text, color, `${id},${place}`);
  // Without a template there is nothing to split, so even a known kind is then shown as its joined
  // arguments.
  const formatter = model === undefined ? undefined : formatters[configId];
  const text = formatter?.({ pieces: model?.split('%s') ?? [], args, link }) ?? plain(model ?? tidy(args.join(' ')));
  return run('系统:', SYSTEM) + text;
}
