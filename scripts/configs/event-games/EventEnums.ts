import { twoWay } from '../twoWay';
import { EventIds } from './EventIds';

/** Event numbers, also from number to name. */
export const EventEnums = twoWay(EventIds);
