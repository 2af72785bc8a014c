/*
 * Checks that `TrainingGridVo` keeps its gains at zero when the clock moves back.
 */
import { expect, test } from 'vitest';
import { TimerManager } from '../../core/TimerManager';
import { tablesFromDisk } from '../../tables/fromDisk';
import { TrainingGridVo } from './TrainingGridVo';

test('a training has no negative gains, even if the clock is set back', () => {
  tablesFromDisk();
  const place = new TrainingGridVo({ id: 1, petId: 5n, drillId: 1, time: 120 * 60 });
  // The end is already fixed, so 7202 s are left instead of 7200.
  TimerManager.SERVER_TIME_LATER -= 2000;
  expect(place.gains).toEqual({ exp: 0, skillExp: 0 });
});
