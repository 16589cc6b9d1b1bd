import { twoWay } from '../twoWay';
import { EventIds } from './EventIds';

/** Maps event names to numbers and back. */
export const EventEnums = twoWay(EventIds);
