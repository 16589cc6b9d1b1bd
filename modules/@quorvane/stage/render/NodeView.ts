import { type Container, type InstructionSet, type Renderer, type RenderLayer, ViewContainer } from 'pixi.js';
import type { Matrix } from '../geometry';
import type { Component, Node } from '../nodes';
import type { Part } from './batch/Part';
import type { LayeredDamage } from './blur/LayeredDamage';
import type { Damage } from './Damage';
import type { MaskView } from './MaskView';
import { NODE_PIPE } from './nodePipe';
import { NO_PARTS, type Picture } from './pictures/Picture';

const NO_OPTIONS = {};
const NO_EXTRAS: readonly Container[] = [];
const NO_PICTURES: ReadonlyMap<Component, Picture> = new Map();

/** What PixiJS knows of a node: its place, its own picture, and its children's views. */
export class NodeView extends ViewContainer {
  override readonly renderPipeId = NODE_PIPE;
  override readonly batched = true;
  pictures = NO_PICTURES;
  masking: MaskView | null = null;
  /** The round in which all below it was last compared with the nodes. */
  round = 0;
  private hasMoved = false;
  private parts = NO_PARTS;
  private builtParts = NO_PARTS;
  private extras = NO_EXTRAS;
  private damage: Damage;

  constructor(
    readonly node: Node,
    readonly layers: LayeredDamage,
  ) {
    super(NO_OPTIONS);
    this.damage = layers.current;
    this.allowChildren = true;
  }

  /** Takes a node's matrix, whose y points up. */
  placeAt(matrix: Readonly<Matrix>): void {
    this.take(matrix);
    this._onUpdate();
  }

  /** The same for one that has only moved: `carry` has to follow. */
  moveTo(matrix: Readonly<Matrix>): void {
    this.take(matrix);
    this.hasMoved = true;
  }

  /** Takes all below it along, which PixiJS would do with much more ado. */
  carry(): void {
    this.hasMoved = false;
    const { parent } = this;
    if (!(parent instanceof NodeView)) this._onUpdate();
    else if (!this.isCarried()) this.follow(parent, !this.parentRenderGroup.structureDidChange);
  }

  /** The matrix comes whole from the node. */
  override updateLocalTransform(): void {}

  /** `extras` are drawn over the parts and below all nodes. */
  show(parts: readonly Part[], extras: readonly Container[]): void {
    this.parts = parts;
    for (const old of this.extras) if (!extras.includes(old) && old.parent === this) this.removeChild(old);
    for (let i = 0; i < extras.length; i++) this.addChildAt(extras[i], i);
    this.extras = extras.length > 0 ? extras : NO_EXTRAS;
    this.onViewUpdate();
  }

  /** Where the nodes' views begin among its children. */
  get firstNode(): number {
    return this.extras.length;
  }

  /** Whether the batch can go on with the same seats. */
  fitsBatch(): boolean {
    // What is hidden has none; showing it builds the batch anew anyway.
    if (this.globalDisplayStatus < 7) return true;
    if (this.parts !== this.builtParts) return false;
    for (let i = 0; i < this.parts.length; i++) if (!this.parts[i].fitsBatch()) return false;
    return true;
  }

  rewrite(): void {
    // Nobody knows where PixiJS draws them.
    if (this.extras.length > 0) this.damage.addAll();
    this.noteSeen();
    const { parts } = this;
    for (let i = 0; i < parts.length; i++) parts[i]._batcher.updateElement(parts[i]);
    this.noteSeen();
  }

  override collectRenderablesSimple(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    if (this.isSimple) this.addParts(set, renderer);
    const { children } = this;
    for (let i = 0; i < children.length; i++) children[i].collectRenderables(set, renderer, layer);
  }

  /** A mask cuts the children only. */
  override collectRenderablesWithEffects(set: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    this.addParts(set, renderer);
    super.collectRenderablesWithEffects(set, renderer, layer);
  }

  override destroy(): void {
    this.masking?.destroy();
    for (const picture of this.pictures.values()) picture.destroy();
    super.destroy();
  }

  private take({ a, b, c, d, tx, ty }: Readonly<Matrix>): void {
    this.localTransform.set(a, -b, -c, d, tx, -ty);
  }

  /** Somebody above is still to take it along. */
  private isCarried(): boolean {
    if (this.didChange) return true;
    for (let above = this.parent; above instanceof NodeView; above = above.parent)
      if (above.hasMoved || above.didChange) return true;
    return false;
  }

  /** `hasSeats`: the batch stays as it is. */
  private follow(parent: NodeView, hasSeats: boolean): void {
    // PixiJS has to move its own things.
    if (this.extras.length > 0) {
      this._onUpdate();
      return;
    }
    this.relativeGroupTransform.appendFrom(this.localTransform, parent.relativeGroupTransform);
    const { parts, children } = this;
    // Whoever looks different, too, is written anew by PixiJS.
    if (parts.length > 0 && hasSeats && !this.didViewUpdate && this.globalDisplayStatus === 7) {
      const isWhole = this.damage.isWhole;
      if (!isWhole) this.noteSeen();
      for (let i = 0; i < parts.length; i++) parts[i].writePlace();
      if (!isWhole) this.noteSeen();
    }
    for (let i = 0; i < children.length; i++) (children[i] as NodeView).follow(this, hasSeats);
  }

  private noteSeen(): void {
    const { parts, damage } = this;
    for (let i = 0; i < parts.length && !damage.isWhole; i++) parts[i].noteSeen(damage);
  }

  protected override updateBounds(): void {
    this._bounds.clear();
    for (const part of this.parts) part.addBounds(this._bounds);
  }

  private addParts(set: InstructionSet, renderer: Renderer): void {
    const { parts } = this;
    this.builtParts = parts;
    this.damage = this.layers.current;
    this.didViewUpdate = false;
    for (let i = 0; i < parts.length; i++) {
      parts[i].noteBuilt();
      renderer.renderPipes.batch.addToBatch(parts[i], set);
    }
  }
}
