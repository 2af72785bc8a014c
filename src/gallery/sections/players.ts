/*
 * Plays up to six skeleton figures and four frame animations, with buttons for motion, pause,
 * speed and replay. Figures load asynchronously and join `#figures` once ready, so the button
 * methods loop over those present at that moment. The chosen motion, rate and pause state are kept
 * in private fields, from which the labels are updated. The effects are created with the page and
 * replayed together by `#again`.
 */
import { Animation, layout, type Skeleton, SkeletonFile } from '../../engine';
import { button, heading, inks, label, picture, words } from '../../ui/parts';
import { dragons } from '../dragons';
import { PAGE, type Section } from '../section';

/**
 * The order here is the order of the motion button; `#name` and `#next` both split this string, so
 * adding a name needs no other change.
 */
const motions = 'wait,move,attack,damage,die,z_z_dengchangdongzuo';
/**
 * Paths below `res/ani` without their extension. The caption drops everything up to the last
 * slash, so `skills/critical` reads `critical`.
 */
const effects = ['dice', 'hero_level_up', 'skills/critical', 'gacha_smoke'];

class Page extends layout({
  type: 'View',
  props: PAGE,
  child: [
    heading('骨骼', 0),
    picture('common/img_bg6deep.png', { y: 46, width: 642, height: 520, sizeGrid: '26,26,26,26' }),
    {
      type: 'Panel',
      var: 'box_Stand',
      props: { x: 8, y: 54, width: 626, height: 504 },
      child: [picture('res/outside/map/1003/boss_middle.jpg', { x: -62, y: -330 })],
    },
    button('btn_Motion', '下一个动作', 'gold', { x: 0, y: 580, width: 220 }),
    button('btn_Pause', '暂停', 'teal', { x: 236, y: 580, width: 170 }),
    button('btn_Rate', '速度 1', 'jade', { x: 422, y: 580, width: 220 }),
    label('lab_Motion', { y: 666, width: 642, align: 'center', color: inks.value, text: 'wait' }),

    heading('分帧动画', 716),
    ...effects.map((_, i) =>
      picture('common/img_bg6deep.png', { x: i * 164, y: 762, width: 150, height: 170, sizeGrid: '26,26,26,26' }),
    ),
    ...effects.map((name, i) =>
      words(name.replace(/.*\//, ''), {
        x: i * 164,
        y: 936,
        width: 150,
        align: 'center',
        fontSize: 18,
        color: inks.quiet,
      }),
    ),
    { type: 'Box', var: 'box_Effects', props: { y: 762 } },
    button('btn_Again', '再放一次', 'gold', { x: 221, y: 976, width: 200 }),
    { type: 'Particle2D', props: { x: 321, y: 600, url: 'res/ani/yezhi_1.part' } },
  ],
}) {
  readonly #figures: Skeleton[] = [];
  /**
   * Depends on `box_Effects`, which exists once `super()` has returned. The x offset of 75 is half
   * the 150-wide background, and i × 164 matches its spacing.
   */
  readonly #effects = effects.map((name, i) => {
    const effect = Object.assign(new Animation(), { source: `res/ani/${name}.ani`, x: i * 164 + 75, y: 96 });
    return this.box_Effects.addChild(Object.assign(effect, { scaleX: 0.5, scaleY: 0.5 }));
  });
  #motion = 0;
  #rate = 1;
  #isPaused = false;

  constructor() {
    super();
    // Three figures to a row: index 4 stands at x 316, y 460.
    for (const [i, [model]] of dragons.slice(0, 6).entries())
      this.#stand(model, 120 + (i % 3) * 196, 270 + Math.floor(i / 3) * 190);
    this.btn_Motion.on('click', this, this.#next);
    this.btn_Pause.on('click', this, this.#pause);
    this.btn_Rate.on('click', this, this.#speed);
    this.btn_Again.on('click', this, this.#again);
    this.#again();
  }

  #stand(model: string, x: number, y: number): void {
    const file = new SkeletonFile();
    file.load(`res/outside/spine/role/${model}011.sk`, () => {
      // The callback may run after the page was destroyed or when loading failed; either way no
      // figure can be added.
      if (this.destroyed || !file.loaded) return;
      const figure = this.box_Stand.addChild(Object.assign(file.create(), { x, y, scaleX: 0.62, scaleY: 0.62 }));
      // Reads `#name` when the event arrives, so the figure goes on with the motion chosen by
      // then, not the one current at loading.
      figure.on('pass', this, () => figure.play(this.#name, true));
      figure.play('wait', true);
      this.#figures.push(figure);
    });
  }

  get #name(): string {
    // `#next` keeps the index in range by remainder, so the fallback mainly satisfies the type of
    // an indexed read.
    return motions.split(',')[this.#motion] ?? 'wait';
  }

  #next(): void {
    this.#motion = (this.#motion + 1) % motions.split(',').length;
    this.lab_Motion.text = this.#name;
    for (const figure of this.#figures) figure.play(this.#name, true);
  }

  #pause(): void {
    this.#isPaused = !this.#isPaused;
    this.btn_Pause.label = this.#isPaused ? '继续' : '暂停';
    for (const figure of this.#figures) this.#isPaused ? figure.pause() : figure.resume();
  }

  #speed(): void {
    // Cycles 1, 2, 3 and back to 1.
    this.#rate = this.#rate === 3 ? 1 : this.#rate + 1;
    this.btn_Rate.label = `速度 ${this.#rate}`;
    for (const figure of this.#figures) figure.rate = this.#rate;
  }

  #again(): void {
    for (const effect of this.#effects) effect.play(0, false);
  }
}

export default { title: '动画', order: 8, page: Page } satisfies Section;
