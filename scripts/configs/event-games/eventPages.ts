import type { InstanceBuilderDI } from '@quorvane/corebits';
import { championship } from './events/championship';
import { dailyTasks } from './events/dailyTasks';
import { easter, easterOffers } from './events/easter';
import { formerEvents } from './events/formerEvents';
import { artGallery, artGallery2025, photoGallery } from './events/galleries';
import { gameBirthday } from './events/gameBirthday';
import { gardenParty } from './events/gardenParty';
import { halloween } from './events/halloween';
import { catOrder, evaOrder, longOrderOffers, rudurOrder } from './events/longOrders';
import { makeover, rudurMakeover } from './events/makeovers';
import { newYear, newYearBattlePass, newYearOffer } from './events/newYear';
import { officePartyNew, officePartyOffers } from './events/officePartyNew';
import { patrickDay } from './events/patrickDay';
import * as sales from './events/sales';
import { seasonPasses } from './events/seasonPasses';
import { swimDay } from './events/swimDay';
import { winBackSales } from './events/winBackSales';
import { xmas } from './events/xmas';
import type { EventPage } from './recipes/event';

/**
 * If several events are due in one check, they begin in this order. `as const` keeps their action ids in the
 * type, for `eventActions`.
 */
export const eventPages = [
  ...formerEvents,
  easter,
  dailyTasks,
  catOrder,
  rudurOrder,
  evaOrder,
  ...longOrderOffers,
  artGallery,
  artGallery2025,
  photoGallery,
  ...rudurMakeover.events,
  xmas,
  newYear,
  ...seasonPasses,
  newYearBattlePass,
  halloween,
  swimDay,
  ...makeover.events,
  gardenParty,
  officePartyNew,
  sales.summersEnd,
  sales.adsAdventure,
  sales.adsCinema,
  sales.thanksgiving,
  sales.blackFriday,
  sales.endlessAdventure,
  gameBirthday,
  sales.dailyLimitedPacks,
  patrickDay,
  newYearOffer,
  ...winBackSales,
  championship,
  sales.chineseNewYear,
  ...easterOffers,
  ...officePartyOffers,
] as const satisfies readonly EventPage[];

type ActionOf<Page> = Page extends { actions: infer Rows } ? keyof Rows : never;

/** Added to the game's table of actions. */
export const eventActions = Object.assign({}, ...eventPages.map((page: EventPage) => page.actions)) as Record<
  ActionOf<(typeof eventPages)[number]>,
  InstanceBuilderDI
>;
