import { Random } from '@quorvane/corebits';
import type { Board, Source } from './Board';
import { isBig, type Order } from './Customers';
import type { Habit } from './habits';
import { ModelBoard } from './ModelBoard';
import { PassTasks } from './PassTasks';
import { type Move, Player } from './Player';
import { PlayerResources } from './PlayerResources';
import { PlaySessions } from './PlaySessions';
import { passesFromLevel } from './passes';
import { championship, type Room } from './rooms';
import { type Thing, thing } from './things';

/** Seconds that each move takes, including the time to find the next one. */
const MOVE_TIMES = { tap: 0.8, merge: 1.6, serve: 3, sell: 3, wait: 3 } satisfies Record<Move['act'], number>;
/** Seconds to see and choose what a task changes, and to hear what people say about it. */
const TASK_TIME = 30;
const DAYS_OF_CHAMPIONSHIP = 4;
/** Days in one room after which the player would give up. */
const MAX_ROOM_DAYS = 100;

/** Figures for one room. Times are in seconds of play. */
const newDiary = () => ({
  days: 0,
  sittings: 0,
  energy: 0,
  orders: 0,
  /** What these orders paid. */
  money: 0,
  /** Time in which he could only wait, as every item that could help was refilling. */
  waited: 0,
  /** Time with big orders only. */
  bigOrdersOnly: 0,
  played: 0,
  /** How often he had to sell something to go on. */
  sales: 0,
  /** Pieces of the first level in the things that his taps gave. */
  pieces: 0,
  /** Pieces of the first level in the things that he sold. */
  soldPieces: 0,
  /** Longest time between two orders. */
  longestGap: 0,
});

export type Diary = ReturnType<typeof newDiary>;

/** Plays through all rooms as somebody who never pays. */
export class Playthrough {
  passTasks = new PassTasks('story');
  private readonly random = new Random('a quiet evening');
  private readonly purse = new PlayerResources(this.random);
  private readonly sittings: PlaySessions;
  private readonly board: Board;
  private readonly player: Player;
  private servedAt = 0;
  private diary = newDiary();

  constructor(
    habit: Habit,
    /** Creates the board. Tests also pass the real one. */
    setUp: (now: () => number) => Board = (now) => new ModelBoard(this.random, now),
  ) {
    this.sittings = new PlaySessions(habit);
    this.board = setUp(() => this.sittings.now);
    this.player = new Player(this.board);
  }

  play(room: Room): Diary {
    const { purse, sittings } = this;
    const { days, count, played } = sittings;
    this.diary = newDiary();
    const tasks = [...room.tasks];
    const half = Math.floor(tasks.length / 2);
    this.board.enter(room, () => tasks.reduce((sum, { price }) => sum + price, 0) - purse.money);
    while (tasks.length > 0) {
      while (purse.money < tasks[0].price) {
        this.move();
        if (sittings.days - days > MAX_ROOM_DAYS)
          throw new Error(`The player is still in "${room.name}" after ${MAX_ROOM_DAYS} days`);
      }
      const { price, rewards } = tasks.shift()!;
      purse.money -= price;
      sittings.spend(TASK_TIME);
      purse.take(rewards);
      if (tasks.length === half) purse.take(room.prizes.half);
    }
    purse.take(room.prizes.all);
    return Object.assign(this.diary, {
      days: sittings.days - days,
      sittings: sittings.count - count,
      played: sittings.played - played,
    });
  }

  /**
   * Plays one championship after another when no room is left. Each begins with the same customers.
   * Replaces `passTasks`.
   */
  compete(championships: number): void {
    const { board, sittings } = this;
    this.passTasks = new PassTasks('championship');
    for (let count = 0; count < championships; count++) {
      const end = sittings.days + DAYS_OF_CHAMPIONSHIP;
      board.enter(championship, () => Number.POSITIVE_INFINITY);
      while (sittings.days < end) this.move();
    }
  }

  private move(): void {
    const { purse, board, sittings, passTasks, diary } = this;
    purse.refill(sittings.now);
    board.bag = purse.bag;
    board.look();
    if (purse.level >= passesFromLevel) passTasks.look(sittings.days);
    while (purse.storage.length > 0 && board.free > 0) board.add(purse.storage.shift()!);
    const hasOnlyBigOrders = board.orders.every(isBig);
    const move = this.player.decide();
    if (move.act === 'tap' && !this.canTap(move.source)) {
      sittings.leave();
      return;
    }
    if (move.act === 'tap') this.tap(move.source);
    if (move.act === 'merge') this.merge(move.thing);
    if (move.act === 'sell') this.sell(move.thing);
    if (move.act === 'serve') this.serve(move.order);
    if (move.act === 'wait') diary.waited += MOVE_TIMES.wait;
    if (hasOnlyBigOrders) diary.bigOrdersOnly += MOVE_TIMES[move.act];
    sittings.spend(MOVE_TIMES[move.act]);
    diary.longestGap = Math.max(diary.longestGap, sittings.played - this.servedAt);
  }

  private canTap({ thing }: Source): boolean {
    return !thing.work!.takesEnergy || this.purse.energy > 0;
  }

  private tap(source: Source): void {
    if (source.thing.work!.takesEnergy) {
      this.purse.energy--;
      this.diary.energy++;
      this.passTasks.spendEnergy();
    }
    const given = this.board.tap(source);
    if (given.definition.resource) this.purse.unwrap(given);
    this.diary.pieces += given.pieces;
  }

  private merge(one: Thing): void {
    this.board.merge(one);
    this.passTasks.merge(one.next!);
    const { generateOnMerge } = one.next!.definition;
    if (generateOnMerge) this.purse.unwrap(thing(generateOnMerge));
  }

  private sell(one: Thing): void {
    this.board.sell(one);
    this.earn(one.definition.sellCost?.amount ?? 0);
    this.diary.soldPieces += one.pieces;
    this.diary.sales++;
  }

  private serve(order: Order): void {
    this.board.serve(order);
    this.passTasks.serve(order);
    this.earn(order.money);
    this.diary.money += order.money;
    this.diary.orders++;
    this.servedAt = this.sittings.played;
  }

  private earn(coins: number): void {
    this.purse.money += coins;
    this.passTasks.earn(coins);
  }
}
