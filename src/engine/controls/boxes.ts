import { Sprite } from '../sprite';

export class Box extends Sprite {}

/** The root of a layout. */
export class View extends Box {}
