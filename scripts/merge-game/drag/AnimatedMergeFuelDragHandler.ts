import {
  type DragRecord,
  type Entity,
  FuelComponent,
  UnlockByFuelComponent,
} from '@quorvane/tesselix/engine';
import { AnimatedMergeBlackoutDragHandler } from './AnimatedMergeBlackoutDragHandler';

/** Fuel that every machine takes. */
const COMMON_FUEL = 'default';

const fuelOf = (entity: Entity): string | undefined => entity.getEnabledComponent(FuelComponent.KEY)?.type;

/** Dims what does not run on the dragged fuel. */
export class AnimatedMergeFuelDragHandler extends AnimatedMergeBlackoutDragHandler {
  override onDragEnter({ entity, grid }: DragRecord): void {
    const fuel = fuelOf(entity);
    if (fuel && fuel !== COMMON_FUEL) this._showBlackout(entity, grid);
  }

  protected override _canActOn(dragged: Entity, other: Entity): boolean {
    return other.getEnabledComponent(UnlockByFuelComponent.KEY)?.fuelType === fuelOf(dragged);
  }
}
