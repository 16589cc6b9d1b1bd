import { globals } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { rooms } from '#scripts/configs/meta/rooms';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { createEvent } from '#scripts/meta/modules/events/events.fixture';
import type { ILoadSceneOptions } from '#scripts/scene-manager/ILoadSceneOptions';
import { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import type { CrossSceneFader } from './CrossSceneFader';
import type { FaderConfigType } from './FaderConfigType';
import { FaderManagerController } from './FaderManagerController';
import { FaderManagerUIConfig } from './FaderManagerUIConfig';
import { FaderManagerUIRoomConfig } from './FaderManagerUIRoomConfig';

let stage: TestStage;
let room: number | undefined;
let events: string[];
let looks: FaderConfigType[];
let bars: boolean[];
let manager: FaderManagerController;
const changes = new SceneFaderContext();

beforeEach(() => {
  stage = createStage();
  room = rooms.officeFrontYard;
  [events, looks, bars] = [[], [], []];
  manager = new FaderManagerController(services());
  manager.setComponentInstance({
    updateProgressBarByPercent() {},
    enableProgressBar: (isShown: boolean) => bars.push(isShown),
    enablePercentView() {},
    enableAgeRating() {},
    prepare: async (look: FaderConfigType) => looks.push(look),
  } as unknown as CrossSceneFader);
});
afterEach(() => {
  delete globals.prevScene;
  stage.destroy();
});

const services = () => ({
  sceneFaderContext: changes,
  eventGameManager: {
    inited: true,
    getActiveEvents: () => events.map((eventName) => createEvent(eventName)),
  } as EventGameManager,
  userStorage: { getParam: <T>() => room as T },
});

const go = (sceneName: ILoadSceneOptions['sceneName'], options: Partial<ILoadSceneOptions> = {}) =>
  manager.prepare({ sceneName, enableProgress: true, ...options });
const shown = () =>
  looks.map(({ conditions: [{ type, value } = { type: 'none' }] }) => `${type} ${value ?? ''}`);

test('the look is that of the caller, else of the scene, else of the room, or else the default', async () => {
  await go('main');
  await go('board-game');
  await go('merge', { faderConfigOverride: 'default' });
  await go('merge', { faderConfigOverride: 'nonsense' });
  // The one room without a look of its own.
  room = rooms.richladyBedroom;
  await go('main');
  expect(shown()).toEqual(['room 0', 'scene board-game', 'default ', 'room 0', 'default ']);
});

test('to and from the merge board, the curtain has the look of the last active event with one', async () => {
  const table = FaderManagerUIConfig as FaderConfigType[];
  const added = ['xmas', 'halloween'].map((value) => ({
    conditions: [{ type: 'event' as const, value }],
    content: {},
  }));
  table.push(...added);
  events = ['xmas', 'halloween', 'unknown'];
  await go('main');
  await go('merge');
  globals.prevScene = 'merge';
  await go('main');
  table.splice(-added.length);
  expect(shown()).toEqual(['room 0', 'event halloween', 'event halloween']);
});

test('the progress bar is shown only for the first load of each room or scene, and only if it is enabled', async () => {
  await go('main');
  await go('main');
  room = rooms.officeStudio;
  await go('main');
  await go('merge');
  await go('merge');
  await go('board-game', { enableProgress: false });
  expect(bars).toEqual([true, false, true, true, false, false]);
});

test('every room but one has a look of its own', () => {
  const without = Object.values(rooms).filter(
    (id) => !FaderManagerUIRoomConfig.some(({ conditions }) => conditions[0]?.value === id),
  );
  expect([FaderManagerUIRoomConfig.length, without]).toEqual([
    Object.keys(rooms).length - 1,
    [rooms.richladyBedroom],
  ]);
});

test('settings made before the curtain exists are applied when it appears', () => {
  const [late, initLogo, setLoadingTextVisible] = [new FaderManagerController(services()), vi.fn(), vi.fn()];
  late.initLogo();
  late.setLoadingTextVisible(true);
  late.setComponentInstance({ initLogo, setLoadingTextVisible } as unknown as CrossSceneFader);
  expect([initLogo.mock.calls, setLoadingTextVisible.mock.calls]).toEqual([[[]], [[true]]]);
});

test('a simpler curtain hides the scene before that is changed', async () => {
  let cover = (): void => {};
  const doFadeIn = () => new Promise<void>((resolve) => (cover = resolve));
  manager.setComponentInstance({ doFadeIn } as unknown as CrossSceneFader);
  const change = vi.fn();
  const closing = manager.closeCurtain().then(change);
  await new Promise((resolve) => setTimeout(resolve));
  expect(change).not.toHaveBeenCalled();
  cover();
  await closing;
});

test('a change of scene also ends without a curtain', async () => {
  const ended = vi.fn();
  changes.addChangingCallback(ended);
  const bare = new FaderManagerController(services());
  await bare.prepare({ sceneName: 'main' });
  await bare.fadeIn();
  await bare.fadeOut();
  expect(ended).toHaveBeenCalledOnce();
});
