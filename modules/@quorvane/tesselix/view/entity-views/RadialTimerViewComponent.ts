import { component, type ProgressBar } from '@quorvane/stage';
import { type ShownTimer, TimerViewComponent } from './TimerViewComponent';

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
