/** A picture that can be shown; its size is right as soon as it is loaded. */
export declare class Texture {
  readonly width: number;
  readonly height: number;
  readonly url: string;
  /** Frees the copy in graphics memory; whatever still shows the picture brings it back by itself. */
  unload(): void;
}
