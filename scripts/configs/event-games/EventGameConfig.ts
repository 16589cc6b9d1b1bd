import { EventIds } from '#scripts/meta/modules/events/EventIds';
import { twoWay } from '../twoWay';

export { EventConfig } from './EventConfig';
export type { EventGameRecord } from './records/entry';

/** Event numbers, also from number to name. */
export const EventEnums = twoWay(EventIds);
