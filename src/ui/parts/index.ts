export * from './buttons';
export * from './frames';
export * from './grounds';
export * from './pictures';
export * from './places';
export * from './values';
export * from './words';
