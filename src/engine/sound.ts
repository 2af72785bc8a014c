import { guarded } from './errors';
import { loader } from './loader';
import { timers } from './time';

/** Seconds. */
const MAX_LEADING_SILENCE = 0.06;
/** Amplitude from 0 to 1. */
const SILENCE_LEVEL = 0.002;

/** A playing sound. */
export interface Channel {
  readonly url: string;
}

/** A sound from its request until it ends or is stopped. */
class Playing implements Channel {
  node: AudioBufferSourceNode | undefined;
  isOver = false;

  constructor(
    readonly url: string,
    readonly loops: number,
    private readonly done?: () => unknown,
  ) {}

  /** Called when the sound has finished playing. */
  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    effects.delete(this);
    if (this.done) guarded(this.done, undefined);
  }

  /** Stops it without calling `done`. */
  stop(): void {
    this.isOver = true;
    effects.delete(this);
    this.node?.stop();
  }
}

/** The audio output, created with the first sound. */
interface Device {
  readonly context: AudioContext;
  readonly music: GainNode;
  readonly effects: GainNode;
}

let device: Device | undefined;
/** The sample rate of the music files. Decoding at the device's own rate would double their memory. */
const MUSIC_RATE = 24_000;
let musicDecoder: BaseAudioContext | undefined;
let music: Playing | undefined;
const effects = new Set<Playing>();
const effectBuffers = new Map<string, Promise<AudioBuffer | undefined>>();
const fileVolumes = new Map<string, number>();
const fileGains = new Map<string, GainNode>();
let musicVolume = 1;
let effectVolume = 1;

/**
 * One music at a time, which loops, and any number of effects. `loops` is the number of plays, 0 for endless; `done` is
 * called after the last one.
 */
export const sound = {
  playMusic(url: string): void {
    music?.stop();
    music = new Playing(url, 0);
    void playMusicNow(music);
  },

  playEffect(url: string, loops = 1, done?: () => unknown): Channel {
    const effect = new Playing(url, loops, done);
    effects.add(effect);
    void playEffectNow(effect);
    return effect;
  },

  removeChannel(channel: Channel | undefined): void {
    if (channel instanceof Playing) channel.stop();
  },

  stopMusic(): void {
    music?.stop();
  },

  stopEffects(): void {
    for (const effect of [...effects]) effect.stop();
  },

  setMusicVolume(volume: number): void {
    musicVolume = volume;
    if (device) device.music.gain.value = volume;
  },

  /** Sets the volume of all effects or, additionally, that of one file. */
  setEffectVolume(volume: number, url?: string): void {
    if (url === undefined) {
      effectVolume = volume;
      if (device) device.effects.gain.value = volume;
      return;
    }
    fileVolumes.set(url, volume);
    const gain = fileGains.get(url);
    if (gain) gain.gain.value = volume;
  },
};

/** Undefined if the page doesn't support audio. */
function openDevice(): Device | undefined {
  if (device || !globalThis.AudioContext) return device;
  const context = new AudioContext();
  const volume = (value: number) => new GainNode(context, { gain: value });
  device = { context, music: volume(musicVolume), effects: volume(effectVolume) };
  device.music.connect(context.destination);
  device.effects.connect(context.destination);
  context.onstatechange = () => {
    if (context.state === 'running' && music && !music.node) void playMusicNow(music);
  };
  // Browsers allow audio only after the first tap, and phones suspend it during calls.
  const unlock = () => context.state !== 'running' && void context.resume();
  for (const type of ['pointerdown', 'pointerup', 'keydown']) addEventListener(type, unlock, true);
  return device;
}

/** While the browser still blocks audio, music waits for `onstatechange`. */
async function playMusicNow(playing: Playing): Promise<void> {
  const device = openDevice();
  if (!device) return endSilently(playing);
  if (device.context.state !== 'running') return;
  musicDecoder ??= new OfflineAudioContext(1, 1, MUSIC_RATE);
  const buffer = await decode(playing.url, musicDecoder);
  if (buffer) startNode(playing, buffer, device.context, device.music);
  else endSilently(playing);
}

/** Effects that can't play immediately are dropped. */
async function playEffectNow(playing: Playing): Promise<void> {
  const { url } = playing;
  const device = openDevice();
  if (!device) return endSilently(playing);
  const decoded = effectBuffers.get(url) ?? decode(url, device.context);
  effectBuffers.set(url, decoded);
  const buffer = await decoded;
  if (!buffer) effectBuffers.delete(url);
  if (device.context.state === 'running' && buffer) startNode(playing, buffer, device.context, gainOf(url, device));
  else endSilently(playing);
}

function gainOf(url: string, { context, effects }: Device): GainNode {
  let gain = fileGains.get(url);
  if (!gain) {
    gain = new GainNode(context, { gain: fileVolumes.get(url) ?? 1 });
    gain.connect(effects);
    fileGains.set(url, gain);
  }
  return gain;
}

function decode(url: string, reader: BaseAudioContext): Promise<AudioBuffer | undefined> {
  return new Promise<Uint8Array<ArrayBuffer> | undefined>((done) => loader.fetch({ url, kind: 'sound' }, done))
    .then((bytes) => bytes && reader.decodeAudioData(bytes.slice().buffer))
    .catch((error) => {
      console.warn(`${url} cannot be played: ${error}`);
      return undefined;
    });
}

function startNode(playing: Playing, buffer: AudioBuffer, context: AudioContext, out: AudioNode): void {
  if (playing.isOver || playing.node) return;
  const { loops } = playing;
  const node = new AudioBufferSourceNode(context, { buffer, loop: loops !== 1 });
  playing.node = node;
  node.connect(out);
  node.onended = () => playing.end();
  node.start(0, leadingSilence(buffer));
  if (loops > 1) node.stop(context.currentTime + loops * buffer.duration);
}

/** Seconds of silence at the start, as added by encoders. They would delay the click after a tap. */
function leadingSilence(buffer: AudioBuffer): number {
  const begin = buffer.getChannelData(0).subarray(0, buffer.sampleRate * MAX_LEADING_SILENCE);
  return (
    Math.max(
      0,
      begin.findIndex((value) => Math.abs(value) > SILENCE_LEVEL),
    ) / buffer.sampleRate
  );
}

/** Calls `done` on the next frame for a sound that can't be played. */
function endSilently(playing: Playing): void {
  timers.onceFrames(1, playing, playing.end);
}
