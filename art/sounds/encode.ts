import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { RATE, type Wave } from './wave.ts';

const joined = (parts: readonly Uint8Array[]) => new Uint8Array(Buffer.concat(parts));

/** Effects: small files that start at once. */
export async function ogg(sound: Wave): Promise<Uint8Array> {
  const encoder = await createOggEncoder();
  encoder.configure({ sampleRate: RATE, channels: 1, vbrQuality: 0, oggSerialNo: 1 });
  return joined([encoder.encode([sound]).slice(), encoder.finalize().slice()]);
}

/** Music. */
export async function mp3(sound: Wave): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: 32, outputSampleRate: 24000 });
  return joined([encoder.encode([sound]).slice(), encoder.finalize().slice()]);
}
