import { expect, test } from 'vitest';

test('the page draws by hardware interfaces', () => {
  expect(document.createElement('canvas').getContext('webgl2')).not.toBeNull();
});
