import { MemoryBacking, storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  DEVICE_RECORDS_KEY,
  readDeviceRecords,
  writeDeviceRecords,
} from '#scripts/data-storage/deviceRecords';
import { AuthConfig } from './AuthConfig';
import { countSave, findNewer } from './copies';
import { reconcile } from './reconcile';
import { UserData } from './UserData';
import { UserDataDefaults } from './UserDataDefaults';
import { UserLocalStorage } from './UserLocalStorage';
import { NEW_RECORD, type StoredUserRecord } from './UserRecord';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  storage.setBacking(new MemoryBacking(2000));
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const saves = (count: number, more: StoredUserRecord = {}): StoredUserRecord => ({
  _updateCount: count,
  params: { saves: count },
  ...more,
});
const bound = { auth: [{ type: 'device', status: AuthConfig.BINDED_STATUS, id: 'd' }] };
const waitingToBeBound = { auth: [{ type: 'device', status: AuthConfig.WAIT_BIND_STATUS, id: 'd' }] };

test('a record lists the keys changed by the last `setData` and later calls, and drops unknown ones', () => {
  const record = new UserData('a', { _updateCount: 3, params: { x: [1] }, rooms: { r: {} }, errors: {} });
  record.setData({ params: { x: [1] }, rooms: { r: { opened: true } } }, true);
  expect(record.changed).toEqual(['rooms']);
  // A number and its text are different values.
  record.set('_updateCount', '3' as never);
  expect(record.changed).toEqual(['rooms', '_updateCount']);
  expect(record.serialize(['params'])).toEqual({ _id: 'a', params: { x: [1] } });
  expect(Object.keys(record.data)).not.toContain('errors');
});

test('each new player gets a record of their own, stored without zeros', () => {
  const defaults = new UserDataDefaults({ resources: { 2: 50 } });
  const [first, second] = [defaults.getData(), defaults.getData()];
  expect(first.resources).toEqual(second.resources);
  expect(first.resources).not.toBe(second.resources);
  const stored = new UserData('', first).serialize();
  expect(stored).toMatchObject({ auth: [], params: {}, createdAt: Date.now() });
  expect(Object.keys(stored)).not.toContain('_updateCount');
});

test.each([
  ['the device has played on', saves(12), saves(10), 12],
  ['both have as many, and the device’s is taken', saves(10), saves(10, { params: { saves: 0 } }), 10],
  ['another device has played on', saves(10), saves(12), 12],
  ['the backend never got a save', saves(300), { params: {} }, 300],
  ['the device’s copy has no save count', { params: { saves: 1 } }, saves(2), 2],
])('of two copies the one with more saves is taken: %s', (_case, device, backend, expected) => {
  const [record] = reconcile(new Map([['a', device]]), new Map([['a', { ...backend, utm: { from: 'ad' } }]]));
  expect(record!.get('params')).toEqual({ saves: expected });
  // What only the backend's copy has is kept.
  expect(record!.getUtm()).toEqual({ from: 'ad' });
});

/** By device, the record's save count after the last save there. All devices raise the same count. */
type Devices = Record<string, number>;

/** Returns the copy that the phone or the backend has. */
const copy = (from: 'phone' | 'backend', savedBy: Devices, lastPaymentDate?: number): StoredUserRecord => ({
  _updateCount: Math.max(...Object.values(savedBy)),
  activity: { savedBy },
  params: { from, lastPaymentDate },
});

// The phone's copy, the backend's, the time of a payment that only the backend knows, and the copies kept. Up
// to 19 saves count as a game that was only opened.
test.each<[string, Devices, Devices, number | undefined, string[]]>([
  ['only the tablet was played since', { phone: 10 }, { phone: 10, tablet: 90 }, 1, ['backend']],
  ['only the phone was played since', { phone: 95, tablet: 90 }, { phone: 10, tablet: 90 }, 1, ['phone']],
  ['both were played for long', { phone: 60 }, { phone: 10, tablet: 40 }, undefined, ['phone', 'backend']],
  ['the phone was only opened', { phone: 29 }, { phone: 10, tablet: 40 }, undefined, ['backend']],
  ['the tablet was only opened', { phone: 40 }, { phone: 10, tablet: 29 }, undefined, ['phone']],
  ['both were only opened', { phone: 15 }, { phone: 10, tablet: 12 }, undefined, ['phone']],
  ['the tablet was opened to buy', { phone: 40 }, { phone: 10, tablet: 29 }, 1, ['phone', 'backend']],
])('a copy is dropped only if nothing valuable is lost: %s', (_case, phone, stored, payment, expected) => {
  const [device, backend] = [copy('phone', phone), copy('backend', stored, payment)];
  const records = reconcile(new Map([['a', device]]), new Map([['a', backend]]));
  expect(records.map((record) => record.getParams()!['from'])).toEqual(expected);
  // No device must take the discarded copy for newer.
  const discarded = expected[0] === 'phone' ? backend : device;
  expect(findNewer(discarded, records[0]!.data)).toBe('backend');
});

test('a copy that was given up does not replace the kept one unasked when its device plays on', () => {
  const [phone, tablet] = [copy('phone', { phone: 40 }), copy('backend', { phone: 10, tablet: 29 })];
  const [kept] = reconcile(new Map([['a', phone]]), new Map([['a', tablet]]));
  const playedOn = new UserData('a', tablet);
  for (let save = 0; save < 40; save++) countSave(playedOn, 'tablet');
  expect(findNewer(playedOn.data, kept!.data)).toBe('both');
});

test('what the tablet plays stays if the phone goes on from the same copy and gives up its own', () => {
  const [phone, tablet] = [copy('phone', { phone: 29 }), copy('backend', { phone: 10, tablet: 40 })];
  const [onPhone] = reconcile(new Map([['a', phone]]), new Map([['a', tablet]]));
  const onTablet = new UserData('a', tablet);
  for (let save = 0; save < 25; save++) {
    countSave(onPhone!, 'phone');
    countSave(onTablet, 'tablet');
  }
  expect(findNewer(onTablet.data, onPhone!.data)).toBe('both');
});

/**
 * Returns a copy that was last saved by an old version of the game, which raises the save count but doesn't
 * note the device. The numbers are the session's start, the save count and the time of the last payment.
 */
const unnoted = (
  from: 'phone' | 'backend',
  [sessionStartedAt, _updateCount, lastPaymentDate]: readonly [number?, number?, number?],
): StoredUserRecord => ({
  _updateCount,
  activity: { sessionStartedAt, savedBy: { phone: 100, tablet: 90 } },
  params: { from, lastPaymentDate },
});

// Copies with the same session start usually come from one session, and the one with the higher count has all
// saves. But in a damaged record, all sessions have the same start: both copies stay if much could be lost.
test.each([
  ['the last save was not sent', [7, 194], [7, 193], ['phone']],
  ['the phone had no room for the last save', [7, 193], [7, 194], ['backend']],
  ['much was not sent', [7, 250], [7, 194], ['phone', 'backend']],
  ['the phone and another device were both played', [7, 194], [8, 193], ['phone', 'backend']],
  ['only the backend knows of a payment', [7, 194], [7, 193, 1], ['phone', 'backend']],
  ['both know of the payment', [7, 194, 1], [7, 193, 1], ['phone']],
] as const)(
  'a copy saved by an old version of the game is dropped only if nothing valuable is lost: %s',
  (_case, phone, backend, expected) => {
    const [device, stored] = [unnoted('phone', phone), unnoted('backend', backend)];
    const records = reconcile(new Map([['a', device]]), new Map([['a', stored]]));
    expect(records.map((record) => record.getParams()!['from'])).toEqual(expected);
  },
);

test('after a start without the backend, the saves of an old version still tell which copy is newer', () => {
  const [record] = reconcile(new Map([['a', unnoted('phone', [7, 194])]]), null);
  record!.setActivity({ ...record!.getActivity(), sessionStartedAt: 9 });
  for (let save = 0; save < 50; save++) countSave(record!, 'phone');
  expect(findNewer(record!.data, unnoted('backend', [7, 193]))).toBe('device');
  expect(findNewer(record!.data, unnoted('backend', [8, 193]))).toBe('both');
});

test('changing devices after an update needs no choice between copies, even after a purchase', () => {
  const [onTablet] = reconcile(new Map(), new Map([['a', unnoted('backend', [7, 193])]]));
  onTablet!.setActivity({ ...onTablet!.getActivity(), sessionStartedAt: 9 });
  for (let save = 0; save < 50; save++) countSave(onTablet!, 'tablet');
  onTablet!.setData({ params: { lastPaymentDate: 1 } });
  expect(findNewer(unnoted('phone', [7, 194]), onTablet!.data)).toBe('backend');
});

const purchases = (first: number, last: number): string[] =>
  Array.from({ length: last - first + 1 }, (_, place) => `purchase ${first + place}`);

// What was given in the phone's copy and in the backend's, what the backend's has yet to give, and what the kept copy has.
test.each([
  ['came from another game', ['a'], ['a'], ['b'], ['b']],
  ['came from another game, and was given here', ['a', 'b'], ['a'], ['b'], undefined],
  ['was given elsewhere, before one that the store brought twice', ['c'], ['b', 'c'], [], ['b']],
  ['was given so long ago that the list no longer has it', purchases(3, 52), purchases(1, 5), [], undefined],
])(
  'if the phone’s copy goes on, no purchase is lost or comes twice: one that %s',
  (_case, own, others, owed, expected) => {
    const [device, backend] = [copy('phone', { phone: 40 }), copy('backend', { phone: 10 })];
    Object.assign(device.params!, { grantedPurchases: own });
    Object.assign(backend.params!, { grantedPurchases: others, movedPurchases: owed });
    const [record] = reconcile(new Map([['a', device]]), new Map([['a', backend]]));
    expect(record!.getParams()).toMatchObject({ from: 'phone', grantedPurchases: own });
    expect(record!.getParams()!['movedPurchases']).toEqual(expected);
  },
);

test('a purchase on this device needs no choice between copies if the game was only opened elsewhere', () => {
  const [device, backend] = [copy('phone', { phone: 40 }, 1), copy('backend', { phone: 10, tablet: 12 })];
  expect(reconcile(new Map([['a', device]]), new Map([['a', backend]]))).toHaveLength(1);
});

test.each([
  // The id on the device, its record, the backend's records, and the ids that result: a record without one is
  // created on the backend.
  ['is kept if the backend cannot be asked', 'a', bound, null, ['a']],
  ['is left out if it belongs to somebody else', 'a', bound, {}, []],
  ['is sent again if the backend lost it', 'a', waitingToBeBound, {}, ['']],
  ['is left out if it was merged into another', 'a', {}, { b: { mergedIds: ['a'] } }, ['b']],
  ['is kept beside an older one if new', NEW_RECORD, { createdAt: 5 }, { b: { createdAt: 4 } }, ['', 'b']],
  ['gets its id after an unanswered creation', NEW_RECORD, { createdAt: 5 }, { b: { createdAt: 5 } }, ['b']],
])('the record on the device %s', (_case, id, device, backend, ids) => {
  const onBackend = backend && new Map(Object.entries<StoredUserRecord>(backend));
  const records = reconcile(new Map([[id, device as StoredUserRecord]]), onBackend);
  expect(records.map((record) => record.id)).toEqual(ids);
});

test('records that the backend has merged stay merged, even if the device does not know it', () => {
  const [record] = reconcile(
    new Map([['a', saves(9, { mergedIds: [] })]]),
    new Map([['a', saves(3, { mergedIds: ['b'] })]]),
  );
  expect(record!.get('mergedIds')).toEqual(['b']);
});

test('a device keeps the record beside other values, but not after another open game has saved', async () => {
  writeDeviceRecords({ 'animation-speed': 2 });
  const device = new UserLocalStorage({ platform: 'google-play' });
  const record = new UserData('a', saves(1));
  expect(await device.save([], record)).toBe(true);
  record.setData({ ...saves(2), rooms: {} });
  expect(await device.save([], record)).toBe(true);
  expect([...(await device.load())]).toEqual([['a', { _id: 'a', ...saves(2), rooms: {} }]]);
  expect(readDeviceRecords()['animation-speed']).toBe(2);
  writeDeviceRecords({ 'user-google-play': { _id: 'a', ...saves(3) } });
  record.setData(saves(4));
  expect(await device.save([], record)).toBe(false);
  expect(readDeviceRecords()['user-google-play']).toMatchObject(saves(3));
});

test('a save on a full device fails with an error, and the next save stores everything', async () => {
  const device = new UserLocalStorage({ platform: 'google-play' });
  const record = new UserData('a', { params: { long: 'x'.repeat(3000) } });
  await expect(device.save([], record)).rejects.toThrow('no room');
  record.setData({ params: {} });
  // What the device had no room for still has to be stored, even if nothing has changed since.
  record.changed = [];
  expect(await device.save([], record)).toBe(true);
  expect([...(await device.load())]).toEqual([['a', { _id: 'a', params: {} }]]);
});

test.each([
  ['moves to the entry for Google Play if that is empty', undefined, 7],
  ['replaces an older one in the entry for Google Play', saves(3), 7],
  ['is ignored if the one in the entry for Google Play has no save count', { params: { saves: 1 } }, 1],
])('the record that old versions kept for all Android stores %s', async (_case, ofGooglePlay, expected) => {
  writeDeviceRecords({ 'user-android': saves(7), 'user-google-play': ofGooglePlay });
  const [record] = (await new UserLocalStorage({ platform: 'google-play' }).load()).values();
  expect(record!.params).toEqual({ saves: expected });
  const { 'user-android': older, 'user-google-play': moved } = readDeviceRecords();
  expect([older, moved]).toEqual(expected === 7 ? ['', saves(7)] : [saves(7), ofGooglePlay]);
});

test('records of a very old version are read from a signed token, damaged ones are kept aside', async () => {
  const claims = btoa(JSON.stringify({ _data: { 'user-google-play': saves(4), _sessionId: 's' } }));
  // The header and the signature are the texts "{}" and "sig" in Base64: neither is checked.
  storage.set(DEVICE_RECORDS_KEY, `e30.${claims}.c2ln`);
  writeDeviceRecords({ 'animation-speed': 2 });
  expect(readDeviceRecords()).toEqual({
    'user-google-play': saves(4),
    _sessionId: 's',
    'animation-speed': 2,
  });

  vi.spyOn(console, 'warn').mockImplementation(() => {});
  storage.set(DEVICE_RECORDS_KEY, '{"user-google-play":{"_upd');
  expect((await new UserLocalStorage({ platform: 'google-play' }).load()).size).toBe(0);
  writeDeviceRecords({ 'animation-speed': 1 });
  expect(storage.get(`${DEVICE_RECORDS_KEY}.damaged`)).toBe('{"user-google-play":{"_upd');
});
