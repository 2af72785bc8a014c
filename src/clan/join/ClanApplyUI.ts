/*
 * Lays out the clan application screen: a wait line and an approval tick box on top, the clan list
 * in the middle, and buttons to search, create and refresh below. It sets no handlers and fills in
 * no clan data itself.
 */
import { layout } from '../../engine';
import { button, emptyNote, framedScreen, inks, label, STAGE, tickBox, well } from '../../ui/parts';
import { clanList } from './clanList';

export class ClanApplyUI extends layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedScreen('加入部落'),
    well(56, 204, 420, 50),
    label('lab_JoinWait', { x: 70, y: 216, width: 392, fontSize: 22, bold: true, color: inks.head, text: '等待' }),
    ...tickBox('btn_DisCheck', 'img_check', '无需审批', 514, 204),
    clanList('pan_ClanList', 268, 768),
    emptyNote('lab_NoneClan', '没有公会', 720),
    button('btn_Search', '搜索', 'teal', { x: 58, y: 1070, width: 180 }),
    button('btn_Create', '创建部落', 'gold', { x: 251, y: 1060, width: 248, height: 92 }),
    button('btn_Refresh', '刷新', 'teal', { x: 512, y: 1070, width: 180 }),
  ],
}) {}
