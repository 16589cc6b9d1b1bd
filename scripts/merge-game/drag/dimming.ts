// While a booster or a special fuel is dragged, the items that it can't be used on are dimmed.

import {
  Component,
  type ComponentKey,
  DragHandler,
  type DragRecord,
  type Entity,
  FuelComponent,
  type Grid,
  type MergeSystem,
  UnlockByFuelComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { MergeBoosterSystem } from '../boosters/MergeBoosterSystem';

/** Component of the world that lists the items dimmed during a drag. */
export class MergeBoosterBlackoutAnimationDataComponent extends Component {
  static override readonly KEY: ComponentKey<MergeBoosterBlackoutAnimationDataComponent> =
    'mergeBoosterBlackoutAnimationData';

  private _blackoutEntities: Entity[] = [];

  get blackoutEntities(): readonly Entity[] {
    return this._blackoutEntities;
  }

  addEntity(entity: Entity): void {
    this._blackoutEntities.push(entity);
  }

  /** Starts a new list, because views may still hold the old one. */
  clean(): void {
    this._blackoutEntities = [];
  }
}

/**
 * Base of the handlers that dim the board during a drag, except for items that the dragged one can be used
 * on.
 */
export class AnimatedMergeBlackoutDragHandler extends DragHandler {
  protected _blackoutShows = false;

  constructor(
    protected readonly _world: World,
    protected readonly _mergeSystem: MergeSystem,
  ) {
    super();
  }

  override onDrop(_record: DragRecord): boolean {
    this._hideBlackout();
    return false;
  }

  override onDropToEmptyCell(_record: DragRecord): void {
    this._hideBlackout();
  }

  /** Whether the dragged item can be used on the other one, apart from merging. */
  protected _canActOn(_dragged: Entity, _other: Entity): boolean {
    return false;
  }

  /** Lists the items to dim. */
  protected _findEntities(dragged: Entity, grid: Grid): void {
    const blackout = this._world.getComponentByClass(MergeBoosterBlackoutAnimationDataComponent);
    blackout?.clean();
    for (const entity of grid.cells.flatMap((row) => row.map((cell) => cell.getEntity()))) {
      if (!entity || entity === dragged) continue;
      const isTarget = this._canActOn(dragged, entity) || this._mergeSystem.canMerge(dragged, entity);
      if (!isTarget) blackout?.addEntity(entity);
    }
  }

  protected _showBlackout(dragged: Entity, grid: Grid): void {
    this._findEntities(dragged, grid);
    this._world.pushState(MergeBoosterSystem.STATE_SHOW_BLACKOUT);
    this._blackoutShows = true;
  }

  protected _hideBlackout(): void {
    if (!this._blackoutShows) return;
    this._world.pushState(MergeBoosterSystem.STATE_HIDE_BLACKOUT);
    this._blackoutShows = false;
  }
}

/** Nearly every item gives this fuel, so the board isn't dimmed for it. */
const COMMON_FUEL = 'default';

const fuelOf = (entity: Entity): string | undefined => entity.getEnabledComponent(FuelComponent.KEY)?.type;

/** Dims the items that neither run on the dragged fuel nor merge with it. */
export class AnimatedMergeFuelDragHandler extends AnimatedMergeBlackoutDragHandler {
  override onDragEnter({ entity, grid }: DragRecord): void {
    const fuel = fuelOf(entity);
    if (fuel && fuel !== COMMON_FUEL) this._showBlackout(entity, grid);
  }

  protected override _canActOn(dragged: Entity, other: Entity): boolean {
    return other.getEnabledComponent(UnlockByFuelComponent.KEY)?.fuelType === fuelOf(dragged);
  }
}
