import { layout } from '../../engine';
import { emptyNote, framedWindow } from '../../ui/parts';
import { LogItem } from './LogItem';

/** The list of attacks on the player. */
export class FightLogUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('防守日志', 682, 920),
    {
      type: 'List',
      var: 'list_Logs',
      props: { x: 72, y: 270, width: 606, height: 816, spaceY: 10, vScrollBarSkin: '' },
      child: [{ type: 'View', renderType: 'render', runtime: LogItem }],
    },
    emptyNote('lab_NoneLog', '', 740),
  ],
}) {}
