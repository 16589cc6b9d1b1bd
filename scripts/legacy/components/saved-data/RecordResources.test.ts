import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { appTime } from '../services/appTime';
import { openRecord } from './testRecord';

const [money, crystal, energy, level, points] = [1, 2, 3, 4, 5];
/** Resources that the records of these tests lack. Even a payment of 0 would add them. */
const [missing, otherMissing] = [27, 28];
const start = new Date('2025-03-03T10:00:00').getTime();
const second = 1000;

beforeEach(() => {
  vi.useFakeTimers({ now: start, toFake: ['Date'] });
  appTime.isServerIgnored = true;
});
afterEach(() => {
  appTime.isServerIgnored = false;
  vi.useRealTimers();
});

test('a payment takes all or nothing', async () => {
  const { record, reported } = await openRecord({ id: 'anna', resources: { [money]: 10, [crystal]: 3 } });
  expect(record.takeResources({ [money]: 2, [crystal]: 5 })).toBe(false);
  expect(record.takeResource(money, Number.NaN)).toBe(false);
  expect([record.getResources(), reported, record.getParam('progressTracking')]).toEqual([
    { [money]: 10, [crystal]: 3 },
    [],
    undefined,
  ]);
  expect(
    record.takeResources({ [money]: 2, [crystal]: 3, [missing]: 0 }, { source: 'shop', taskId: 7 }),
  ).toBe(true);
  expect([record.getResource(money), record.getResource(crystal)]).toEqual([8, 0]);
  expect(reported[0]).toEqual([
    'game:resource',
    {
      type: 'take',
      resourceId: money,
      resourceName: 'money',
      amount: 8,
      delta: 2,
      source: 'shop',
      taskId: 7,
    },
    { amountBefore: 10 },
  ]);
});

test('a resource that was never stored can pay a price of zero, but does not count as owned', async () => {
  const { record } = await openRecord({ id: 'anna', resources: { [money]: 0 } });
  expect(record.takeResource(missing, 0)).toBe(true);
  expect([record.haveResource(otherMissing, 0), record.haveResource(money, 0)]).toEqual([false, true]);
});

test('gains are reported to the game, and undoing a sale does not count as spending', async () => {
  const { record, emitted } = await openRecord({ id: 'anna', resources: { [money]: -5 } });
  record.giveResource(money, 10, { source: 'saleItemOnMerge' });
  // Negative amounts count as 0, both in the record and as a gain.
  record.giveResource(money, -5);
  record.takeResource(money, 4, { source: 'saleItemOnMerge' });
  record.takeResource(money, 1, { source: 'shop' });
  expect(emitted.map(([, change]) => change)).toMatchObject([
    { amount: 10, delta: 10 },
    { amount: 10, delta: 0 },
  ]);
  expect(record.getParam('progressTracking')).toEqual({
    earnCount: { [money]: 6 },
    spendCount: { [money]: 1 },
  });
});

test('failing statistics and invalid amounts do not damage the balance', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { record, services } = await openRecord({ id: 'anna', resources: { [money]: Number.NaN } });
  services['sdks'] = {};
  record.giveResource(money, '5' as never);
  record.giveResource(money, Number.NaN);
  expect([record.getResource(money), warn.mock.calls.length]).toEqual([5, 2]);
  warn.mockRestore();
});

// One energy comes back every 120 seconds, and moves the stored start of the refill on by as much. If the
// phone's clock was set back, the start moves back, too, until it is no longer in the future.
test.each([
  { has: 95, ago: 610, then: 100, startMovesBy: 600 },
  { has: 40, ago: 250, then: 42, startMovesBy: 240 },
  { has: 99, ago: 30 * 86_400, then: 100, startMovesBy: 120 },
  { has: 50, ago: -130, then: 50, startMovesBy: -240 },
  { has: 50, ago: 119, then: 50, startMovesBy: 0 },
])('$has energy becomes $then if its refill began $ago seconds ago', async (refill) => {
  const { has, ago, then, startMovesBy } = refill;
  const startTime = start - ago * second;
  const { record } = await openRecord({
    id: 'anna',
    resources: { [energy]: has },
    params: { energyRecoveryData: { startTime } },
  });
  record.checkEnergyRestore();
  expect(record.getResource(energy)).toBe(then);
  expect(record.getParam('energyRecoveryData')).toEqual({ startTime: startTime + startMovesBy * second });
});

test('time spent at full energy does not count towards the next refill', async () => {
  const { record } = await openRecord({
    id: 'anna',
    resources: { [energy]: 10 },
    params: { energyRecoveryData: { startTime: start - 30 * 86_400 * second } },
  });
  record.checkResourcesDepends();
  for (let i = 0; i < 5; i++) record.takeResource(energy, 1);
  expect(record.getResource(energy)).toBe(95);
  // Enough for two more.
  vi.setSystemTime(start + 250 * second);
  expect(record.takeResource(energy, 97)).toBe(true);
  record.giveResource(energy, 200);
  expect(record.hasParam('energyRecoveryData')).toBe(false);
});

test('an error during a refill does not stop later refills', async () => {
  const { record } = await openRecord({
    id: 'anna',
    resources: { [energy]: 10 },
    params: { energyRecoveryData: { startTime: start - 120 * second } },
  });
  vi.spyOn(record, 'save').mockImplementationOnce(() => {
    throw new Error('broken');
  });
  expect(() => record.checkEnergyRestore()).toThrow('broken');
  expect(record.checkEnergyRestore()).toBe(true);
});

test('points for two levels raise the level by two, and are not counted again at the next gain', async () => {
  const { record, emitted } = await openRecord({ id: 'anna', resources: { [level]: 1, [points]: 0 } });
  record.checkResourcesDepends();
  // The first levels take 10, 25 and 50 points.
  record.giveResource(points, 40);
  const levels = () =>
    emitted.filter(([, change]) => (change as { resourceId: number }).resourceId === level);
  expect([record.getResource(level), levels().length]).toEqual([3, 2]);
  expect(levels()[0][1]).toMatchObject({ type: 'give', delta: 1, source: 'newUserLevel' });
  record.giveResource(money, 1);
  expect(record.getResource(level)).toBe(3);
  record.giveResource(points, 45);
  expect(record.getResource(level)).toBe(4);
});

// The last level began at 100 points. Now it takes 25 to get to the next one.
test.each([
  { has: 110, then: 2 },
  { has: 130, then: 3 },
])(
  'a player with $has points on the last level of an old version is now on level $then',
  async ({ has, then }) => {
    const params = { needExperiencePointsForNextLevel: 0, experiencePointsBeforeNewLevel: 100 };
    const { record } = await openRecord({ id: 'anna', resources: { [level]: 2, [points]: has }, params });
    record.checkExperienceLevel();
    expect(record.getResource(level)).toBe(then);
  },
);
