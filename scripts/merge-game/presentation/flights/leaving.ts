// Animations of items that leave the board or are bought back.

import {
  type Component,
  delay,
  ease,
  fadeOut,
  globalEvents,
  parallel,
  scaleTo,
  sequence,
} from '@quorvane/stage';
import {
  type DestroyRecord,
  type Entity,
  type EntityRecord,
  type PlaceRecord,
  SaleComponent,
  type State,
} from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  type Animation,
  AnimationData,
  FunctionAnimation,
  GameActionBuilder,
  type SelectionViewComponent,
} from '@quorvane/tesselix/view';
import { HudEvents } from '#scripts/common/HudEvents';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import { itemNode } from '../toolkit/itemViews';
import { putDown } from './hand';

interface Removal extends Partial<EntityRecord> {
  sale?: unknown;
}

/** Seconds. Sold items disappear faster, since the coins are already on their way. */
const PAID = { shrink: 0.1, wait: 0.1, fade: 0.05 };
const UNPAID = { shrink: 0.3, wait: 0.2, fade: 0.1 };

/** Shrinks an item that leaves the board. */
export class RemoveEntityAnimationBuilder extends GameActionBuilder {
  override build(state: State<Removal | readonly Removal[]> | null): AnimationData[][] {
    const isSale = [state?.data ?? []].flat().some(({ sale }) => sale);
    return [this.getEntities(state).map((item) => new AnimationData(item, shrink(item, isSale)))];
  }

  getEntities(state: State<Removal | readonly Removal[]> | null): Entity[] {
    return [state?.data ?? []].flat().flatMap(({ entity }) => entity ?? []);
  }
}

function shrink(item: Entity, isSale: boolean): Animation {
  const times = isSale && item.getComponent(SaleComponent.KEY)?.cost ? PAID : UNPAID;
  const vanish = parallel(
    ease(scaleTo(times.shrink, 0), 'backIn'),
    sequence(delay(times.wait), fadeOut(times.fade)),
  );
  return new ActionAnimation(vanish, itemNode(item));
}

interface HoldingView extends Component {
  /** Ends a long touch on an item, even if the finger is still down. */
  resetHolded(): void;
}

export interface RemoveEntitySelectionOptions {
  entityInfoView?: EntityInfoComponent | null;
  cellSelectionView?: SelectionViewComponent | null;
  gridView?: HoldingView | null;
}

/** Clears the selection when the selected item is gone. */
export class RemoveEntitySelectionAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: RemoveEntitySelectionOptions) {
    super();
  }

  override build(state: State<readonly Partial<DestroyRecord>[]> | null): AnimationData[][] {
    const shown = this._options.entityInfoView?.getCurrentEntity();
    // A record that doesn't name its item may be about the selected one.
    const isGone = ({ entity }: Partial<DestroyRecord>): boolean =>
      !entity || (shown ? entity.id === shown.id : false);
    return (state?.data ?? [])
      .filter(isGone)
      .flatMap(() => this._deselect().map((step) => [new AnimationData(null, new FunctionAnimation(step))]));
  }

  private _deselect(): (() => unknown)[] {
    const { entityInfoView: panel, cellSelectionView: marker, gridView: grid } = this._options;
    return [
      ...(panel ? [() => panel.isValid && panel.hideEntityInfo()] : []),
      ...(marker ? [() => marker.isValid && marker.hide()] : []),
      ...(grid ? [() => grid.isValid && grid.resetHolded()] : []),
    ];
  }
}

/** Makes an item that was bought back grow into its cell. */
export class UndoSaleAnimationBuilder extends GameActionBuilder {
  override build(state: State<Partial<PlaceRecord>> | null): AnimationData[][] {
    const { grid, cell, entity } = state?.data ?? {};
    const node = itemNode(entity);
    const place = itemNode(cell);
    if (!node || !place) return [[]];
    const { scale } = node;
    node.scale = 0;
    node.position = place.position;
    if (grid && cell && entity) putDown(entity, grid, cell);
    globalEvents.emit(HudEvents.UPDATE_COUNTERS);
    return [[new AnimationData(entity, new ActionAnimation(ease(scaleTo(0.15, scale), 'sineIn'), node))]];
  }
}
