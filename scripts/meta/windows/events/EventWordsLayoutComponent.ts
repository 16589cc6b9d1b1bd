import { type IconComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import type { Season } from '#scripts/configs/windows/emblems';
import type { CountdownTimerComponent } from '../../components/CountdownTimerComponent';

interface WordsOptions extends LayoutOptions {
  text?: TextKey;
  emblem?: Season;
}

/** A text about an event, beside its emblem. */
@component('EventWordsLayoutComponent')
export class EventWordsLayoutComponent extends WindowLayoutComponent {
  _message: LocalisedLabel | null = null;
  _emblem: IconComponent | null = null;

  override initialize(options: WordsOptions = {}): void {
    super.initialize(options);
    const { text, emblem } = options;
    if (text) this._message?.setString(text);
    if (emblem) this._emblem?.setIcon(emblem);
  }
}

/** Announces that an event has begun, and counts down to its end. */
@component('EventStartWithTimerLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/EventStartWithTimerLayoutComponent',
})
export class EventStartWithTimerLayoutComponent extends EventWordsLayoutComponent {
  _timer: CountdownTimerComponent | null = null;

  setTimer(date: Date): void {
    this._timer?.setTargetDate(date);
  }
}
