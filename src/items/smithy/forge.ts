import { backdrop, banner, picture, roundButton } from '../../ui/parts';

/** Background of smithy and intensifying, with a ring for the selected item. */
export const forge = (title: string) =>
  [
    backdrop,
    picture('unpack/equip/forge.jpg', {}),
    ...banner('lab_Title', title, 100, 'middle'),
    roundButton('btn_Close', 'common/btn_close.png', 668, 116, { name: 'btnClose' }),
    picture('equip/papers/shine.png', { x: 375, y: 338, anchorX: 0.5, anchorY: 0.5 }),
  ] as const;

/** The icon in the ring. */
export const IN_RING = { x: 294, y: 275, scaleX: 1.35, scaleY: 1.35, mouseEnabled: false } as const;

export const digits = { font: 'digits', bold: true } as const;

/** The price above the main button. */
export const COST = { x: 324, width: 146, align: 'center', ...digits, fontSize: 25 } as const;
export const COLORS = { ink: '#70493e', short: '#ff0000', cost: '#fdf28a', shortCost: '#ffa08a' } as const;
