import { EventNames } from '#scripts/configs/event-games/EventNames';
import { battlePasses } from './records/battlePasses';
import { championship } from './records/championship';
import { dailyTasks } from './records/dailyTasks';
import type { EventRecords } from './records/entry';
import { galleries } from './records/galleries';
import { longOrders } from './records/longOrders';
import { makeovers } from './records/makeovers';
import { offers } from './records/offers';
import { roomEvents } from './records/roomEvents';
import { smallEvents } from './records/smallEvents';

/** What is fixed about each event, by its name. Dates are wrapped here; an event's own copy has them plain. */
export const EventConfig = {
  ...roomEvents,
  ...smallEvents,
  ...galleries,
  ...battlePasses,
  ...makeovers,
  ...longOrders,
  ...offers,
  [EventNames.CHAMPIONSHIP]: championship,
  [EventNames.DAILY_TASKS]: dailyTasks,
} satisfies EventRecords;
