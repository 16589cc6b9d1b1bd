import {
  component,
  forever,
  moveTo,
  type Node,
  type ProgressBar,
  run,
  scaleTo,
  sequence,
  set,
  stopAction,
  tween,
} from '@quorvane/stage';
import {
  ChargeComponent,
  deviceClock,
  TimerComponent,
  UnlockByChargePartRestoreComponent,
} from '@quorvane/tesselix/engine';
import { TimerViewComponent } from '@quorvane/tesselix/view';
import { SoloMotion } from '../toolkit/SoloMotion';
import * as times from './chargeTimes';

export interface TimerAcceleration {
  /** Seconds that the bar's animation takes. */
  duration: number;
  /** Milliseconds left before the acceleration. */
  startTimeLeft: number;
  timer: TimerComponent;
}

const SLIDE = 'stripes';
/** Seconds in which the stripes move by their own width. */
const SLIDE_TIME = 4;

const chargeOf = ({ entity }: TimerComponent): ChargeComponent | null =>
  entity?.getEnabledComponent(ChargeComponent.KEY) ?? null;

/** A bar that fills up until a lock opens by itself. */
@component('TimerBarViewComponent', { menu: 'MergeGame/TimerBarViewComponent' })
export class TimerBarViewComponent extends TimerViewComponent {
  _progressBar: ProgressBar | null = null;
  /** Number of steps for the time that is left at the start. */
  _segments = 100;
  _progressBarMask: Node | null = null;
  _progressBarStripes: Node | null = null;
  _timerIcon: Node | null = null;
  declare protected _timer: TimerComponent | null;

  // Members of the bar, so that a subclass can replace them.
  readonly getChargeRestoreDuration = times.getChargeRestoreDuration;
  readonly getTimerDuration = times.getTimerDuration;
  readonly getTimerTimeLeft = times.getTimerTimeLeft;
  readonly getTimerIsExpired = times.getTimerIsExpired;

  readonly #acceleration = new SoloMotion();
  /** Completes the promise of the current countdown. */
  #release = (): void => {};

  /**
   * The time left from which the bar runs ahead. For a generator, the skipped time is already taken off the
   * part that is being restored, but not off the later ones.
   */
  getTimerStartTimeLeft({ startTimeLeft, timer }: TimerAcceleration, charge: ChargeComponent | null): number {
    return charge ? this.getTimerTimeLeft(timer, charge) : startTimeLeft;
  }

  getAccelerateTimerTimeLeft(
    { timer }: Pick<TimerAcceleration, 'timer'>,
    charge: ChargeComponent | null,
  ): number {
    return times.getAccelerateTimerTimeLeft(timer, charge, deviceClock.now());
  }

  /** Completes when the countdown ends or is interrupted, or at once if it doesn't start a new one. */
  override async startTimer(timer: TimerComponent | null): Promise<void> {
    if (timer === this._timer) return;
    this.#endCountdown();
    this._timer = timer && isCountedDown(timer) ? timer : null;
    if (!this._timer) {
      await this._hide();
      return;
    }
    this._show();
    await this._startTimer(this._timer);
  }

  override async stopTimer(): Promise<void> {
    this.#endCountdown();
    this.#acceleration.stop();
    this._timer = null;
    await this._hide();
  }

  /**
   * After the player has skipped some time, runs the bar to where it should be now, and continues from there.
   */
  async accelerateTimer(record: TimerAcceleration): Promise<void> {
    const previous = this._timer;
    const { timer, duration } = record;
    const charge = chargeOf(timer);
    const from = this.getTimerStartTimeLeft(record, charge);
    const to = this.getAccelerateTimerTimeLeft(record, charge);
    const total = this.getTimerDuration(timer, charge);
    // Hides the bar at once. The base class's `stopTimer` would do so later, after `_show`.
    this.stopTimer();
    this._show();
    this.#pulseIcon(duration / 4);
    this.#fill(from, total);
    const animation = tween(this.node).progress(duration, (share) =>
      this.#fill(from + (to - from) * share, total),
    );
    if (!(await this.#acceleration.play(animation)) || !this.isValid) return;
    // Each part of a generator's charge has a timer of its own.
    const next = charge?.entity?.getComponent(TimerComponent.KEY) ?? previous;
    if (next && !next.isExpired) this.startTimer(next);
  }

  /** Makes the stripes slide along the bar. */
  animateProgressBar(): void {
    const stripes = this._progressBarStripes;
    if (!stripes) return;
    stopAction(stripes, SLIDE);
    const slide = sequence(moveTo(SLIDE_TIME, { x: stripes.width, y: stripes.y }), set<Node>({ x: 0 }));
    run(stripes, forever(slide), SLIDE);
  }

  override onDestroy(): void {
    this.#release();
  }

  protected override _startTimer(timer: TimerComponent): Promise<void> {
    const charge = chargeOf(timer);
    const total = this.getTimerDuration(timer, charge);
    this.animateProgressBar();
    return new Promise((resolve) => {
      this.#release = resolve;
      const tick = (): void => {
        this.#fill(this.getTimerTimeLeft(timer, charge), total);
        if (this.getTimerIsExpired(timer, charge)) this.#endCountdown();
      };
      this.schedule(tick, this.getTimerTimeLeft(timer, charge) / 1000 / this._segments);
      tick();
    });
  }

  #endCountdown(): void {
    this.unscheduleAll();
    this.#release();
  }

  #fill(timeLeft: number, total: number): void {
    const bar = this._progressBar;
    if (!bar) return;
    // After the device's clock was set back, a generator may have more than `total` left: shows the excess.
    bar.progress = total > 0 ? Math.min(Math.abs(1 - timeLeft / total), 1) : 1;
    if (this._progressBarMask) this._progressBarMask.width = bar.node.width * bar.progress;
  }

  #pulseIcon(seconds: number): void {
    const icon = this._timerIcon;
    if (icon) tween(icon).append(scaleTo(seconds, 0.9), scaleTo(seconds, 1)).repeat(2).start();
  }
}

/** A generator is only waiting while it is locked for lack of charge. */
function isCountedDown(timer: TimerComponent): boolean {
  if (!chargeOf(timer)) return timer.timeLeft > 0;
  return timer.entity?.hasEnabledComponent(UnlockByChargePartRestoreComponent.KEY) === true;
}
