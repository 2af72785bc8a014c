/*
 * Loads one table file and checks that parsing it uses up the cached text.
 */
import { expect, test } from 'vitest';
import { loader } from '../engine';
import { ConfigManager } from '.';

test('removes the texts of parsed tables from the loader cache', async () => {
  const url = 'res/config/prop.xml';
  await new Promise<void>((done) => loader.load({ url, kind: 'text' }, { done }));
  ConfigManager.ins.parseProp();
  // Without rows, an empty cache could also mean a failed load.
  expect(ConfigManager.ins.propDic.length).toBeGreaterThan(0);
  expect(loader.cached(url)).toBeUndefined();
});
