import { DI, Inject } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import { vi } from 'vitest';
import { copyOf } from '#scripts/utils/values';
import type { SavedData } from './SavedData';
import { UserStorage } from './userStorage';

/** A player's record with stand-ins for all that it needs, for tests. */
export async function openRecord(stored: SavedData = {}, record = new UserStorage()) {
  /** The record as it was at each save. */
  const saved: SavedData[] = [];
  /** What it has sent to statistics. */
  const reported: unknown[][] = [];
  /** Changes of resources, conflicts and changes of the language: each event with its arguments. */
  const emitted: unknown[][] = [];
  const keeper = {
    /** Whether another copy of the game has changed the record. */
    conflict: false,
    /** The record after a reset, with full energy and at level 1. */
    fresh: { id: 'anna', params: {}, resources: { 3: 100, 4: 1 } } as SavedData,
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: copyOf(stored) }),
    async save(data: SavedData) {
      saved.push(copyOf(data));
      return { conflict: keeper.conflict, data };
    },
    delivered: async () => {},
    reset: async () => ({ conflict: keeper.conflict, data: keeper.fresh }),
    delete: async () => {},
  };
  /** The board that is played now. */
  const board = { key: 'main', startInventorySlotsCount: 3, maxInventorySlotsCount: 5 };
  const languages = {
    loaded: '',
    defaultLanguageLocale: 'en',
    hasLocale: (locale: string) => ['en', 'de'].includes(locale),
    get: (key: string) => key,
    async setLanguage(locale: string) {
      languages.loaded = locale;
    },
  };
  const sdks = {
    analytics: { event: (...event: unknown[]) => reported.push(event) },
    social: { getLanguage: () => 'de' },
  };
  const tracker = { getActivity: () => ({ sessionNumber: 5 }), init: vi.fn() };
  const actions = { run: vi.fn(async () => {}) };
  const services: Record<string, object> = {
    userStorage: record,
    UserAdapter: keeper,
    MergeGameManager: { getCurrentGameKey: () => board.key, getCurrentGameParams: () => board },
    languageHelper: languages,
    sdks,
    MergeEntitiesConfig: {},
    ActivityTracker: tracker,
    ActionManager: actions,
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
  const table = Object.entries(services).map(([key, service]) => [key, DI.value(service)]);
  record.setDI(new DI(Object.fromEntries(table)));
  const listen = (event: string): void => {
    globalEvents.off(event);
    globalEvents.on(event, (...args: unknown[]) => emitted.push([event, ...args]));
  };
  for (const event of ['game:resource', 'conflict', 'changeLanguage']) listen(event);
  await record.load();
  return { record, saved, reported, emitted, keeper, board, languages, tracker, actions, services };
}
