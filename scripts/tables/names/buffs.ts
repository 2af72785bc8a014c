/*
 * Describes the icons of buffs and of dragon features: a shown name, a file name, a glyph and a
 * tone for each. Buffs are looked up by numeric effect type, and their file names follow from that
 * number, padded to two digits: type 7 gives buff_07. Features are looked up by a word, and their
 * file names are written out.
 */
import { type Named, named, type Tone } from './glyph.ts';

/**
 * Buff icons above fighters, in `icons/buffs/`, by effect type. Raising and lowering an attribute use the same glyph on
 * different backgrounds.
 */
const mark = (type: number, name: string, glyph: string, tone: Tone): [number, Named] => [
  type,
  named(name, `buff_${String(type).padStart(2, '0')}`, glyph, tone),
];

/**
 * Types 1 to 12 raise an attribute, and the type 50 higher lowers the same one: 7 and 57 share the
 * checked shield, teal for up and dark for down. Types 1 to 12 also match TALENT_ATTRIBUTES in
 * glyph and tone, so change both together. Type 50 takes its entry from a mark for 57, so it has
 * its own name but the file buff_57; its glyph and tone must stay equal to those of 57. The
 * numbers have gaps, and get returns undefined for a type such as 13. If a type is entered twice,
 * the later entry wins silently.
 */
export const BUFFS: ReadonlyMap<number, Named> = new Map([
  mark(1, '加攻', 'broadsword', 'gold'),
  mark(2, '加暴击', 'bullseye', 'gold'),
  mark(3, '加爆伤', 'bright-explosion', 'gold'),
  mark(4, '加血量', 'hearts', 'jade'),
  mark(5, '加治疗量', 'health-potion', 'jade'),
  mark(6, '加效果抵抗', 'holy-symbol', 'teal'),
  mark(7, '加防', 'checked-shield', 'teal'),
  mark(8, '加免伤', 'armor-vest', 'teal'),
  mark(9, '加韧性', 'turtle-shell', 'teal'),
  mark(10, '加速度', 'fluffy-wing', 'jade'),
  mark(11, '加效果命中', 'eye-target', 'gold'),
  mark(12, '加闪避', 'dodging', 'jade'),
  mark(18, '流血', 'drop', 'coral'),
  mark(19, '中毒', 'death-skull', 'dark'),
  mark(21, '治疗', 'health-normal', 'jade'),
  mark(22, '治疗', 'health-normal', 'jade'),
  mark(23, '遗忘', 'white-book', 'slate'),
  mark(24, '混乱', 'divided-spiral', 'dark'),
  mark(25, '晕眩', 'falling-star', 'slate'),
  mark(26, '嘲讽', 'angry-eyes', 'coral'),
  mark(29, '护盾', 'bubble-field', 'water'),
  mark(31, '反弹伤害', 'shield-reflect', 'gold'),
  mark(33, '免疫控制', 'breaking-chain', 'light'),
  mark(34, '无视防御', 'cracked-shield', 'coral'),
  mark(42, '伪装', 'domino-mask', 'slate'),
  [50, { ...mark(57, '伤害加深', 'checked-shield', 'dark')[1] }],
  mark(51, '减攻击', 'broadsword', 'dark'),
  mark(52, '减暴击', 'bullseye', 'dark'),
  mark(53, '减爆伤', 'bright-explosion', 'dark'),
  mark(54, '减血量', 'hearts', 'dark'),
  mark(55, '减治疗', 'health-potion', 'dark'),
  mark(56, '减效果抵抗', 'holy-symbol', 'dark'),
  mark(57, '减防御', 'checked-shield', 'dark'),
  mark(58, '减免伤', 'armor-vest', 'dark'),
  mark(59, '减韧性', 'turtle-shell', 'dark'),
  mark(60, '减速度', 'fluffy-wing', 'dark'),
  mark(61, '减效果命中', 'eye-target', 'dark'),
  mark(62, '减闪避', 'dodging', 'dark'),
]);

/** Dragon features, with icons in `icons/features/`. */
export const FEATURES = {
  hotheaded: named('烈性子', 'feature_hotheaded', 'enrage', 'fire'),
  thickhide: named('厚皮囊', 'feature_thickhide', 'armadillo', 'earth'),
  lightfoot: named('轻脚步', 'feature_lightfoot', 'wingfoot', 'wind'),
  bigeater: named('大胃王', 'feature_bigeater', 'eating', 'water'),
  sharpeye: named('鹰眼', 'feature_sharpeye', 'eagle-head', 'gold'),
  sharptooth: named('利齿', 'feature_sharptooth', 'fangs', 'coral'),
  stubborn: named('倔脾气', 'feature_stubborn', 'ram-profile', 'wood'),
  slippery: named('滑溜溜', 'feature_slippery', 'eel', 'teal'),
  stonebone: named('石骨', 'feature_stonebone', 'ribcage', 'slate'),
  clearmind: named('清醒头脑', 'feature_clearmind', 'brain', 'light'),
  hypnotic: named('勾魂眼神', 'feature_hypnotic', 'beast-eye', 'dark'),
  kindheart: named('热心肠', 'feature_kindheart', 'paw-heart', 'coral'),
  ancient: named('远古血脉', 'feature_ancient', 'dinosaur-bones', 'gold'),
  moonborn: named('月夜出生', 'feature_moonborn', 'moon', 'dark'),
  sunborn: named('正午出生', 'feature_sunborn', 'sun', 'light'),
  lucky: named('天生好运', 'feature_lucky', 'shamrock', 'leaf'),
} as const;

/**
 * Follows the keys of FEATURES, so a new feature extends it by itself. The file name repeats the
 * key after feature_, but by hand: renaming a key leaves the icon name as it was.
 */
export type FeatureKey = keyof typeof FEATURES;
