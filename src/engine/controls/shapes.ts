import { Sprite } from '../sprite';

export declare class Shape extends Sprite {
  fillColor: string | undefined;
  lineColor: string | undefined;
  lineWidth: number;
}
export declare class Rect extends Shape {}
export declare class Circle extends Shape {
  radius: number;
}
/** `points`: "x,y,x,y,…" */
export declare class Poly extends Shape {
  points: string;
}
