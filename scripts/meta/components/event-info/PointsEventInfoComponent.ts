import { component } from '@quorvane/stage';
import { type EventInfo, EventInfoComponent } from './EventInfoComponent';

/** For an event without levels: shows the points with which it is played, like money. */
@component('PointsEventInfoComponent')
export class PointsEventInfoComponent extends EventInfoComponent {
  override getEventInfo(): EventInfo {
    const info = super.getEventInfo();
    // Points may have fractions, as a stroke of the brush costs less than one.
    return { ...info, eventLevel: Math.floor(info.eventPoints) };
  }
}
