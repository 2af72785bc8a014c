/*
 * Lays out a rival's card and fills it for one rival at a time. InitView runs again for each new
 * list of rivals, so it first removes the old figure and then shows the new rival or hides the
 * card. It reads the player's rank from arenaRanks, which has to be set before the cards are
 * filled.
 */
import { layout } from '../../engine';
import type { ArenaFighterInfo } from '../../net';
import { arenaRanks } from '../../state';
import { button, image, inks, label, picture, words } from '../../ui/parts';
import { UIRole } from '../../ui/roles';
import { tidy } from '../../ui/tidy';

const digits = { font: 'digits', bold: true, align: 'center' } as const;
const caption = { y: 24, width: 98, align: 'center', fontSize: 20, color: inks.quiet } as const;

/**
 * A card starts hidden, so nothing empty shows before the server answers. With an alpha of 0
 * img_click is unseen but takes the taps on the card. It ends at y 466 and the challenge button
 * starts at 488, so the two do not compete for a tap.
 */
class RivalItemUI extends layout({
  type: 'View',
  props: { width: 280, height: 600, mouseThrough: true, visible: false },
  child: [
    picture('arena/card.png', { x: 16 }),
    words('排名', { x: 36, ...caption }),
    words('战力', { x: 146, ...caption }),
    label('lab_Rank', { x: 36, y: 48, width: 98, fontSize: 30, color: inks.head, ...digits }),
    label('lab_ForceVal', { x: 146, y: 50, width: 98, fontSize: 26, color: inks.value, ...digits }),
    { type: 'Sprite', var: 'spr_Role', props: { x: 140, y: 368, scaleX: 1.25, scaleY: 1.25 } },
    label('lab_Name', { x: 34, y: 418, width: 212, align: 'center', bold: true, color: inks.light }),
    image('img_click', { x: 22, y: 6, width: 236, height: 460, alpha: 0, mouseEnabled: true }),
    button('btn_Challenge', '挑战', 'gold', { x: 46, y: 488, width: 188, height: 84 }),
  ],
}) {}

/** A rival in the arena. A tap on the card shows the player's details. */
export class RivalItem extends RivalItemUI {
  /**
   * Owned by the card, which disposes of it before it builds another.
   */
  private figure: UIRole | undefined;

  /** Hidden without a rival. Only players with a better rank can be challenged. */
  InitView(rival: ArenaFighterInfo | undefined): void {
    // Comes before the check for a missing rival, so that an emptied card does not keep its last
    // figure.
    this.figure?.dispose();
    this.figure = undefined;
    this.visible = rival !== undefined;
    if (!rival) return;
    this.lab_Name.text = tidy(rival.playerName);
    this.lab_ForceVal.text = rival.force;
    this.lab_Rank.text = rival.rank;
    // A smaller number is a better rank: at rank 20 the player can challenge the rival at 15, but
    // not the one at 25. An equal rank hides the button too.
    this.btn_Challenge.visible = rival.rank < arenaRanks.SELF_RANK;
    // Just the first digit of fashionBody decides: 1203 gives 1 and 2103 gives 0.
    this.figure = new UIRole(String(rival.fashionBody).startsWith('1') ? 1 : 0);
    this.figure.addParent(this.spr_Role, 0, 0);
  }
}
