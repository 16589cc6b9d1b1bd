import type { Batcher, Matrix } from 'pixi.js';
import { type Part, VERTEX_SIZE } from './batch/Part';
import type { DirtyRegion } from './DirtyRegion';

/** A run of corners in a batch. `start` and `end` are indices in its attribute buffer. */
interface Row {
  readonly batcher: Batcher;
  readonly start: number;
  end: number;
}

/**
 * A convoy: all pictures of a branch, for as long as it only moves as a whole. Their corners are stored
 * relative to the branch's topmost view, the leader, so that moving them touches neither views nor pictures.
 */
export class RigidBranch {
  private readonly parts: Part[] = [];
  /** Where each part records what it changes. */
  private readonly damages: DirtyRegion[] = [];
  private readonly rows: Row[] = [];
  private corners = new Float64Array(64);
  private length = 0;

  /** `matrix` transforms from the part's view to the leader. */
  add(part: Part, { a, b, c, d, tx, ty }: Matrix, damage: DirtyRegion): void {
    const { outline, _batcher: batcher, _attributeStart: start } = part;
    if (outline.length === 0) return;
    this.ensureCapacity(outline.length);
    for (let i = 0; i < outline.length; i += 2) {
      this.corners[this.length++] = a * outline[i] + c * outline[i + 1] + tx;
      this.corners[this.length++] = b * outline[i] + d * outline[i + 1] + ty;
    }
    this.parts.push(part);
    this.damages.push(damage);
    const end = start + (outline.length / 2) * VERTEX_SIZE;
    const last = this.rows.at(-1);
    if (last?.batcher === batcher && last.end === start) last.end = end;
    else this.rows.push({ batcher, start, end });
  }

  /**
   * Writes the positions into the batch, which already has all other attributes; `matrix` is the leader's.
   */
  place(matrix: Matrix): void {
    const { a, b, c, d, tx, ty } = matrix;
    const { corners, rows, damages } = this;
    // If everything is redrawn anyway, there is nothing to mark.
    const marksDamage = damages.some(({ isWhole }) => !isWhole);
    if (marksDamage) {
      this.markDamage();
      // One region is enough, because a frame is only skipped if the changes in all of them are slight.
      if (damages[0].isSlight) damages[0].isSlight = this.isNear(matrix);
    }
    let corner = 0;
    for (let i = 0; i < rows.length; i++) {
      const { batcher, start, end } = rows[i];
      const numbers = batcher.attributeBuffer.float32View;
      for (let at = start; at < end; at += VERTEX_SIZE) {
        const x = corners[corner++];
        const y = corners[corner++];
        numbers[at] = a * x + c * y + tx;
        numbers[at + 1] = b * x + d * y + ty;
      }
      batcher.dirty = true;
    }
    if (marksDamage) this.markDamage();
  }

  /** Returns whether this matrix hardly moves the parts. */
  private isNear(matrix: Matrix): boolean {
    let corner = 0;
    return this.parts.every((part) => {
      const first = corner;
      corner += 2 * part.attributeSize;
      return part.isNear(matrix, this.corners, first);
    });
  }

  /** Called before and after writing, because both the old and the new place must be redrawn. */
  private markDamage(): void {
    const { parts, damages } = this;
    for (let i = 0; i < parts.length; i++) if (!damages[i].isWhole) parts[i].markDamage(damages[i]);
  }

  private ensureCapacity(count: number): void {
    const { corners } = this;
    if (this.length + count <= corners.length) return;
    this.corners = new Float64Array(2 * (this.length + count));
    this.corners.set(corners);
  }
}
