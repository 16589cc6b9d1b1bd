import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';

/** An event begins, and this is how long it lasts. */
@component('EventStartWithTimerLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/EventStartWithTimerLayoutComponent',
})
export class EventStartWithTimerLayoutComponent extends WindowLayoutComponent {
  _timer: CountdownTimerComponent | null = null;
  _message: LocalisedLabel | null = null;

  override initialize(options: LayoutOptions & { text?: string } = {}): void {
    super.initialize(options);
    if (options.text) this._message?.setString(options.text);
  }

  setTimer(date: Date): void {
    this._timer?.setTargetDate(date);
  }
}
