/** The operating system under the page. */
export declare const system: 'android' | 'ios' | 'other';
/** One slot each; a new handler replaces the old. */
export declare function onWindowFocus(handler: (() => unknown) | undefined): void;
export declare function onWindowBlur(handler: (() => unknown) | undefined): void;
