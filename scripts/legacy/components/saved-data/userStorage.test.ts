import { afterEach, expect, test, vi } from 'vitest';
import { openRecord } from './testRecord';

const turn = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => vi.restoreAllMocks());

test('a record without an id is reported, but can be played, and a stored 0 counts as a value', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { record } = await openRecord({ params: { zero: 0 } });
  expect(error).toHaveBeenCalledWith('INVALID USER ID');
  expect([record.inited, record.getId(), record.hasParam('zero'), record.hasParam('none')]).toEqual([
    true,
    null,
    true,
    false,
  ]);
});

test('a room or house that is damaged is left out, and the others are as they were', async () => {
  const yard = { uid: 'yard', configId: 0, houseConfigId: 1 };
  const rooms = { lost: null, yard } as never;
  const { record } = await openRecord({ id: 'anna', rooms, houses: { lost: null } as never });
  expect([record.getRoomByConfigId(0), record.getRoomByConfigId(3)]).toEqual([yard, false]);
  expect([record.data.rooms, record.data.houses]).toEqual([{ yard }, {}]);
});

test('the record of an event is not stored before it is set, even in old saves with a list', async () => {
  const { record, saved } = await openRecord({ id: 'anna', events: [] as never });
  const event = record.getEventGameData('easter');
  expect(record.data.events).toEqual({});
  event['active'] = true;
  record.setEventGameData('easter', event);
  await turn();
  expect(saved.map(({ events }) => events)).toEqual([{ easter: { active: true } }]);
});

test('remote settings are stored as one JSON text, and a broken text is replaced', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const { record } = await openRecord({ id: 'anna', remoteConfig: '{broken' });
  expect(record.getRemoteConfig('a')).toBeUndefined();
  expect(error.mock.lastCall?.[0]).toBe('invalid remote config:');
  record.setRemoteConfig('a', 1);
  record.setRemoteConfig('b', 2);
  expect(record.data.remoteConfig).toBe('{"a":1,"b":2}');
});

test('equal errors are counted as one', async () => {
  const { record } = await openRecord({ id: 'anna' });
  const message = 'x'.repeat(300);
  expect(record.getError(message, 'board.ts', 7)).toBe(false);
  record.setError(message, 'board.ts', 7);
  record.setError(message, 'board.ts', 7);
  record.setError(message, 'board.ts', 8);
  expect(record.getError(message, 'board.ts', 7)).toMatchObject({ count: 2, message: 'x'.repeat(200) });
  expect(Object.keys(record.getErrors())).toHaveLength(2);
});

test('a change to a language that the game has is announced once', async () => {
  const { record, emitted } = await openRecord({ id: 'anna', params: { language: 'en' } });
  expect(['tlh', 'en', 'de', 'de'].map((locale) => record.setLanguage(locale))).toEqual([
    false,
    true,
    true,
    true,
  ]);
  // `true`: without an event.
  record.setLanguage('en', true);
  expect(emitted).toEqual([['changeLanguage', 'de', 'en']]);
});

// The platform's language is German, and `preferUrlLanguage` prefers it to the saved one. The game has no
// Klingon.
test.each([
  { saved: 'en', settings: {}, loaded: 'en' },
  { saved: 'tlh', settings: {}, loaded: 'de' },
  { saved: undefined, settings: {}, loaded: 'de' },
  { saved: 'en', settings: { preferUrlLanguage: true }, loaded: 'de' },
  { saved: 'de', settings: { forcedDefaultLanguageLocale: 'en' }, loaded: 'en' },
])('with $saved saved and $settings set, the game starts in $loaded', async ({ saved, settings, loaded }) => {
  const { record, languages } = await openRecord({ id: 'anna', params: { language: saved } });
  Object.assign(languages, settings);
  await record.setupLanguage();
  expect(languages.loaded).toBe(loaded);
});

test('a reward goes to the board that it names, and an item reward without an item is refused', async () => {
  const { record } = await openRecord({ id: 'anna' });
  const [item, slot] = [6, 10];
  record.receive({ type: item, amount: 2, mergeItemId: 3801, mergeGameKey: 'newYear' });
  record.receive({ type: slot, amount: 2, mergeGameKey: 'newYear' });
  expect(() => record.receive({ type: item, amount: 1 }, { source: 'gift' })).toThrow('"gift"');
  const stored = Object.values(record.getMergeItems('newYear')).map(({ id, place }) => [id, place]);
  expect([stored, record.getStorageMergeItems()]).toEqual([
    [
      [3801, 3],
      [3801, 3],
    ],
    [],
  ]);
  // The slots are lost: the board has no stored number yet, and will begin with its own.
  expect(record.getAvailableInventorySlotsCount('newYear')).toBeUndefined();
});
