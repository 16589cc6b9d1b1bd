import { globalEvents, globals, make, node, WHITE } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { openRecord } from '../../saved-data/testRecord';
import { userStorage } from '../../saved-data/userStorage';
import { backlightMetaComponent } from '../common/backlightMetaComponent';
import {
  EventNodesDecorations,
  eventDecorationsSwitcherComponent,
} from '../common/eventDecorationsSwitcherComponent';
import { captainJettyYachtControllerMetaComponent } from './captainJettyYachtControllerMetaComponent';
import { dayNightCycleRoomMetaComponent } from './dayNightCycleRoomMetaComponent';
import { DisplayByTaskConfig, RoomDisplayByTasksComponent } from './RoomDisplayByTasksComponent';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  stage.destroy();
  vi.useRealTimers();
  delete globals.currentRoom;
});

test.each([
  [7, 59, true],
  [8, 0, false],
  [16, 59, false],
  [17, 0, true],
])('at %i:%i it is night: %s', (hour, minute, isNight) => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, hour, minute) });
  const [day, night] = [node({}), node({})];
  const cycle = make(dayNightCycleRoomMetaComponent, { _dayNodes: [day], _nightNodes: [night] });
  stage.canvas.addChild(node({ components: [cycle], children: [day, night] }));
  expect([day.opacity, night.opacity]).toEqual(isNight ? [0, 255] : [255, 0]);
});

test('the yacht sails to its stop, and the story goes on a moment after it has arrived', async () => {
  await openRecord({ id: 'anna' }, userStorage);
  const stopPoint = node({ x: 1000 });
  const yacht = node({ components: [make(captainJettyYachtControllerMetaComponent, { stopPoint })] });
  const boat = node({ children: [yacht] });
  stage.canvas.addChild(boat).addChild(stopPoint);
  const done = vi.fn();
  globalEvents.emit('animateYacht', done);
  await stage.play(1);
  const before = boat.x;
  await stage.play(0.1);
  // The trip of 1000 units takes 2 seconds. Until it brakes, the yacht makes about 600 units per second.
  expect(boat.x - before).toBeCloseTo(60, 0);
  await stage.play(1.1);
  expect([boat.x, done.mock.calls.length]).toEqual([1000, 0]);
  await stage.play(0.2);
  expect(done).toHaveBeenCalledOnce();
});

test('a blinking backlight ends in white', () => {
  const target = node({});
  stage.canvas.addChild(target);
  const light = make(backlightMetaComponent, { target });
  stage.canvas.addChild(node({ components: [light] }));
  light.animateBacklight({ backlightColor: { r: 0, g: 0, b: 0 }, backlightSpeed: 0.1, backlightTimes: 2 });
  stage.advance(0.3);
  expect(target.color.r).toBeLessThan(10);
  stage.advance(0.15);
  expect(target.color).toEqual(WHITE);
});

test('the decorations of a running event replace the usual ones', async () => {
  const { services } = await openRecord({ id: 'anna' }, userStorage);
  const dress = (running: string[]) => {
    services['EventGameManager'] = { getActiveEvents: () => running.map((eventName) => ({ eventName })) };
    const [pumpkin, lamp] = [node({ active: false }), node({})];
    const _eventDecorations = [new EventNodesDecorations(EventIds.halloween, [pumpkin])];
    const switcher = make(eventDecorationsSwitcherComponent, { _eventDecorations, _defaultNodes: [lamp] });
    stage.canvas.addChild(node({ components: [switcher], children: [pumpkin, lamp] }));
    return [pumpkin.active, lamp.active];
  };
  expect([dress(['halloween']), dress(['easter']), dress([])]).toEqual([
    [true, false],
    [false, true],
    [false, true],
  ]);
});

test('scenery follows the number of completed tasks and the task in progress', () => {
  const done = { completed: true };
  globals.currentRoom = { uid: 'room', configId: 0, tasks: { 1: done, 2: done } };
  const stairs = node({});
  const taskConfigs = [new DisplayByTaskConfig({ taskId: 3, active: true })];
  stage.canvas.addChild(stairs.attach(make(RoomDisplayByTasksComponent, { taskConfigs })));
  expect(stairs.active).toBe(false);
  globalEvents.emit('actionTasks:checkTaskCompletion', { taskId: 3 });
  expect(stairs.active).toBe(true);
});
