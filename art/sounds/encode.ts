/*
 * Turns mono samples into MP3 bytes. Both exports share one helper, which makes a new encoder for
 * each sound, so no state passes from one sound to the next.
 */
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Wave } from './wave.ts';

const joined = (parts: readonly Uint8Array[]) => new Uint8Array(Buffer.concat(parts));

/** All sounds are MP3, whatever their extension: iPhones didn't play Ogg before 2025. */
async function mp3(sound: Wave, quality: object): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, ...quality });
  // The encoder may reuse its output buffer, so the result of `encode` is copied before `finalize`
  // flushes the remaining frames.
  return joined([encoder.encode([sound]).slice(), encoder.finalize().slice()]);
}

export const encodeEffect = (sound: Wave) => mp3(sound, { bitrate: 48 });
export const encodeMusic = (sound: Wave) => mp3(sound, { bitrate: 32, outputSampleRate: 24000 });
