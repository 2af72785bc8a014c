/*
 * Collects the section files at build time and shows one section at a time. The combo box holds
 * the current index: the arrows and the URL fragment only change it, and its `change` event leads
 * to `#open`, which replaces the page.
 */
import { layout, loader, type Sprite } from '../engine';
import { banner, page, picture, roundButton, titleStyle } from '../ui/parts';
import type { Section } from './section';

/**
 * `eager` makes the sections available at once, as the class below needs their titles for its
 * layout.
 */
const files = import.meta.glob<Section>('./sections/*.ts', { eager: true, import: 'default' });

/** Sections by file name, which is also the page's URL fragment. */
const sections = Object.entries(files)
  .map(([file, section]) => ({ ...section, name: file.replace(/.*\/|\.ts$/g, '') }))
  .sort((a, b) => a.order - b.order);

/**
 * Taken apart because the combo box names these properties differently from a label.
 */
const { fontSize, color, stroke, strokeColor } = titleStyle(30);

/** Shows every control in every state, for development. */
export class Gallery extends layout({
  type: 'View',
  props: { width: 750, height: 1334 },
  child: [
    picture('unpack/comp/bg.jpg', { width: 750, height: 1334 }),
    page(14, 62, 722, 1180),
    { type: 'Box', var: 'box_Page', props: { x: 54, y: 140 } },
    ...banner('lab_Title', '', 18, 'middle'),
    roundButton('btn_Back', 'common/btn_left.png', 130, 1252),
    {
      type: 'ComboBox',
      var: 'box_Section',
      props: {
        ...{ x: 215, y: 1254, width: 320, height: 66, skin: 'comp/btn_blue.png', sizeGrid: '30,36,34,36' },
        ...{ labels: sections.map(({ title }) => title).join(), visibleNum: 9, itemSize: 28, labelFont: 'title' },
        ...{ labelSize: fontSize, labelColors: color, labelStroke: stroke, labelStrokeColor: strokeColor },
        labelPadding: '0,0,6,0',
      },
    },
    roundButton('btn_Next', 'common/btn_right.png', 556, 1252),
  ],
}) {
  /**
   * The page on display, kept so that the next one can destroy it.
   */
  #shown: Sprite | undefined;

  constructor() {
    super();
    this.box_Section.on('change', this, this.#open);
    this.btn_Back.on('click', this, this.#turn, [-1]);
    this.btn_Next.on('click', this, this.#turn, [1]);
    const asked = sections.findIndex(({ name }) => name === location.hash.slice(1));
    // Setting the index fires `change`, which opens the page. Index 0 would be no change, so the
    // first page, also used for an unknown fragment, is opened directly.
    if (asked > 0) this.box_Section.selectedIndex = asked;
    else this.#open(0);
  }

  #turn(way: number): void {
    // Adding the length keeps the result from going negative: with 9 sections, back from 0 gives
    // 8.
    this.box_Section.selectedIndex = (this.box_Section.selectedIndex + way + sections.length) % sections.length;
  }

  #open(index: number): void {
    const section = sections[index];
    if (!section) return;
    location.hash = section.name;
    this.lab_Title.text = section.title;
    this.#shown?.destroy();
    loader.load([...(section.files ?? [])], {
      done: () => {
        // Loading may end after the player has moved on; a page no longer selected is not created.
        if (this.box_Section.selectedIndex === index) this.#shown = this.box_Page.addChild(new section.page());
      },
    });
  }
}
