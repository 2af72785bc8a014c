import { expect, test } from 'vitest';
import type { HeroVo } from '../../state';
import { filtered, standardOrder } from './dragonOrder';

/**
 * Later fields override the defaults. The profession follows from the kind: 5 gives 1 + 1 = 2 and
 * 3 gives 1 + 3 = 4.
 */
const dragon = (name: string, kind: number, qualityInd: number, more: object = {}) =>
  ({
    ...{ name, heroId: name, configId: 110000000 + kind, qualityInd, gender: 0, isNew: false, attInfo: { force: 1 } },
    ...more,
    // Does nothing, so the qualityInd given above stays as it is.
    calQualityData() {},
    getHeroTypeConfig: () => ({ professionTypeKey: 1 + (kind % 4) }),
  }) as unknown as HeroVo;

/**
 * Has the higher quality but less force than the strong one, so the lineup's order shows that
 * power decides there.
 */
const weak = dragon('weak fighter', 3, 6, { attInfo: { force: 10 } });
const strong = dragon('strong fighter', 1, 0, { attInfo: { force: 90 }, gender: 1 });
const fresh = dragon('newcomer', 2, 0, { isNew: true });
const noble = dragon('noble', 5, 7);
const plain = dragon('plain', 9, 1, { gender: 1 });
const all = [plain, weak, noble, strong, fresh];

test('the lineup comes first, sorted by power, then new dragons, then the others by quality', () => {
  expect(standardOrder(all, [weak, strong])).toEqual([strong, weak, fresh, noble, plain]);
});

test.each([
  [{ gender: 1, profession: 0, species: 0 }, [plain, strong]],
  [{ gender: 2, profession: 2, species: 0 }, [noble]],
  [{ gender: 0, profession: 0, species: 110000003 }, [weak]],
])('%o', (filter, found) => {
  expect(filtered(all, filter)).toEqual(found);
});
