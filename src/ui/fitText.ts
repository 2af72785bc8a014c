import type { Label } from '../engine';

const SMALLEST = 18;

/** Writes a text into its label's box, in smaller letters where the largest would not fit. */
export function fitText(label: Label, text: string, largest: number): void {
  label.text = text;
  label.fontSize = largest;
  while (label.fontSize > SMALLEST && (label.textWidth > label.width || label.textHeight > label.height))
    label.fontSize--;
}
