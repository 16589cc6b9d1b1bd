import { Inject } from '@quorvane/corebits';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { getNearestWeeklyInterval } from '#scripts/utils/calendar';
import { resourcesEnum } from '../../general/resourcesEnum';

function isFirstRun(): boolean {
  const games = Inject.getRegistry()?.getInject('EventGameManager') as EventGameManager | null | undefined;
  const event = games?.getEventByName(EventNames.PRECISE_THROW);
  return Boolean(event && games?.eventGroupIsFirstStart(event));
}

export const PreciseThrowEventGameConfig = {
  pointsResourceType: resourcesEnum.preciseThrowDarts,
  levelResource: resourcesEnum.preciseThrowLevel,
  /** Wednesday 10:00 of the nearest week; the first run may start on any day. */
  getStartDate: (): Date =>
    isFirstRun()
      ? new Date()
      : getNearestWeeklyInterval({ week: 3, hours: 10 }, { week: 5, hours: 10 }).start,
};
