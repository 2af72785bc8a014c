/*
 * Asks for the details of the player whose id was typed in. The button and the enter key both lead
 * to `search`, which sends the request if the text looks like an id. Nothing here handles the
 * answer.
 */
import { LookPlayerType } from '../../core';
import { layout } from '../../engine';
import { ClientSender } from '../../net';
import { Screen } from '../../ui';
import { button, framedWindow, inks, picture, well, words } from '../../ui/parts';

const FriendSearchUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    ...framedWindow('查找玩家', 560, 370),
    words('输入对方的ID查找玩家', { x: 115, y: 566, width: 520, align: 'center', fontSize: 25, bold: true }),
    picture('friend/img_ss.png', { x: 150, y: 624 }),
    well(232, 628, 350, 64),
    {
      type: 'TextInput',
      var: 'input_Id',
      props: {
        ...{ x: 232, y: 628, width: 350, height: 64, padding: '0,16,0,20', restrict: '0-9' },
        ...{ prompt: '玩家ID', promptColor: '#a98f6c', color: inks.ink, font: 'digits', fontSize: 28, bold: true },
      },
    },
    button('btn_Search', '确定', 'gold', { x: 265, y: 724, width: 220, height: 84 }),
  ],
});

/**
 * Five to eight digits and nothing else: "12345" passes, "1234" and an empty text do not.
 */
const ID = /^\d{5,8}$/;

/** Finds a player by id. */
export class FriendSearchMediator extends Screen<InstanceType<typeof FriendSearchUI>> {
  protected initView(): void {
    const view = this.show(new FriendSearchUI());
    this.closeBeside();
    this.closeWith(view.btn_Close);
    this.tap(view.btn_Search, this.search);
    this.listenTo(view.input_Id, 'enter', this.search);
  }

  private search(): void {
    const { text } = this.view.input_Id;
    // Text that fails the pattern is ignored without a message. The test must come first, since
    // `BigInt('')` would give 0n and letters would throw.
    if (ID.test(text)) ClientSender.reqFriendMoreInfo(LookPlayerType.CHAT, BigInt(text));
  }
}
