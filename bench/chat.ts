import { frames, stage } from '../src/engine/index.ts';
import { ChatInfo } from '../src/social/chat/ChatInfo.ts';
import { ChatItemView } from '../src/social/chat/ChatItemView.ts';
import { LineColumn } from '../src/social/chat/lines/LineColumn.ts';
import type { Times } from './measurements.ts';
import { compare, startSmall } from './page.ts';

const LONG = 5000;
const SHORT = 50;
const FRAMES = 32;
/** Pixels per frame: a new line in nearly every frame. */
const SPEED = 30;

/** Every second line has an emoji and wraps, so both chats cost the same from any position. */
function lineAt(index: number): ChatItemView {
  const content = index % 2 ? `${'一起来养龙吧'.repeat(7)}[:3]` : '龙舍还有空位';
  const line = Object.assign(new ChatInfo(), { playerId: 5n, playerName: '云朵', content });
  line.parseChatData();
  return new ChatItemView(line);
}

/** Scrolls a chat of `count` lines, starting at a quarter of its height. */
function ride(count: number): () => void {
  const column = Object.assign(new LineColumn(), { width: 750, height: 660, vScrollBarSkin: '' });
  column.fill(Array.from({ length: count }, (_, i) => lineAt(i)));
  return () => {
    stage.addChild(column);
    const { scrollBar } = column;
    if (scrollBar) scrollBar.scrollValue = scrollBar.max / 4;
    for (let frame = 0; frame < FRAMES; frame++) {
      if (scrollBar) scrollBar.scrollValue += SPEED;
      frames.step(16);
    }
    column.removeSelf();
  };
}

/** Scrolling a chat of 5,000 lines against one of 50: milliseconds. */
export async function scrollingChat(): Promise<Times> {
  await startSmall();
  return compare(ride(LONG), ride(SHORT));
}
