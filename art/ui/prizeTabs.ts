// The reward window and its entrances.
import { at, caption, circle, document, drawn, glow } from '../kit/index.ts';
import { rays } from './marks.ts';
import { offerTab } from './offerTab.ts';
import { call, type Draw, medal } from './parts.ts';

const PLACE = { width: 182, height: 136, inset: 4 };

/** The glow behind a claimable chest, 150 wide. */
const shine: Draw = () =>
  document(150, 150, at(75, 75, rays(148, 12, 'lamp')), circle(75, 75, 54, { fill: glow('lamp') }));

/** The first recharge gift, a lantern beside the village. */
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
  'clip_force.png': offerTab({ name: '战力奖励', tone: 'dark', draw: (px) => drawn('swords', px) }, PLACE),
  'clip_openGift.png': offerTab({ name: '首充好礼', tone: 'coral', draw: (px) => drawn('gift', px) }, PLACE),
  'img_txt_sclh.png': call('首充好礼', 76),
};
