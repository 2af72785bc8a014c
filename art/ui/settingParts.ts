// The settings: an icon for each row, and the marks that divide a volume bar into five steps.
import { centred, icon, rect, type ToneName, tones } from '../kit/index.ts';
import { type Draw, sized } from './parts.ts';

const sign = (glyph: string, tone: ToneName): Draw => sized(48, 48, centred(24, 24, 44, icon(glyph, 44, tone)));

export const settingParts: Record<string, Draw> = {
  'img_sound.png': sign('speaker', 'gold'),
  'img_music.png': sign('musical-notes', 'water'),
  'img_pk.png': sign('crossed-swords', 'coral'),
  'notch.png': sized(3, 30, rect(0, 0, 3, 30, 0, { fill: tones.teal.edge, opacity: 0.55 })),
};
