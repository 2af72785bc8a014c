import { host } from '../engine/clock';
import { storage } from '../engine/platform/storage';
import { type Channel, sound } from '../engine/sound';
import { GameConfig } from './GameConfig';

const folder = 'res/outside/sound/';

const musics = ['MAIN', 'ui-map', 'ui-bjyy', 'ui_dl', 'PVE', 'PVP', 'opening_cinematic'];
const effects = ['common_click_1', 'close_click', 'ui_dl', 'ui_gold', 'ui_dl', 'battle_victory', 'battle_fail'];

/** The sliders of the settings screen are 209 px long and have five steps. */
const SLIDER_WIDTH = 209;

/**
 * Converts a stored slider position to a volume. The lowest position is stored as 0.00001. Without a position the
 * volume is full.
 */
export function volumeOf(position: string | undefined): number {
  const value = position === undefined ? SLIDER_WIDTH : Number(position);
  if (!Number.isFinite(value)) return 1;
  return Math.min(5, Math.max(0, Math.round((value / SLIDER_WIDTH) * 5))) / 5;
}

/** Music and sound effects, with volumes and the player's settings. */
export class SoundsManager {
  static readonly ins = new SoundsManager();

  /** The last requested music, even if it wasn't played. */
  currentPlay: string | undefined;
  curLoopBgMusic: string | undefined;
  /** Whether the player has disabled music or effects. */
  musicLock = false;
  voiceLock = false;

  private readonly soundChannelDic = new Map<string, Channel>();
  /** Whether the window or app is in the background. Doesn't affect the player's settings. */
  private isInBackground = false;
  private musicVolume = 1;

  /** Plays a map's music in the idle fight. */
  playLoopMapBgMusic(name: string): void {
    this.curLoopBgMusic = name;
    this.playMusic(`${folder}bg/${name}${GameConfig.MUSIC_NAME_TYPE}`);
  }

  playerMusicByEnum(index: number): void {
    const name = musics[index];
    if (name) this.playMusic(`${folder}bg/${name}${GameConfig.MUSIC_NAME_TYPE}`);
  }

  /** Plays endlessly and replaces the current music. */
  playMusic(url: string): void {
    this.currentPlay = url;
    if (this.musicLock || this.isInBackground) return;
    this.duckMusic(1);
    sound.playMusic(url);
  }

  /** Resumes the music when the game returns to the foreground, unless the player has disabled it. */
  playCurMusic(): void {
    this.isInBackground = false;
    if (this.currentPlay) this.playMusic(this.currentPlay);
  }

  /** Plays "res/outside/sound/effect/NAME" once. */
  playEffect(name: string): void {
    this.playSound(`${folder}effect/${name}${GameConfig.SOUND_NAME_TYPE}`);
  }

  playerSoundByEnum(index: number, loops = 1, complete?: () => unknown): void {
    const name = effects[index];
    if (name) this.playSound(`${folder}effect/${name}${GameConfig.SOUND_NAME_TYPE}`, loops, complete);
  }

  /** If effects are disabled, `complete` is still called. */
  playSound(url: string, loops = 1, complete?: () => unknown): void {
    if (this.voiceLock) {
      if (complete) host.setTimeout(complete, 0);
      return;
    }
    sound.removeChannel(this.soundChannelDic.get(url));
    this.soundChannelDic.set(url, sound.playEffect(url, loops, complete));
  }

  /** Sets the player's music volume. */
  setMusicVolume(volume: number): void {
    this.musicVolume = volume;
    this.duckMusic(1);
  }

  setSoundVolume(volume: number): void {
    sound.setEffectVolume(volume);
  }

  /** Temporarily reduces the music to a share of the player's volume. 1 restores it. */
  duckMusic(share: number): void {
    sound.setMusicVolume(this.musicVolume * share);
  }

  /** Called when the window loses the focus. */
  pause(): void {
    this.isInBackground = true;
    sound.stopMusic();
  }

  /** Called when the app moves to the background. */
  stopAll(): void {
    this.pause();
    sound.stopEffects();
  }

  /** Disables effects. */
  stopAllSound(): void {
    this.voiceLock = true;
    sound.stopEffects();
    this.duckMusic(1);
  }

  /** Disables music. */
  stopMusic(): void {
    this.musicLock = true;
    sound.stopMusic();
  }

  /** Enables music or effects again. */
  playerMusicSound(kind: 'music' | 'voice'): void {
    if (kind === 'voice') {
      this.voiceLock = false;
      return;
    }
    this.musicLock = false;
    if (this.currentPlay) this.playMusic(this.currentPlay);
  }

  /** Applies the stored settings. */
  applyStored(): void {
    this.setMusicVolume(volumeOf(storage.get('music')));
    this.setSoundVolume(volumeOf(storage.get('voice')));
    if (storage.get('voiceIsClose') === '关') this.stopAllSound();
    if (storage.get('musicIsClose') === '关') this.stopMusic();
  }
}
