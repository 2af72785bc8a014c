import { layout } from '../../../engine';
import { haze, label, STAGE } from '../../../ui/parts';
import { GetAwardItem } from '../../GetAwardItem';
import { note, pageTitle } from './parts';

/** An activity with tiers: description, the player's progress, and a row for each tier. */
export class TierPageUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    pageTitle('lab_title'),
    haze(62, 312, 430, 146),
    label('lab_content', { ...note, y: 322, height: 56, wordWrap: true, leading: 4 }),
    label('lab_date', { ...note, y: 384 }),
    label('lab_own', { ...note, y: 420, color: '#ffe27a' }),
    {
      type: 'List',
      var: 'list_award',
      props: { x: 50, y: 482, width: 650, height: 796, spaceY: 14, vScrollBarSkin: '', elastic: true },
      child: [{ type: 'View', runtime: GetAwardItem, renderType: 'render' }],
    },
  ],
}) {}
