import type { InstanceBuilderDI } from '@quorvane/corebits';
import { CollectionGameTaskConfig } from '#scripts/card-collection/CollectionGameTaskConfig';
import { boardGameTasks } from './event-games/board-game/BoardGameEventGameDI';
import { eventPages } from './event-games/eventPages';
import { championship } from './event-games/events/championship';
import { easter } from './event-games/events/easter';
import { artGallery, artGallery2025, photoGallery } from './event-games/events/galleries';
import { gameBirthday } from './event-games/events/gameBirthday';
import { gardenParty } from './event-games/events/gardenParty';
import { halloween } from './event-games/events/halloween';
import { catOrder, evaOrder, rudurOrder } from './event-games/events/longOrders';
import { makeover, rudurMakeover } from './event-games/events/makeovers';
import { newYear, newYearBattlePass } from './event-games/events/newYear';
import { officePartyNew } from './event-games/events/officePartyNew';
import { patrickDay } from './event-games/events/patrickDay';
import { seasonPasses } from './event-games/events/seasonPasses';
import { winBackReminder } from './event-games/events/winBackSales';
import { xmas } from './event-games/events/xmas';
import type { EventPage } from './event-games/recipes/event';
import { chapterEnds, newRoom } from './event-games/scenes/chapters';
import { compensation, earnRubies, rating, signInReward } from './event-games/scenes/player';
import { portalSignIns } from './event-games/scenes/portals';

const inOrder: readonly InstanceBuilderDI[] = [
  signInReward,
  gameBirthday.tasks.presents,
  earnRubies,
  xmas.tasks.intro,
  rating,
  officePartyNew.tasks.intro,
  officePartyNew.tasks.won,
  officePartyNew.tasks.lost,
  halloween.tasks.intro,
  halloween.tasks.won,
  halloween.tasks.lost,
  newYear.tasks.intro,
  newYear.tasks.over,
  compensation,
  ...chapterEnds,
  newRoom,
  championship.tasks.start,
  gardenParty.tasks.intro,
  gardenParty.tasks.won,
  gardenParty.tasks.lost,
  artGallery.tasks.intro,
  artGallery2025.tasks.intro,
  photoGallery.tasks.intro,
  easter.tasks.intro,
  easter.tasks.won,
  ...seasonPasses.map(({ tasks }) => tasks.end),
  newYearBattlePass.tasks.end,
  ...makeover.tasks,
  xmas.tasks.won,
  xmas.tasks.lost,
  catOrder.tasks.done,
  catOrder.tasks.thanks,
  rudurOrder.tasks.done,
  rudurOrder.tasks.thanks,
  evaOrder.tasks.done,
  evaOrder.tasks.thanks,
  ...boardGameTasks,
  winBackReminder,
  ...rudurMakeover.tasks,
  ...portalSignIns,
  patrickDay.tasks.restart,
  ...CollectionGameTaskConfig,
];

const scenesOfEvents = eventPages.flatMap(({ tasks = {} }: EventPage) => Object.values(tasks));

/** The scripted scenes, in the order in which they are tried. Event scenes missing in `inOrder` come last. */
export const Tasks = [...inOrder, ...scenesOfEvents.filter((scene) => !inOrder.includes(scene))];
