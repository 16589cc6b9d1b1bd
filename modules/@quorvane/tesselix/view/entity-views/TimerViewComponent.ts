// Countdowns, as text or as a bar.

import { component, delay, type ProgressBar, run } from '@quorvane/stage';
import type { TimerComponent } from '../../engine';
import { ViewComponent } from '../grid/ViewComponent';

/** What a countdown needs to know; times in milliseconds. */
export type ShownTimer = Pick<TimerComponent, 'timeLeft' | 'duration' | 'isExpired'>;

/** Shows a countdown. It stays visible when the time is up, until it is stopped. */
@component('TimerViewComponent', { menu: 'Tesselix/Timer/TimerViewComponent' })
export class TimerViewComponent extends ViewComponent {
  protected _timer: ShownTimer | null = null;
  /** Ends the wait for the current countdown. */
  #interrupt = (): void => {};

  /** The timer may have been started before the view was loaded. */
  override onLoad(): void {
    if (!this._timer) this.node.active = false;
  }

  /** Ignores a timer that it already has. Resolves when the time is up, or if it is stopped or replaced. */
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
    // The view stays visible if another timer starts right away.
    await null;
    if (!this._timer) await this._hide();
  }

  /** Resolves when the time is up; the view stays visible. */
  protected _startTimer(timer: ShownTimer): Promise<void> {
    return run(this.node, delay(timer.timeLeft / 1000));
  }

  protected async _show(): Promise<void> {
    this.node.active = true;
  }

  protected async _hide(): Promise<void> {
    this.node.active = false;
  }

  /** Begins one step later, so that a countdown that is cancelled immediately is never shown. */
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
  /** The number of steps in the time that is left at the start. */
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
