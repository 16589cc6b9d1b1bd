import type { Asset } from '../assets';
import type { Keys } from '../motion/keys';

/** How a field of a node, or of a component on it, changes over a clip. */
export interface ClipLine {
  /** Path from the node that plays the clip, with slashes; by default that node itself. */
  node?: string;
  /** Registered name of the component; by default the field is the node's own. */
  component?: string;
  /** Such as `opacity`, `scale`, `spriteFrame`. */
  field: string;
  /**
   * Numbers and records of numbers, such as colours, are interpolated; everything else changes at its key.
   */
  keys: Keys<unknown>;
}

interface ClipShape {
  /** Seconds of one pass at speed 1. */
  length: number;
  /** Plays until it is stopped. */
  loop?: boolean;
  /** 2 plays the clip twice as fast. */
  speed?: number;
  lines?: readonly ClipLine[];
}

/** An animation that any node with matching children can play. */
export class Clip implements Asset {
  uuid = '';
  readonly length: number;
  readonly loop: boolean;
  readonly speed: number;
  readonly lines: readonly ClipLine[];

  constructor(
    public name: string,
    { length, loop = false, speed = 1, lines = [] }: ClipShape,
  ) {
    this.length = length;
    this.loop = loop;
    this.speed = speed;
    this.lines = lines;
  }
}
