import {
  DI,
  type EventKey,
  type HttpClient,
  Inject,
  type InstanceBuilderDI,
  type ObjectFactory,
} from '@quorvane/corebits';
import { type Action, CompositeAction } from '@quorvane/playrig';
import { expect, test, vi } from 'vitest';
import AppDI from './AppDI';
import type { CollectionEventGame } from './card-collection/CollectionEventGame';
import { AdDIConfig } from './configs/AdDIConfig';
import { ActionConfig } from './configs/actions/ActionConfig';
import { BaseDIConfig } from './configs/base/BaseDIConfig';
import { seasonNames } from './configs/board-game/games/lessons';
import { EventNames } from './configs/event-games/EventNames';
import { LocalDIConfig } from './configs/LocalDIConfig';
import { RemoteConfigDIConfig } from './configs/RemoteConfigDIConfig';
import { WindowConfig } from './configs/windows/WindowConfig';
import { userStorage } from './legacy/components/saved-data/userStorage';
import type { EventGameManager } from './meta/modules/events/EventGameManager';
import type { TaskGameManager } from './meta/modules/tasks/TaskGameManager';

/** Services that can't be made here: they read folders of prefabs that are only loaded with their scenes. */
const OF_SCENES = ['MergeScenePresenterManager', 'BoardGameScenePresenterManager', 'BoardGamePrefabFactory'];

/** The parts of an action that the tests read. */
type MadeAction = Action & {
  builders?: readonly InstanceBuilderDI[];
  options?: { window?: string | { key: string }; showCloseGameButton?: boolean };
};

function failuresOf(keys: readonly string[], make: (key: string) => unknown): string[] {
  return keys.flatMap((key) => {
    try {
      make(key);
      return [];
    } catch (error) {
      return [`${key}: ${error}`];
    }
  });
}

/** Actions with such names only report how an event stands or that it was lost. */
const PAYS_NOTHING = /Fail|Status/;

/**
 * Returns the slots whose follow-up actions pay an action's reward. If one is empty, the reward counts as
 * paid and nobody gets it.
 */
const payingSlots = (action: Action): EventKey[] =>
  Object.entries(action.constructor)
    .filter(([name]) => /REWARD|RECEIVE/.test(name))
    .map(([, slot]) => slot as EventKey);

test('everything that is registered can be made, with all that it refers to', () => {
  const { table } = AppDI as unknown as { table: Parameters<DI['configure']>[0] };
  const keys = Object.keys(table).filter((key) => !OF_SCENES.includes(key));
  expect(keys.length).toBeGreaterThan(100);
  expect(failuresOf(keys, (key) => AppDI.create(key))).toEqual([]);
});

test('a platform may leave out all services of its own', () => {
  const { table } = AppDI as unknown as { table: Parameters<DI['configure']>[0] };
  const others = Object.entries(table).filter(([key]) => !Object.hasOwn(LocalDIConfig, key));
  const di = new DI({
    ...Object.fromEntries(others),
    ...AdDIConfig,
    ...RemoteConfigDIConfig,
    ...BaseDIConfig,
  });
  expect(failuresOf(Object.keys(BaseDIConfig), (key) => di.create(key))).toEqual([]);
});

test('every action can be made, has somebody to pay its rewards, and opens a window that exists', () => {
  const factory = AppDI.create<ObjectFactory>('ActionFactory');
  // Album windows need a running season.
  const games = AppDI.create<EventGameManager>('EventGameManager');
  const eventGame = games.getEventByName<CollectionEventGame>(EventNames.WINTER_2025_COLLECTION)!;
  eventGame.getRepository().load();
  const [collection] = eventGame.getRepository().getCollections();
  const options = { reward: [], eventGame, collection, collectionId: collection!.getId() };
  vi.spyOn(eventGame, 'isActive', 'get').mockReturnValue(true);
  const make = (id: string) => {
    const action = factory.create<MadeAction>(id, [options], { merge: true, rawWrap: true });
    // A `CompositeAction` itself only makes its parts when it runs.
    for (const part of action instanceof CompositeAction ? (action.builders ?? []) : []) {
      AppDI.createFromBuilder(part.snapshot().mergeArgsWithWrap(options), {}, id);
    }
    const unpaid = PAYS_NOTHING.test(id)
      ? undefined
      : payingSlots(action).find((slot) => !action.caller?.has(slot));
    if (unpaid) throw new Error(`no action follows at ${String(unpaid)}`);
    const { window } = action.options ?? {};
    const key = typeof window === 'object' ? window.key : window;
    // The window of a battle pass isn't known until it opens.
    if (key && !Object.hasOwn(WindowConfig, key)) throw new Error(`there is no window "${key}"`);
  };
  expect(failuresOf(Object.keys(ActionConfig), make)).toEqual([]);
});

test('on phones, players who have deleted their game can close it', () => {
  const factory = AppDI.create<ObjectFactory>('ActionFactory');
  const { options } = factory.create<MadeAction>('showResetProgressWindow');
  expect(options?.showCloseGameButton).toBe(true);
});

test('every dice board has a task that shows its rules, for which its lessons wait', () => {
  const tasks = AppDI.create<TaskGameManager>('TaskGameManager');
  const infoTasks = Object.values(seasonNames).map(({ infoTask }) => infoTask);
  expect(infoTasks.filter((id) => !tasks.getTaskById(id))).toEqual([]);
});

test('the whole game shares one `UserAdapter`', () => {
  expect(AppDI.create<object>('UserAdapter')).toBe(AppDI.create('UserAdapter'));
});

test('the store build replaces default services', () => {
  for (const key of Object.keys(LocalDIConfig) as (keyof typeof LocalDIConfig)[]) {
    expect(AppDI.getConfig(key), key).toBe(LocalDIConfig[key]);
  }
});

test('`Inject` finds `userStorage`, and `userStorage` has the container', () => {
  expect(Inject.getRegistry()?.getInject('userStorage')).toBe(userStorage);
  expect(userStorage.getDI()).toBe(AppDI);
});

test('the shared client sends requests that browsers accept', async () => {
  // `Request` checks the options as a browser does.
  vi.stubGlobal(
    'fetch',
    async (url: string, options: RequestInit) => new Response(new Request(url, options).url),
  );
  const answer = await AppDI.create<HttpClient>('HttpClient').request('https://flags.test/');
  vi.unstubAllGlobals();
  expect(answer).toBe('https://flags.test/');
});
