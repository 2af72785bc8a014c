/*
 * Checks that quick taps on several dragons request different cells while the server has not
 * answered. The requests are captured instead of sent, and answers are fed in by hand to confirm
 * or fail them.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { frames, Sprite, stage } from '../../engine';
import { ClientSender, Protocol } from '../../net';
import { receive } from '../../net/testHandlers';
import { GameDataManager, HeroVo } from '../../state';
import { LineupGridVo } from '../../tables/records/LineupGridVo';
import { readTables } from '../../tables/testTables';
import { LayerManager } from '../../ui';
import { LineupMediator } from './LineupMediator';

beforeAll(async () => {
  await stage.start();
  await readTables();
  frames.manual();
  LayerManager.ins.init();
});

test('dragons tapped before the server answers each get a cell of their own', () => {
  const { heroVoDic, heroLineupDic } = GameDataManager.ins.selfPlayerData;
  const heroes = [1n, 2n, 3n, 4n].map((heroId, i) =>
    Object.assign(new HeroVo(), { heroId, configId: 110000001 + i, image: 11, qualityId: 10005 }),
  );
  for (const hero of heroes) heroVoDic.set(hero.heroId, hero);
  // All five places get an empty record, since a place without one counts as locked.
  for (let gridId = 0; gridId < 5; gridId++) heroLineupDic.set(gridId, Object.assign(new LineupGridVo(), { gridId }));

  const host = stage.addChild(new Sprite());
  const screen = {
    topBoxView: host,
    middleBoxView: host,
    showLineupMediator() {},
    showEquipMediator() {},
    updateProperty() {},
    updateListIconSelect() {},
  };
  const lineup = new LineupMediator(screen, undefined).open();

  const asked: [cell: number, dragon: bigint][] = [];
  vi.spyOn(ClientSender, 'reqPetAlterGrid').mockImplementation((_type, cells) => {
    for (const { gridId, heroId } of cells) asked.push([gridId, heroId]);
    return true;
  });
  // Taps the dragons with these indexes and returns a copy of the requests, because the array is
  // emptied for the next round.
  const tapped = (...order: number[]) => {
    asked.length = 0;
    for (const i of order) lineup.onHeroTap(heroes[i] as HeroVo);
    return [...asked];
  };
  // The third tap repeats a dragon that is still waiting, so it sends nothing.
  expect(tapped(0, 1, 0)).toEqual([
    [0, 1n],
    [1, 2n],
  ]);
  receive(Protocol.RESP_PET_GRID_INFO, { type: 3, gridList: [{ gridId: 0, petId: 1n }] });
  // Cell 0 is now confirmed, but dragon 2 still waits for cell 1; so dragon 3 gets cell 2 and the
  // tap on dragon 2 is ignored.
  expect(tapped(2, 1)).toEqual([[2, 3n]]);
  receive(Protocol.RESP_OPREATE_FAIL, { code: 1 });
  // The failure released cell 1 and dragon 2, so the same request can be made again.
  expect(tapped(1)).toEqual([[1, 2n]]);
  lineup.dispose();
});
