import { storage as deviceStorage, globalEvents } from '@quorvane/stage';
import { requester } from '#scripts/backend/requester';
import { GameEvents } from '#scripts/common/GameEvents';
import { config } from '#scripts/configs/config';

type TimeCallback = (seconds: number) => void;

const DIFFERENCE_KEY = 'localTimeDiff';
/** Milliseconds that a caller waits for the server at most. */
const SERVER_TIMEOUT = 600;
/** Seconds. If `appTime` or the device's lead changes by more between two looks, the clock may be wrong. */
const MIN_JUMP = 5;
/** Seconds by which a time may be ahead of the device's clock. */
const TOLERANCE = 60;
/** Milliseconds for which an answer of the server is as good as a new one. */
const MAX_ANSWER_AGE = 10_000;

/** Returns how many milliseconds the device's clock is ahead of the monotonic one, which nobody can set. */
const leadOfDevice = (): number => Date.now() - performance.now();

/** A clock in whole seconds that follows the server's. */
export class AppTime {
  /** Seconds that the server's clock is ahead of the device's. */
  private difference = Number.parseInt(deviceStorage.get(DIFFERENCE_KEY) ?? '', 10) || 0;
  /** The time that `appTime` returned last. */
  private last = 0;
  /** The device's lead when the server last answered, or failed to. */
  private lead = leadOfDevice();
  private isAsking = false;
  /** When the server last told the time, on the monotonic clock. */
  private learnt = Number.NEGATIVE_INFINITY;
  /** Set while tests or tools change the device's clock: the server's answers are then ignored. */
  isServerIgnored = false;

  get appTime(): number {
    const time = this.curTime + this.difference;
    const hasJumped = this.last !== 0 && Math.abs(time - this.last) > MIN_JUMP;
    // `updateAppTime` may read this clock itself.
    this.last = time;
    if (hasJumped) this.updateAppTime();
    return time;
  }

  /** Like `appTime`, but in milliseconds, and without asking the server after a jump. */
  get now(): number {
    return Date.now() + this.difference * 1000;
  }

  /** True when the device's clock was set, or the device has slept. Only the server's time can tell which. */
  get isDoubtful(): boolean {
    return !this.isServerIgnored && Math.abs(leadOfDevice() - this.lead) > MIN_JUMP * 1000;
  }

  /** The device's own time. */
  get curTime(): number {
    return this.getTimeInSeconds(Date.now());
  }

  getTimeInSeconds(milliseconds: number): number {
    return Math.round(milliseconds / 1000);
  }

  /** True for a time that the device's clock can't have reached yet. */
  isWrongTimer(time: number): boolean {
    return this.curTime + TOLERANCE < time;
  }

  /** The callback gets the server's time, or this clock's if there is no answer in time. */
  updateAppTime(callback?: TimeCallback): void {
    if (performance.now() - this.learnt < MAX_ANSWER_AGE && !this.isDoubtful) {
      callback?.(this.appTime);
      return;
    }
    let isOver = false;
    const finish = (time: number): void => {
      isOver = true;
      this.lead = leadOfDevice();
      clearTimeout(timer);
      globalEvents.off(GameEvents.APP_TIME_UPDATED, finish);
      callback?.(time);
    };
    const timer = setTimeout(() => finish(this.appTime), SERVER_TIMEOUT);
    globalEvents.on(GameEvents.APP_TIME_UPDATED, finish);
    if (!this.isAsking) this.ask(() => isOver);
  }

  /** An answer that comes too late is ignored: the time in it has passed. */
  private ask(isTooLate: () => boolean): void {
    this.isAsking = true;
    requester.get<{ serverTime?: number }>(
      '/time',
      (answer, failure) => {
        this.isAsking = false;
        if (failure || !answer) console.warn('Cannot get the server time:', failure);
        else if (answer.serverTime && !isTooLate() && !this.isServerIgnored) this.learn(answer.serverTime);
      },
      'json',
      config.jwt,
    );
  }

  private learn(serverTime: number): void {
    this.difference = serverTime - this.curTime;
    this.learnt = performance.now();
    globalEvents.emit(GameEvents.APP_TIME_UPDATED, serverTime);
    try {
      deviceStorage.set(DIFFERENCE_KEY, String(this.difference));
    } catch (error) {
      console.warn('Cannot store the difference to the server time:', error);
    }
  }
}

export const appTime = new AppTime();
