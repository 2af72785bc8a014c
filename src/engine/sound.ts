import { guarded } from './errors';
import { loader } from './loader';
import { timers } from './time';

const LONGEST_SILENCE = 0.06;
const QUIET = 0.002;

/** One playing sound. */
export interface Channel {
  readonly url: string;
}

/** A sound from its start, while it loads too, to its end or its stop. */
class Playing implements Channel {
  node: AudioBufferSourceNode | undefined;
  isOver = false;

  constructor(
    readonly url: string,
    readonly loops: number,
    /** Seconds into the file. */
    readonly start: number,
    private readonly done: (() => unknown) | undefined,
  ) {}

  /** The sound has run its time. */
  end(): void {
    if (this.isOver) return;
    this.isOver = true;
    effects.delete(this);
    if (this.done) guarded(this.done, undefined);
  }

  /** Ends it without telling anybody. */
  stop(): void {
    this.isOver = true;
    effects.delete(this);
    this.node?.stop();
  }
}

/** The page's sound device, opened with the first sound. */
interface Device {
  readonly context: AudioContext;
  readonly music: GainNode;
  readonly effects: GainNode;
}

let device: Device | undefined;
/** Musics are long and stored at this rate: decoded for the device's own they would take twice the memory. */
const MUSIC_RATE = 24_000;
let musicReader: BaseAudioContext | undefined;
let music: Playing | undefined;
const effects = new Set<Playing>();
const effectBuffers = new Map<string, Promise<AudioBuffer | undefined>>();
const fileVolumes = new Map<string, number>();
const fileGains = new Map<string, GainNode>();
let musicVolume = 1;
let effectVolume = 1;

/** Music one at a time, effects side by side. `loops` is the number of plays, 0 without end; `done` comes after the last. */
export const sound = {
  playMusic(url: string, loops = 0, done?: () => unknown, start = 0): Channel {
    music?.stop();
    music = new Playing(url, loops, start, done);
    void playMusicNow(music);
    return music;
  },

  playEffect(url: string, loops = 1, done?: () => unknown, start = 0): Channel {
    const effect = new Playing(url, loops, start, done);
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

  stopAllSounds(): void {
    sound.stopMusic();
    sound.stopEffects();
  },

  setMusicVolume(volume: number): void {
    musicVolume = volume;
    if (device) device.music.gain.value = volume;
  },

  /** For all effects, or for one file beside that. */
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

/** None where the page has no sound at all. */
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
  // Browsers allow sound from the first tap on, and phones take it away again while a call comes in.
  const unlock = () => context.state !== 'running' && void context.resume();
  for (const type of ['pointerdown', 'pointerup', 'keydown']) addEventListener(type, unlock, true);
  return device;
}

/** Music that the browser still forbids waits: it starts when the device does. */
async function playMusicNow(playing: Playing): Promise<void> {
  const device = openDevice();
  if (device && device.context.state !== 'running') return;
  musicReader ??= new OfflineAudioContext(1, 1, MUSIC_RATE);
  const buffer = await decode(playing.url, musicReader);
  if (device && buffer) run(playing, buffer, device.context, device.music);
  else silence(playing);
}

/** An effect that cannot be heard at its moment is dropped. */
async function playEffectNow(playing: Playing): Promise<void> {
  const { url } = playing;
  const device = openDevice();
  const decoded = effectBuffers.get(url) ?? decode(url);
  effectBuffers.set(url, decoded);
  const buffer = await decoded;
  if (!buffer) effectBuffers.delete(url);
  if (device?.context.state === 'running' && buffer) run(playing, buffer, device.context, gainOf(url, device));
  else silence(playing);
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

function decode(url: string, reader: BaseAudioContext | undefined = device?.context): Promise<AudioBuffer | undefined> {
  return new Promise<Uint8Array<ArrayBuffer> | undefined>((done) => loader.fetch({ url, kind: 'sound' }, done))
    .then((bytes) => bytes && reader?.decodeAudioData(bytes.slice().buffer))
    .catch((error) => {
      console.warn(`${url} cannot be played: ${error}`);
      return undefined;
    });
}

function run(playing: Playing, buffer: AudioBuffer, context: AudioContext, out: AudioNode): void {
  if (playing.isOver || playing.node) return;
  const { loops, start } = playing;
  const node = new AudioBufferSourceNode(context, { buffer, loop: loops !== 1 });
  playing.node = node;
  node.connect(out);
  node.onended = () => playing.end();
  node.start(0, start + silenceBefore(buffer));
  if (loops > 1) node.stop(context.currentTime + loops * buffer.duration - start);
}

/** Seconds until something sounds: what coders put before it would come between a tap and its click. */
function silenceBefore(buffer: AudioBuffer): number {
  const begin = buffer.getChannelData(0).subarray(0, buffer.sampleRate * LONGEST_SILENCE);
  return (
    Math.max(
      0,
      begin.findIndex((value) => Math.abs(value) > QUIET),
    ) / buffer.sampleRate
  );
}

/** What cannot be heard ends on the next frame, so that nobody waits for it. */
function silence(playing: Playing): void {
  timers.onceFrames(1, playing, playing.end);
}
