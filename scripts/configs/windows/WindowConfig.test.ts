import { existsSync } from 'node:fs';
import { isPlainRecord } from '@quorvane/corebits';
import { WindowFactory } from '@quorvane/playrig';
import { expect, test } from 'vitest';
import { FRIENDS_TABS, WINDOWS } from '../constants/WindowConstants';
import { WindowConfig } from './WindowConfig';
import { WindowPreloaderConfig } from './WindowPreloaderConfig';

const factory = new WindowFactory(WindowConfig);
const HOLDERS = 'header content character footer purse rewardsContent tasksContent stage'.split(' ');

/** Every value under the key, at any depth. */
function valuesOf(key: string, record: unknown): unknown[] {
  if (Array.isArray(record)) return record.flatMap((item) => valuesOf(key, item));
  if (!isPlainRecord(record)) return [];
  return Object.entries(record).flatMap(([name, value]) => (name === key ? [value] : valuesOf(key, value)));
}

test('every window has a frame, and each of its parts has a known holder and the address of a prefab', () => {
  for (const id of Object.values(WINDOWS)) {
    const { prefab, layouts = {} } = factory.getWindowConfig(id);
    expect(prefab, id).toMatch(/^(resources\/prefabs\/windows\/templates|event-collection-game)\//);
    for (const [holder, layout] of Object.entries(layouts)) {
      expect(HOLDERS, id).toContain(holder);
      expect(layout.prefab, `${id}.${holder}`).toBeDefined();
    }
    for (const address of valuesOf('prefab', layouts)) {
      expect(address, id).toMatch(/^(resources\/prefabs|event-collection-game)\/[\w/-]+$/);
    }
  }
});

test('a window that closes on a tap beside it also has a close button', () => {
  const windows = Object.values(WINDOWS).map((id) => ({ id, ...factory.getWindowConfig(id) }));
  const closable = windows.filter(({ outerClose }) => outerClose);
  expect(closable.map(({ id }) => id)).toContain(WINDOWS.META_TASKS);
  expect(closable.filter(({ buttonClose }) => !buttonClose).map(({ id }) => id)).toEqual([]);
});

test.each(['LAST_CHANCE_REJECT', 'EVENT_EXTENSION_REJECT_CONFIRMATION'] as const)(
  'the window "%s" can’t be closed without an answer',
  (window) => {
    expect(factory.getWindowConfig(WINDOWS[window])).toMatchObject({ buttonClose: false, outerClose: false });
  },
);

test('the friends window can be opened on its mail tab without losing its other options', () => {
  const overrides = { layouts: { content: { defaultActiveTab: FRIENDS_TABS.MAIL } } };
  const { layouts } = factory.getWindowConfig(WINDOWS.FRIENDS, overrides);
  expect(layouts?.content).toMatchObject({
    defaultActiveTab: 'mail',
    tabs: { friends: { button: { label: 'friendsTab' } } },
  });
});

test('the windows that load before the player’s record include their parent windows', () => {
  for (const [key, { parent }] of Object.entries(WindowPreloaderConfig)) {
    expect(WindowPreloaderConfig[key]).toBe(WindowConfig[key as keyof typeof WindowConfig]);
    if (parent) expect(WindowPreloaderConfig).toHaveProperty(parent);
  }
});

test('every address of a window leads to a prefab', () => {
  const addresses = Object.values(WINDOWS).flatMap((id) => valuesOf('prefab', factory.getWindowConfig(id)));
  const missing = new Set(addresses.filter((address) => !existsSync(`assets/${address}.ts`)));
  expect([...missing]).toEqual([]);
});
