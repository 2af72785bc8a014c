/** One playing sound. */
export interface Channel {
  readonly url: string;
}

/** Music one at a time, effects side by side. `loops` is the number of plays, 0 without end; `done` comes after the last. */
export declare const sound: {
  playMusic(url: string, loops?: number, done?: () => unknown, start?: number): Channel;
  playEffect(url: string, loops?: number, done?: () => unknown, start?: number): Channel;
  removeChannel(channel: Channel | undefined): void;
  stopMusic(): void;
  stopEffects(): void;
  stopAllSounds(): void;
  setMusicVolume(volume: number): void;
  setEffectVolume(volume: number, url?: string): void;
};
