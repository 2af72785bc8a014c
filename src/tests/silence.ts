/** Screens don't need sound in tests, and decoding it takes time. */
Reflect.deleteProperty(globalThis, 'AudioContext');
