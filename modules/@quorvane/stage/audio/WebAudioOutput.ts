import type { AudioClip } from '../assets';
import { reportError, reportRejection } from '../frame';
import { type AudioOutput, type HowToPlay, MAX_EFFECT_DELAY, type Voice } from './AudioOutput';

/**
 * Decoders add up to 50 ms in front: silence, then a trace of the first beat. A sound begins where it reaches
 * this share of its peak.
 */
const AUDIBLE_SHARE = 0.1;
/** Seconds. Longer clips take megabytes, so they are decoded again for each play. */
const MAX_CACHED_SECONDS = 10;
/**
 * The sample rate of all recordings. At the device's own rate, mostly twice as high, each would take twice
 * the memory.
 */
const SAMPLE_RATE = 24_000;
/**
 * Milliseconds. After a phone call, a locked screen or a lost loudspeaker, the context's clock may stand still
 * for good, even if the context says that it is running. Loudspeakers mostly need less time to start.
 */
const MAX_STANDSTILL = 3000;

interface Decoded {
  buffer: AudioBuffer;
  /** Where the silence at the start ends, in seconds. */
  begins: number;
}

export class WebAudioOutput implements AudioOutput {
  private context = newContext();
  /** What the context's clock showed at the last touch, and since when. Forgotten when the context is paused. */
  private clock = { shows: -1, since: 0 };
  /** Grows as long as new contexts are of no use: some loudspeakers start slowly, and some computers have none. */
  private patience = MAX_STANDSTILL;
  private readonly decoded = new WeakMap<AudioClip, Decoded | Promise<Decoded>>();

  play(clip: AudioClip, options: HowToPlay, ended: () => void): Voice {
    const { context } = this;
    const requestedAt = context.currentTime;
    const gain = context.createGain();
    gain.gain.value = options.volume;
    gain.connect(context.destination);
    let sound: Playing | null = null;
    let isOver = false;
    const end = (): void => {
      if (isOver) return;
      isOver = true;
      gain.disconnect();
      ended();
    };
    const start = (decoded: Decoded): void => {
      if (isOver) return;
      if (!options.loop && context.currentTime - requestedAt > MAX_EFFECT_DELAY) end();
      else sound = new Playing(gain, clip, decoded, options, end);
    };
    const stop = (): void => {
      sound?.stop();
      end();
    };
    // A phone call stops the clock. Effects requested meanwhile would all be heard together after it.
    if (!options.loop) setTimeout(() => context.currentTime > requestedAt || stop(), MAX_EFFECT_DELAY * 1000);
    const decoded = this.decode(clip);
    if (decoded instanceof Promise)
      decoded.then(start, (error: unknown) => {
        reportError(error);
        end();
      });
    // Starts synchronously, as the caller may keep the page busy for a while.
    else start(decoded);
    return {
      get position() {
        return sound?.position ?? options.from ?? 0;
      },
      setVolume(value) {
        gain.gain.value = value;
      },
      stop,
    };
  }

  prepare(clip: AudioClip): void {
    // A clip without data would be downloaded, and clips that loop are too long to be kept decoded. If
    // decoding fails now, it is tried again, and its error reported, when the clip is played.
    if (clip.data && !clip.loop) Promise.resolve(this.decode(clip)).catch(() => {});
  }

  revive(): boolean {
    const { currentTime } = this.context;
    const now = performance.now();
    if (currentTime !== this.clock.shows) this.clock = { shows: currentTime, since: now };
    if (now - this.clock.since < this.patience) return false;
    this.patience = currentTime > 0 ? MAX_STANDSTILL : Math.min(2 * this.patience, 10 * MAX_STANDSTILL);
    this.context.close().catch(() => {});
    this.context = newContext();
    this.clock.shows = -1;
    return true;
  }

  resume(): void {
    // Refused during a phone call. The next touch tries again.
    this.context.resume().catch(() => {});
  }

  suspend(): void {
    this.clock.shows = -1;
    reportRejection(this.context.suspend());
  }

  private decode(clip: AudioClip): Decoded | Promise<Decoded> {
    const cached = this.decoded.get(clip);
    if (cached) return cached;
    const decoding = this.fetchAndDecode(clip);
    this.decoded.set(clip, decoding);
    decoding.then(
      (decoded) => {
        if (decoded.buffer.duration < MAX_CACHED_SECONDS) this.decoded.set(clip, decoded);
        else this.decoded.delete(clip);
      },
      // The next play tries again.
      () => this.decoded.delete(clip),
    );
    return decoding;
  }

  private async fetchAndDecode(clip: AudioClip): Promise<Decoded> {
    // Decoding takes the buffer away from the clip, which may have to be decoded again.
    const buffer = await this.context.decodeAudioData(clip.data?.slice(0) ?? (await fetchBytes(clip.url)));
    clip.duration = buffer.duration;
    // Clips that loop are long and have no silence at the start.
    return { buffer, begins: clip.loop ? 0 : firstSound(buffer) };
  }
}

const newContext = () => new AudioContext({ sampleRate: SAMPLE_RATE });

/** Returns when the first audible sound begins, in seconds. */
function firstSound(buffer: AudioBuffer): number {
  const samples = buffer.getChannelData(0);
  let loudest = 0;
  // A loop, as a callback for each of a million samples would delay the start of the game.
  for (let at = 0; at < samples.length; at++) loudest = Math.max(loudest, Math.abs(samples[at]!));
  const first = samples.findIndex((value) => Math.abs(value) >= AUDIBLE_SHARE * loudest);
  return Math.max(0, first) / buffer.sampleRate;
}

class Playing {
  private readonly source: AudioBufferSourceNode;
  private readonly startedAt: number;
  private readonly from: number;

  constructor(
    gain: GainNode,
    { loop: part }: AudioClip,
    { buffer, begins }: Decoded,
    { loop, from, speed = 1 }: HowToPlay,
    ended: () => void,
  ) {
    const source = gain.context.createBufferSource();
    const [loopStart, loopEnd] = (loop && part) || [0, buffer.duration];
    Object.assign(source, { buffer, loop, loopStart, loopEnd, onended: ended });
    source.playbackRate.value = speed;
    source.connect(gain);
    this.source = source;
    this.startedAt = gain.context.currentTime;
    this.from = from ?? (loop ? loopStart : begins);
    source.start(0, this.from);
  }

  get position(): number {
    const { loop, loopStart, loopEnd, context } = this.source;
    const reached = this.from + context.currentTime - this.startedAt;
    return loop ? loopStart + ((reached - loopStart) % (loopEnd - loopStart)) : reached;
  }

  stop(): void {
    this.source.stop();
  }
}

async function fetchBytes(url: string): Promise<ArrayBuffer> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The sound "${url}" could not be loaded: ${response.status}`);
  return response.arrayBuffer();
}
