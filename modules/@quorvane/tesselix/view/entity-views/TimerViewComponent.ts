// Countdowns, as text or as a bar.

import { component, delay, type ProgressBar, run } from '@quorvane/stage';
import type { TimerComponent } from '../../engine';
import { ViewComponent } from '../grid/ViewComponent';

/** What a countdown needs to know; times in milliseconds. */
export type ShownTimer = Pick<TimerComponent, 'timeLeft' | 'duration' | 'isExpired'>;

/** Shows while a timer runs. */
@component('TimerViewComponent', { menu: 'Tesselix/Timer/TimerViewComponent' })
export class TimerViewComponent extends ViewComponent {
  protected _timer: ShownTimer | null = null;
  /** Lets whoever waits for the present countdown go on. */
  #interrupt = (): void => {};

  /** The view may wake after its timer was started. */
  override onLoad(): void {
    if (!this._timer) this.node.active = false;
  }

  /** Completes when the time is over or the view turns to something else. */
  async startTimer(timer: ShownTimer | null): Promise<void> {
    if (timer === this._timer) return;
    this.#interrupt();
    this._timer = timer;
    if (!timer || timer.timeLeft <= 0) {
      this._hide();
      return;
    }
    const interrupted = new Promise<void>((resolve) => {
      this.#interrupt = resolve;
    });
    await Promise.race([interrupted, this.#countDown(timer)]);
  }

  async stopTimer(): Promise<void> {
    this.#interrupt();
    this._timer = null;
    await null;
    if (!this._timer) await this._hide();
  }

  /** Completes when the time is over; the view stays. */
  protected _startTimer(timer: ShownTimer): Promise<void> {
    return run(this.node, delay(timer.timeLeft / 1000));
  }

  protected async _show(): Promise<void> {
    this.node.active = true;
  }

  protected async _hide(): Promise<void> {
    this.node.active = false;
  }

  /** Begins a step later, when it may already be called off. */
  async #countDown(timer: ShownTimer): Promise<void> {
    await null;
    if (this._timer !== timer) return;
    await this._show();
    if (this._timer === timer) await this._startTimer(timer);
  }
}

/** Fills a bar, in small steps, as the time runs out. */
@component('RadialTimerViewComponent', { menu: 'Tesselix/Timer/RadialTimerViewComponent' })
export class RadialTimerViewComponent extends TimerViewComponent {
  _progressBar: ProgressBar | null = null;
  /** Steps over the time that is left at the start. */
  _segments = 72;

  override stopTimer(): Promise<void> {
    this.unscheduleAll();
    return super.stopTimer();
  }

  protected override _startTimer(timer: ShownTimer): Promise<void> {
    // The steps of another timer would go on and pull the bar to and fro.
    this.unscheduleAll();
    return new Promise((resolve) => {
      const tick = (): void => {
        if (this._progressBar) this._progressBar.progress = 1 - timer.timeLeft / timer.duration;
        if (!timer.isExpired) return;
        this.unschedule(tick);
        resolve();
      };
      this.schedule(tick, timer.timeLeft / 1000 / this._segments);
      tick();
    });
  }
}
