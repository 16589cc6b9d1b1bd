import { definePrefab } from '@quorvane/stage';
import { sign } from '../../../kit/itemMarks';

/** A star on an event's item, about which the item panel offers more information. */
export default definePrefab(() => sign('eventInfoDecorator'));
