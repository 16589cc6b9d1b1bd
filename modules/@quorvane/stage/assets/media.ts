import { Asset } from './Asset';

export class AudioClip extends Asset {
  constructor(
    readonly url = '',
    /** Seconds; 0 until the sound has been decoded. */
    public duration = 0,
    /** The encoded sound, so that its first play doesn't wait for the network. */
    readonly data: ArrayBuffer | null = null,
    /** The start and end, in seconds, of the part that repeats; by default the whole sound. */
    readonly loop: readonly [start: number, end: number] | null = null,
  ) {
    super();
  }
}

export class JsonAsset<T = unknown> extends Asset {
  constructor(readonly json: T) {
    super();
  }
}
