import { WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';

/** Counts down to a date. */
@component('TimerWindowLayoutComponent')
export class TimerWindowLayoutComponent extends WindowLayoutComponent {
  _timer: CountdownTimerComponent | null = null;

  override setContent({ targetDate }: { targetDate?: Date | null }): void {
    this._timer?.setTargetDate(targetDate);
  }
}
