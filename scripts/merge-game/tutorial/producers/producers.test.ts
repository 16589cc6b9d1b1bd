import { EventEmitter } from '@quorvane/corebits';
import { ScenarioManager, ScenarioTargetResolver } from '@quorvane/playrig';
import { Component, component, globalEvents, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import type { EventBarComponent } from '../../panels/event-bar/EventBarComponent';
import type { EntityInfoComponent } from '../../panels/item-info/EntityInfoComponent';
import type { TaskCollectionViewComponent } from '../../panels/orders/TaskCollectionViewComponent';
import {
  ActionScenarioProducer,
  GameEventScenarioProducer,
  WindowActionScenarioProducer,
  WindowScenarioProducer,
} from './actionProducers';
import {
  EntityInfoScenarioProducer,
  EventBarScenarioProducer,
  TaskCollectionScenarioProducer,
} from './panelProducers';
import {
  NodeGroupSwitchScenarioProducer,
  ToggleComponentScenarioProducer,
  ToggleNodeScenarioProducer,
} from './switchProducers';

@component('ScrollList')
class ScrollList extends Component {}

const createGame = () => {
  const log: string[] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) => {
      log.push([name, ...args.map((arg) => JSON.stringify(arg))].join(' '));
    };
  const windows = { open: '', loading: '' };
  const panels = <Panel>(...names: (keyof Panel & string)[]) =>
    Object.fromEntries(names.map((name) => [name, note(name)])) as Panel;
  const actions = {
    run: async (key: string, options: object = {}) => {
      if (key === 'FAIL') throw new Error('The action failed');
      note(key)(options);
    },
  };
  const windowsHelper = {
    isWindowOpened: (key?: string) => (key ? windows.open === key : windows.open !== ''),
    isWindowLoading: (key: string) => windows.loading === key,
  };
  const itemPanel = {
    getCurrentEntity: () => 'cup',
    getCurrentCell: () => 'cell',
    showEntityInfo: note('showEntityInfo'),
  } as unknown as EntityInfoComponent;
  const windowManager = new EventEmitter();
  const resolver = new ScenarioTargetResolver();
  const manager = new ScenarioManager({
    producers: {
      action: new ActionScenarioProducer(actions),
      windowAction: new WindowActionScenarioProducer(actions, windowsHelper),
      entityInfo: new EntityInfoScenarioProducer(itemPanel),
      eventBar: new EventBarScenarioProducer(
        panels<EventBarComponent>(
          'scrollTo',
          'disableScroll',
          'enableScroll',
          'accentElement',
          'resetElement',
        ),
      ),
      taskCollection: new TaskCollectionScenarioProducer(
        panels<TaskCollectionViewComponent>('switchMask', 'updateScroll', 'changeElementIndex'),
      ),
      gameEvent: new GameEventScenarioProducer(),
      switchGroup: new NodeGroupSwitchScenarioProducer(resolver),
      toggleComponent: new ToggleComponentScenarioProducer(resolver),
      toggleNode: new ToggleNodeScenarioProducer(resolver),
      window: new WindowScenarioProducer(windowManager),
    },
  });
  /** Plays the steps one after another. */
  const play = (...steps: object[]) => manager.createScenario(steps.map((step) => [step])).run();
  return { log, windows, windowManager, play };
};

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => stage.destroy());

test('steps run actions and control panels, and unknown or incomplete ones do nothing', async () => {
  const { log, play } = createGame();
  await play(
    { type: 'action', key: 'GIVE', options: { amount: 1 } },
    { type: 'entityInfo', action: 'update' },
    { type: 'entityInfo', action: 'hide' },
    { type: 'eventBar', action: 'scrollTo', options: { holderKey: 'cards' } },
    { type: 'eventBar', action: 'scrollTo', options: {} },
    { type: 'eventBar', action: 'accentElement', options: { holderKey: 'cards' } },
    { type: 'taskCollection', action: 'updateScroll' },
    { type: 'taskCollection', action: 'changeElementIndex', options: { target: 'a', moveAbove: 'b' } },
    { type: 'taskCollection', action: 'changeElementIndex', options: { target: 'a' } },
    { type: 'taskCollection', action: 'dance' },
  );
  expect(log).toEqual([
    'GIVE {"amount":1}',
    'showEntityInfo "cup" "cell"',
    'scrollTo "cards"',
    'accentElement "cards"',
    'updateScroll true',
    'changeElementIndex "a" "b"',
  ]);
});

test.each<[string, { open?: string; loading?: string }, string | undefined, boolean]>([
  ['runs if no window is open', {}, undefined, true],
  ['runs if a window other than its blocker is open', { open: 'map' }, 'shop', true],
  ['without a blocker does not run if any window is open', { open: 'map' }, undefined, false],
  ['does not run if its blocker is open', { open: 'shop' }, 'shop', false],
  ['does not run if its blocker is loading', { loading: 'shop' }, 'shop', false],
])('a window action %s', async (_name, state, blockerWindow, runs) => {
  const { log, windows, play } = createGame();
  Object.assign(windows, state);
  await play({ type: 'windowAction', key: 'SHOW', ...(blockerWindow && { blockerWindow }) });
  expect(log).toEqual(runs ? ['SHOW {}'] : []);
});

test('a waiting step ignores events from before its start, and those of other windows', async () => {
  const { log, windowManager, play } = createGame();
  // The game doesn't have this event, so `as string` is needed to emit it.
  const step = { type: 'gameEvent', action: 'wait', event: 'tutorial:go' };
  const done = play(step, { type: 'action', key: 'HEARD' });
  // Too early: steps begin only after `play` has returned.
  globalEvents.emit('tutorial:go' as string);
  await new Promise(setImmediate);
  expect(log).toEqual([]);
  globalEvents.emit('tutorial:go' as string);
  await done;
  expect(log).toEqual(['HEARD {}']);

  const shown = play({ type: 'window', action: 'waitWindowManagerEvent', event: 'shown', window: 'shop' });
  const end = vi.fn();
  void shown.then(end);
  await new Promise(setImmediate);
  windowManager.emit('shown', { key: 'map' });
  await new Promise(setImmediate);
  expect(end).not.toHaveBeenCalled();
  windowManager.emit('shown', { key: 'shop' });
  await shown;
});

test('a wait ends with its scene, and its listener is removed', async () => {
  const { play } = createGame();
  const done = play({ type: 'gameEvent', action: 'wait', event: 'tutorial:never' });
  await new Promise(setImmediate);
  expect(globalEvents.hasListener('tutorial:never' as string)).toBe(true);
  stage.scene.destroy();
  await done;
  expect(globalEvents.hasListener('tutorial:never' as string)).toBe(false);
});

test('a failed scenario also undoes what earlier ones have changed and not restored', async () => {
  const { log, play } = createGame();
  const list = node({ name: 'list', components: [make(ScrollList)] });
  const bare = node({ name: 'bare' });
  stage.canvas.addChild(list);
  const targets = [list, bare];
  const scroll = list.getComponent(ScrollList)!;
  const state = () => [list.group, list.active, scroll.enabled];
  const blocked = vi.fn();
  globalEvents.on(GameEvents.BLOCK_USER_INPUT, blocked);
  const change = [
    { type: 'switchGroup', group: 'windowsCamera', targets },
    { type: 'toggleNode', status: false, targets },
    { type: 'toggleComponent', name: 'ScrollList', status: false, targets },
    { type: 'eventBar', action: 'disableScroll' },
    { type: 'taskCollection', action: 'disableMask' },
    { type: 'gameEvent', action: 'emit', event: GameEvents.BLOCK_USER_INPUT, options: true },
  ];
  await play(...change);
  expect([state(), blocked.mock.calls]).toEqual([['windowsCamera', false, false], [[true]]]);
  await expect(play({ type: 'action', key: 'FAIL' })).rejects.toThrow('The action failed');
  expect([state(), blocked.mock.calls]).toEqual([
    [null, true, true],
    [[true], [false]],
  ]);
  expect(log).toEqual(['disableScroll', 'switchMask false', 'enableScroll', 'switchMask true']);

  // A later step has shown the list again. What hides it after that isn't the tutorial's business.
  await play(change[1], { type: 'toggleNode', status: true, targets });
  list.active = false;
  await play({ type: 'action', key: 'FAIL' }).catch(() => {});
  expect(list.active).toBe(false);
  globalEvents.off(GameEvents.BLOCK_USER_INPUT, blocked);
});
