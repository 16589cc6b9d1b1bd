import { reportError } from '../frame';
import { EPSILON } from '../motion/Action';
import { Timeline } from '../motion/keys';
import type { Node } from '../nodes';
import type { Clip, ClipLine } from './Clip';

type Apply = (time: number) => void;

/** The state of one clip on one `ClipPlayer`. */
export class ClipState {
  /** Seconds into the clip. */
  time = 0;
  speed: number;
  isPlaying = false;
  /** Called when the clip stops, whether it has ended or was stopped. */
  onStop: (() => void) | null = null;
  private lines: readonly Apply[] = [];

  constructor(
    readonly name: string,
    readonly clip: Clip,
    private readonly node: Node,
  ) {
    this.speed = clip.speed;
  }

  /** Internal: plays from the beginning. */
  start(): void {
    this.isPlaying = true;
    this.time = 0;
    // Nodes and components are looked up on each start, as they may have been replaced since the last one.
    this.lines = this.clip.lines.flatMap((line) => prepare(line, this.node) ?? []);
    this.apply();
  }

  stop(): void {
    if (!this.isPlaying) return;
    this.isPlaying = false;
    try {
      this.onStop?.();
    } catch (error) {
      reportError(error);
    }
  }

  /** Returns to the clip's beginning. If it is playing, it goes on from there. */
  rewind(): void {
    this.time = 0;
    this.apply();
  }

  /** Internal: advances the clip. */
  advance(dt: number): void {
    const { length, loop } = this.clip;
    this.time += dt * this.speed;
    const isOver = this.time >= length - EPSILON;
    if (isOver) this.time = loop && length > EPSILON ? this.time % length : length;
    this.apply();
    if (isOver && !loop) this.stop();
  }

  private apply(): void {
    for (const line of this.lines) line(this.time);
  }
}

/** Returns null if the node or component is missing, as a clip can fit several prefabs. */
function prepare(line: ClipLine, node: Node): Apply | null {
  const owner = line.node ? node.find(line.node) : node;
  const target = owner && line.component ? owner.getComponent(line.component) : owner;
  if (!target) return null;
  const values = new Timeline(line.keys, mix);
  return (time) => Reflect.set(target, line.field, values.valueAt(time));
}

function mix(from: unknown, to: unknown, share: number): unknown {
  if (typeof from === 'number' && typeof to === 'number') return from + (to - from) * share;
  if (isNumbers(from) && isNumbers(to)) {
    return Object.fromEntries(Object.keys(from).map((key) => [key, mix(from[key], to[key], share)]));
  }
  return share < 1 ? from : to;
}

function isNumbers(value: unknown): value is Record<string, number> {
  if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype)
    return false;
  return Object.values(value).every((part) => typeof part === 'number');
}
