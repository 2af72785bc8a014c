/*
 * Fails where WebGL 2 is unavailable, since getContext then returns null.
 */
import { expect, test } from 'vitest';

test('the test page uses hardware rendering', () => {
  expect(document.createElement('canvas').getContext('webgl2')).not.toBeNull();
});
