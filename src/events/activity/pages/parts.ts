import { banner } from '../../../ui/parts';

/** The words on the ribbon that the activity centre shows over each page. */
export const pageTitle = <const V extends string>(name: V, text = '') => banner(name, text, 192, 'large')[1];

/** A line over the landscape at the head of a page. */
export const note = {
  x: 76,
  width: 404,
  fontSize: 21,
  bold: true,
  color: '#fffaea',
  stroke: 3,
  strokeColor: '#2b1420',
} as const;
