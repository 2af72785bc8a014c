export * from './controls.ts';
export * from './fills.ts';
export * from './icons.ts';
export * from './items.ts';
export * from './surfaces.ts';
export * from './svg.ts';
export * from './tones.ts';
export * from './words.ts';
