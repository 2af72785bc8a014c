import { banner } from '../../../ui/parts';

/** A page's title on the ribbon of the activity centre. */
export const pageTitle = <const V extends string>(name: V, text = '') => banner(name, text, 192, 'large')[1];

/** Style of text over the landscape at the top of a page. */
export const note = {
  x: 76,
  width: 404,
  fontSize: 21,
  bold: true,
  color: '#fffaea',
  stroke: 3,
  strokeColor: '#2b1420',
} as const;
