import { host } from '../engine/clock';
import { storage } from '../engine/platform/storage';
import { type Channel, sound } from '../engine/sound';
import { GameConfig } from './GameConfig';

const folder = 'res/outside/sound/';

const SILENCE = '0';

const musics = ['MAIN', 'ui-map', 'ui-bjyy', 'ui_dl', 'PVE', 'PVP', 'opening_cinematic'];
const effects = ['common_click_1', 'close_click', 'ui_dl', 'ui_gold', 'ui_dl', 'battle_victory', 'battle_fail'];

/** The settings screen's sliders are 209 px long and move in fifths. */
const SLIDER_WIDTH = 209;

/** The volume of a stored slider position; the lowest is stored as 0.00001, none means full. */
export function volumeOf(position: string | undefined): number {
  const value = position === undefined ? SLIDER_WIDTH : Number(position);
  if (!Number.isFinite(value)) return 1;
  return Math.min(5, Math.max(0, Math.round((value / SLIDER_WIDTH) * 5))) / 5;
}

/** Music and effects: what plays now, how loud, and the player's two switches. */
export class SoundsManager {
  static readonly ins = new SoundsManager();

  /** The music last asked for, whether or not it was played. */
  currentPlay: string | undefined;
  curLoopBgMusic: string | undefined;
  /** The player's switches. */
  musicLock = false;
  voiceLock = false;

  private readonly soundChannelDic = new Map<string, Channel>();
  /** The window or the app is away; this leaves the player's switches alone. */
  private isAway = false;
  private musicVolume = 1;

  /** The music of a map in the idle fight; maps whose music is "0" are silent. */
  playLoopMapBgMusic(name: string): void {
    this.curLoopBgMusic = name;
    if (name === SILENCE) this.endMusic();
    else this.playMusic(`${folder}bg/${name}${GameConfig.MUSIC_NAME_TYPE}`);
  }

  playerMusicByEnum(index: number): void {
    const name = musics[index];
    if (name) this.playMusic(`${folder}bg/${name}${GameConfig.MUSIC_NAME_TYPE}`);
  }

  /** Plays without end, in the place of the music before it. */
  playMusic(url: string): void {
    this.currentPlay = url;
    if (this.musicLock || this.isAway) return;
    this.duckMusic(1);
    sound.playMusic(url);
  }

  private endMusic(): void {
    this.currentPlay = undefined;
    sound.stopMusic();
  }

  /** The game is back: its music goes on unless the player switched it off. */
  playCurMusic(): void {
    this.isAway = false;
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

  /** Plays an effect; one that is switched off counts as ended, so that nobody waits for it. */
  playSound(url: string, loops = 1, complete?: () => unknown): void {
    if (this.voiceLock) {
      if (complete) host.setTimeout(complete, 0);
      return;
    }
    sound.removeChannel(this.soundChannelDic.get(url));
    this.soundChannelDic.set(url, sound.playEffect(url, loops, complete));
  }

  /** The player's music volume, kept for every later music. */
  setMusicVolume(volume: number): void {
    this.musicVolume = volume;
    this.duckMusic(1);
  }

  setSoundVolume(volume: number): void {
    sound.setEffectVolume(volume);
  }

  /** Holds the music that plays now down to a share of the player's volume; 1 ends it. */
  duckMusic(share: number): void {
    sound.setMusicVolume(this.musicVolume * share);
  }

  /** The window lost its focus. */
  pause(): void {
    this.isAway = true;
    sound.stopMusic();
  }

  /** The app went to the background. */
  stopAll(): void {
    this.pause();
    sound.stopEffects();
  }

  /** The player switches effects off. */
  stopAllSound(): void {
    this.voiceLock = true;
    sound.stopEffects();
    this.duckMusic(1);
  }

  /** The player switches music off. */
  stopMusic(): void {
    this.musicLock = true;
    sound.stopMusic();
  }

  /** The player switches music or effects on again. */
  playerMusicSound(kind: 'music' | 'voice'): void {
    if (kind === 'voice') {
      this.voiceLock = false;
      return;
    }
    this.musicLock = false;
    if (this.currentPlay) this.playMusic(this.currentPlay);
  }

  /** Takes over what the player set in the settings screen. */
  applyStored(): void {
    this.setMusicVolume(volumeOf(storage.get('music')));
    this.setSoundVolume(volumeOf(storage.get('voice')));
    if (storage.get('voiceIsClose') === '关') this.stopAllSound();
    if (storage.get('musicIsClose') === '关') this.stopMusic();
  }
}
