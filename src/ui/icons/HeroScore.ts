/*
 * Spells a grade with up to three letter clips and one clip for the sign. `setScore` sets all four
 * on each call, also those it hides, so nothing of a longer grade remains.
 */
import { layout } from '../../engine';
import { ClientComData } from '../../tables';

const letters = { skin: 'common/clip_abc.png', visible: false } as const;

const HeroScoreUI = layout({
  type: 'View',
  props: { width: 160, height: 55 },
  child: [
    { type: 'Clip', var: 'clipScroe2', props: { x: 0, ...letters } },
    { type: 'Clip', var: 'clipScroe1', props: { x: 36, ...letters } },
    { type: 'Clip', var: 'clipScroe0', props: { x: 72, ...letters } },
    {
      type: 'Clip',
      var: 'clipOperator',
      props: { x: 112, y: 10, skin: 'common/clip_abc1.png', visible: false },
    },
  ],
});

/** Frames of the only grade with two different letters, from right to left. */
const EX = [8, 7];

/** A dragon's aptitude grade in letters, such as "SS+". */
export class HeroScore extends HeroScoreUI {
  setScore(qualityStr: string): void {
    const grade = qualityStr.replace(/[+-]$/, '');
    const index = ClientComData.heroPropertyQuality.indexOf(grade);
    // Each letter takes the grade's place in the quality list as its frame: "SSS-" gives 6, 6, 6.
    // Cells fill from the right, next to the sign, so "B+" leaves the two left ones hidden.
    const frames = grade === 'EX' ? EX : [...grade].map(() => index);
    [this.clipScroe0, this.clipScroe1, this.clipScroe2].forEach((cell, i) => {
      cell.visible = frames[i] !== undefined;
      cell.index = frames[i] ?? 0;
    });
    this.clipOperator.visible = grade !== qualityStr;
    this.clipOperator.skin = qualityStr.endsWith('-') ? 'comp/clip_abc2.png' : 'comp/clip_abc1.png';
    this.clipOperator.index = index;
  }

  dispose(): void {
    this.removeSelf();
  }
}
