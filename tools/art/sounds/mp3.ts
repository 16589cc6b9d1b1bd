import { createMp3Encoder } from 'wasm-media-encoders';

/** One channel, samples from -1 to 1. */
export interface Sound {
  samples: Float64Array;
  rate: number;
  /** Bit rate for long sounds. Without it the file is as large as the sound needs. */
  kilobitsPerSecond?: 40;
}

/** Seconds. Decoders add up to 50 ms of silence at both ends, which a loop must not reach. */
export const loopMargin = 0.2;

/** Continues a loop for a moment before its start and after its end. */
function withMargins({ samples, rate }: Sound): Float32Array {
  const margin = Math.round(loopMargin * rate);
  const { length } = samples;
  return Float32Array.from(
    { length: length + 2 * margin },
    (_, i) => samples[(i - margin + length) % length]!,
  );
}

export async function mp3(sound: Sound, loops: boolean): Promise<Uint8Array> {
  const encoder = await createMp3Encoder();
  const { rate, kilobitsPerSecond } = sound;
  const size = kilobitsPerSecond ? { bitrate: kilobitsPerSecond } : { vbrQuality: 5 };
  encoder.configure({ sampleRate: rate, channels: 1, ...size });
  const samples = loops ? withMargins(sound) : Float32Array.from(sound.samples);
  // Copied, as the encoder reuses the memory in its next call.
  const start = encoder.encode([samples]).slice();
  return Buffer.concat([start, encoder.finalize()]);
}
