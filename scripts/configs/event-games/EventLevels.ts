import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import { boardGamePassLevels } from './board-game/BoardGameBattlePassEventGameConfig';
import { EventNames } from './EventNames';
import { eventPages } from './eventPages';
import { cashDashLevels } from './events/cashDash';
import type { EventPage } from './recipes/event';

const levelsOfPages = eventPages.flatMap(({ name, levels }: EventPage) => (levels ? [[name, levels]] : []));

/**
 * The points needed from each level to the next. Most levels have an empty `reward`: they unlock tasks of a
 * room, or rewards of a pass.
 */
export const EventLevels: Readonly<Record<string, EventLevelTable | undefined>> = {
  ...Object.fromEntries(levelsOfPages),
  [EventNames.CASH_DASH]: cashDashLevels,
  ...boardGamePassLevels,
};
