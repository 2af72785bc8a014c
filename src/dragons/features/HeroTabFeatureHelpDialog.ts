import { layout } from '../../engine';
import { Screen } from '../../ui';
import { cover, picture, roundButton } from '../../ui/parts';

const PAGE = 750;
/** The pages pass inside the frame. */
const OPENING = { x: 64, width: 622 } as const;
/** A shorter way of the finger leaves the page where it is. */
const SWIPE = 100;

const FRAME = 'unpack/hero/img_feature_bg.png';
const pages = [1, 2, 3, 4].map((n) => `unpack/hero/img_feature_content_${n}.png`);

export class HeroTabFeatureHelpDialogUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    picture(FRAME, {}),
    {
      type: 'Panel',
      var: 'pnl_content',
      props: { ...OPENING, height: 1334, mouseEnabled: true },
      child: [
        {
          type: 'Box',
          var: 'pnl_img',
          props: { width: PAGE * pages.length, height: 1334 },
          child: pages.map((skin, i) => picture(skin, { x: i * PAGE - OPENING.x })),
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

  protected override assets(): readonly string[] {
    return [FRAME, ...pages];
  }

  protected initView(): void {
    const view = this.show(new HeroTabFeatureHelpDialogUI());
    this.closeWith(view.btn_close);
    this.listenTo(view.pnl_content, 'press', () => {
      this.beginX = view.pnl_content.pointer().x;
    });
    this.listenTo(view.pnl_content, 'move', () => {
      view.pnl_img.x = -this.curIndex * PAGE - this.way;
    });
    this.listenTo(view.pnl_content, 'release', this.onRelease);
    this.listenTo(view.pnl_content, 'leave', this.onRelease);
  }

  /** How far the finger has gone to the left; 0 while none is down. */
  private get way(): number {
    return this.beginX === undefined ? 0 : this.beginX - this.view.pnl_content.pointer().x;
  }

  private onRelease(): void {
    if (this.way > SWIPE && this.curIndex < pages.length - 1) this.curIndex++;
    else if (this.way < -SWIPE && this.curIndex > 0) this.curIndex--;
    this.beginX = undefined;
    this.view.pnl_img.x = -this.curIndex * PAGE;
  }
}
