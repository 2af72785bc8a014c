/*
 * Draws a full-screen progress bar with its percentage below. The view puts itself on the stage
 * when progress is reported and destroys itself at 100.
 */
import { layout, stage } from '../engine';

const folder = 'res/outside/zipudpate/';
/**
 * Shared by the bar, its background and the clipping, so that they stay aligned.
 */
const BAR = { x: 75, y: 900, width: 600, height: 20 };
const text = {
  x: 75,
  width: 600,
  fontSize: 30,
  align: 'center',
  color: '#FFFFFF',
  stroke: 1,
  strokeColor: '#000000',
} as const;

const ZipUpdateLoadingUI = layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    { type: 'Image', props: { width: 750, height: 1334, skin: `${folder}blank.png` } },
    { type: 'Image', props: { ...BAR, skin: `${folder}progress_bg.png` } },
    { type: 'Image', var: 'progressBar', props: { ...BAR, skin: `${folder}progress_bar.png` } },
    { type: 'Label', var: 'progressTxt', props: { ...text, y: 950 } },
  ],
});

/** Download progress of a resource archive, before the game starts. */
export class ZipUpdateLoading extends ZipUpdateLoadingUI {
  /** Shows the progress in per cent. At 100 the view closes. */
  setProgressValue(value: number): void {
    stage.addChild(this);
    const { width, height } = BAR;
    // Moves the visible part over the picture: at 25, x is 600 - 150 = 450, so only the last 150
    // pixels show, at the bar's left end. At 100, x is 0 and the whole picture shows.
    this.progressBar.scrollRect = { x: width - (width * value) / 100, y: 0, width, height };
    this.progressTxt.text = `加载进度${value}%`;
    if (value >= 100) this.destroy();
  }
}
