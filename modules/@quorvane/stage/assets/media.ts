import { Asset } from './Asset';

export class AudioClip extends Asset {
  constructor(
    readonly url = '',
    /** Seconds; 0 until somebody has decoded it. */
    public duration = 0,
    /** The encoded sound, so that its first play doesn't wait for the network. */
    readonly data: ArrayBuffer | null = null,
    /** Seconds between which it is played over and over; without them the whole of it. */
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
