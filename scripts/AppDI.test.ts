import { type DI, type HttpClient, Inject, type ObjectFactory } from '@quorvane/corebits';
import { expect, test, vi } from 'vitest';
import AppDI from './AppDI';
import type { CollectionEventGame } from './card-collection/CollectionEventGame';
import { ActionConfig } from './configs/actions/ActionConfig';
import { EventNames } from './configs/event-games/EventNames';
import { LocalDIConfig } from './configs/LocalDIConfig';
import { userStorage } from './legacy/components/saved-data/userStorage';
import type { EventGameManager } from './meta/modules/events/EventGameManager';

/** They are filled from folders that are loaded with their scenes. */
const OF_SCENES = ['MergeScenePresenterManager', 'BoardGameScenePresenterManager', 'BoardGamePrefabFactory'];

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

test('everything that is registered can be made, with all that it refers to', () => {
  const { table } = AppDI as unknown as { table: Parameters<DI['configure']>[0] };
  const keys = Object.keys(table).filter((key) => !OF_SCENES.includes(key));
  expect(keys.length).toBeGreaterThan(100);
  expect(failuresOf(keys, (key) => AppDI.create(key))).toEqual([]);
});

test('every action can be made with the options of a run', () => {
  const factory = AppDI.create<ObjectFactory>('ActionFactory');
  // Windows of an album are for a season that runs.
  const games = AppDI.create<EventGameManager>('EventGameManager');
  const eventGame = games.getEventByName<CollectionEventGame>(EventNames.WINTER_2025_COLLECTION)!;
  eventGame.getRepository().load();
  const [collection] = eventGame.getRepository().getCollections();
  const options = { reward: [], eventGame, collection, collectionId: collection!.getId() };
  vi.spyOn(eventGame, 'isActive', 'get').mockReturnValue(true);
  const make = (id: string) => factory.create(id, [options], { merge: true, rawWrap: true });
  expect(failuresOf(Object.keys(ActionConfig), make)).toEqual([]);
});

test('the store build goes before the defaults, and older objects before the container', () => {
  expect(AppDI.create<object>('UserAdapter')).toBe(AppDI.create('UserAdapter'));
  for (const key of Object.keys(LocalDIConfig) as (keyof typeof LocalDIConfig)[]) {
    expect(AppDI.getConfig(key), key).toBe(LocalDIConfig[key]);
  }
  expect(Inject.getRegistry()?.getInject('userStorage')).toBe(userStorage);
  expect(userStorage.getDI()).toBe(AppDI);
});

test('a request of the shared client is one that browsers send', async () => {
  // It checks the options as a browser does.
  vi.stubGlobal(
    'fetch',
    async (url: string, options: RequestInit) => new Response(new Request(url, options).url),
  );
  const answer = await AppDI.create<HttpClient>('HttpClient').request('https://flags.test/');
  vi.unstubAllGlobals();
  expect(answer).toBe('https://flags.test/');
});
