/*
 * Shows pages side by side in a wide strip behind a fixed panel and moves the strip with the
 * finger. A press stores the start in `beginX`, moves shift the strip by the distance since then,
 * and a release or leaving the panel settles it on a page.
 */
import { layout } from '../../engine';
import { Screen } from '../../ui';
import { cover, picture, roundButton } from '../../ui/parts';

const PAGE = 750;
/** Visible area of the pages, inside the frame. */
const PAGE_AREA = { x: 64, width: 622 } as const;
/** Minimum distance of a swipe that turns the page. */
const SWIPE = 100;

const FRAME = 'unpack/hero/img_feature_bg.png';
const pages = [1, 2, 3, 4].map((n) => `unpack/hero/img_feature_content_${n}.png`);

/**
 * Each page is 750 wide but shifted left by the panel's own x of 64, so that its picture lines up
 * with the frame around it.
 */
export class HeroTabFeatureHelpDialogUI extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    cover('img_Mask'),
    picture(FRAME, {}),
    {
      type: 'Panel',
      var: 'pnl_content',
      props: { ...PAGE_AREA, height: 1334, mouseEnabled: true },
      child: [
        {
          type: 'Box',
          var: 'pnl_img',
          props: { width: PAGE * pages.length, height: 1334 },
          child: pages.map((skin, i) => picture(skin, { x: i * PAGE - PAGE_AREA.x })),
        },
      ],
    },
    roundButton('btn_close', 'common/btn_close.png', 650, 166, { name: 'btnClose' }),
  ],
}) {}

/** Explains the features on four pages. A swipe turns them. */
export class HeroTabFeatureHelpDialog extends Screen<HeroTabFeatureHelpDialogUI> {
  private curIndex = 0;
  /**
   * Undefined while no swipe is going on.
   */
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
      // On the second page a swipe of 120 to the left gives -750 - 120 = -870. Without a press the
      // strip stays at its page.
      view.pnl_img.x = -this.curIndex * PAGE - this.swipeDistance;
    });
    this.listenTo(view.pnl_content, 'release', this.onRelease);
    // A release after leaving finds no swipe any more, so the page does not turn twice.
    this.listenTo(view.pnl_content, 'leave', this.onRelease);
  }

  /** Distance of the current swipe to the left, 0 without one. */
  private get swipeDistance(): number {
    return this.beginX === undefined ? 0 : this.beginX - this.view.pnl_content.pointer().x;
  }

  private onRelease(): void {
    if (this.swipeDistance > SWIPE && this.curIndex < pages.length - 1) this.curIndex++;
    else if (this.swipeDistance < -SWIPE && this.curIndex > 0) this.curIndex--;
    // Cleared only after the comparisons above, which measure from it.
    this.beginX = undefined;
    // Also brings the strip back after a swipe that was too short or went past the first or last
    // page.
    this.view.pnl_img.x = -this.curIndex * PAGE;
  }
}
