import type { InstalledBridge } from '@quorvane/hostlink';
import type { GameCode } from './GameCode';
import { type Habit, habits } from './habits';
import type { Player } from './Player';
import { Time } from './Time';
import { World, type WorldState } from './World';

/** Seconds of the game's time in a frame. */
const FRAME = 0.1;
/** Seconds in which most of what a touch causes happens. */
const TOUCH = 2.5;

/** One run of the game, from its start until it is closed or killed. */
export class Life {
  readonly world: World;
  readonly time: Time;
  readonly player: Player;
  /** All errors of this run. */
  faults: string[] = [];
  /** True when the game has asked to restart or to be closed. */
  isOver = false;
  private readonly advance: (seconds: number) => void;
  private readonly lookAway: (isAway: boolean) => void;
  /** When the player locks the phone, and for how many milliseconds. */
  private lock = { frame: -1, milliseconds: 0 };

  constructor(
    code: GameCode,
    state: WorldState,
    now: number,
    random: () => number,
    habit: Habit = habits.curious,
  ) {
    this.world = new World(state);
    this.time = new Time(now);
    const { begin, advance, lookAway, Player } = code.run(this.world, this.time, random);
    this.advance = advance;
    this.lookAway = lookAway;
    this.player = new Player(random, (seconds) => this.wait(seconds), habit);
    begin({
      texts: this.world.phone,
      services: servicesOf(this.world),
      onFault: (error) => this.faults.push(error instanceof Error ? `${error.stack}` : JSON.stringify(error)),
      onRestart: () => {
        this.isOver = true;
      },
    });
  }

  async wait(seconds: number): Promise<void> {
    for (let frame = 0; frame < seconds / FRAME; frame++) {
      await this.time.pass(FRAME * 1000);
      this.advance(FRAME);
      if (this.lock.frame-- === 0) await this.lockPhone();
    }
  }

  /** The player will lock the phone during his next touch, for this long. */
  lockSoon(random: number, milliseconds: number): void {
    this.lock = { frame: Math.floor((random * TOUCH) / FRAME), milliseconds };
  }

  private async lockPhone(): Promise<void> {
    this.lookAway(true);
    this.time.now += this.lock.milliseconds;
    await this.time.pass(0);
    this.lookAway(false);
  }
}

const done = async (): Promise<void> => {};

const servicesOf = ({ store }: World): InstalledBridge => ({
  InAppPurchase: store,
  AppLovinMax: { init: done, loadRewardedAd: done, showRewardedAd: async () => undefined },
  Device: { getDeviceId: async () => ({ id: 'phone' }) },
});
