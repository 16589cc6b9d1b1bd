// Finds out whether the player can still do something, at the board and in the room.

import { director } from '@quorvane/stage';
import {
  type Cell,
  CollectResourceOnTapComponent,
  DragComponent,
  type Grid,
  SaleComponent,
  TutorialComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { CompleteTasksMergeHelpStrategy } from '#scripts/merge-game/hints/CompleteTasksMergeHelpStrategy';
import { CustomMergeStrategy } from '#scripts/merge-game/merging/CustomMergeStrategy';
import { TaskCollectionManagerComponent } from '#scripts/merge-game/orders/TaskCollectionManagerComponent';
import { InventorySlotViewComponent } from '#scripts/merge-game/panels/inventory/InventorySlotViewComponent';
import { isSellingAvailable } from '#scripts/merge-game/panels/item-info/selling';
import { gridOf } from '#scripts/merge-game/presentation/toolkit/boardPlaces';

const merging = new CustomMergeStrategy();

/** Returns the pairs of cells whose items can be merged. */
export const mergingPairs = (full: readonly Cell[]): [Cell, Cell][] =>
  full
    .filter((cell) => cell.getEntity()!.hasEnabledComponent(DragComponent.KEY))
    .flatMap((cell) =>
      full
        .filter((other) => merging.canMerge(cell.getEntity()!, other.getEntity()!))
        .map((other): [Cell, Cell] => [cell, other]),
    );

function hasRoomInBag(): boolean {
  const bag = director.scene?.getComponentInChildren(InventorySlotViewComponent);
  return bag?.isInventoryEnabled() === true && service('userStorage').isAvailablePlaceInInventory();
}

/** One of these is enough to go on. A player who only lacks energy, or waits for a box, has a free place. */
const waysOn: Readonly<Record<string, (world: World, grid: Grid) => boolean>> = {
  'free place': (_, grid) => grid.findCell(({ isEmpty }) => isEmpty) !== null,
  pair: (_, grid) => mergingPairs(grid.filterCells((cell) => cell.getEntity() !== null)).length > 0,
  order: (world) => new CompleteTasksMergeHelpStrategy({ world }).getHelp() !== null,
  sale: (world, grid) =>
    grid
      .filterEntities((item) => item.hasEnabledComponent(SaleComponent.KEY))
      .some((item) => isSellingAvailable(world, item)),
  'room in the bag': hasRoomInBag,
  'thing to collect': (_, grid) =>
    grid.filterEntities((item) => item.hasEnabledComponent(CollectResourceOnTapComponent.KEY)).length > 0,
};

/** Whether the room from which the player came still costs money that no order brings. */
function lacksOrders(world: World): boolean {
  const userStorage = service('userStorage');
  const orders = world.getEnabledComponent(TaskCollectionManagerComponent.KEY)?.getCurrentTaskCollection();
  const { configId } = userStorage.getCurrentRoom();
  return orders?.availableTasks.length === 0 && userStorage.getNeededMoneyToCompleteRoomTasks(configId) > 0;
}

/** Returns null while the player can go on or is led by a lesson. */
export function deadEndOnBoard(world: World): string | null {
  const grid = gridOf(world);
  if (!grid || world.getEnabledComponent(TutorialComponent.KEY)?.isTeaching) return null;
  if (lacksOrders(world)) return 'The room still costs money, but there are no orders';
  const isOpen = Object.values(waysOn).some((isThere) => isThere(world, grid));
  return isOpen ? null : `Nothing is left to do on the board: no ${Object.keys(waysOn).join(', no ')}`;
}

/** The button may be in its usual place, or lifted above somebody who talks. */
const BUTTON = /\/(?:InterfaceComponent|tutorialFrontLayer)\/(?:.*\/)?(\w+)$/;

/** A story may send the player from the room to the board, but not each time. */
export class RoomVisits {
  private isInRoom = false;
  private readonly buttons = new Set<string>();
  private sentAway = 0;

  /** `touchable` returns the paths of everything that the player can touch. */
  see(isInRoom: boolean, touchable: () => readonly string[]): void {
    if (isInRoom) {
      if (!this.isInRoom) this.buttons.clear();
      for (const path of touchable()) {
        const [, button] = BUTTON.exec(path) ?? [];
        if (button) this.buttons.add(button);
      }
    } else if (this.isInRoom) {
      const isSentAway = this.buttons.size === 1 && this.buttons.has('playMerge');
      this.sentAway = isSentAway ? this.sentAway + 1 : 0;
    }
    this.isInRoom = isInRoom;
  }

  get deadEnd(): string | null {
    return this.sentAway > 1
      ? 'The only button in the room leads to the board, on two visits in a row'
      : null;
  }
}
