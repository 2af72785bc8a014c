import { applyNode, type Kinds, type LayoutNode } from './build';
import { View } from './controls/boxes';
import type { List } from './controls/list';
import type { LayoutProps } from './layoutProps';

export interface LayoutTree extends LayoutNode {
  readonly type: 'View';
}

interface NamedNode {
  readonly type: keyof Kinds;
  readonly var: string;
}

/** All descendants of a node, as a union. Those in a cell template belong to the cell. */
type Descendants<N> = N extends { readonly renderType: 'render' }
  ? never
  : N extends { readonly child: readonly (infer C)[] }
    ? C | Descendants<C>
    : never;

type Built<N> = N extends { readonly runtime: new () => infer C }
  ? C
  : N extends { readonly type: 'List' }
    ? List<any, CellOf<N>>
    : N extends { readonly type: infer K extends keyof Kinds }
      ? Kinds[K]
      : never;

/** The cell type of a list, with the fields of its template. */
type CellOf<N> = N extends { readonly child: readonly (infer C)[] }
  ? C extends { readonly renderType: 'render'; readonly type: keyof Kinds }
    ? Built<C> & Fields<Omit<C, 'renderType'>>
    : never
  : any;

/** The fields of a layout or a cell template. */
export type Fields<N> = { [C in Extract<Descendants<N>, NamedNode> as C['var']]: Built<C> };

/** Property names that no control has. */
type UnknownProps<N> = N extends { readonly props: infer P } ? Exclude<keyof P, keyof LayoutProps> : never;

type Checked<T> = [UnknownProps<T | Descendants<T>>] extends [never]
  ? unknown
  : { unknownProperty: UnknownProps<T | Descendants<T>> };

/**
 * Creates a layout class from a tree. All named controls are typed fields and are set when the constructor returns; a
 * subclass must not declare them again.
 */
export function layout<const T extends LayoutTree>(
  tree: T & Checked<T>,
): { new (): View & Fields<T>; readonly uiView: T } {
  class Layout extends View {
    static readonly uiView: T = tree;

    constructor() {
      super();
      applyNode(this, tree, this);
    }
  }
  return Layout as unknown as { new (): View & Fields<T>; readonly uiView: T };
}
