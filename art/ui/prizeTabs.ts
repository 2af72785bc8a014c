// The reward window: its two tabs, 182 wide as their places in it are.
import {
  at,
  caption,
  centred,
  circle,
  clipped,
  column,
  type Drawing,
  document,
  drawn,
  face,
  glow,
  ink,
  outline,
  plate,
  rect,
  type ToneName,
  tones,
} from '../kit/index.ts';
import { rays } from './marks.ts';
import { call, type Draw, medal, words } from './parts.ts';

const card = (name: string, tone: ToneName, draw: (px: number) => Drawing, isChosen: boolean) => {
  const [inset, top] = isChosen ? [4, 4] : [12, 16];
  const [width, height] = [182 - 2 * inset, 124 - top];
  const px = isChosen ? 80 : 66;
  return [
    at(
      inset,
      top,
      plate(width, height, { tone: isChosen ? 'gold' : 'teal', r: 22, lip: 6, raised: isChosen }),
      clipped(
        rect(8, 8, width - 16, height - 16, 15),
        rect(0, 0, width, height, 0, { fill: face(tone) }),
        isChosen && at(width / 2, height * 0.42, rays(220, 12, 'light')),
        circle(width / 2, height * 0.4, 56, { fill: glow(tone), opacity: 0.75 }),
      ),
      rect(8, 8, width - 16, height - 16, 15, outline(ink, 2)),
      centred(width / 2, height * 0.4, px, draw(px)),
      !isChosen && rect(8, 8, width - 16, height - 16, 15, { fill: tones.teal.edge, opacity: 0.3 }),
    ),
    caption(name, { x: 91, y: isChosen ? 108 : 106, px: isChosen ? 31 : 26, tone: isChosen ? 'gold' : 'cream' }),
  ];
};

const tab =
  (name: string, tone: ToneName, draw: (px: number) => Drawing): Draw =>
  () =>
    column(182, 136, card(name, tone, draw, true), card(name, tone, draw, false));

/** Light behind a chest that can be opened, 150 wide. */
const shine: Draw = () =>
  document(150, 150, at(75, 75, rays(148, 12, 'lamp')), circle(75, 75, 54, { fill: glow('lamp') }));

/** The first gift hangs beside the village like a lantern. */
const firstGift: Draw = () =>
  document(
    116,
    124,
    at(58, 52, rays(112, 12, 'lamp')),
    at(
      58,
      54,
      medal(88, 'dark', (px) => drawn('gift', px)),
    ),
    caption('首充好礼', { x: 58, y: 106, px: 24, tone: 'gold' }),
  );

export const prizeTabs: Record<string, Draw> = {
  'shine.png': shine,
  'clip_limitRewards.png': firstGift,
  'img_klq.png': words('可领取', { px: 24, tone: 'gold' }),
  'img_zlmb.png': words('战力目标', { px: 22 }),
  'img_zxjl.png': words('在线奖励', { px: 22 }),
  'clip_force.png': tab('战力奖励', 'dark', (px) => drawn('swords', px)),
  'clip_openGift.png': tab('首充好礼', 'coral', (px) => drawn('gift', px)),
  'img_txt_sclh.png': call('首充好礼', 76),
};
