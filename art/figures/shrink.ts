import sharp from 'sharp';
import type { AtlasFile } from '../../src/engine/formats.ts';
import { type AtlasSettings, atlas } from '../pipeline/pictures.ts';

export interface Sheet {
  file: AtlasFile;
  /** One for each of the atlas's pictures. */
  pages: Uint8Array[];
}

/** Part of every plan, so that pictures are made anew when it changes. */
export const ENCODING = { quality: 62, alphaQuality: 60, smartSubsample: true, effort: 4 };

/** For wide soft light, which shows rings where steps of transparency are missing. */
export const SOFT = { ...ENCODING, alphaQuality: 88 };

/**
 * Frames packed like an atlas's, in far smaller files: where thick outlines and soft light hide it, a picture needs
 * neither all its colours nor all its steps of transparency.
 */
export async function smallSheet(
  address: string,
  frames: Record<string, () => string>,
  settings: Pick<AtlasSettings, 'scale' | 'single'>,
  encoding = ENCODING,
): Promise<Sheet> {
  const packed = atlas(address, frames, { ...settings, prefix: '', quality: 95 });
  const [table, ...pages] = Object.values(await packed.make(packed.plan?.() ?? { frames: [], settings: {} }));
  const shrunk = pages.map((page) => sharp(page).webp(encoding).toBuffer());
  return { file: JSON.parse(String(table)), pages: await Promise.all(shrunk) };
}
