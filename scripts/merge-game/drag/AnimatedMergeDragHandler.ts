import type { Component } from '@quorvane/stage';
import {
  type DragRecord,
  type Entity,
  MergeDragHandler,
  type MergeSystem,
  NeighborRetriever,
  type UnlockByFuelSystem,
  type World,
} from '@quorvane/tesselix/engine';
import { EntityViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import type { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';
import type { UnlockByEntityWithoutLockSystem } from '../unlock/UnlockByEntityWithoutLockSystem';

/** Shown by the view of an item that the dragged one could be used on. */
interface GlowHint extends Component {
  /** 0 to 1. */
  setIntensity(intensity: number): void;
}

const setMergeGlow = (entity: Entity, intensity: number): void => {
  const node = viewNodeOf(entity);
  if (!node?.isValid) return;
  const decorator = node.getComponent(EntityViewComponent)?.getDecorator('mergeHintGlowAnim');
  decorator?.getComponent<GlowHint>('GlowMergeHintAnimComponent')?.setIntensity(intensity);
};

/** Distances between the centres of two items, in board units. */
const FULL_GLOW = 50;
const NO_GLOW = 120;

const glowAt = (distance: number): number => {
  const t = Math.min(Math.max((distance - FULL_GLOW) / (NO_GLOW - FULL_GLOW), 0), 1);
  return 1 - t * t * (3 - 2 * t);
};

/** Merges on a drop. Items that the dragged one can be used on glow as it comes near. */
export class AnimatedMergeDragHandler extends MergeDragHandler {
  /** All items that the dragged one has been next to and can be used on. They glow by their distance. */
  private readonly _near = new Set<Entity>();

  constructor(
    world: World,
    mergeSystem: MergeSystem,
    private readonly _unlockByEntitySystem: UnlockByEntityWithoutLockSystem,
    private readonly _unlockByFuelSystem: UnlockByFuelSystem,
    private readonly _mergeBoosterSystem: MergeBoosterSystem,
  ) {
    super(world, mergeSystem);
  }

  override onDrag(record: DragRecord): void {
    const { entity, cell } = record;
    if (!entity || !cell) return;
    this._noteNear(record);
    for (const other of this._near) this._glow(entity, other);
  }

  /** Called instead of a drop when the item has gone into the inventory. */
  override onDragLeave(): void {
    this._endGlow();
  }

  override onDrop(record: DragRecord): boolean {
    const isTaken = super.onDrop(record);
    this._endGlow();
    return isTaken;
  }

  override onDropToEmptyCell(): void {
    this._endGlow();
  }

  private _noteNear({ grid, cell, startCell, entity }: DragRecord): void {
    const [around] = new NeighborRetriever({ chunk: [cell], dirs: NeighborRetriever.DIRECTION_8 }).retrieve(
      grid,
    );
    for (const { entities } of [cell, ...around].filter((near) => near !== startCell)) {
      for (const other of entities) if (this._canGoTo(entity, other)) this._near.add(other);
    }
  }

  private _canGoTo(dragged: Entity, other: Entity): boolean {
    return (
      this._mergeSystem.canMerge(dragged, other) ||
      this._unlockByEntitySystem.canUnlock(dragged, other) ||
      this._unlockByFuelSystem.canAddFuel(dragged, other) ||
      this._mergeBoosterSystem.canMerge(dragged, other)
    );
  }

  private _glow(dragged: Entity, other: Entity): void {
    const [from, to] = [viewNodeOf(dragged), viewNodeOf(other)];
    if (from && to) setMergeGlow(other, glowAt(Math.hypot(to.x - from.x, to.y - from.y)));
  }

  private _endGlow(): void {
    for (const entity of this._near) setMergeGlow(entity, 0);
    this._near.clear();
  }
}
