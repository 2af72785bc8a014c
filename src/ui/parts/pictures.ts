/*
 * Builds image nodes, with or without a field; `skin` in `props` overrides `picture`'s argument.
 */
import type { LayoutProps } from '../../engine';

export const image = <const V extends string>(name: V, props: LayoutProps) =>
  ({ type: 'Image', var: name, props }) as const;

export const picture = (skin: string, props: LayoutProps) => ({ type: 'Image', props: { skin, ...props } }) as const;
