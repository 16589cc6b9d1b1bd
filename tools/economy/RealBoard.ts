import {
  type Cell,
  ChargeComponent,
  type Entity,
  EntitySystem,
  MergeSystem,
  type Task,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { type EnteredGame, PlayedBoard } from '#scripts/merge-game/game/board.fixture';
import type { MergeOrderReward } from '#scripts/merge-game/orders/MergeOrder';
import { TaskCollectionManagerComponent } from '#scripts/merge-game/orders/TaskCollectionManagerComponent';
import type { Board, Source } from './Board';
import { type Order, readOrder } from './Customers';
import type { Room } from './rooms';
import { type Thing, thing } from './things';

/** A source with its place on the board. */
interface PlacedSource extends Source {
  cell: Cell;
}

interface Card extends Order {
  task: Task;
}

const { energy, money } = resourcesEnum;
/** Enough for any test, as `Playthrough` counts the energy itself. */
const PLENTY = 1_000_000;

const thingOf = ({ type }: Entity): Thing => thing(type as MergeItemName);
const isFree = (entity: Entity): boolean => entity.hasEnabledComponent('drag');

/** The real board, played in the same way as the model. Its bag stays closed. */
export class RealBoard implements Board {
  bag = 0;
  free = 0;
  readonly things = new Map<Thing, number>();
  readonly sources: PlacedSource[] = [];
  orders: Card[] = [];
  private readonly board: PlayedBoard;
  private cost = 0;
  private needed: () => number = () => 0;

  constructor(private readonly entered: EnteredGame) {
    this.board = new PlayedBoard(entered.manager);
    const { grid } = this.board;
    // The first lesson drags a box from each of these cells to the next, where it merges.
    const lesson = [grid.getCell(3, 5), grid.getCell(3, 4), grid.getCell(3, 3), grid.getCell(2, 4)];
    for (const [at, cell] of lesson.slice(1).entries()) this.board.drag(lesson[at], cell);
  }

  enter({ name, tasks }: Room, needed: () => number): void {
    const { player, manager } = this.entered;
    const record = player.userStorage;
    for (const room of Object.values(record.data.rooms ?? {}))
      Object.assign(room, { completed: true, tasksComplete: true, openNewRoomTaskCompleted: true });
    const configId = rooms[name as keyof typeof rooms];
    Object.assign(record.getRoomByConfigId(configId) || record.addRoom(configId), { opened: true });
    // On the main board, the list of orders has the name of its room.
    manager.setCurrentGameTasksKey(service('metaHelper').getRoomOfOrders()!.roomName);
    this.needed = needed;
    this.cost = tasks.reduce((sum, { price }) => sum + price, 0);
  }

  look(): void {
    const record = this.entered.player.userStorage;
    // The game subtracts this money from the price of all tasks, as none is ever done in its record.
    // `false`: without saving.
    record.setResource(money, this.cost - this.needed(), false);
    record.setResource(energy, PLENTY, false);
    this.board.game.tick();
    this.takeWebs();
    this.read();
    if (this.orders.length > 0) return;
    this.board.game.updateTasks();
    this.read();
  }

  add(gift: Thing): void {
    const [cell] = this.board.grid.filterCells(({ isEmpty }) => isEmpty);
    cell.setEntity(this.board.system(EntitySystem.KEY).createEntity(gift.name));
    this.read();
  }

  tap({ thing, cell }: PlacedSource): Thing {
    const before = new Set(this.entities);
    const findNew = (): Entity | undefined => this.entities.find((entity) => !before.has(entity));
    this.board.tap(cell);
    // The first tap may only select it.
    if (!findNew()) this.board.tap(cell);
    const given = findNew();
    if (!given) throw new Error(`"${thing.name}" gives nothing`);
    return thingOf(given);
  }

  merge(one: Thing): void {
    const [from, ...others] = this.board.find(one.name);
    const boxesBeside = ({ row, col }: Cell): number =>
      this.board.grid.filterCells(
        (cell) =>
          Math.abs(cell.row - row) + Math.abs(cell.col - col) === 1 &&
          cell.getEntity()?.type.startsWith('box-') === true,
      ).length;
    // A merge opens the boxes beside it, so this chooses the place with the most of them.
    const [to] = others.sort((a, b) => boxesBeside(b) - boxesBeside(a));
    this.board.drag(from, to);
  }

  /** Only takes the item away. `Playthrough` counts the money itself. */
  sell(one: Thing): void {
    this.board.find(one.name)[0].clean();
    this.board.game.process();
  }

  serve(order: Card): void {
    if (!this.board.game.completeTask(order.task)) throw new Error('Cannot complete the order');
  }

  private get entities(): Entity[] {
    return this.board.grid.cells.flat().flatMap((cell) => cell.getEntity() ?? []);
  }

  /** Frees things under webs by merging each with one of its kind. */
  private takeWebs(): void {
    const merging = this.board.system(MergeSystem.KEY);
    const takeOne = (cell: Cell): boolean => {
      const web = cell.getEntity()!;
      const like = this.board.find(web.type).find((each) => merging.canMerge(each.getEntity()!, web));
      if (like) this.board.drag(like, cell);
      return like !== undefined;
    };
    const findWebs = (): Cell[] =>
      this.board.grid.filterCells((cell) => {
        const entity = cell.getEntity();
        return entity?.hasEnabledComponent('lock') === true && !isFree(entity);
      });
    while (findWebs().some(takeOne));
  }

  private read(): void {
    this.things.clear();
    this.sources.length = 0;
    const cells = this.board.grid.cells.flat();
    for (const cell of cells) this.readCell(cell);
    this.free = cells.filter(({ isEmpty }) => isEmpty).length;
    const collections = this.board.game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!;
    this.orders = collections.getCurrentTaskCollection().availableTasks.map((task) => {
      const { parts, payload } = task;
      return { ...readOrder({ parts, payload, reward: task.reward as MergeOrderReward[] }), task };
    });
  }

  private readCell(cell: Cell): void {
    const entity = cell.getEntity();
    if (!entity || !isFree(entity)) return;
    const one = thingOf(entity);
    const charge = entity.getComponent(ChargeComponent.KEY);
    // Coins and energy don't stay on the board.
    if (one.definition.resource) this.board.game.collect({ grid: this.board.grid, cell, entity });
    else if (one.work && charge) {
      const left = entity.hasEnabledComponent('emitOnTap') ? charge.currentPartCount : 0;
      this.sources.push({ thing: one, left, cell });
    } else this.things.set(one, (this.things.get(one) ?? 0) + 1);
  }
}
