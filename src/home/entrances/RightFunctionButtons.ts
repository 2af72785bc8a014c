/*
 * Opens a screen from each of three buttons on the world map. A single click listener on the
 * parent finds the screen by the name of the tapped button, so a new entry in the table needs no
 * handler of its own. The screen opened last is remembered, and it is disposed before the next one
 * opens and when the buttons are hidden.
 */
import { GameConfig, MusicBGType, SoundsManager } from '../../core';
import { Button, Sprite, type StagePointerEvent } from '../../engine';
import { type Disposable, ModuleManager } from '../../ui';

const SIZE = 130;

/** Picture and screen of each button. */
const entrances: Readonly<Record<string, { skin: string; screen: string }>> = {
  btnFarm: { skin: 'main/btn_farm.png', screen: 'FarmMediator' },
  btnGraphtag: { skin: 'main/btn_graphtag.png', screen: 'GraphtagMediator' },
  btnSmelt: { skin: 'main/btn_smelt.png', screen: 'EquipSmeltMediator' },
};

/** Three invisible buttons, one on top of the other, at the edge of the world map. */
export class RightFunctionButtons extends Sprite {
  private static instance: RightFunctionButtons | undefined;
  static get ins(): RightFunctionButtons {
    RightFunctionButtons.instance ??= new RightFunctionButtons();
    return RightFunctionButtons.instance;
  }

  private curMediator: Disposable | undefined;

  constructor() {
    super();
    this.keepAlive = true;
    this.y = (GameConfig.STAGE_HEIGHT * 3) / 4;
    for (const [name, { skin }] of Object.entries(entrances)) {
      const button = this.addChild(new Button());
      // `name` has to be the key of the table, because `onClick` looks the screen up by it.
      Object.assign(button, { name, skin, width: SIZE, height: SIZE, anchorX: 0.5, anchorY: 0.5, alpha: 0 });
    }
    this.on('click', this, this.onClick);
  }

  show(disParent: Sprite): void {
    disParent.addChild(this);
  }

  hide(): void {
    this.removeSelf();
    this.closeCurrent();
  }

  private onClick({ target }: StagePointerEvent): void {
    // A target without a name becomes the text "undefined", which is no key of the table, so the
    // tap is ignored and the current screen stays.
    const entrance = entrances[String(target?.name)];
    if (!entrance) return;
    this.closeCurrent();
    this.curMediator = ModuleManager.ins.showScreen(entrance.screen);
    SoundsManager.ins.playerMusicByEnum(MusicBGType.UI_BG);
  }

  private closeCurrent(): void {
    this.curMediator?.dispose();
    // Forgetting the screen keeps a second `hide` from disposing it again.
    this.curMediator = undefined;
  }
}
