/*
 * Opens a dimmed screen with one dragon card and a close button. The constructor keeps the dragon,
 * and initView builds the view before refill passes the dragon to the card.
 */
import { layout } from '../../engine';
import type { HeroVo } from '../../state';
import { Screen } from '../../ui';
import { cover, roundButton, STAGE } from '../../ui/parts';
import { HeroCard } from './HeroCard';

const LookHeroViewUI = layout({
  type: 'View',
  props: STAGE,
  child: [
    cover('img_Mask', 0.7),
    { type: 'View', runtime: HeroCard, var: 'card', props: { x: 95, y: 300 } },
    roundButton('btnClose', 'common/btn_close.png', 601, 282),
  ],
});

/** Shows the dragon of another player. */
export class LookHeroView extends Screen<InstanceType<typeof LookHeroViewUI>> {
  constructor(
    _row: undefined,
    private readonly heroVo: HeroVo,
  ) {
    super();
  }

  /**
   * Needs the view, so it works only after show. The heroVo field keeps the first dragon.
   */
  override refill(heroVo: HeroVo): void {
    this.view.card.updateInfo(heroVo);
  }

  protected initView(): void {
    const view = this.show(new LookHeroViewUI());
    this.closeBeside();
    this.closeWith(view.btnClose);
    this.refill(this.heroVo);
  }
}
