/** Folder to file name to version, which is part of the stored file's name. */
export type Versions = Readonly<Record<string, Readonly<Record<string, string>>>>;

let versions: Promise<Versions | undefined> = Promise.resolve(undefined);

/** JSON files with extensions of our own. They are stored with ".json", because servers compress only known types. */
const ownJson = /\.(atlas|sk|ani|part)$/;

/** "bg.png" with version "k3x9" is stored as "bg.k3x9.png", "comp.atlas" as "comp.k3x9.atlas.json". */
export const markedName = (file: string, mark: string): string =>
  file.replace(/(\.\w+)?$/, `.${mark}$1`).replace(ownJson, '$&.json');

/** The URL of a file's current version. Files that the map doesn't list keep their URL. */
function fileOf(url: string, map: Versions | undefined): string {
  const start = url.lastIndexOf('/') + 1;
  const [folder, file] = [url.slice(0, start), url.slice(start)];
  const mark = map?.[folder]?.[file];
  return mark === undefined ? url : folder + markedName(file, mark);
}

/** Loads the version map. All later requests wait for it; if it fails to load, URLs stay unversioned. */
export async function provideVersions(url: string): Promise<void> {
  versions = request(url)
    .then((response) => response.json())
    .catch((error) => console.warn(`no version map at ${url}: ${error}`));
  await versions;
}

/** Fetches a file by its URL without version. Rejects for any status other than success. */
export const fetchFile = async (url: string): Promise<Response> => request(fileOf(url, await versions));

async function request(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

/** Resolves a file name relative to another file's URL. */
export function siblingUrl(url: string, file: string): string {
  return url.slice(0, url.lastIndexOf('/') + 1) + file;
}
