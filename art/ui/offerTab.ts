import {
  at,
  caption,
  centred,
  circle,
  clipped,
  column,
  type Drawing,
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
import type { Draw } from './parts.ts';

/** The tab of a page of rewards. */
export interface Offer {
  name: string;
  tone: ToneName;
  draw: (px: number) => Drawing;
}

/** Size of a tab. `inset` is the space beside the selected card. */
interface OfferPlace {
  width: number;
  height: number;
  inset: number;
}

/** A card with a lit picture. The selected one is larger, golden and glows. */
function card({ name, tone, draw }: Offer, place: OfferPlace, isChosen: boolean): Drawing[] {
  const [inset, top, px] = isChosen ? [place.inset, 4, 78] : [place.inset + 8, 16, 64];
  const bottom = place.height - 12;
  const [width, height] = [place.width - 2 * inset, bottom - top];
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
    caption(name, {
      x: place.width / 2,
      y: bottom - (isChosen ? 17 : 19),
      px: isChosen ? 30 : 26,
      tone: isChosen ? 'gold' : 'cream',
    }),
  ];
}

/** Two frames: selected and unselected. */
export const offerTab =
  (offer: Offer, place: OfferPlace): Draw =>
  () =>
    column(place.width, place.height, card(offer, place, true), card(offer, place, false));
