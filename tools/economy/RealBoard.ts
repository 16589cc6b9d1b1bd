import {
  type Cell,
  ChargeComponent,
  type Entity,
  EntitySystem,
  MergeSystem,
  type Task,
} from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { type EnteredGame, PlayedBoard } from '#scripts/merge-game/game/board.fixture';
import { TaskCollectionManagerComponent } from '#scripts/merge-game/orders/TaskCollectionManagerComponent';
import type { Board, Source } from './Board';
import { type Order, readOrder } from './Customers';
import type { Room } from './rooms';
import { type Thing, thing } from './things';

interface Box extends Source {
  cell: Cell;
}

interface Card extends Order {
  task: Task;
}

const { energy, money } = resourcesEnum;
const PLENTY = 1_000_000;

const thingOf = ({ type }: Entity): Thing => thing(type as MergeItemName);

/** The board that players get, moved by the same hand as the model. */
export class RealBoard implements Board {
  readonly things = new Map<Thing, number>();
  readonly sources: Box[] = [];
  orders: Card[] = [];
  free = 0;
  /** Cells without a box or a web. */
  open = 0;
  private readonly board: PlayedBoard;
  private cost = 0;
  private room?: RoomState;
  private needed: () => number = () => 0;

  constructor(private readonly entered: EnteredGame) {
    this.board = new PlayedBoard(entered.manager);
    // The first lesson.
    for (const [from, to] of [
      [[3, 5], [3, 4]],
      [[3, 4], [3, 3]],
      [[3, 3], [2, 4]],
    ])
      this.board.drag(this.board.grid.getCell(from[0], from[1]), this.board.grid.getCell(to[0], to[1]));
  }

  enter(room: Room, needed: () => number): void {
    const { player, manager } = this.entered;
    const configId = rooms[room.name as keyof typeof rooms];
    this.needed = needed;
    this.cost = room.tasks.reduce((sum, { price }) => sum + price, 0);
    const state = player.userStorage.getRoomByConfigId(configId) || player.userStorage.addRoom(configId);
    Object.assign(state, { opened: true });
    if (this.room) Object.assign(this.room, { completed: true, tasksComplete: true, openNewRoomTaskCompleted: true });
    this.room = state;
    // The sequence of rooms asks the game's own record.
    userStorage.data.rooms = player.userStorage.data.rooms;
    manager.setCurrentGameTasksKey(room.name);
  }

  look(): void {
    const { userStorage: record, saved } = this.entered.player;
    saved.length = 0;
    record.setResource(money, this.cost - this.needed(), false);
    record.setResource(energy, PLENTY, false);
    this.board.game.tick();
    this.takeWebs();
    this.read();
    if (this.orders.length === 0) {
      this.board.game.updateTasks();
      this.read();
    }
  }

  add(gift: Thing): void {
    const [cell] = this.board.grid.filterCells(({ isEmpty }) => isEmpty);
    cell.setEntity(this.board.system(EntitySystem.KEY).createEntity(gift.name));
    this.read();
  }

  tap(source: Source): Thing {
    const { cell } = source as Box;
    const before = new Set(this.entities());
    this.board.tap(cell);
    if (!this.entities().some((each) => !before.has(each))) this.board.tap(cell);
    const given = this.entities().find((each) => !before.has(each) && each.type in { [each.type]: 1 });
    if (!given) throw new Error(`"${source.thing.name}" gives nothing`);
    return thingOf(given);
  }

  merge(one: Thing): void {
    const [from, ...others] = this.board.find(one.name);
    this.board.drag(from, this.mostBoxes(others));
  }

  sell(one: Thing): void {
    this.board.find(one.name)[0].clean();
    this.board.game.process();
  }

  serve(order: Order): void {
    if (!this.board.game.completeTask((order as Card).task)) throw new Error('Nobody takes the order');
  }

  get text(): string {
    const ents = this.board.grid.cells.map((row) => row.map((c) => { const e = c.getEntity(); return e ? e.type + (e.hasEnabledComponent('lock') ? '!' : '') + (e.hasEnabledComponent('drag') ? '' : '~') : '.'; }).join(' ')).join('\n');
    const col: any = this.board.game.getWorld().getComponent(TaskCollectionManagerComponent.KEY)!.getCurrentTaskCollection();
    return `${this.needed()} ${this.cost} real ${this.entered.player.userStorage.getNeededMoneyToCompleteRoomTasks(this.room!.configId)} ${col.group} ${col.completed} ${col.limitGroup} ${col._tasks.length} ${this.entered.manager.getCurrentGameTasksKey()} ` + JSON.stringify(this.orders.map((o) => o.parts.map(([t]) => t.name))) + this.free + ' ' + this.sources.map((s) => s.thing.name + ' ' + s.left) + JSON.stringify(this.sources.map((s) => s.cell.getEntity()?.serialize()));
  }

  private entities(): Entity[] {
    return this.board.grid.cells.flat().flatMap((cell) => cell.getEntity() ?? []);
  }

  /** A merge opens the boxes beside it. */
  private mostBoxes(cells: readonly Cell[]): Cell {
    const { grid } = this.board;
    const boxes = ({ row, col }: Cell): number =>
      grid.filterCells(
        (cell) =>
          Math.abs(cell.row - row) + Math.abs(cell.col - col) === 1 &&
          /^box-/.test(cell.getEntity()?.type ?? ''),
      ).length;
    return [...cells].sort((one, other) => boxes(other) - boxes(one))[0];
  }

  /** What lies under a web is free as soon as its like comes to it. */
  private takeWebs(): void {
    const merging = this.board.system(MergeSystem.KEY);
    for (let found = true; found; ) {
      const webbed = this.board.grid.filterCells(
        (cell) => cell.getEntity()?.hasEnabledComponent('lock') === true && /-\d+$/.test(cell.getEntity()!.type),
      );
      found = webbed.some((cell) => {
        const web = cell.getEntity()!;
        const like = this.board
          .find(web.type)
          .find((each) => each !== cell && merging.canMerge(each.getEntity()!, web));
        if (like) this.board.drag(like, cell);
        return cell.getEntity() !== web;
      });
    }
  }

  private read(): void {
    this.things.clear();
    this.sources.length = 0;
    this.free = 0;
    this.open = 0;
    for (const cell of this.board.grid.cells.flat()) {
      const entity = cell.getEntity();
      if (!entity) this.free++;
      if (!entity || entity.hasEnabledComponent('drag')) this.open++;
      if (entity) this.readEntity(cell, entity);
    }
    const collection = this.board.game
      .getWorld()
      .getComponent(TaskCollectionManagerComponent.KEY)!
      .getCurrentTaskCollection();
    this.orders = collection.availableTasks.map((task) => ({ ...readOrder(task as never), task }));
  }

  private readEntity(cell: Cell, entity: Entity): void {
    const one = thingOf(entity);
    if (one.definition.resource) {
      this.board.tap(cell);
      this.board.game.collect({ grid: this.board.grid, cell, entity });
      return;
    }
    const charge = entity.getComponent(ChargeComponent.KEY);
    if (one.work && charge) {
      const isOpen = entity.hasEnabledComponent('emitOnTap') && !entity.hasEnabledComponent('lock');
      if (isOpen || entity.hasEnabledComponent('drag'))
        this.sources.push({ thing: one, left: isOpen ? charge.currentPartCount : 0, cell });
    } else if (entity.hasEnabledComponent('drag')) this.things.set(one, (this.things.get(one) ?? 0) + 1);
  }
}
