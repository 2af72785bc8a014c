import type { Animation } from './animation';
import type { Box, VBox, View } from './controls/boxes';
import type { Button } from './controls/button';
import type { Clip } from './controls/clip';
import type { ComboBox } from './controls/combobox';
import type { FontClip } from './controls/fontclip';
import type { Image } from './controls/image';
import type { TextInput } from './controls/input';
import type { List } from './controls/list';
import type { Panel } from './controls/panel';
import type { ProgressBar } from './controls/progress';
import type { HScrollBar, VScrollBar } from './controls/scrollbar';
import type { Circle, Poly, Rect } from './controls/shapes';
import type { Tab } from './controls/tab';
import type { ViewStack } from './controls/viewstack';
import type { Particle2D } from './particles';
import type { Sprite } from './sprite';
import type { HtmlText } from './text/html';
import type { Label } from './text/label';
import type { Text } from './text/text';

/** The control kinds that a layout tree may name. */
export interface Kinds {
  View: View;
  Box: Box;
  VBox: VBox;
  Sprite: Sprite;
  Image: Image;
  Label: Label;
  Text: Text;
  HTMLDivElement: HtmlText;
  Button: Button;
  Clip: Clip;
  FontClip: FontClip;
  Tab: Tab;
  ViewStack: ViewStack;
  ComboBox: ComboBox;
  TextInput: TextInput;
  ProgressBar: ProgressBar;
  Panel: Panel;
  List: List;
  VScrollBar: VScrollBar;
  HScrollBar: HScrollBar;
  Animation: Animation;
  Particle2D: Particle2D;
  Poly: Poly;
  Rect: Rect;
  Circle: Circle;
}

type Anchored = 'x' | 'y' | 'width' | 'height' | 'scaleX' | 'scaleY' | 'pivotX' | 'pivotY' | 'anchorX' | 'anchorY';

/** Every property that a tree may set; each counts only on the kinds that have it. */
export interface LayoutProps extends Partial<Record<Anchored | 'rotation' | 'alpha', number>> {
  centerX?: number;
  centerY?: number;
  top?: number;
  bottom?: number;
  right?: number;
  name?: string | number;
  visible?: boolean;
  gray?: boolean;
  disabled?: boolean;
  mouseEnabled?: boolean;
  mouseThrough?: boolean;
  hitTestPrior?: boolean;
  cacheAs?: 'bitmap' | 'none';
  skin?: string;
  /** Nine-slice borders "top,right,bottom,left". */
  sizeGrid?: string;
  stateNum?: number;
  index?: number;
  clipX?: number;
  clipY?: number;
  sheet?: string;
  value?: number | string;
  spaceX?: number;
  spaceY?: number;
  space?: number;
  text?: string | number;
  font?: string;
  fontSize?: number;
  color?: string;
  bold?: boolean;
  underline?: boolean;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'middle' | 'bottom';
  stroke?: number;
  strokeColor?: string;
  wordWrap?: boolean;
  leading?: number;
  padding?: string;
  overflow?: 'hidden' | 'scroll';
  innerHTML?: string;
  label?: string;
  labelSize?: number;
  labelBold?: boolean;
  labelColors?: string;
  labelFont?: string;
  labelStroke?: number;
  labelStrokeColor?: string;
  labelPadding?: string;
  labelAlign?: 'left' | 'center' | 'right';
  repeatX?: number;
  repeatY?: number;
  labels?: string;
  selectedIndex?: number;
  itemSize?: number;
  itemColors?: string;
  visibleNum?: number;
  selectEnable?: boolean;
  vScrollBarSkin?: string;
  hScrollBarSkin?: string;
  elastic?: boolean;
  prompt?: string;
  promptColor?: string;
  restrict?: string;
  maxChars?: number;
  multiline?: boolean;
  type?: 'text' | 'password';
  points?: string;
  lineWidth?: number;
  lineColor?: string;
  fillColor?: string;
  radius?: number;
  source?: string;
  autoPlay?: boolean;
  url?: string;
}

export type Component = new () => Sprite;

/** One node of a layout tree: what it is, how it starts, and what lies in it, lowest first. */
export interface LayoutNode {
  readonly type: keyof Kinds;
  /** The control becomes a public field of the layout under this name. */
  readonly var?: string;
  /** A class built without arguments in the node's place, or the key it was registered under. */
  readonly runtime?: Component | string;
  /** "render" is a list's cell template, "hit" the area in which the parent takes taps. */
  readonly renderType?: 'render' | 'hit';
  readonly props?: LayoutProps;
  readonly child?: readonly LayoutNode[];
}

/** Motion of one control: frame and value, linear in between. */
export interface Timeline {
  readonly rate: number;
  readonly tracks: Record<string, Partial<Record<string, readonly (readonly [frame: number, value: number])[]>>>;
}

export interface TimelinePlayer {
  play(frame?: number, loop?: boolean): void;
  stop(): void;
}

export interface LayoutTree extends LayoutNode {
  readonly type: 'View';
  readonly timelines?: Readonly<Record<string, Timeline>>;
}

type Built<N extends LayoutNode> = N extends { readonly runtime: new () => infer C } ? C : Kinds[N['type']];

/** The named controls of a tree as a union of `[name, control]`; what lies in a cell template belongs to the cell. */
type Named<N> = N extends LayoutNode
  ?
      | (N extends { readonly var: infer V extends string } ? [V, Built<N>] : never)
      | (N extends { readonly child: infer C extends readonly LayoutNode[] } ? Below<C[number]> : never)
  : never;
type Below<N> = N extends { readonly renderType: 'render' } ? never : Named<N>;

export type Fields<T extends LayoutTree> = { [P in Named<T> as P[0]]: P[1] } & {
  [P in keyof T['timelines'] & string]: TimelinePlayer;
};

/**
 * A layout class from its tree. All named controls are typed fields that stand when the constructor returns;
 * a subclass never declares them again. `key` is the text under which other trees may name the class.
 */
export declare function layout<const T extends LayoutTree>(
  tree: T,
  key?: string,
): { new (): View & Fields<T>; readonly uiView: T };

/** Registers a class under a text that trees may name in `runtime`; the same class again changes nothing. */
export declare function registerComponent(key: string, component: Component): void;
