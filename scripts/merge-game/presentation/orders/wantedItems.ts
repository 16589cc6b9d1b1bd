// Items on the board that orders ask for.

import { delay, type Node } from '@quorvane/stage';
import {
  type Cell,
  type DragRecord,
  type Entity,
  InputSystem,
  InventoryInputHandler,
  type State,
  type StateKey,
  TaskPartComponent,
  type UpdateTasksRecord,
  type World,
} from '@quorvane/tesselix/engine';
import {
  AnimationData,
  ChainAnimation,
  FunctionAnimation,
  GameActionBuilder,
  GroupAnimation,
} from '@quorvane/tesselix/view';
import { CellTaskComponent } from '../../orders/CellTaskComponent';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import { gridOf } from '../toolkit/boardPlaces';
import { itemNode, itemView, motionOf } from '../toolkit/itemViews';
import { AudioEffectsHelper } from '../toolkit/sounds';

/**
 * Plays a sound when orders begin to ask for something on the board. Silent the first time, which is about
 * what was there from the start.
 */
class OrderChime {
  private _isMuted = true;

  build(changed: readonly Entity[]): AnimationData[][] {
    const isWanted = changed.some((item) => item.getEnabledComponent(TaskPartComponent.KEY)?.isActive);
    const sound = AudioEffectsHelper.create('showGreenMark');
    const groups = isWanted && !this._isMuted ? [[new AnimationData(null, sound)]] : [];
    this._isMuted = false;
    return groups;
  }
}

/** Puts a mark on every item that orders ask for. Not used yet: the merge board marks the cells instead. */
export class UpdateTaskAnimationBuilder extends GameActionBuilder {
  private readonly _chime = new OrderChime();

  constructor(private readonly _orders: TaskCollectionViewComponent) {
    super();
  }

  override build(state: State<Partial<UpdateTasksRecord>> | null): AnimationData[][] {
    const { tasks, entities = [] } = state?.data ?? {};
    const update = (): void => {
      for (const item of entities) mark(item);
      if (tasks) this._orders.updateTasks(tasks);
    };
    return [...this._chime.build(entities), [new AnimationData(null, new FunctionAnimation(update))]];
  }
}

function mark(item: Entity): void {
  const part = item.getEnabledComponent(TaskPartComponent.KEY);
  const sign = part && itemView(item)?.getDecorator('task');
  if (sign) sign.active = part.isActive;
}

/** A state in which marks wait for an item that is still on its way. */
export interface DelayState {
  state: StateKey;
  /** With any of these, the marks don't wait. */
  ignoreStates?: readonly StateKey[];
  /** Seconds. */
  delay: number;
}

export interface UpdateCellTaskOptions {
  world: World;
  taskCollectionView: TaskCollectionViewComponent;
  delayStates?: readonly DelayState[];
}

type Change = Partial<UpdateTasksRecord & DragRecord>;

/** Seconds after which the board continues, however late the marks are. */
const MAX_WAIT = 0.1;

/** Marks every item that orders ask for with a cushion under it, and keeps the order cards up to date. */
export class UpdateCellTaskAnimationBuilder extends GameActionBuilder {
  private readonly _chime = new OrderChime();
  /** Delayed changes of marks. A newer change replaces an older one. */
  private readonly _plans = new Map<Node, { isShown: boolean }>();

  constructor(private readonly _options: UpdateCellTaskOptions) {
    super();
  }

  override build(state: State<Change> | null): AnimationData[][] {
    const { tasks, entities = [], startCell } = state?.data ?? {};
    const seconds = this._getDelay();
    const updateCards = (): void => {
      if (tasks) this._options.taskCollectionView.updateTasks(tasks);
    };
    return [
      ...this._chime.build(entities),
      ...(gridOf(this._options.world)?.cells.flat() ?? []).flatMap((cell) =>
        this._updateCell(cell, cell !== startCell, seconds),
      ),
      [new AnimationData(null, new FunctionAnimation(updateCards))],
    ];
  }

  /** `isHome` is false for the cell from which the item is being dragged. */
  private _updateCell(cell: Cell, isHome: boolean, seconds: number): AnimationData[][] {
    const mark = itemView(cell)?.getDecorator('cellTask');
    if (!mark) return [];
    const item = cell.getEntity();
    const flag = item?.getComponent(CellTaskComponent.KEY);
    const isShown = isHome && item?.getEnabledComponent(TaskPartComponent.KEY)?.isActive === true;
    if (
      isShown === (this._plans.get(mark)?.isShown ?? mark.active) &&
      isShown === (flag?.enable ?? isShown)
    ) {
      return [];
    }
    // The mark, or the item's flag, has to change.
    const plan = { isShown };
    this._plans.set(mark, plan);
    const apply = (): void => {
      if (flag) flag.enable = isShown;
      if (this._plans.get(mark) !== plan) return;
      this._plans.delete(mark);
      mark.active = isShown;
    };
    const node = itemNode(item);
    const pause = item && seconds > 0 ? [motionOf(node, delay(seconds))] : [];
    const chain = new ChainAnimation([...pause, new FunctionAnimation(apply)]);
    // `true`: the board continues when the first of the two has ended.
    return [[new AnimationData(item, new GroupAnimation([chain, motionOf(node, delay(MAX_WAIT))], true))]];
  }

  private _getDelay(): number {
    const { world, delayStates = [] } = this._options;
    const input = world.getState(InputSystem.STATE)?.data.input.currentInput;
    // An item that the player puts on a cell is there at once.
    if (input?.type === InventoryInputHandler.INPUT_TYPE_GET_ITEM && input.data['targetCell']) return 0;
    const rule = delayStates.find(
      ({ state, ignoreStates = [] }) =>
        world.hasState(state) && !ignoreStates.some((key) => world.hasState(key)),
    );
    return rule?.delay ?? 0;
  }
}
