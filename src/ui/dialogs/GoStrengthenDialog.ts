/*
 * Offers four picture shortcuts and an OK button on the tip layer. The constructor wires the
 * clicks once, while `show` registers the dialog, subscribes it to one event and puts it on its
 * layer. The OK button, a tap beside the panel, the event and a used shortcut all end in
 * `dispose`, which undoes those registrations and destroys the view, so the next `ins` builds a
 * new one.
 */
import { EventManager, SoundsManager } from '../../core';
import { layout } from '../../engine';
import { LayerManager } from '../LayerManager';
import { button, cover, label, picture, titleStyle } from '../parts';
import { bindShortcuts, lockShortcuts } from '../shortcuts';
import { UIManager } from '../UIManager';

/**
 * Returns a picture and its tip as a pair to spread into a child list. The `const` type parameters
 * keep the names as literal types instead of `string`. The tip starts 10 further left and is 20
 * wider, so both share a centre: with x 55 the picture spans 55 to 178 and the tip 45 to 188.
 */
const entry = <const V extends string, const T extends string>(
  name: V,
  tip: T,
  skin: string,
  title: string,
  x: number,
) =>
  [
    {
      type: 'Image',
      var: name,
      props: { x, y: 560, width: 123, height: 123, skin, mouseEnabled: true },
      child: [
        {
          type: 'Label',
          props: { y: 112, width: 123, align: 'center', text: title, ...titleStyle(26) },
        },
      ],
    },
    label(tip, { x: x - 10, y: 712, width: 143, fontSize: 23, align: 'center', color: '#ff8a70' }),
  ] as const;

const GoStrengthenUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_bg'),
    picture('common/img_bg6deep.png', { x: -20, y: 520, width: 790, height: 330, sizeGrid: '26,26,26,26' }),
    ...entry('img_house', 'tips_0', 'comp/go_house.png', '龙舍', 55),
    ...entry('img_pet', 'tips_1', 'comp/go_pet.png', '宠物', 228),
    ...entry('img_equip', 'tips_2', 'comp/go_equip.png', '铁匠铺', 400),
    ...entry('img_altar', 'tips_3', 'comp/go_altar.png', '古树', 572),
    button('btn_Sure', '确定', 'gold', { x: 280, y: 756, height: 72 }),
  ],
});

/** Shortcuts to the modules that make dragons stronger. */
export class GoStrengthenDialog extends GoStrengthenUI {
  private static instance: GoStrengthenDialog | undefined;
  static get ins(): GoStrengthenDialog {
    GoStrengthenDialog.instance ??= new GoStrengthenDialog();
    return GoStrengthenDialog.instance;
  }

  constructor() {
    super();
    bindShortcuts(this, (shortcut, go) => shortcut.on('click', this, this.leave, [go]));
    this.btn_Sure.on('click', this, this.dispose);
    this.on('beside', this, this.dispose);
  }

  /** Closes when a fight, a tab or a module opens beneath it. Its shortcuts would open above a fight. */
  show(): void {
    UIManager.ins.add(this, ['UIObjs', 'tabUIObjs']);
    // The handler closes the dialog only when the event reports a falsy value.
    EventManager.ins.addEvent(EventManager.BOTTOM_BTN_VIEW_SHOW, this, (isShown) => isShown || this.dispose());
    LayerManager.ins.addToLayer(this, LayerManager.TIP_LAYER, false, true);
    lockShortcuts(this);
  }

  dispose(): void {
    UIManager.ins.remove(this);
    EventManager.ins.removeOwner(this);
    LayerManager.ins.removeToLayer(this, LayerManager.TIP_LAYER);
    // Without this reset `ins` would go on returning the destroyed view.
    if (GoStrengthenDialog.instance === this) GoStrengthenDialog.instance = undefined;
    this.destroy();
  }

  /**
   * Closing comes last, once `go` has returned. Its result is ignored, so a promise would not be
   * awaited.
   */
  private leave(go: () => unknown): void {
    SoundsManager.ins.playEffect('common_click_2');
    go();
    this.dispose();
  }
}
