import { delay, type Node } from '@quorvane/stage';
import { type CellRecord, EmitAutoComponent, type Entity, type State } from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  type Animation,
  AnimationData,
  ChainAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import type { MergeGame } from '../../game/MergeGame';
import { putDown, recover } from '../../presentation/flights/hand';
import { showLanding } from '../../presentation/items/effects';
import { TimerBarViewComponent } from '../../presentation/locks/TimerBarViewComponent';
import { EmitChargeBarViewComponent } from '../../presentation/marks/chargeBar';
import { ActionAnimationController } from '../../presentation/toolkit/ActionAnimationController';
import { ActionUtils } from '../../presentation/toolkit/ActionUtils';
import { gridOf, raisedOrder, restingScale } from '../../presentation/toolkit/boardPlaces';
import { itemNode, markOf } from '../../presentation/toolkit/itemViews';
import { AudioEffectsHelper } from '../../presentation/toolkit/sounds';
import type { InventorySlotViewComponent } from './InventorySlotViewComponent';

/** Seconds after which the player can catch the flying item. */
const CATCH_DELAY = 0.15;

/** Brings an item back from the inventory: it flies to its cell, or appears where the player dropped it. */
export class GetItemFromInventoryAnimationBuilder extends GameActionBuilder {
  /** Tag of the flight; an arbitrary number. */
  static readonly ACTION_TAG = 1240;

  constructor(
    private readonly _slot: InventorySlotViewComponent,
    private readonly _board: Pick<MergeGame, 'getWorld' | 'tick'>,
  ) {
    super();
  }

  override build(state: State<Partial<CellRecord> & { targetCell?: unknown }> | null): AnimationData[][] {
    const { cell, entity, targetCell } = state?.data ?? {};
    const [node, place] = [itemNode(entity), itemNode(cell)];
    if (!cell || !entity || !node || !place) return [[]];
    const charge = markOf(entity, 'emitChargeBar', EmitChargeBarViewComponent);
    const showBar = (): void => charge?.updateState(entity);
    charge?.hide();
    const animations: Animation[] = [];
    // Nothing checked the item's timer while it was in the inventory, so its time may be up by now.
    if (markOf(entity, 'timer', TimerBarViewComponent)) {
      animations.push(new FunctionAnimation(() => void this._board.tick()));
    }
    if (targetCell) {
      node.position = place.position;
      const settle = (): void => {
        this._slot.updateItemPreviews();
        showBar();
      };
      animations.push(new FunctionAnimation(settle));
    } else animations.push(this._comeBack(entity, cell, node, place, showBar));
    return [animations.map((animation) => new AnimationData(entity, animation))];
  }

  private _comeBack(
    item: Entity,
    cell: CellRecord['cell'],
    node: Node,
    place: Node,
    showBar: () => void,
  ): Animation {
    const grid = gridOf(this._board.getWorld());
    // The board waits until an item that gives things by itself has landed, so that it gives none before.
    const isStoppable = !item.hasEnabledComponent(EmitAutoComponent.KEY);
    const chain = new ChainAnimation([
      AudioEffectsHelper.create('popFromStorage'),
      new FunctionAnimation(() => {
        if (grid) node.zIndex = raisedOrder(grid);
        this._slot.updateItemPreviews();
      }),
      this._fly(item, node, place, isStoppable, showBar),
      new FunctionAnimation(() => grid && putDown(item, grid, cell)),
    ]);
    // `true` ends the group with the shorter of the two, so that the board accepts input during the flight.
    return isStoppable
      ? new GroupAnimation([chain, new ActionAnimation(delay(CATCH_DELAY), node)], true)
      : chain;
  }

  private _fly(item: Entity, node: Node, place: Node, isStoppable: boolean, showBar: () => void): Animation {
    const from = this._slot.getPreviewPosition(place, item.id);
    node.position = from;
    const flight = ActionUtils.spitOut(from, place.position, {
      duration: 0.6,
      scaleCoef: 0.85,
      normalScale: restingScale(node),
      uponLanding: () => {
        showLanding(item);
        showBar();
      },
    });
    if (!isStoppable) return new ActionAnimation(flight, node);
    const tag = GetItemFromInventoryAnimationBuilder.ACTION_TAG;
    return ActionAnimationController.stoppableAction(node, flight, tag, () => recover(node));
  }
}
