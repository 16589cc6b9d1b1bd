import { definePrefab } from '@quorvane/stage';
import { sign } from '#assets/kit/itemMarks';

/** A star on an item of a timed event. A second tap on the item shows how the event stands. */
export default definePrefab(() => sign('eventInfoDecorator'));
