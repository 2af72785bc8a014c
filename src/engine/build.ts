import { Animation } from './animation';
import { Box, View } from './controls/boxes';
import { Button } from './controls/button';
import { Clip } from './controls/clip';
import { ComboBox } from './controls/combobox';
import { FontClip } from './controls/fontclip';
import { Image } from './controls/image';
import { TextInput } from './controls/input';
import { List } from './controls/list';
import { Panel } from './controls/panel';
import { ProgressBar } from './controls/progress';
import { Poly, Rect, Shape } from './controls/shapes';
import { Tab } from './controls/tab';
import { ViewStack } from './controls/viewstack';
import type { LayoutProps } from './layoutProps';
import { Particle2D } from './particles';
import { Sprite } from './sprite';
import { HtmlText } from './text/html';
import { Label } from './text/label';

/** The control types of layout trees. */
const kinds = {
  Animation,
  Box,
  Button,
  Clip,
  ComboBox,
  FontClip,
  HTMLDivElement: HtmlText,
  Image,
  Label,
  List,
  Panel,
  Particle2D,
  Poly,
  ProgressBar,
  Rect,
  Sprite,
  Tab,
  TextInput,
  View,
  ViewStack,
};

export type Kinds = { [K in keyof typeof kinds]: InstanceType<(typeof kinds)[K]> };

export type Component = new () => Sprite;

/** A node of a layout tree: its type, its initial properties and its children, lowest first. */
export interface LayoutNode {
  readonly type: keyof Kinds;
  /** The name of the layout's public field that holds the control. */
  readonly var?: string;
  /** A class to use instead of `type`. It is constructed without arguments. */
  readonly runtime?: Component;
  /** "render": the cell template of a list. "hit": the hit area of the parent. */
  readonly renderType?: 'render' | 'hit';
  readonly props?: LayoutProps;
  readonly child?: readonly LayoutNode[];
}

let isStrict = false;

/** In tests, errors in a tree throw. In the game they are logged, and the rest of the layout is built. */
export function strictLayouts(strict = true): void {
  isStrict = strict;
}

function reportFault(message: string): void {
  if (isStrict) throw new Error(message);
  console.error(message);
}

interface Setting {
  readonly key: string;
  readonly value: unknown;
  /** The property's setter, if it has one. Calling it directly is faster than a lookup per control. */
  readonly set: ((value: unknown) => void) | undefined;
}

/** The properties that each node sets, cached when it is first built. */
const settings = new WeakMap<LayoutNode, readonly Setting[]>();

function settingsOf(control: Sprite, node: LayoutNode): readonly Setting[] {
  let list = settings.get(node);
  if (!list) {
    list = Object.entries(node.props ?? {}).flatMap(([key, value]) => {
      if (key in control) return { key, value, set: setterOf(control, key) };
      reportFault(`${control.constructor.name} has no property "${key}"`);
      return [];
    });
    settings.set(node, list);
  }
  return list;
}

function setterOf(control: Sprite, key: string): Setting['set'] {
  for (let holder: object | null = control; holder; holder = Object.getPrototypeOf(holder)) {
    const property = Object.getOwnPropertyDescriptor(holder, key);
    if (property) return property.set;
  }
  return undefined;
}

/** Sets a control's properties and builds its children. Controls with `var` become fields of `owner`. */
export function applyNode(control: Sprite, node: LayoutNode, owner: Sprite): void {
  for (const { key, value, set } of settingsOf(control, node)) {
    if (set) set.call(control, value);
    else (control as unknown as Record<string, unknown>)[key] = value;
  }
  for (const child of node.child ?? []) {
    if (child.renderType === 'render') setTemplate(control, child);
    else if (child.renderType === 'hit') setHitShape(control, child);
    else control.addChild(build(child, owner));
  }
}

function build(node: LayoutNode, owner: Sprite): Sprite {
  const control = new (classOf(node))();
  applyNode(control, node, owner);
  if (node.var) {
    if (node.var in owner) reportFault(`the field "${node.var}" is there already`);
    else (owner as unknown as Record<string, Sprite>)[node.var] = control;
  }
  return control;
}

const classOf = ({ type, runtime = kinds[type] }: LayoutNode): Component => runtime;

/** Controls with `var` become fields of the cell. */
function setTemplate(control: Sprite, node: LayoutNode): void {
  if (!(control instanceof List)) reportFault('only a list has a cell template');
  else
    control.template = () => {
      const cell = new (classOf(node))();
      applyNode(cell, node, cell);
      return cell;
    };
}

function setHitShape(control: Sprite, node: LayoutNode): void {
  const shape = build(node, control);
  if (shape instanceof Shape) control.hitArea = { ...control.hitArea, hit: shape.outline };
  else reportFault('a hit area is a shape');
  shape.destroy();
}
