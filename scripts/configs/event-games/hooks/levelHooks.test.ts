import { expect, test } from 'vitest';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { fakeEvent, watchActions } from '#scripts/meta/actions/actions.fixture';
import { UpdateEventGameResourceDependsAction } from '#scripts/meta/actions/event-levels/UpdateEventGameResourceDependsAction';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import { raiseEventLevel } from './levelHooks';

const [POINTS, LEVEL] = [12, 13];
const levels: EventLevelTable = {
  2: { pointsNeededForNextLevel: 200 },
  3: { pointsNeededForNextLevel: 400 },
};

/** The player is at level 2, which began at 1000 points. */
async function raise(storedPrice: number, points: number, time: { timeLeftForEnd?: number } = {}) {
  const { record, services } = await openRecord({ id: 'anna', resources: { [LEVEL]: 2, [POINTS]: points } });
  services['userStorage'] = record;
  const { event, params } = fakeEvent({ levelResourceType: LEVEL, pointsResourceType: POINTS }, time);
  Object.assign(params, { pointsNeededForNextLevel: storedPrice, pointsBeforeNewLevel: 1000 });
  const { actionManager, plays } = watchActions();
  plays['updateEventGameResourceDepends'] = (options: object) =>
    new UpdateEventGameResourceDependsAction({ ...options, userStorage: record }).run();
  await raiseEventLevel(levels)(actionManager, event);
  return {
    level: record.getResource(LEVEL),
    price: params['pointsNeededForNextLevel'],
    pointsInLevel: record.getResource(POINTS) - Number(params['pointsBeforeNewLevel']),
  };
}

test.each([
  ['has become easier', 300, 1190, { level: 2, price: 200, pointsInLevel: 190 }],
  ['has become so easy that it is done', 300, 1250, { level: 3, price: 400, pointsInLevel: 50 }],
  ['has become harder', 150, 1160, { level: 3, price: 400, pointsInLevel: 10 }],
])('a level that %s since it began costs the lower price', async (_, storedPrice, points, expected) => {
  expect(await raise(storedPrice, points)).toEqual(expected);
});

test('an update raises one level, but all that are due once the event’s time is up', async () => {
  expect(await raise(200, 1700, { timeLeftForEnd: 1000 })).toMatchObject({ level: 3 });
  expect(await raise(200, 1700, { timeLeftForEnd: 0 })).toMatchObject({ level: 4 });
});
