import { globalEvents, type Node } from '@quorvane/stage';
import type { State, Task, World } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  ChainAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Interstitial } from '#scripts/configs/constants/AdPlacements';
import type { EffectName } from '#scripts/configs/general/sounds';
import type { CompleteOrderRecord } from '../../orders/TasksSystem';
import type { InventorySlotViewComponent } from '../../panels/inventory/InventorySlotViewComponent';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import type { TaskViewComponent } from '../../panels/orders/TaskViewComponent';
import { gridOf } from '../toolkit/boardPlaces';
import { itemView } from '../toolkit/itemViews';
import { AudioEffectsHelper } from '../toolkit/sounds';
import { reportOrder } from './orderList';
import { flyItem, flyStoredItem } from './partFlights';
import { rewardFlights } from './rewardFlights';

export interface CompleteCellTaskOptions {
  world: World;
  taskCollectionView: TaskCollectionViewComponent;
  inventorySlotView: InventorySlotViewComponent;
  /** Layer above the board, for what flies over it. */
  effectsLayer: Node | null;
  /** Names of the events that are active on this board now. */
  activeEvents: readonly string[];
}

/** Events with their own sound for a completed order. */
const EVENT_SOUNDS: Readonly<Record<string, EffectName>> = { halloween: 'halloweenCompleteTask' };

/**
 * Shows an order being handed in: its parts fly to the card, the card leaves, and the rewards fly to their
 * counters, all at once.
 */
export class CompleteCellTaskAnimationBuilder extends GameActionBuilder {
  /** Number of orders whose rewards are on their way. */
  private _deliveries = 0;

  constructor(private readonly _options: CompleteCellTaskOptions) {
    super();
  }

  override build(state: State<Partial<CompleteOrderRecord>> | null): AnimationData[][] {
    const { task } = state?.data ?? {};
    this._beginDelivery();
    const card = task && this._finishOrder(task);
    if (!card) {
      // No reward will fly.
      this._endDelivery();
      return [];
    }
    return [this._handIn(card, task, state?.data ?? {}), this._reward(card, task)];
  }

  /** Paused counters don't show the rewards until these have landed. */
  private _beginDelivery(): void {
    this._deliveries++;
    globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, true);
  }

  /** The player may have handed in another order, whose rewards are still flying. */
  private _endDelivery(): void {
    this._deliveries--;
    if (this._deliveries === 0) globalEvents.emit(InterfaceEvents.PAUSE_COUNTERS, false);
  }

  /** Returns the order's card, if it has one. */
  private _finishOrder(task: Task): TaskViewComponent | null {
    const { taskCollectionView } = this._options;
    const placement = { main: Interstitial.MergeTaskCompleted };
    void runAction(ACTIONS.SHOW_INTERSTITIAL_AD, { placement, data: task });
    reportOrder('complete', task);
    const card = taskCollectionView.getTaskView(task) ?? null;
    card?.stopHintAction();
    card?.cheerUp();
    return card;
  }

  private _handIn(
    card: TaskViewComponent,
    task: Task,
    { entities = [], inventoryItems = [] }: Partial<CompleteOrderRecord>,
  ): AnimationData[] {
    const { taskCollectionView, inventorySlotView, effectsLayer } = this._options;
    const leave = new ChainAnimation([
      new FunctionAnimation(() => taskCollectionView.completeTask(task)),
      new FunctionAnimation(() => void inventorySlotView.updateItemPreviews()),
    ]);
    return [
      new AnimationData(null, new FunctionAnimation(() => this._hideEmptyCushions())),
      ...entities.flatMap((item) => flyItem(item, card)),
      ...(effectsLayer
        ? inventoryItems.flatMap((item) => flyStoredItem(item, card, inventorySlotView, effectsLayer))
        : []),
      new AnimationData(null, leave),
    ];
  }

  private _reward(card: TaskViewComponent, task: Task): AnimationData[] {
    const rewards = new GroupAnimation(rewardFlights(task, card, this._options.effectsLayer));
    return [
      new AnimationData(
        null,
        new ChainAnimation([
          AudioEffectsHelper.create(this._soundOf(task)),
          rewards,
          new FunctionAnimation(() => this._endDelivery()),
        ]),
      ),
    ];
  }

  private _soundOf({ payload }: Task): EffectName {
    const events = (payload['events'] ?? []) as readonly string[];
    const festive = events.find((name) => this._options.activeEvents.includes(name) && EVENT_SOUNDS[name]);
    return festive ? EVENT_SOUNDS[festive] : 'completeTask';
  }

  /** Hides the cushions that lay under the order's items, which have left their cells. */
  private _hideEmptyCushions(): void {
    for (const cell of gridOf(this._options.world)?.cells.flat() ?? []) {
      const cushion = cell.isEmpty ? itemView(cell)?.getDecorator('cellTask') : null;
      if (cushion) cushion.active = false;
    }
  }
}
