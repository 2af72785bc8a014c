import { Sprite } from '../sprite';

/** Runs of styled text from a small markup: `<font style='font:20px chat;color:#fff' href='…'>…</font>` and `<br>`. Event `link` tells the href. */
export declare class HtmlText extends Sprite {
  innerHTML: string;
  readonly contentWidth: number;
  readonly contentHeight: number;
}

/** Makes any outside text safe to stand in markup. */
export function escapeHtml(text: string | number | bigint): string {
  return String(text)
    .replaceAll('&', '&amp;')
    .replaceAll('<', '&lt;')
    .replaceAll('>', '&gt;')
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&#39;');
}
