import { battlePasses } from './events/battlePasses';
import { boardEvents } from './events/boardEvents';
import { championshipEvent } from './events/championshipEvent';
import { makeovers } from './events/makeovers';
import { offers } from './events/offers';
import { roomEvents } from './events/roomEvents';

export { EventConfig } from './EventConfig';
export { EventEnums } from './EventEnums';
export type { EventGameRecord } from './records/entry';

const { rudur, main } = makeovers;

/** Of those that are due in one check, the first begins first. */
export const Events = [
  boardEvents.easter,
  boardEvents.dailyTasks,
  boardEvents.longOrder,
  boardEvents.rudurLongOrder,
  boardEvents.evaLongOrder,
  ...offers.longOrders,
  boardEvents.artGallery,
  boardEvents.artGallery2025,
  boardEvents.photoGallery,
  ...Object.values(rudur),
  roomEvents.xmas,
  roomEvents.newYear,
  battlePasses.spring,
  battlePasses.summer,
  battlePasses.autumn,
  battlePasses.winter,
  battlePasses.midSeason,
  battlePasses.newYear,
  roomEvents.halloween,
  boardEvents.swimDay,
  ...Object.values(main),
  roomEvents.gardenParty,
  roomEvents.officePartyNew,
  ...offers.sales,
  championshipEvent,
  offers.chineseNewYear,
  ...offers.easterOffers,
  ...offers.officePartyOffers,
];
