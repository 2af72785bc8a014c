/*
 * Sends a GET request with values in its query. `send` builds the query through `formart` and
 * `encode`, then gives `httpGet` the URL, an authentication header if the session has a code, and
 * a callback if a caller is also given.
 */
import { consoleLog } from '../core/log';
import { httpGet } from '../engine/platform/http';
import type { HTTPReqType } from '../tables/records/HTTPReqType';
import { session } from './session';

type Values = Record<string, string | number | bigint>;

const utf8 = new TextEncoder();

/** Percent-encodes every byte except letters, digits and "_.~-". */
const encode = (text: string): string =>
  Array.from(utf8.encode(text), (byte) => {
    // Works on single UTF-8 bytes, so 'é' becomes two bytes and gives %C3%A9.
    const sign = String.fromCharCode(byte);
    return /[\w.~-]/.test(sign) ? sign : `%${byte.toString(16).toUpperCase().padStart(2, '0')}`;
  }).join('');

/** Sends the usage records. Failed requests are ignored. */
export class HttpManager {
  static readonly ins = new HttpManager();

  send(
    url: string,
    _reqType: HTTPReqType,
    params?: Values | null,
    caller?: object | null,
    callBack?: ((text: string) => unknown) | null,
  ): void {
    const query = params ? this.formart(params) : '';
    // Null or empty parameters give an empty query, and the URL then goes out without a question
    // mark.
    httpGet(query ? `${url}?${query}` : url, {
      ...(session.code && { header: ['authentication', session.code] as const }),
      ...(caller && callBack && { done: (text: string) => callBack.call(caller, text) }),
      progress: (share) => consoleLog('http', share),
    });
  }

  /** Encodes the values as a query string. */
  formart(params: Values): string {
    // Only the values are encoded, so names must already be valid in a query.
    return Object.entries(params)
      .map(([name, value]) => `${name}=${encode(String(value))}`)
      .join('&');
  }
}
