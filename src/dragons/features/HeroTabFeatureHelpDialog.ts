import { layout } from '../../engine';
import { Screen } from '../../ui';
import { cover, picture, roundButton } from '../../ui/parts';

const PAGE = 750;
const PAGES = 4;
/** A shorter way of the finger leaves the page where it is. */
const SWIPE = 100;

const page = (n: number) => picture(`unpack/hero/img_feature_content_${n + 1}.png`, { x: n * PAGE });

export class HeroTabFeatureHelpDialogUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    picture('unpack/hero/img_feature_bg.png', {}),
    {
      type: 'Panel',
      var: 'pnl_content',
      props: { width: PAGE, height: 1334, mouseEnabled: true },
      child: [
        {
          type: 'Box',
          var: 'pnl_img',
          props: { width: PAGE * PAGES, height: 1334 },
          child: [page(0), page(1), page(2), page(3)],
        },
      ],
    },
    roundButton('btn_close', 'common/btn_close.png', 650, 166, { name: 'btnClose' }),
  ],
}) {}

/** Explains the features on four pages that turn with a swipe. */
export class HeroTabFeatureHelpDialog extends Screen<HeroTabFeatureHelpDialogUI> {
  private curIndex = 0;
  private beginX: number | undefined;

  protected initView(): void {
    const view = this.show(new HeroTabFeatureHelpDialogUI());
    this.closeWith(view.btn_close);
    this.hear(view.pnl_content, 'press', () => {
      this.beginX = view.pnl_content.pointer().x;
    });
    this.hear(view.pnl_content, 'move', () => {
      view.pnl_img.x = -this.curIndex * PAGE - this.way;
    });
    this.hear(view.pnl_content, 'release', this.onRelease);
    this.hear(view.pnl_content, 'leave', this.onRelease);
  }

  /** How far the finger has gone to the left; 0 while none is down. */
  private get way(): number {
    return this.beginX === undefined ? 0 : this.beginX - this.view.pnl_content.pointer().x;
  }

  private onRelease(): void {
    if (this.way > SWIPE && this.curIndex < PAGES - 1) this.curIndex++;
    else if (this.way < -SWIPE && this.curIndex > 0) this.curIndex--;
    this.beginX = undefined;
    this.view.pnl_img.x = -this.curIndex * PAGE;
  }
}
