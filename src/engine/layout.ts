import { furnish, type Kinds, type LayoutNode, registerComponent } from './build';
import { View } from './controls/boxes';
import type { List } from './controls/list';
import type { LayoutProps } from './layoutProps';
import { type Timeline, TimelinePlayer } from './timeline';

export interface LayoutTree extends LayoutNode {
  readonly type: 'View';
  readonly timelines?: Readonly<Record<string, Timeline>>;
}

interface NamedNode {
  readonly type: keyof Kinds;
  readonly var: string;
}

/** All nodes below one, as a union. What lies in a cell template belongs to the cell. */
type Below<N> = N extends { readonly renderType: 'render' }
  ? never
  : N extends { readonly child: readonly (infer C)[] }
    ? C | Below<C>
    : never;

type Built<N> = N extends { readonly runtime: new () => infer C }
  ? C
  : N extends { readonly type: 'List' }
    ? List<any, CellOf<N>>
    : N extends { readonly type: infer K extends keyof Kinds }
      ? Kinds[K]
      : never;

/** The cells of a list have the fields that its template names. */
type CellOf<N> = N extends { readonly child: readonly (infer C)[] }
  ? C extends { readonly renderType: 'render'; readonly type: keyof Kinds }
    ? Built<C> & Controls<Omit<C, 'renderType'>>
    : never
  : any;

type Controls<N> = { [C in Extract<Below<N>, NamedNode> as C['var']]: Built<C> };

export type Fields<T extends LayoutTree> = Controls<T> & { [P in keyof T['timelines'] & string]: TimelinePlayer };

/** Property names that no control has. */
type Strange<N> = N extends { readonly props: infer P } ? Exclude<keyof P, keyof LayoutProps> : never;

type Checked<T> = [Strange<T | Below<T>>] extends [never] ? unknown : { unknownProperty: Strange<T | Below<T>> };

/**
 * A layout class from its tree. All named controls are typed fields that stand when the constructor returns;
 * a subclass never declares them again. `key` is the text under which other trees may name the class.
 */
export function layout<const T extends LayoutTree>(
  tree: T & Checked<T>,
  key?: string,
): { new (): View & Fields<T>; readonly uiView: T } {
  class Layout extends View {
    static readonly uiView: T = tree;

    constructor() {
      super();
      furnish(this, tree, this);
      for (const [name, timeline] of Object.entries(tree.timelines ?? {}))
        Object.assign(this, { [name]: new TimelinePlayer(this, timeline) });
    }
  }
  if (key) registerComponent(key, Layout);
  return Layout as unknown as { new (): View & Fields<T>; readonly uiView: T };
}
