/*
 * Defines six equipment sets, one per quality from 0 to 5. The function set joins the Chinese
 * names of a set with its row in GLYPHS by position, so both must keep the order head, back, leg,
 * tail; the types check the number of names but not their order.
 */
import { type Named, named, type Tone } from './glyph.ts';

/** A set of four pieces: head, back, leg, tail. Icons are in `icons/equip/`. */
export interface EquipSet {
  readonly sid: number;
  readonly name: string;
  readonly quality: number;
  readonly pieces: readonly [Named, Named, Named, Named];
}

const GLYPHS = {
  cotton: ['headband-knot', 'poncho', 'leg-armor', 'ribbon'],
  leather: ['hood', 'saddle', 'leather-boot', 'whip'],
  iron: ['visored-helm', 'breastplate', 'greaves', 'spiked-tail'],
  mithril: ['winged-emblem', 'scale-mail', 'metal-boot', 'dripping-blade'],
  star: ['crown', 'cape-armor', 'winged-leg', 'comet-spark'],
  flame: ['horned-helm', 'spiked-armor', 'steeltoe-boots', 'fire-tail'],
} as const;

/**
 * The index gives both the sid and the quality: 3 becomes sid 4141003 and quality 3, so it must
 * not repeat. The key goes into the file names: iron with place 2 gives equip_iron_leg and the
 * glyph greaves.
 */
function set(
  index: number,
  key: keyof typeof GLYPHS,
  tone: Tone,
  name: string,
  pieces: [head: string, back: string, leg: string, tail: string],
): EquipSet {
  const places = ['head', 'back', 'leg', 'tail'] as const;
  const piece = (place: 0 | 1 | 2 | 3) =>
    named(pieces[place], `equip_${key}_${places[place]}`, GLYPHS[key][place], tone);
  return { sid: 4141000 + index, name, quality: index, pieces: [piece(0), piece(1), piece(2), piece(3)] };
}

export const EQUIP_SETS: readonly EquipSet[] = [
  set(0, 'cotton', 'cream', '棉布套装', ['棉布头巾', '棉布披背', '棉布护腿', '棉布尾结']),
  set(1, 'leather', 'wood', '猎手皮革套装', ['猎手皮帽', '猎手鞍甲', '猎手绑腿', '猎手尾鞭']),
  set(2, 'iron', 'slate', '黑铁守卫套装', ['黑铁角盔', '黑铁背甲', '黑铁胫甲', '黑铁尾锤']),
  set(3, 'mithril', 'water', '秘银逐风套装', ['秘银羽冠', '秘银鳞衣', '秘银风靴', '秘银尾刃']),
  set(4, 'star', 'dark', '星辉祈愿套装', ['星辉冠冕', '星辉披风', '星辉翼靴', '星辉尾铃']),
  set(5, 'flame', 'fire', '龙焰传承套装', ['龙焰角冠', '龙焰战铠', '龙焰踏靴', '龙焰尾冠']),
];
