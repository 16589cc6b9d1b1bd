import {
  errorHook,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  ProgressBar,
  Sprite,
} from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HudEvents } from '#scripts/common/HudEvents';
import { ResourceRewardTargetAnimationFactory } from '#scripts/common/rewards/RewardTargetAnimationFactory';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { label, type TestLabel } from '#scripts/meta/components/helpers/kit.fixture';
import { openRoom, type TestRoom } from '../../room-scene/room.fixture';
import { userStorage } from '../../saved-data/userStorage';
import { appTime } from '../../services/appTime';
import { energyResourceInterfaceMetaComponent } from './energyResourceInterfaceMetaComponent';
import { experienceResourceInterfaceMetaComponent } from './experienceResourceInterfaceMetaComponent';
import { RoomPurseComponent } from './RoomPurseComponent';
import { resourceInterfaceMetaComponent } from './resourceInterfaceMetaComponent';

const { money, crystal, energy, experienceLevel, experiencePoint } = resourcesEnum;

let room: TestRoom;
beforeEach(async () => {
  room = await openRoom(
    'officeFrontYard',
    {},
    { resources: { [money]: 100, [energy]: 100, [experienceLevel]: 1 } },
  );
});
afterEach(() => {
  vi.useRealTimers();
  room.close();
});

function counter<T extends resourceInterfaceMetaComponent>(type: new () => T, fields: Partial<T> = {}) {
  const amount = label('amount');
  const icon = node({ name: 'icon' });
  const part = make(type, { icon, amountLabel: amount, ...fields } as never);
  const children: Node[] = [amount.node, icon];
  room.stage.canvas.addChild(node({ components: [part], children }));
  room.stage.advance(0);
  return { part, amount };
}

test('a counter begins with what the player has, and counts gains up and losses down', async () => {
  const updated = room.listen('resources:updated');
  const sound = room.listen('playSound');
  const { amount } = counter(resourceInterfaceMetaComponent);
  expect([amount.text, updated.mock.calls.length, sound.mock.calls]).toEqual(['100', 0, []]);
  userStorage.setResource(money, 150);
  await room.play(1.3);
  expect(Number(amount.text)).toBeGreaterThan(100);
  expect(Number(amount.text)).toBeLessThan(150);
  await room.play(0.4);
  expect([amount.text, updated.mock.calls.length, sound.mock.calls]).toEqual(['150', 1, [['bucksAccrual']]]);
  userStorage.setResource(money, 20);
  await room.play(1.6);
  expect([amount.text, sound.mock.calls.length]).toEqual(['20', 1]);
});

test('a counter that updates all the time still reaches its amount', async () => {
  const { amount } = counter(resourceInterfaceMetaComponent, { updateInterval: 0.1 });
  userStorage.setResource(money, 900);
  await room.play(0.8);
  expect(amount.text).toBe('900');
});

test.each([
  [99_999, '99999'],
  [123_456, '123K'],
  [999_999, '999K'],
  [1_000_000, '1M'],
  [1_290_000, '1.2M'],
  [999_999_999, '999M'],
])('a counter shows %i as %s', (has, text) => {
  userStorage.setResource(money, has);
  expect(counter(resourceInterfaceMetaComponent).amount.text).toBe(text);
});

test('a price is deducted from the counter as soon as the player pays, and only once', () => {
  const { amount } = counter(resourceInterfaceMetaComponent, { isChangesGradually: false });
  globalEvents.emit(HudEvents.SPENDING, crystal, 50);
  expect(amount.text).toBe('100');
  globalEvents.emit(HudEvents.SPENDING, money, 40);
  expect(amount.text).toBe('60');
  userStorage.takeResource(money, 40);
  globalEvents.emit(HudEvents.SPENDING, money, 0);
  expect(amount.text).toBe('60');
});

test('a counter waits while rewards are flying', async () => {
  const { amount } = counter(resourceInterfaceMetaComponent, { isChangesGradually: false });
  globalEvents.emit('interface:resources:pauseUpdate', true);
  userStorage.setResource(money, 130);
  await room.play(2);
  expect(amount.text).toBe('100');
  globalEvents.emit('interface:resources:pauseUpdate', false);
  expect(amount.text).toBe('130');
});

test('a request to wiggle is answered by the counter that it names, even if already wiggling', async () => {
  const { part } = counter(resourceInterfaceMetaComponent);
  const done = vi.fn();
  // This counter is for money, and 0 is no resource.
  for (const resource of [money, money, crystal, 0])
    globalEvents.emit('interface:resources:wiggleIcon', resource, done);
  expect(done).toHaveBeenCalledTimes(1);
  await room.play(0.8);
  expect([done.mock.calls.length, part.icon!.scale]).toEqual([2, 1]);
});

test('a counter lights up even while an arriving reward still shakes its icon', () => {
  const arrival = { node: node(), setAnimation: vi.fn() };
  const { part } = counter(resourceInterfaceMetaComponent, { arrival: arrival as never });
  const landed = new ResourceRewardTargetAnimationFactory().createAnimation({} as never, part.icon!);
  void landed.run();
  userStorage.setResource(money, 101);
  part.updateState();
  expect(arrival.setAnimation.mock.calls).toEqual([[0, 'land', false]]);
});

test('a tap on a counter leads to where the player can get more, unless the game is busy', async () => {
  const crystalCounter = counter(resourceInterfaceMetaComponent, { resourceId: crystal });
  const energyCounter = counter(energyResourceInterfaceMetaComponent, { resourceId: energy });
  const options: unknown[] = [];
  room.actions[ACTIONS.SHOW_SHOP_WINDOW] = (given) => options.push(given);
  globals['windowIsOpen'] = true;
  crystalCounter.part.onClick();
  globals['windowIsOpen'] = false;
  // While the story decides what comes next, taps don't count. They do during a dialog, unless a tap anywhere
  // leads to its next line (`dialogTakesTaps`).
  globals['checkingTutorial'] = true;
  crystalCounter.part.onClick();
  expect(room.log).toEqual([]);
  globals['isDialogManagerActive'] = true;
  crystalCounter.part.onClick();
  energyCounter.part.onClick();
  expect([room.log, options]).toEqual([
    [ACTIONS.SHOW_SHOP_WINDOW, ACTIONS.SHOW_ENERGY_SHOP_WINDOW],
    [{ scrollToGroup: 'hardCurrencyPacks' }],
  ]);
});

test('energy comes back while its counter is on screen', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.spyOn(appTime, 'isDoubtful', 'get').mockReturnValue(false);
  const timerLabel = label('left');
  const timer = node({ children: [timerLabel.node] });
  room.stage.canvas.addChild(timer);
  const { amount } = counter(energyResourceInterfaceMetaComponent, { resourceId: energy, timer, timerLabel });
  expect([amount.text, timer.active]).toEqual(['100', false]);
  userStorage.takeResource(energy, 1);
  vi.setSystemTime(Date.now() + 55_000);
  await room.play(1.6);
  // One unit takes two minutes, and 55 seconds have passed.
  expect([amount.text, timer.active, timer.opacity, timerLabel.text]).toEqual([
    '99',
    true,
    255,
    'timerMinutes 01 05',
  ]);
  vi.setSystemTime(Date.now() + 1000 * config.general.energyRecoveryTimeout);
  await room.play(2);
  expect([amount.text, timer.active]).toEqual(['100', false]);
});

function levelCounter(fields: Partial<experienceResourceInterfaceMetaComponent> = {}) {
  const progressBar = make(ProgressBar, { bar: make(Sprite), totalLength: 100 });
  const progressLabel: TestLabel = label('points');
  room.stage.canvas.addChild(node({ components: [progressBar], children: [progressLabel.node] }));
  const resources = { resourceId: experienceLevel, resourceExpId: experiencePoint };
  const shown = counter(experienceResourceInterfaceMetaComponent, {
    ...resources,
    progressBar,
    progressLabel,
    ...fields,
  });
  return { ...shown, progressBar, progressLabel };
}

test('a new level is shown once the bar has filled up', async () => {
  userStorage.setResource(experiencePoint, 8);
  userStorage.setParam('experiencePointsBeforeNewLevel', 0);
  userStorage.setParam('needExperiencePointsForNextLevel', 10);
  const { amount, progressBar: bar, progressLabel } = levelCounter();
  expect([amount.text, bar.progress, progressLabel.text]).toEqual(['1', 0.8, '8 / 10']);
  userStorage.setParam('experiencePointsBeforeNewLevel', 10);
  userStorage.setParam('needExperiencePointsForNextLevel', 20);
  userStorage.setResource(experiencePoint, 14);
  userStorage.setResource(experienceLevel, 2);
  await room.play(1.1);
  expect([amount.text, bar.progress > 0.8]).toEqual(['1', true]);
  await room.play(1);
  expect([amount.text, bar.progress, progressLabel.text]).toEqual(['2', 0.2, '4 / 20']);
});

function eventCounter(params: Readonly<Record<string, unknown>> = {}) {
  const getParam = (name: string) => params[name];
  const config = { progressRoomAction: 'climb' };
  room.services['EventGameManager'] = {
    getEventByName: (eventName: string) => ({ eventName, config, getParam }),
  };
  return levelCounter({ isEvent: true, event: EventIds.gardenParty });
}

test('an event counter marks the last level, and starts from the first when the event comes again', async () => {
  const params: Record<string, unknown> = {};
  const { amount, progressBar } = eventCounter(params);
  // Nothing has been gathered yet.
  expect([amount.text, progressBar.progress]).toEqual(['1', 0]);
  userStorage.setResource(experienceLevel, 3);
  await room.play(1.1);
  expect(amount.text).toBe('maxCounter');
  params['pointsNeededForNextLevel'] = 5;
  userStorage.setResource(experienceLevel, 1);
  await room.play(1.6);
  expect(amount.text).toBe('1');
});

test('a double tap on an event counter counts once, and after a failure the button works again', async () => {
  const { part } = eventCounter();
  const forget = errorHook.on(() => {});
  room.actions['climb'] = () => Promise.reject('no room');
  await Promise.all([part.onClick(), part.onClick()]);
  await part.onClick();
  forget();
  expect(room.log).toEqual(['climb', 'climb']);
});

test.each([
  ['officeStudio', 'money'],
  ['christmasCourtyard', 'snowflake'],
] as const)('the counter in the task list of %s shows %s', (name, resource) => {
  const purse = make(resourceInterfaceMetaComponent);
  const place = node({ components: [purse, make(RoomPurseComponent)] });
  globals.currentRoom = { uid: 'here', configId: rooms[name] };
  room.stage.canvas.addChild(place);
  expect(purse.resourceId).toBe(resourcesEnum[resource]);
});
