import { Animation } from './animation';
import { Box, VBox, View } from './controls/boxes';
import { Button } from './controls/button';
import { Clip } from './controls/clip';
import { ComboBox } from './controls/combobox';
import { FontClip } from './controls/fontclip';
import { Image } from './controls/image';
import { TextInput } from './controls/input';
import { List } from './controls/list';
import { Panel } from './controls/panel';
import { ProgressBar } from './controls/progress';
import { HScrollBar, VScrollBar } from './controls/scrollbar';
import { Circle, Poly, Rect, Shape } from './controls/shapes';
import { Tab } from './controls/tab';
import { ViewStack } from './controls/viewstack';
import type { LayoutProps } from './layoutProps';
import { Particle2D } from './particles';
import { Sprite } from './sprite';
import { HtmlText } from './text/html';
import { Label } from './text/label';
import { Text } from './text/text';

/** The control kinds that a layout tree may name. */
const kinds = {
  Animation,
  Box,
  Button,
  Circle,
  Clip,
  ComboBox,
  FontClip,
  HScrollBar,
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
  Text,
  TextInput,
  VBox,
  VScrollBar,
  View,
  ViewStack,
};

export type Kinds = { [K in keyof typeof kinds]: InstanceType<(typeof kinds)[K]> };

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

const components = new Map<string, Component>();

/** Registers a class under a text that trees may name in `runtime`; the same class again changes nothing. */
export function registerComponent(key: string, component: Component): void {
  const known = components.get(key);
  if (known && known !== component) fault(`two components are registered as "${key}"`);
  components.set(key, component);
}

let isStrict = false;

/** Tests let faulty trees throw; in the game they are reported and the rest of the layout stands. */
export function strictLayouts(strict = true): void {
  isStrict = strict;
}

function fault(message: string): void {
  if (isStrict) throw new Error(message);
  console.error(message);
}

interface Setting {
  readonly key: string;
  readonly value: unknown;
  /** Most properties have a setter; calling it is faster than looking the property up again for each control. */
  readonly set: ((value: unknown) => void) | undefined;
}

/** What a node sets, worked out when it is built for the first time. */
const settings = new WeakMap<LayoutNode, readonly Setting[]>();

function settingsOf(control: Sprite, node: LayoutNode): readonly Setting[] {
  let list = settings.get(node);
  if (!list) {
    list = Object.entries(node.props ?? {}).flatMap(([key, value]) => {
      if (key in control) return { key, value, set: setterOf(control, key) };
      fault(`${control.constructor.name} has no property "${key}"`);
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

/** Gives a control what its node says, and builds what lies in it; named controls become fields of `owner`. */
export function furnish(control: Sprite, node: LayoutNode, owner: Sprite): void {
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
  furnish(control, node, owner);
  if (node.var) {
    if (node.var in owner) fault(`the field "${node.var}" is there already`);
    else (owner as unknown as Record<string, Sprite>)[node.var] = control;
  }
  return control;
}

function classOf({ type, runtime = type }: LayoutNode): Component {
  if (typeof runtime !== 'string') return runtime;
  const component = runtime === type ? kinds[type] : components.get(runtime);
  if (!component) fault(`no component is registered as "${runtime}"`);
  return component ?? View;
}

/** A cell has the fields that its template names. */
function setTemplate(control: Sprite, node: LayoutNode): void {
  if (!(control instanceof List)) fault('only a list has a cell template');
  else
    control.template = () => {
      const cell = new (classOf(node))();
      furnish(cell, node, cell);
      return cell;
    };
}

function setHitShape(control: Sprite, node: LayoutNode): void {
  const shape = build(node, control);
  if (shape instanceof Shape) control.hitArea = { ...control.hitArea, hit: shape.outline };
  else fault('a hit area is a shape');
  shape.destroy();
}
