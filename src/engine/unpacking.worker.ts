/** The page's end of the line; the types know a window here. */
const page = self as unknown as Worker;

/** Unpacks picture files beside the game's own work: some browsers would hold up the page for it. */
page.onmessage = async ({ data: [id, file] }: MessageEvent<[number, ArrayBuffer]>) => {
  const bitmap = await createImageBitmap(new Blob([file])).catch(() => undefined);
  page.postMessage([id, bitmap], bitmap ? [bitmap] : []);
};
