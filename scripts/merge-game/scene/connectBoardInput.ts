import { ScrollEvent, type TouchEvent } from '@quorvane/stage';
import {
  EmitOnTapComponent,
  type Entity,
  EntityPoolInputHandler,
  Input,
  InputComponent,
  type InputData,
  type InputType,
  SelectableEntityProbabilityComponent,
  type Task,
  TutorialComponent,
  type UnlockResource,
} from '@quorvane/tesselix/engine';
import { type GridDragRecord, GridEvent, type GridTapRecord } from '@quorvane/tesselix/view';
import { hideRefusal } from '#scripts/common/refuse';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { MergeBoosterComponent } from '../boosters/MergeBoosterComponent';
import type { MergeGame } from '../game/MergeGame';
import { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import { TaskCollectionViewComponent } from '../panels/orders/TaskCollectionViewComponent';
import { StorageViewComponent } from '../panels/storage/StorageViewComponent';
import { BoardDrag } from './BoardDrag';
import type { BoardViews } from './BoardViews';

interface UnlockData extends InputData {
  /** What the player pays with. */
  resource?: UnlockResource;
}

/** Tells the board what the player does on it and around it. */
export function connectBoardInput(game: MergeGame, views: BoardViews): void {
  const send = (type: InputType, data?: InputData, force = false): boolean =>
    game.input(new Input({ type, data }), force);
  // New players press long when they mean a tap, so during tutorials a long press counts as one.
  const tutorial = game.getWorld().getEnabledComponent(TutorialComponent.KEY);
  const mayHold = (): boolean => tutorial?.isTeaching === false;
  listenToGrid(game, views, send, mayHold);

  const { node: storage } = views.storage;
  // Inputs from the storage name the board's grid by its key.
  const boardGrid = { grid: 'tiles' } as unknown as InputData;
  const inputType = EntityPoolInputHandler.INPUT_TYPE_POP_ENTITY;
  storage.on(StorageViewComponent.EVENT_INPUT, () => send(inputType, boardGrid));
  storage.on(StorageViewComponent.EVENT_HOLD_START, () => {
    if (!mayHold()) return;
    // As on the board.
    send(inputType, boardGrid);
    if (mayHold()) send(Input.TYPE_HOLD_START, { ...boardGrid, inputType }, true);
  });
  storage.on(StorageViewComponent.EVENT_HOLD_END, () => {
    // Forced, as for the grid below: a locked board would ignore it and go on repeating the input.
    if (mayHold()) send(Input.TYPE_HOLD_END, {}, true);
    else send(inputType, boardGrid);
  });

  // The storage scrolls away from what it said.
  views.orderList.node.on(ScrollEvent.BEGAN, hideRefusal);
  views.orderList.node.on(TaskCollectionViewComponent.EVENT_INPUT, (task: Task) => game.completeTask(task));
  const { node: panel } = views.itemPanel;
  panel.on(EntityInfoComponent.EVENT_SALE, (data: InputData) => game.sale(data));
  panel.on(EntityInfoComponent.EVENT_CANCEL_SALE, () => game.undoSale());
  panel.on(EntityInfoComponent.EVENT_ACTIVATE, (data: InputData) => game.activate(data));
  panel.on(EntityInfoComponent.EVENT_OPEN, (data: InputData) => game.open(data));
  panel.on(EntityInfoComponent.EVENT_COLLECT, (data: InputData) => game.collect(data));
  // Forced if the player has watched an ad for it: that counts even while an animation locks the board. An
  // unlock may be paid for in other ways, a shorter wait may not.
  panel.on(EntityInfoComponent.EVENT_UNLOCK, (data: UnlockData) => {
    game.unlock(data, data.resource?.type === resourcesEnum.advertising);
  });
  panel.on(EntityInfoComponent.EVENT_REDUCE_TIMER, (data: InputData) => game.reduceTimer(data, true));
}

function listenToGrid(
  game: MergeGame,
  { grid: board, inventorySlot }: BoardViews,
  send: (type: InputType, data?: InputData, force?: boolean) => boolean,
  mayHold: () => boolean,
): void {
  const { node: grid } = board;
  board.repeatsTaps = (item) => mayHold() && givesMoreAtEachTap(item);
  const dataOf = (record: GridTapRecord): InputData => ({ ...record });
  const tap = (record: GridTapRecord): void => {
    // "Tap again!" would hide what the second tap brings.
    hideRefusal();
    send(Input.TYPE_RAW, dataOf(record));
  };
  grid.on(GridEvent.INPUT, tap);
  grid.on(GridEvent.HOLD_START, (record: GridTapRecord) => {
    if (!mayHold()) return;
    // A slow tap must not be lost if the finger is lifted before the hold gives anything. The tap locks the board.
    tap(record);
    // The tap may have begun a lesson, and the hold would go on in it, even after the finger is lifted. Or it has
    // taken out the last thing, and the hold would go on with what the item has left behind.
    if (mayHold() && record.cell.getEntity() === record.entity)
      send(Input.TYPE_HOLD_START, dataOf(record), true);
  });
  grid.on(GridEvent.HOLD_END, (record: GridTapRecord) => {
    // The touch has begun a lesson, which has already ended the hold. A tap now would open the shop in it.
    if (!mayHold()) return;
    send(Input.TYPE_HOLD_END, dataOf(record), true);
    // Otherwise the board would forget that the item is selected, and the next tap on it would give nothing.
    const inputs = game.getWorld().getComponent(InputComponent.KEY)!;
    inputs.reset();
    inputs.currentInput = new Input({ type: Input.TYPE_RAW, data: dataOf(record) });
  });
  const hand = new BoardDrag(game, inventorySlot);
  grid.on(GridEvent.DRAG_START, hideRefusal);
  grid.on(GridEvent.DRAG_START, hand.take, hand);
  grid.on(GridEvent.DRAG, hand.move, hand);
  grid.on(GridEvent.DROP, (record: GridDragRecord, touch: TouchEvent) => {
    // Otherwise a booster that misses the bag would be used up on the last item that it passed.
    const misses = record.entity.hasEnabledComponent(MergeBoosterComponent.KEY) && board.isBeside(touch);
    hand.drop(misses ? { ...record, cell: record.startCell } : record, touch);
  });
}

/** Whether the item gives something at each tap, without a question. */
function givesMoreAtEachTap(item: Entity): boolean {
  return (
    item.hasEnabledComponent(EmitOnTapComponent.KEY) &&
    !item.hasEnabledComponent(SelectableEntityProbabilityComponent.KEY)
  );
}
