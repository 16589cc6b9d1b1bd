import {
  type Container,
  type InstructionSet,
  Matrix as PixiMatrix,
  type Renderer,
  type RenderLayer,
  ViewContainer,
} from 'pixi.js';
import type { Matrix } from '../geometry';
import type { Component, Node } from '../nodes';
import type { Part } from './batch/Part';
import type { DirtyRegion } from './DirtyRegion';
import type { MaskView } from './MaskView';
import { NODE_PIPE } from './nodePipe';
import { NO_PARTS, type Picture } from './pictures/Picture';
import { RigidBranch } from './RigidBranch';
import type { World } from './World';

const NO_OPTIONS = {};
const NO_EXTRAS: readonly Container[] = [];
const NO_PICTURES: ReadonlyMap<Component, Picture> = new Map();
/** The number of moves after which a branch becomes a convoy: gathering one takes as long as a few moves. */
const CALM_MOVES = 4;

/** What PixiJS knows of a node: its place, its own picture, and its children's views. */
export class NodeView extends ViewContainer {
  override readonly renderPipeId = NODE_PIPE;
  override readonly batched = true;
  pictures = NO_PICTURES;
  masking: MaskView | null = null;
  /** The `Mirror`'s round in which this whole branch was last compared with its nodes. */
  round = 0;
  /** Whether it has moved and `carry` is still to come. */
  private hasMoved = false;
  /** The number of moves since anything else changed in this view or below it. */
  private calmMoves = 0;
  /** Moves the whole branch at once, as long as nothing else changes in it. */
  private convoy: RigidBranch | null = null;
  private parts = NO_PARTS;
  /** The parts for which the batch was built. */
  private builtParts = NO_PARTS;
  private extras = NO_EXTRAS;
  /** Records where the screen has to be redrawn. */
  private damage: DirtyRegion;

  constructor(
    readonly node: Node,
    readonly world: World,
  ) {
    super(NO_OPTIONS);
    this.damage = world.damage.current;
    this.allowChildren = true;
  }

  /** Takes a node's matrix, whose y points up. PixiJS then moves this view and everything below it. */
  placeAt(matrix: Readonly<Matrix>): void {
    this.take(matrix);
    this._onUpdate();
  }

  /** Like `placeAt`, for a view that has only moved. `carry` must be called afterwards. */
  moveTo(matrix: Readonly<Matrix>): void {
    // A convoy that this view leads goes on, but it has left its place in those of its ancestors.
    if (this.parent instanceof NodeView) this.parent.disbandConvoys();
    this.take(matrix);
    this.hasMoved = true;
  }

  /** Ends all convoys with this view. Must be called before anything but its place changes. */
  disbandConvoys(): void {
    let view: Container | null = this;
    // All views in a convoy are calm, so there is no convoy above a view that isn't.
    for (; view instanceof NodeView && (view.calmMoves > 0 || view.convoy); view = view.parent) {
      view.calmMoves = 0;
      if (view.convoy) view.disband();
    }
  }

  /** Ends the convoy and updates the places of all views below. */
  disband(): void {
    this.convoy = null;
    this.world.leaders.delete(this);
    this.settle();
  }

  /** Moves everything below it, with much less work than PixiJS would need. */
  carry(): void {
    this.hasMoved = false;
    const { parent } = this;
    if (!(parent instanceof NodeView)) this._onUpdate();
    else if (!this.isCarried()) this.follow(parent, !this.parentRenderGroup.structureDidChange);
  }

  /** Does nothing, because the node provides the whole matrix. */
  override updateLocalTransform(): void {}

  /** `extras` are drawn over the parts and below the child nodes. */
  show(parts: readonly Part[], extras: readonly Container[]): void {
    this.parts = parts;
    for (const old of this.extras) if (!extras.includes(old) && old.parent === this) this.removeChild(old);
    for (let i = 0; i < extras.length; i++) this.addChildAt(extras[i], i);
    this.extras = extras.length > 0 ? extras : NO_EXTRAS;
    this.onViewUpdate();
  }

  /** The index of the first child that shows a node. */
  get firstNode(): number {
    return this.extras.length;
  }

  /** Returns whether the parts still fit their places in the batch. */
  fitsBatch(): boolean {
    // Below 7, not all of PixiJS's three display bits are set, so the view is hidden. It has no places then,
    // and showing it rebuilds the batch anyway.
    if (this.globalDisplayStatus < 7) return true;
    if (this.parts !== this.builtParts) return false;
    for (let i = 0; i < this.parts.length; i++) if (!this.parts[i].fitsBatch()) return false;
    return true;
  }

  /** Updates this view in the batch, after a change that doesn't need a new batch. */
  rewrite(): void {
    // It isn't known where PixiJS draws the extras.
    if (this.extras.length > 0) this.damage.addAll();
    this.writeParts();
  }

  override collectRenderablesSimple(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    // With a mask, `collectRenderablesWithEffects` has already added them.
    if (this.isSimple) this.addParts(set, renderer);
    const { children } = this;
    for (let i = 0; i < children.length; i++) children[i].collectRenderables(set, renderer, layer);
  }

  /** Adds the parts before the mask begins, because it only cuts the children. */
  override collectRenderablesWithEffects(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    this.addParts(set, renderer);
    super.collectRenderablesWithEffects(set, renderer, layer);
  }

  override destroy(): void {
    this.world.leaders.delete(this);
    this.masking?.destroy();
    for (const picture of this.pictures.values()) picture.destroy();
    super.destroy();
  }

  private take({ a, b, c, d, tx, ty }: Readonly<Matrix>): void {
    this.localTransform.set(a, -b, -c, d, tx, -ty);
  }

  /** Returns whether PixiJS or an ancestor will still move it. */
  private isCarried(): boolean {
    if (this.didChange) return true;
    for (let above = this.parent; above instanceof NodeView; above = above.parent)
      if (above.hasMoved || above.didChange) return true;
    return false;
  }

  /**
   * Moves this view and all below it. Without `keepsBatch`, PixiJS is about to rebuild the batch and writes
   * the new places itself. Returns false if one of the views can't be in a convoy.
   */
  private follow(parent: NodeView, keepsBatch: boolean): boolean {
    // PixiJS has to move the extras.
    if (this.extras.length > 0) {
      this._onUpdate();
      return false;
    }
    this.relativeGroupTransform.appendFrom(this.localTransform, parent.relativeGroupTransform);
    if (keepsBatch && this.calmMoves >= CALM_MOVES) this.convoy ??= this.gather();
    if (this.convoy) {
      if (keepsBatch) this.convoy.place(this.relativeGroupTransform);
      return true;
    }
    // A view whose appearance has changed, too, is rewritten by PixiJS.
    let isCalm = !this.didViewUpdate;
    if (isCalm && keepsBatch && this.globalDisplayStatus === 7) this.writeParts();
    const { children } = this;
    for (let i = 0; i < children.length; i++) {
      if (!(children[i] as NodeView).follow(this, keepsBatch)) isCalm = false;
    }
    if (isCalm) this.calmMoves++;
    return isCalm;
  }

  private gather(): RigidBranch {
    const convoy = new RigidBranch();
    this.join(convoy, PixiMatrix.IDENTITY);
    this.world.leaders.add(this);
    return convoy;
  }

  /** `matrix` transforms from this view to the leader. */
  private join(convoy: RigidBranch, matrix: PixiMatrix): void {
    if (this.convoy) this.disband();
    this.calmMoves = CALM_MOVES;
    if (this.globalDisplayStatus === 7) for (const part of this.parts) convoy.add(part, matrix, this.damage);
    for (const child of this.children as NodeView[]) {
      child.join(convoy, new PixiMatrix().appendFrom(child.localTransform, matrix));
    }
  }

  private settle(): void {
    this.calmMoves = 0;
    for (const child of this.children as NodeView[]) {
      child.relativeGroupTransform.appendFrom(child.localTransform, this.relativeGroupTransform);
      child.settle();
    }
  }

  private writeParts(): void {
    const { parts, damage } = this;
    if (parts.length === 0) return;
    this.markDamage();
    if (damage.isSlight) damage.isSlight = parts.every((part) => part.isAlike());
    for (let i = 0; i < parts.length; i++) parts[i]._batcher.updateElement(parts[i]);
    this.markDamage();
  }

  /** Called before and after writing, because both the old and the new place must be redrawn. */
  private markDamage(): void {
    const { parts, damage } = this;
    for (let i = 0; i < parts.length && !damage.isWhole; i++) parts[i].markDamage(damage);
  }

  protected override updateBounds(): void {
    this._bounds.clear();
    for (const part of this.parts) part.addBounds(this._bounds);
    // When the view is turned, PixiJS would take empty bounds for endless ones, and a soft mask would fail.
    if (!this._bounds.isValid) this._bounds.set(0, 0, 0, 0);
  }

  private addParts(set: InstructionSet, renderer: Renderer): void {
    const { parts } = this;
    this.builtParts = parts;
    this.damage = this.world.damage.current;
    this.didViewUpdate = false;
    for (let i = 0; i < parts.length; i++) {
      parts[i].noteBuilt();
      renderer.renderPipes.batch.addToBatch(parts[i], set);
    }
  }
}
