/** Folder to file to the mark of its present version, which stands in the stored file's name. */
export type Versions = Readonly<Record<string, Readonly<Record<string, string>>>>;

let versions: Promise<Versions | undefined> = Promise.resolve(undefined);

/** JSON under endings of our own: servers know only ".json" as a text that they can send compressed. */
const ownJson = /\.(atlas|sk|ani|part)$/;

/** "bg.png" in its version "k3x9" is stored as "bg.k3x9.png", "comp.atlas" as "comp.k3x9.atlas.json". */
export const markedName = (file: string, mark: string): string =>
  file.replace(/(\.\w+)?$/, `.${mark}$1`).replace(ownJson, '$&.json');

/** The file that holds the present version of an address; one that the map does not know is its own file. */
function fileOf(url: string, map: Versions | undefined): string {
  const start = url.lastIndexOf('/') + 1;
  const [folder, file] = [url.slice(0, start), url.slice(start)];
  const mark = map?.[folder]?.[file];
  return mark === undefined ? url : folder + markedName(file, mark);
}

/** Every file asked for from now on waits for this map; without one, addresses stay as they are. */
export async function useVersions(url: string): Promise<void> {
  versions = request(url)
    .then((response) => response.json())
    .catch((error) => console.warn(`no version map at ${url}: ${error}`));
  await versions;
}

/** Asks for a file by its plain address; any answer but the file is an error. */
export const fetchFile = async (url: string): Promise<Response> => request(fileOf(url, await versions));

async function request(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

/** The address of a file that another one names. */
export function beside(url: string, file: string): string {
  return url.slice(0, url.lastIndexOf('/') + 1) + file;
}
