/*
 * Looks up a clan by its ID and shows the result as a list of at most one row. The button and the
 * enter key both lead to onSearch, and the answer then replaces the hint with either the clan or a
 * note that nothing was found.
 */
import { layout } from '../../engine';
import { ClientSender, Protocol, type ResClansSearch } from '../../net';
import { Screen } from '../../ui';
import { button, framedWindow, inks, label, STAGE } from '../../ui/parts';
import { field } from '../parts';
import { clanList, showClans } from './clanList';

const MIN_ID_LENGTH = 5;
const note = { x: 90, y: 690, width: 570, align: 'center', fontSize: 25, color: inks.quiet } as const;

const ClanSearchUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    ...framedWindow('搜索公会', 708, 460),
    ...field('input_Id', [86, 520, 390, 64], { prompt: '公会ID', restrict: '0-9', maxChars: 18, padding: '0,20,0,20' }),
    button('btn_Search', '搜索', 'gold', { x: 494, y: 514, width: 170 }),
    label('lab_Hint', { ...note, text: '输入部落的ID，找到你的伙伴' }),
    label('lab_NoneClan', { ...note, text: '没有找到公会，请确认ID', color: inks.head, visible: false }),
    clanList('view_ClanInfo', 626, 168),
  ],
});

export class ClanSearchMediator extends Screen<InstanceType<typeof ClanSearchUI>> {
  protected initView(): void {
    const view = this.show(new ClanSearchUI());
    this.closeWith(view.btn_Close);
    this.tapWithSound(view.btn_Search, 'common_click_2', this.onSearch);
    this.listenTo(view.input_Id, 'enter', this.onSearch);
    this.answer(Protocol.RES_CLANS_SEARCH, this.onWebSocketResClansSearch);
  }

  private onSearch(): void {
    const { text } = this.view.input_Id;
    // Shorter input is ignored without a message. The field takes up to 18 digits, more than a
    // number can hold exactly, hence BigInt; the digits-only restriction matters because BigInt
    // throws on other text.
    if (text.length >= MIN_ID_LENGTH) ClientSender.reqClansSearch(BigInt(text));
  }

  private onWebSocketResClansSearch({ clansInfo }: ResClansSearch): void {
    const { lab_Hint, lab_NoneClan, view_ClanInfo } = this.view;
    lab_Hint.visible = false;
    lab_NoneClan.visible = !clansInfo;
    // An empty array clears the clan left from an earlier search.
    showClans(view_ClanInfo, clansInfo ? [clansInfo] : []);
  }
}
