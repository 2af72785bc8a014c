import { Image, View } from '../../engine';
import type { BuffInfo } from '../../state';
import { type BuffEffectConfig, ConfigManager } from '../../tables';

const COLUMNS = 8;
const ICON = 30;
const STEP = ICON + 1;

/** The look of each buff in the table. */
export function buffRows(buffs: readonly Pick<BuffInfo, 'type'>[] | undefined): BuffEffectConfig[] {
  return (buffs ?? []).flatMap(({ type }) => ConfigManager.ins.getBuffEffectConfig(type) ?? []);
}

/** The icons of a fighter's buffs, in rows of eight that stack upward. */
export class BuffView extends View {
  constructor() {
    super();
    this.width = COLUMNS * ICON;
    this.height = ICON;
  }

  /** Fills the rows from the left or from the right; without buffs the view is empty. */
  updateBuff(buffs: readonly Pick<BuffInfo, 'type'>[] | undefined, isLeft: boolean): void {
    for (const icon of [...this.children]) icon.destroy();
    buffRows(buffs).forEach(({ icon }, i) => {
      const along = (i % COLUMNS) * STEP;
      const image = this.addChild(new Image());
      image.width = ICON;
      image.height = ICON;
      image.skin = `res/outside/icons/buffs/${icon}.png`;
      image.x = isLeft ? along : this.width - ICON - along;
      image.y = 1 - Math.floor(i / COLUMNS) * ICON;
    });
  }
}
