import { component } from '@quorvane/stage';
import { type EventInfo, EventInfoComponent } from './EventInfoComponent';

/** For an event without levels: what it is played with is counted, like money. */
@component('PointsEventInfoComponent')
export class PointsEventInfoComponent extends EventInfoComponent {
  override getEventInfo(): EventInfo {
    const info = super.getEventInfo();
    // A stroke of the brush costs less than a point.
    return { ...info, eventLevel: Math.floor(info.eventPoints) };
  }
}
