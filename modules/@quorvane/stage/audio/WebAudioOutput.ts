import type { AudioClip } from '../assets';
import { reportError, reportRejection } from '../frame';
import type { AudioOutput, Voice } from './AudioOutput';

/** An effect that was not ready in time belongs to a moment that is gone. */
const LATEST_EFFECT = 0.5;

/** Plays through the browser. Nothing of it may be touched elsewhere. */
export class WebAudioOutput implements AudioOutput {
  private readonly context = new AudioContext();
  private readonly decoded = new WeakMap<AudioClip, Promise<AudioBuffer>>();

  play(clip: AudioClip, loop: boolean, volume: number, ended: () => void): Voice {
    const { context } = this;
    const asked = context.currentTime;
    const gain = context.createGain();
    gain.gain.value = volume;
    gain.connect(context.destination);
    let source: AudioBufferSourceNode | null = null;
    let isOver = false;
    const end = (): void => {
      if (isOver) return;
      isOver = true;
      gain.disconnect();
      ended();
    };
    this.decode(clip).then(
      (buffer) => {
        if (isOver) return;
        if (!loop && context.currentTime - asked > LATEST_EFFECT) {
          end();
          return;
        }
        source = context.createBufferSource();
        source.buffer = buffer;
        source.loop = loop;
        source.onended = end;
        source.connect(gain);
        const [from, to] = (loop && clip.loop) || [0, 0];
        source.loopStart = from;
        source.loopEnd = to;
        source.start(0, from);
      },
      (error: unknown) => {
        reportError(error);
        end();
      },
    );
    return {
      setVolume(value) {
        gain.gain.value = value;
      },
      stop() {
        source?.stop();
        end();
      },
    };
  }

  resume(): void {
    reportRejection(this.context.resume());
  }

  suspend(): void {
    reportRejection(this.context.suspend());
  }

  private decode(clip: AudioClip): Promise<AudioBuffer> {
    let buffer = this.decoded.get(clip);
    if (!buffer) {
      buffer = this.fetchAndDecode(clip);
      this.decoded.set(clip, buffer);
      // The next play may have more luck.
      buffer.catch(() => this.decoded.delete(clip));
    }
    return buffer;
  }

  private async fetchAndDecode(clip: AudioClip): Promise<AudioBuffer> {
    // Decoding takes the bytes away, and the clip may be asked for them again.
    const buffer = await this.context.decodeAudioData(clip.data?.slice(0) ?? (await fetchBytes(clip.url)));
    clip.duration = buffer.duration;
    return buffer;
  }
}

async function fetchBytes(url: string): Promise<ArrayBuffer> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The sound "${url}" could not be loaded: ${response.status}`);
  return response.arrayBuffer();
}
