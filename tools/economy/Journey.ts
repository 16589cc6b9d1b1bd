import { Random } from '@quorvane/corebits';
import type { Board } from './Board';
import type { Habit } from './habits';
import { ModelBoard } from './ModelBoard';
import { type Move, Player } from './Player';
import { Purse } from './Purse';
import type { Room } from './rooms';
import { thing } from './things';

const DAY = 24 * 60 * 60;
/** Seconds that a move takes with a look for the next one. */
const TAKES = { tap: 0.8, merge: 1.6, serve: 3, sell: 3, wait: 3 } satisfies Record<Move['act'], number>;
/** To see and to choose what a task changes, and to hear what is said about it. */
const TASK = 30;

/** How one room went. */
export interface Diary {
  room: Room;
  days: number;
  sittings: number;
  /** Seconds. */
  played: number;
  energy: number;
  orders: number;
  money: number;
  /** Seconds in which all that he needed had to fill up. */
  waited: number;
  /** How often he had to tidy up before he could go on. */
  full: number;
  /** Pieces that came, and pieces that he sold. */
  came: number;
  sold: number;
  /** Seconds of play between two orders. */
  longest: number;
}

/** Somebody's way through the story, who plays as his habit is and never pays. */
export class Journey {
  private readonly random: Random;
  private readonly purse: Purse;
  private readonly board: Board;
  private readonly player: Player;
  private now = 0;
  private sittingEnds = 0;
  private servedAt = 0;
  private played = 0;
  private diary!: Diary;

  constructor(
    private readonly habit: Habit,
    /** For a look at the real one. */
    setUp: (now: () => number) => Board = (now) => new ModelBoard(this.random, now),
    seed = 'a quiet evening',
  ) {
    this.random = new Random(seed);
    this.purse = new Purse(this.random);
    this.board = setUp(() => this.now);
    this.player = new Player(this.board);
    this.now = habit.starts[0];
    this.sittingEnds = this.now + habit.length;
  }

  play(room: Room): Diary {
    const began = this.now;
    this.diary = {
      room,
      days: 0,
      sittings: 1,
      played: 0,
      energy: 0,
      orders: 0,
      money: 0,
      waited: 0,
      full: 0,
      came: 0,
      sold: 0,
      longest: 0,
    };
    const tasks = [...room.tasks];
    const half = Math.ceil(tasks.length / 2);
    const cost = () => tasks.reduce((sum, { price }) => sum + price, 0);
    this.board.enter(room, () => cost() - this.purse.money);
    while (tasks.length > 0) {
      if (this.purse.money < tasks[0].price) {
        this.move();
        continue;
      }
      const { price, rewards } = tasks.shift()!;
      this.purse.money -= price;
      this.spend(TASK);
      this.purse.take(rewards);
      if (room.tasks.length - tasks.length === half) this.purse.take(room.prizes[0]);
    }
    this.purse.take(room.prizes[1]);
    this.diary.days = (this.now - began) / DAY;
    return this.diary;
  }

  private move(): void {
    const { purse, board, diary } = this;
    purse.refill(this.now);
    board.look();
    while (purse.storage.length > 0 && board.free > 0) board.add(purse.storage.shift()!);
    const move = this.player.decide();
    if ((globalThis as any).LOG) console.log(this.now, purse.energy, board.free, JSON.stringify(move, (k,v)=> k==='definition'||k==='next'||k==='work'||k==='cell'||k==='task'?undefined:v));
    if (move.act === 'serve') {
      board.serve(move.order);
      purse.money += move.order.money;
      diary.money += move.order.money;
      diary.orders++;
      this.servedAt = this.played;
    } else if (move.act === 'merge') {
      board.merge(move.thing);
      const { generateOnMerge } = move.thing.next!.definition;
      if (generateOnMerge) purse.unwrap(thing(generateOnMerge));
    } else if (move.act === 'sell') {
      board.sell(move.thing);
      purse.money += move.thing.definition.sellCost?.amount ?? 0;
      diary.sold += move.thing.pieces;
      diary.full++;
    } else if (move.act === 'tap') {
      if (move.source.thing.work!.takesEnergy) {
        if (purse.energy < 1) return this.leave();
        purse.energy--;
        diary.energy++;
      }
      const given = board.tap(move.source);
      if (given.definition.resource) purse.unwrap(given);
      diary.came += given.pieces;
    } else diary.waited += TAKES.wait;
    this.spend(TAKES[move.act]);
    diary.longest = Math.max(diary.longest, this.played - this.servedAt);
  }

  private spend(seconds: number): void {
    this.now += seconds;
    this.played += seconds;
    this.diary.played += seconds;
    if (this.now >= this.sittingEnds) this.leave();
  }

  /** Until he plays again. */
  private leave(): void {
    const { starts, length } = this.habit;
    const day = Math.floor(this.now / DAY) * DAY;
    const next = starts.find((start) => day + start > this.now);
    this.now = next === undefined ? day + DAY + starts[0] : day + next;
    this.sittingEnds = this.now + length;
    this.diary.sittings++;
  }
}
