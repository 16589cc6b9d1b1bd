import { component } from '@quorvane/stage';
import { type EventInfo, EventInfoComponent } from './EventInfoComponent';

/** For an event without levels: what it is played with is counted, like money. */
@component('PointsEventInfoComponent')
export class PointsEventInfoComponent extends EventInfoComponent {
  override getEventInfo(): EventInfo {
    const info = super.getEventInfo();
    return { ...info, eventLevel: info.eventPoints };
  }
}
