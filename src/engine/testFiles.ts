/** A response of the test server. Objects are sent as JSON. */
export type TestFile = HTMLCanvasElement | Blob | object | string;

/** Creates an image with one or several vertical bands of colour. */
export function testPicture(width: number, height: number, ...colours: string[]): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  const band = width / colours.length;
  colours.forEach((colour, i) => {
    if (!pen) return;
    pen.fillStyle = colour;
    pen.fillRect(i * band, 0, band, height);
  });
  return canvas;
}

/** Replaces `fetch` by a test server. Unknown URLs return 404. Returns the list of requested URLs. */
export function serveFiles(files: Record<string, TestFile>): string[] {
  const asked: string[] = [];
  globalThis.fetch = async (input) => {
    const url = String(input);
    asked.push(url);
    const file = files[url];
    if (file === undefined) return new Response(null, { status: 404, statusText: 'Not Found' });
    if (typeof file === 'string' || file instanceof Blob) return new Response(file);
    if (!(file instanceof HTMLCanvasElement)) return Response.json(file);
    return new Response(await new Promise<Blob | null>((give) => file.toBlob(give)));
  };
  return asked;
}

/** The colour of a canvas pixel as "r,g,b". Works only in the same task in which the canvas was drawn. */
export function pixelOf(canvas: HTMLCanvasElement, x: number, y: number): string {
  const pen = Object.assign(document.createElement('canvas'), { width: 1, height: 1 }).getContext('2d');
  pen?.drawImage(canvas, -x, -y);
  return [...(pen?.getImageData(0, 0, 1, 1).data ?? [])].slice(0, 3).join();
}
