export * from './buildings.ts';
export * from './coverings.ts';
export * from './distance.ts';
export * from './land.ts';
export * from './plants.ts';
export * from './shapes.ts';
export * from './things.ts';
