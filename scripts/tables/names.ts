/**
 * Names shared by tables and art: figures, icons, effects and sounds. The tables refer to these files, and the art
 * recipes draw them.
 */
export * from './names/actions.ts';
export * from './names/buffs.ts';
export * from './names/effects.ts';
export * from './names/equipment.ts';
export * from './names/glyph.ts';
export * from './names/items.ts';
export * from './names/maps.ts';
export * from './names/monsters.ts';
export * from './names/skills.ts';
export * from './names/sounds.ts';
export * from './names/species.ts';
export * from './names/talents.ts';
