/*
 * Draws one stop of the expedition map: a flag in one of three pictures and, on the current stage,
 * a panel with the opponent's name, level and force. The layout declares the parts, and
 * updateState sets their visibility, pictures and texts from the distance to the current stage.
 */
import { layout } from '../../engine';
import type { ExpeditionEnemyInfo } from '../../net';
import { image, inks, label, words } from '../../ui/parts';
import { tidy } from '../../ui/tidy';

/**
 * Shared by the name and level labels, so both are centred on the same column of the card.
 */
const centred = { x: 54, width: 152, align: 'center' } as const;

const PlayerItemUI = layout({
  type: 'View',
  props: { width: 260, height: 400, mouseThrough: true },
  child: [
    image('img_Flag', {}),
    {
      type: 'Sprite',
      var: 'spr_Info',
      props: { width: 260, height: 350, mouseEnabled: true },
      child: [
        label('lab_Name', {
          ...{ ...centred, y: 139, height: 32, valign: 'middle' },
          ...{ fontSize: 21, bold: true, color: inks.light },
        }),
        label('lab_Lv', { ...centred, y: 180, fontSize: 20, color: inks.head }),
        words('战力', { x: 66, y: 213, fontSize: 21, color: inks.head }),
        label('lab_force', {
          ...{ x: 108, y: 208, width: 94, align: 'center' },
          ...{ fontSize: 28, font: 'digits', bold: true, color: '#b3262e' },
        }),
      ],
    },
    image('img_Cur', { x: 92, y: 70, skin: 'expedition/img_yzzb.png' }),
  ],
});

/** The flag of a stage, with the opponent's card on the current one. */
export class ExpeditionPlayerItem extends PlayerItemUI {
  /** `ahead` is the distance from the current stage; passed stages are negative. */
  updateState(ahead: number, enemy: ExpeditionEnemyInfo | undefined): void {
    const isCurrent = ahead === 0;
    this.spr_Info.visible = isCurrent;
    this.img_Cur.visible = isCurrent && enemy !== undefined;
    // A passed stage (-1) gets img_yzzuobiao3, a later one (1) img_yzzuobiao2, and the current one
    // the name without a digit.
    this.img_Flag.skin = `expedition/img_yzzuobiao${isCurrent ? '' : ahead < 0 ? 3 : 2}.png`;
    Object.assign(this.img_Flag, isCurrent ? { x: 16, y: 91 } : { x: 63, y: 182 });
    // The flag is already set here, so a stage without an opponent still shows it; the texts keep
    // their earlier values.
    if (!enemy) return;
    this.lab_Name.text = tidy(enemy.playerName);
    this.lab_Lv.text = `等级:${enemy.lv}`;
    this.lab_force.text = enemy.force;
  }
}
