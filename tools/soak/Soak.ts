import { Random } from '@quorvane/corebits';
import { config } from '#scripts/configs/config';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { EventConfig } from '#scripts/configs/event-games/EventConfig';
import { type FurnishedRoom, furnishedRooms } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { roomTaskLists } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import type { SavedData, StoredRecord } from '#scripts/legacy/components/saved-data/SavedData';
import type { GameCode } from './GameCode';
import type { Settlement } from './game';
import { type Habit, habitOf } from './habits';
import { Life } from './Life';
import { CONNECTION_STATES, EMPTY, World, type WorldState } from './World';
import { difference, marksIn, recordOn, type Wealth, wealthOf } from './wealth';

export interface SoakOptions {
  /** The same seed plays the same game. It may begin with the name of a habit. */
  seed: string;
  /** Replaces the number of touches that the habit has time for. */
  touches?: number;
}

/** A spring morning between two events. */
const BEGIN = Date.parse('2026-03-01T10:00:00Z');
const MONEY = 5000;
/** Seconds until the game has started. */
const START = 12;
/** Seconds in which rewards reach the player and are saved. */
const FLIGHT_TIME = 5;
/** How many touches without any effect a player would forgive. */
const MAX_IDLE_TOUCHES = 50;
/** With one of these texts, the window about the connection only keeps the player from buying. */
const NO_PAYMENT_TEXTS = ['paymentWaitsText', 'storeAwayText'];
const CONNECTION_CHANGE_CHANCE = 0.03;
/** Seconds in which the backend receives everything that it lacks after a long time offline. */
const DELIVERY_TIME = 130;

const HOUR = 3_600_000;
const REST = 8 * HOUR;
const SHORT_ABSENCE = 5 * 60_000;
/** A player who comes back for an event stays away at least this long. */
const MIN_ABSENCE = 14 * 24 * HOUR;
/** First steps of stories that don't begin at 0. The first ones of the studio need a guided drag. */
const FIRST_STEPS: Partial<Record<FurnishedRoom, number>> = { officeFrontYard: -10, officeStudio: 20 };

/** What the player owns, and how often he has paid. */
const wealthIn = (state: WorldState): Wealth =>
  new Map([...wealthOf(recordOn(state)), ['payment', state.paid.length]]);

/**
 * Plays one player's game and kills it at random moments. Afterwards it must be as if the game had been
 * closed either before or after the last touch, as anything half done would be lost or paid twice.
 */
export class Soak {
  /** What the player has done. The last entries show how an error came about. */
  readonly moves: string[] = [];
  kills = 0;
  private readonly random: Random;
  private readonly habit: Habit;
  private life: Life;

  constructor(
    private readonly code: GameCode,
    private readonly options: SoakOptions,
  ) {
    this.random = new Random(options.seed);
    this.habit = habitOf(options.seed);
    this.life = this.begin(this.createStart(this.habit), BEGIN);
  }

  /** Returns the first error, or null when all went well. */
  async play(): Promise<string | null> {
    await this.life.wait(START);
    let idle = 0;
    let last = '';
    const { touches, leaves } = { ...this.habit, ...this.options };
    for (let touch = 1; touch <= touches; touch++) {
      const fault = await this.touch();
      if (fault) return fault;
      const state = this.describeState();
      idle = state === last ? idle + 1 : 0;
      last = state;
      if (idle > MAX_IDLE_TOUCHES) return `${idle} touches in a row had no effect: ${this.life.player.place}`;
      if (!leaves || touch % leaves.after > 0) continue;
      await this.comeBack(leaves.until);
      // A change while the player was away doesn't count as progress.
      last = this.describeState();
    }
    return this.compareWithBackend();
  }

  private describeState(): string {
    const record = recordOn(this.life.world.state);
    return [this.life.player.place, marksIn(record), ...wealthOf(record)].join();
  }

  private async comeBack(until: 'rested' | 'event'): Promise<void> {
    const { world, time } = this.life;
    const next =
      until === 'rested' ? time.now + REST : this.random.sample(eventsAfter(time.now + MIN_ABSENCE))!;
    this.moves.push(`comes back on ${new Date(next).toDateString()}`);
    this.life = await this.reopen(world.state, next);
  }

  private async touch(): Promise<string | null> {
    const { world, player } = this.life;
    if (this.random.getNumber() < CONNECTION_CHANGE_CHANCE)
      world.connection = this.random.sample(CONNECTION_STATES)!;
    const before = world.state;
    world.moments = [];
    const { locks = 0 } = this.habit;
    if (locks > 0 && this.random.getNumber() < locks) this.lockPhone();
    const { place } = player;
    // Only the backend can be out of reach here: the player then can't buy, but plays on.
    if (place.endsWith(WINDOWS.CONNECTION_ERROR) && !NO_PAYMENT_TEXTS.includes(String(player.text)))
      return `The player cannot go on: ${place}`;
    this.moves.push(`${place}: ${await player.act()} (${world.connection})`);
    const fault = this.life.faults[0] ?? player.deadEnd;
    if (fault) return fault;
    if (this.life.isOver) {
      this.life = await this.reopen(world.state);
      return null;
    }
    // A reward flies to the player first, and the game may note only then that it was given.
    if (hasWealthChanged(before, world.state)) await this.life.wait(FLIGHT_TIME);
    const moment = this.chooseKillMoment(before, world.moments);
    return moment && this.kill(before, moment, world.state);
  }

  /** Lets the player lock the phone during his next touch, mostly until an event is ending. */
  private lockPhone(): void {
    const { life, random } = this;
    const left = random.getNumber() < 0.3 ? undefined : random.sample(life.player.eventsLeft);
    const absence = left === undefined ? SHORT_ABSENCE : left + random.getInteger(-10, 5) * 1000;
    this.moves.push(`locks the phone for ${Math.round(absence / 1000)} seconds`);
    life.lockSoon(random.getNumber(), Math.max(0, absence));
  }

  /** Prefers a moment at which only a part of the work was done. */
  private chooseKillMoment(before: WorldState, moments: readonly WorldState[]): WorldState | null {
    const after = moments.at(-1);
    if (!after) return null;
    const changes = moments.filter(
      (moment, i) => hasWealthChanged(moments[i - 1] ?? before, moment) && !waitsAside(recordOn(moment)),
    );
    const marks = marksIn(recordOn(after));
    const halfway = changes.filter(
      (moment) =>
        hasWealthChanged(before, moment) &&
        (hasWealthChanged(moment, after) || marksIn(recordOn(moment)) !== marks),
    );
    const [list, chance] = halfway.length > 0 ? [halfway, 0.7] : [changes, 0.2];
    const { kills = 1 } = this.habit;
    return list.length > 0 && this.random.getNumber() < chance * kills ? this.random.sample(list)! : null;
  }

  private async kill(before: WorldState, moment: WorldState, after: WorldState): Promise<string | null> {
    this.kills++;
    this.moves.push('killed');
    const killed = await this.reopen(moment);
    const [fault] = killed.faults;
    if (fault) return fault;
    const wealth = wealthIn(killed.world.state);
    const closed = this.life.time.now;
    // The killed game has paid what was due when it was reopened. To be comparable, the other two states are
    // reopened as well.
    const differenceFrom = async (state: WorldState): Promise<string[]> =>
      difference(wealthIn((await this.reopen(state, closed)).world.state), wealth);
    const fromAfter = difference(wealthIn(after), wealth).length > 0 ? await differenceFrom(after) : [];
    const fromBefore = fromAfter.length > 0 ? await differenceFrom(before) : [];
    this.life = killed;
    if (fromAfter.length === 0 || fromBefore.length === 0) return null;
    return `After a kill, what the player owns differs from before the touch (${fromBefore}) and from after it (${fromAfter})`;
  }

  /** Starts the next life and takes everything that had waited for the player. */
  private async reopen(state: WorldState, now = this.life.time.now): Promise<Life> {
    const life = this.begin(state, now + 1000);
    await life.player.takeWhatIsDue();
    return life;
  }

  private async compareWithBackend(): Promise<string | null> {
    const { world } = this.life;
    world.connection = 'fair';
    await this.life.wait(DELIVERY_TIME);
    const [stored, ...others] = world.state.players.values();
    if (!stored || others.length > 0)
      return `Expected one record on the backend, found ${others.length + (stored ? 1 : 0)}`;
    const missing = difference(wealthOf(stored), wealthOf(recordOn(world.state)));
    return missing.length > 0
      ? `The record on the backend differs from the one on the device: ${missing}`
      : null;
  }

  private begin(state: WorldState, now: number): Life {
    return new Life(this.code, state, now, () => this.random.getNumber(), this.habit);
  }

  private createStart({ begins }: Habit): WorldState {
    if (begins === 'anew') return EMPTY;
    if (begins !== 'anywhere') {
      const room = this.random.sample(storyRooms.slice(0, begins.rooms))!;
      return this.settle(room, { money: 0, level: begins.level, step: FIRST_STEPS[room] ?? 0 });
    }
    const room = this.random.sample(['none yet', ...furnishedRooms] as const)!;
    return room === 'none yet' ? EMPTY : this.settle(room, { money: MONEY, ...this.chooseTasks(room) });
  }

  private settle(room: FurnishedRoom, settlement: Settlement): WorldState {
    this.moves.push(`${room}: ${JSON.stringify(settlement)}`);
    const world = new World();
    this.code.settleIn(world, BEGIN, rooms[room], settlement);
    return world.state;
  }

  /** The beginning, or just before something rare: a prize, the next room, or a locked piece of furniture. */
  private chooseTasks(room: FurnishedRoom): Partial<Settlement> {
    const all = Object.keys(roomTaskLists[room].tasks).length;
    const left = taskWithLock(room);
    return this.random.sample([{}, { done: Math.ceil(all / 2) }, { done: all }, { done: all, left }])!;
  }
}

const rankOf = (room: FurnishedRoom): number => config.meta.roomsConfig[rooms[room]]?.rank ?? 0;

/** In the order in which they open. */
const storyRooms = furnishedRooms.filter(rankOf).sort((a, b) => rankOf(a) - rankOf(b));

/** Returns when the yearly events begin, for a year from this time. */
function eventsAfter(time: number): number[] {
  const year = new Date(time).getFullYear();
  // `slice(4)` removes the year from a date.
  const days = Object.values(EventConfig).flatMap(({ availableAfter }) => availableAfter?.slice(4) ?? []);
  const begins = [year, year + 1].flatMap((each) => days.map((day) => Date.parse(`${each}${day}`)));
  return begins.filter((begin) => begin > time && begin < time + 366 * 24 * HOUR);
}

/** Returns a task with furniture that can't all be bought with coins. */
function taskWithLock(room: FurnishedRoom): number | undefined {
  const locked = Object.values(config.meta.itemsConfig)
    .filter((item) => item.isLocked && item.rooms.includes(rooms[room]))
    .map(({ group }) => group);
  const tasks = Object.entries(roomTaskLists[room].tasks);
  const task = tasks.find(([, { itemsGroups }]) => itemsGroups.some((group) => locked.includes(group)));
  return task && Number(task[0]);
}

/**
 * Returns whether something is due in the trophy room or on a dice board. The next life begins elsewhere, and
 * the player gets it only when he goes there again.
 */
const waitsAside = ({ rooms: all = {}, events = {} }: SavedData): boolean =>
  Object.values(events).some(isOnTheWay) ||
  Object.values(all).some(
    ({ configId, tasks = {} }) =>
      configId === rooms.officeTrophy &&
      Object.values(tasks).some(({ completed, rewarded }) => completed && !rewarded),
  );

/** Returns whether the piece on a dice board still has steps to go. */
const isOnTheWay = (event: StoredRecord): boolean => /"moves":[1-9]/.test(JSON.stringify(event));

/** Something of value has changed hands between the two. */
const hasWealthChanged = (one: WorldState, other: WorldState): boolean =>
  one.unconsumed !== other.unconsumed ||
  (one.phone !== other.phone && difference(wealthIn(one), wealthIn(other)).length > 0);
