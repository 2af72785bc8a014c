/*
 * Checks what the player would hear after sequences of sound events. Spies replace the sound layer
 * and write its output to `heard`, so the assertions look at the resulting state and not at single
 * calls. Before each test, a new `SoundsManager` starts the village music at volume 0.4, and the
 * events of the test run on top of that.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { storage } from '../engine/platform/storage';
import { sound } from '../engine/sound';
import { MusicBGType, SoundEffectType } from './enums';
import { SoundsManager } from './SoundsManager';

/** The current output of the sound layer. */
const heard = { music: '', volume: 1, effects: 0 };
let jingleEnds = () => {};
let sounds: SoundsManager;

beforeEach(() => {
  vi.spyOn(sound, 'setMusicVolume').mockImplementation((volume) => {
    heard.volume = volume;
  });
  vi.spyOn(sound, 'playMusic').mockImplementation((url) => {
    // Keeps the file name only: "res/outside/sound/bg/MAIN.mp3" becomes "MAIN.mp3".
    heard.music = url.replace(/.*\//, '');
    return { url };
  });
  vi.spyOn(sound, 'stopMusic').mockImplementation(() => {
    heard.music = '';
  });
  vi.spyOn(sound, 'playEffect').mockImplementation((url, _, done) => {
    heard.effects++;
    // Holds the callback back, so a test decides when the jingle ends, or that it never does.
    jingleEnds = () => done?.();
    return { url };
  });
  vi.spyOn(sound, 'stopEffects').mockImplementation(() => {
    heard.effects = 0;
  });
  // Stored settings would otherwise carry over from one test to the next `login`.
  for (const key of ['music', 'voice', 'musicIsClose', 'voiceIsClose']) storage.remove(key);
  sounds = new SoundsManager();
  sounds.playerMusicByEnum(MusicBGType.PLAYER_VILLAGE);
  sounds.setMusicVolume(0.4);
});

/** Plays the jingle of a fight result. */
const cheer = () => {
  sounds.duckMusic(0.1);
  sounds.playerSoundByEnum(SoundEffectType.SUCCESS, 1, () => sounds.duckMusic(1));
};

const login = () => {
  sounds.playerMusicByEnum(MusicBGType.LOGIN_BG);
  sounds.applyStored();
};

// Volumes are the player's volume times the duck share: 0.4 * 0.1 = 0.04. In the background and
// disabled-effects rows the jingle never reports its end, so the manager itself must restore 0.4.
// The stored 41.8 is one of five steps of 209, hence 0.2.
test.each<[string, () => void, music: string, volume: number]>([
  ['other music starts', () => sounds.playerMusicByEnum(MusicBGType.WORLD_MAP), 'ui-map.mp3', 0.4],
  ['the window loses the focus', () => sounds.pause(), '', 0.4],
  ['other music is requested without the focus', () => [sounds.pause(), sounds.playLoopMapBgMusic('PVE')], '', 0.4],
  [
    'the window gets the focus again',
    () => [sounds.pause(), sounds.playLoopMapBgMusic('PVE'), sounds.playCurMusic()],
    'PVE.mp3',
    0.4,
  ],
  ['a jingle plays', cheer, 'MAIN.mp3', 0.04],
  ['the jingle has ended', () => [cheer(), jingleEnds()], 'MAIN.mp3', 0.4],
  [
    'the app is in the background during a jingle',
    () => [cheer(), sounds.stopAll(), sounds.playCurMusic()],
    'MAIN.mp3',
    0.4,
  ],
  ['effects are disabled during a jingle', () => [cheer(), sounds.stopAllSound()], 'MAIN.mp3', 0.4],
  ['a login applies a stored volume', () => [storage.set('music', '41.8'), login()], 'ui_dl.mp3', 0.2],
  ['a login applies the lowest volume', () => [storage.set('music', '0.00001'), login()], 'ui_dl.mp3', 0],
])('the output is right when %s', (_, happens, music, volume) => {
  happens();
  expect(heard.music).toBe(music);
  expect(heard.volume).toBeCloseTo(volume);
});

test('disabled music stays off until the player enables it, and then the current music plays', () => {
  storage.set('musicIsClose', '关');
  storage.set('voiceIsClose', '关');
  // Also resets `heard.effects`, which `beforeEach` leaves as it was.
  login();
  sounds.pause();
  sounds.playCurMusic();
  // Is only remembered while music is disabled; enabling it below plays this track.
  sounds.playerMusicByEnum(MusicBGType.UI_BG);
  sounds.playEffect('fit');
  expect(heard).toMatchObject({ music: '', effects: 0 });
  sounds.playerMusicSound('music');
  sounds.playerMusicSound('voice');
  sounds.playEffect('fit');
  expect(heard).toMatchObject({ music: 'ui-bjyy.mp3', effects: 1 });
});
