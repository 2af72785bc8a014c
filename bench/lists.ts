import { frames, List, layout, stage } from '../src/engine/index.ts';
import type { Times } from './measurements.ts';
import { compare, startSmall } from './page.ts';

const LONG = 10_000;
const SHORT = 50;
/** Passes down and up, enough to average out the clock's resolution and short disturbances. */
const WAYS = 24;
const FRAMES = 16;
/** Pixels per frame: a new row in every third frame. */
const SPEED = 30;

const label = <const V extends string>(name: V, x: number) =>
  ({ type: 'Label', var: name, props: { x, y: 20, fontSize: 24, color: '#ffffff' } }) as const;

class Row extends layout({
  type: 'View',
  props: { width: 700, height: 90 },
  child: [
    { type: 'Rect', props: { width: 700, height: 84, fillColor: '#205060' } },
    label('lab_Name', 20),
    label('lab_Level', 300),
    label('lab_Power', 500),
  ],
}) {}

function newList(): List<number, Row> {
  const list = new List<number, Row>();
  Object.assign(list, { width: 700, height: 900, vScrollBarSkin: '', template: () => new Row() });
  list.renderHandler = (row, index) => {
    row.lab_Name.text = `玩家${String(index).padStart(5, '0')}`;
    row.lab_Level.text = `Lv.${10 + (index % 90)}`;
    row.lab_Power.text = 100_000 + index;
  };
  return list;
}

/** Scrolls a list of that many entries, starting in the middle. */
function ride(list: List<number, Row>, entries: number): () => void {
  const data = Array.from({ length: entries }, (_, i) => i);
  return () => {
    list.array = data;
    list.scrollTo(entries / 2);
    const { scrollBar } = list;
    for (let way = 0; way < WAYS; way++) {
      for (let frame = 0; frame < FRAMES; frame++) {
        if (scrollBar) scrollBar.scrollValue += way % 2 ? -SPEED : SPEED;
        frames.step(16);
      }
    }
  };
}

/** Scrolling a list of 10,000 entries against one of 50: milliseconds. */
export async function scrolling(): Promise<Times> {
  await startSmall();
  const list = stage.addChild(newList());
  return compare(ride(list, LONG), ride(list, SHORT), 40);
}
