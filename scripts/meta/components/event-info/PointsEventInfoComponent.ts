import { component } from '@quorvane/stage';
import { type EventInfo, EventInfoComponent } from './EventInfoComponent';

/** For events without levels: shows in place of the level the points that the player can spend. */
@component('PointsEventInfoComponent')
export class PointsEventInfoComponent extends EventInfoComponent {
  override getEventInfo(): EventInfo {
    const info = super.getEventInfo();
    // Points may have fractions, as each pixel of a painting costs less than one.
    return { ...info, eventLevel: Math.floor(info.eventPoints) };
  }
}
