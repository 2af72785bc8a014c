/** Plain address to the file that holds its present version. */
let versions: Readonly<Record<string, string>> = {};

export function setVersions(map: Readonly<Record<string, string>>): void {
  versions = map;
}

/** Asks for a file by its plain address; any answer but the file is an error. */
export async function fetchFile(url: string): Promise<Response> {
  const response = await fetch(versions[url] ?? url);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

/** The address of a file that another one names. */
export function beside(url: string, file: string): string {
  return url.slice(0, url.lastIndexOf('/') + 1) + file;
}
