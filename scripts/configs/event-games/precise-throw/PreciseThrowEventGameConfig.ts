import { Inject } from '@quorvane/corebits';
import { EventNames } from '#scripts/meta/modules/events/EventNames';
import { resourcesEnum } from '../../general/resourcesEnum';
import { getNearestWeeklyInterval } from '../weeklySchedule';

interface EventGames {
  getEventByName(name: string): object | null | undefined;
  /** True until a run of the event, or of one of its group, has ended. */
  eventGroupIsFirstStart(event: object): boolean;
}

function isFirstRun(): boolean {
  const games = Inject.getRegistry()?.getInject('EventGameManager') as EventGames | null | undefined;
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
