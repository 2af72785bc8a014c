import { ColorMatrixFilter, Container, Graphics, GraphicsContext, type Renderer, RenderTexture } from 'pixi.js';
import type { Area } from './geometry';

/** A 4 × 5 colour matrix, row by row. */
export type ColorMatrix = readonly number[];

const greyRow = [0.3086, 0.6094, 0.082, 0, 0];
const grey: ColorMatrix = [...greyRow, ...greyRow, ...greyRow, 0, 0, 0, 1, 0];

/** A colour matrix filter that also works on the 2D canvas. */
class ColourFilter extends ColorMatrixFilter {
  static #count = 0;
  #onCanvas: string | undefined;

  constructor(matrix: ColorMatrix) {
    super({ resolution: 'inherit' });
    this.matrix = [...matrix] as ColorMatrixFilter['matrix'];
  }

  /** The canvas renderer needs an SVG filter in the page. */
  getCanvasFilterString(): string {
    this.#onCanvas ??= `colours${ColourFilter.#count++}`;
    if (!document.getElementById(this.#onCanvas)) {
      const host = document.createElement('div');
      host.innerHTML = `<svg width="0" height="0" style="position:absolute"><filter id="${this.#onCanvas}"
        color-interpolation-filters="sRGB"><feColorMatrix values="${this.matrix.join(' ')}"/></filter></svg>`;
      document.body.append(...host.children);
    }
    return `url(#${this.#onCanvas})`;
  }
}

/** One filter per matrix, shared by all nodes. */
const filters = new WeakMap<ColorMatrix, ColourFilter>();

function filterOf(matrix: ColorMatrix): ColourFilter {
  const filter = filters.get(matrix) ?? new ColourFilter(matrix);
  filters.set(matrix, filter);
  return filter;
}

/** Applies colour matrices to a node and its descendants. */
export function applyFilters(container: Container, matrices: readonly ColorMatrix[], isGrey: boolean): void {
  const all = isGrey ? [...matrices, grey] : matrices;
  if (all.length || container.filters?.length) container.filters = all.map(filterOf);
}

const unit = new GraphicsContext().rect(0, 0, 1, 1).fill();

/** Compiles the filter shaders at the start, since that would delay the first frame that needs them. */
export function prepareFilters(renderer: Renderer): void {
  const container = new Container({ children: [new Graphics(unit)], filters: [filterOf(grey)] });
  const target = RenderTexture.create({ width: 1, height: 1 });
  renderer.render({ container, target });
  container.destroy({ children: true });
  target.destroy(true);
}

/** Clips a container to an area. Moving the area doesn't redraw the content. */
export function clip(container: Container, area: Area | undefined): void {
  if (area && !container.mask) container.mask = container.addChildAt(new Graphics(unit), 0);
  const mask = container.mask as Graphics | undefined;
  if (area) {
    mask?.position.set(area.x, area.y);
    mask?.scale.set(area.width, area.height);
  } else if (mask) {
    container.mask = null;
    mask.destroy();
  }
}
