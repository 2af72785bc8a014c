/** Stands in for the page's WebSocket; the test plays the server. */
export class Line {
  static readonly OPEN = 1;
  static opened: Line[] = [];
  readyState = 0;
  sent: Uint8Array[] = [];
  onopen = () => {};
  onclose = () => {};
  onmessage = (_news: { data: ArrayBuffer }) => {};

  constructor(readonly url: string) {
    Line.opened.push(this);
  }
  open(): void {
    this.readyState = Line.OPEN;
    this.onopen();
  }
  receive(bytes: Uint8Array): void {
    // The copy's buffer holds exactly these bytes, even if `bytes` is a view into a larger one.
    this.onmessage({ data: bytes.slice().buffer });
  }
  send(bytes: Uint8Array): void {
    this.sent.push(bytes);
  }
  close(): void {
    // Doesn't call `onclose`; a test that needs the event must call it itself.
    this.readyState = 3;
  }
}
