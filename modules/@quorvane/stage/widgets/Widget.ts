import { Component, component, type Node } from '../nodes';
import { watched } from './fields';
import { keepAligned } from './layoutStep';

/**
 * Keeps its node at the sides or the middle of its parent. Two opposite sides stretch it. Offsets are in
 * units, or in fractions of the parent if their `InPercent` field is set; null leaves a side free. It aligns
 * the node when it is enabled, and when an offset or the parent's size has changed.
 */
@component('Widget')
export class Widget extends Component {
  @watched left: number | null = null;
  @watched right: number | null = null;
  @watched top: number | null = null;
  @watched bottom: number | null = null;
  @watched horizontalCenter: number | null = null;
  @watched verticalCenter: number | null = null;
  @watched leftInPercent = false;
  @watched rightInPercent = false;
  @watched topInPercent = false;
  @watched bottomInPercent = false;
  #changed = true;
  /** What it was last aligned to. */
  readonly #seen = { parent: null as Node | null, width: 0, height: 0 };
  #stop: (() => void) | null = null;

  override onEnable(): void {
    this.#changed = true;
    this.#stop = keepAligned(this);
  }
  override onDisable(): void {
    this.#stop?.();
  }

  fieldChanged(): void {
    this.#changed = true;
  }

  /** Whether the node has to be aligned again. */
  get isDue(): boolean {
    if (this.#changed) return true;
    const { parent } = this.node;
    const seen = this.#seen;
    if (!parent) return false;
    return parent !== seen.parent || parent.width !== seen.width || parent.height !== seen.height;
  }

  /** Aligns the node to its parent immediately, even if the parent isn't on the stage. */
  refresh(): void {
    this.#changed = false;
    const { parent } = this.node;
    if (!parent) return;
    this.alignHorizontally(parent);
    this.alignVertically(parent);
    const { width, height } = parent;
    Object.assign(this.#seen, { parent, width, height });
  }

  private alignHorizontally(parent: Node): void {
    const { node } = this;
    const scale = Math.abs(node.scaleX) || 1;
    const span = align({
      start: this.left,
      end: this.right,
      center: this.horizontalCenter,
      startUnit: this.leftInPercent ? parent.width : 1,
      endUnit: this.rightInPercent ? parent.width : 1,
      room: parent.width,
      length: node.width * scale,
    });
    if (!span) return;
    node.width = span.length / scale;
    const anchor = node.scaleX < 0 ? 1 - node.anchorX : node.anchorX;
    node.x = span.start + anchor * span.length - parent.anchorX * parent.width;
  }

  private alignVertically(parent: Node): void {
    const { node } = this;
    const scale = Math.abs(node.scaleY) || 1;
    const span = align({
      start: this.bottom,
      end: this.top,
      center: this.verticalCenter,
      startUnit: this.bottomInPercent ? parent.height : 1,
      endUnit: this.topInPercent ? parent.height : 1,
      room: parent.height,
      length: node.height * scale,
    });
    if (!span) return;
    node.height = span.length / scale;
    const anchor = node.scaleY < 0 ? 1 - node.anchorY : node.anchorY;
    node.y = span.start + anchor * span.length - parent.anchorY * parent.height;
  }
}

interface Alignment {
  start: number | null;
  end: number | null;
  center: number | null;
  /** What an offset of 1 stands for: one unit, or the parent's whole length. */
  startUnit: number;
  endUnit: number;
  /** The parent's length. */
  room: number;
  /** The node's current length within the parent. */
  length: number;
}

function align(a: Alignment): { start: number; length: number } | null {
  const start = a.start === null ? null : a.start * a.startUnit;
  const end = a.end === null ? null : a.end * a.endUnit;
  if (start !== null && end !== null) return { start, length: Math.max(0, a.room - start - end) };
  if (start !== null) return { start, length: a.length };
  if (end !== null) return { start: a.room - end - a.length, length: a.length };
  if (a.center === null) return null;
  return { start: (a.room - a.length) / 2 + a.center, length: a.length };
}
