import { globalEvents, MemoryBacking, SystemEvent, storage, system } from '@quorvane/stage';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { ActivityTracker } from '#scripts/activity-tracker/ActivityTracker';
import type { Authorization } from '#scripts/auth-service/Authorization';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { playerToken } from '#scripts/backend/playerToken';
import { writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { AuthConfig, UserAuthConfig } from './AuthConfig';
import { CompositeUserManagerHandler } from './CompositeUserManagerHandler';
import { ActivityUserManagerHandler } from './handlers/ActivityUserManagerHandler';
import { BindUserManagerHandler } from './handlers/BindUserManagerHandler';
import {
  CreateUserManagerHandler,
  DeleteUserManagerHandler,
  ResetUserManagerHandler,
  UpdateCounterUserManagerHandler,
} from './handlers/recordHandlers';
import { UserAdapter } from './UserAdapter';
import { UserBackendStorage } from './UserBackendStorage';
import type { UserData } from './UserData';
import { UserDataDefaults } from './UserDataDefaults';
import { UserLocalStorage } from './UserLocalStorage';
import { UserManager } from './UserManager';
import { UserManagerHandler } from './UserManagerHandler';
import { DEVICE_COPY, type StoredUserRecord } from './UserRecord';

/** Stands in for the backend: stores records, logs requests, and refuses them while `failure` is set. */
class Backend {
  readonly records = new Map<string, StoredUserRecord>();
  readonly asked: string[] = [];
  saved: StoredUserRecord[] = [];
  /**
   * The code from `BackendErrorCodes` with which it refuses everything: 0 for no answer, 1 for an unknown
   * error, 2 if another copy of the game has saved the record, 5 for an unknown player.
   */
  failure: number | null = null;
  /** Milliseconds until a save is answered. */
  slowness = 0;

  readonly post = async <T>(route: string, text: string): Promise<BackendResponse<T>> => {
    this.asked.push(route);
    return this.failure === null ? this.reply<T>(this.answer(route, text)) : backendFailure(this.failure);
  };

  readonly put = async <T>(route: string, text: string): Promise<BackendResponse<T>> => {
    this.asked.push(route);
    if (this.slowness) await new Promise((resolve) => setTimeout(resolve, this.slowness));
    if (this.failure !== null) return backendFailure(this.failure);
    const id = route.split('/')[1]!;
    const present = this.records.get(id);
    const changes: StoredUserRecord = JSON.parse(text);
    // A count that isn't higher comes from another copy of the game.
    if (changes._updateCount! <= (present?._updateCount ?? 0)) return backendFailure(2);
    this.saved.push(changes);
    this.records.set(id, { ...present, ...changes });
    return this.reply<T>(null);
  };

  private answer(route: string, text: string): unknown {
    if (route === 'users/load') return [...this.records.values()];
    const body = text && JSON.parse(text);
    if (route === 'users/create') return this.add({ ...body.userData, _id: `new${this.records.size}` });
    if (route !== 'users/merge') return null;
    const main = this.records.get(body.mainUserId)!;
    const others = [...this.records.keys()].filter((id) => id !== main._id);
    for (const id of others) this.records.delete(id);
    return this.add({ ...main, mergedIds: others });
  }

  private add(record: StoredUserRecord): StoredUserRecord {
    this.records.set(record._id!, record);
    return record;
  }

  private reply<T>(payload: unknown): BackendResponse<T> {
    return { success: true, payload: payload as T };
  }
}

let backend: Backend;
let signedIn: Authorization[];
/** Milliseconds between two saves to the backend, if not the default. */
let savingDelay: number | undefined;

function start(...more: UserManagerHandler[]) {
  const crystal = 2;
  const defaults = new UserDataDefaults({ resources: { [crystal]: 50 } });
  const manager = new UserManager({
    localStorage: new UserLocalStorage({ platform: 'google-play' }),
    backendStorage: new UserBackendStorage({
      platform: 'google-play',
      backendRequester: backend,
      appAnalyticsService: { getDeviceID: () => 'phone' },
      savingDelay,
    }),
    authService: { getAuthorizations: () => signedIn },
    handler: new CompositeUserManagerHandler([
      new ResetUserManagerHandler(defaults),
      new DeleteUserManagerHandler(),
      new CreateUserManagerHandler(defaults),
      ...more,
      new UpdateCounterUserManagerHandler(),
    ]),
  });
  return { manager, adapter: new UserAdapter({ userManager: manager }) };
}

/** Starts the game once, and waits until the backend has what the start itself saves. */
async function play(...more: UserManagerHandler[]) {
  const game = start(...more);
  const { data, ...result } = await game.adapter.load(true);
  await vi.advanceTimersByTimeAsync(4000);
  backend.saved = [];
  return { ...game, data, result };
}

/** Saves so often that the copy can't be given up unasked. */
async function saveOften({ adapter, data }: Awaited<ReturnType<typeof play>>, last: number): Promise<void> {
  for (let coins = last - 40; coins <= last; coins++) {
    setCoins(data, coins);
    await adapter.save(data);
  }
}

/** Starts the game, and returns the coins in each copy that the player can choose. */
async function coinsToChoose(): Promise<(number | undefined)[]> {
  const choices: (number | undefined)[][] = [];
  const afterSync = async (_manager: unknown, _all: unknown, records: UserData[]) =>
    void choices.push(records.map(({ data }) => data.resources?.[1]));
  await play(Object.assign(new UserManagerHandler(), { afterSync }));
  return choices[0]!;
}

const onDevice = async (): Promise<StoredUserRecord | undefined> =>
  [...(await new UserLocalStorage({ platform: 'google-play' }).load()).values()][0];

const setCoins = (data: SavedData, coins: number): void => {
  data.resources = { 1: coins };
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  storage.setBacking(new MemoryBacking());
  backend = new Backend();
  signedIn = [{ type: 'device', userId: 'phone' }];
  savingDelay = undefined;
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a new player gets a record, and finds it again', async () => {
  const first = await play();
  expect(first.result).toEqual({ isNew: true, isNewUserData: true, backendAvail: true });
  expect(first.data).toMatchObject({ id: 'new0', resources: { 2: 50 } });
  setCoins(first.data, 7);
  await first.adapter.save(first.data);
  const second = await play();
  expect(second.result).toMatchObject({ isNew: false, isNewUserData: false });
  expect(second.data).toMatchObject({ id: 'new0', resources: { 1: 7 } });
});

test('what is played offline reaches the backend at the next start, once', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  backend.failure = 0;
  const offline = await play();
  expect(offline.result).toMatchObject({ isNew: true, backendAvail: false });
  setCoins(offline.data, 7);
  expect(await offline.adapter.save(offline.data)).toMatchObject({ conflict: false });
  expect(await onDevice()).toMatchObject({ resources: { 1: 7 } });

  backend.failure = null;
  const online = await play();
  // `isNew` means that the backend didn't know the player.
  expect(online.result).toEqual({ isNew: true, isNewUserData: false, backendAvail: true });
  expect([...backend.records]).toMatchObject([['new0', { resources: { 1: 7 } }]]);
});

test('changes that follow quickly are sent in one save, and later ones after a pause', async () => {
  const { adapter, data } = await play();
  const count = data._updateCount!;
  for (const coins of [1, 2, 3]) {
    setCoins(data, coins);
    adapter.save(data);
  }
  // Not saved yet, and so not sent.
  setCoins(data, 4);
  await vi.advanceTimersByTimeAsync(1400);
  expect(backend.saved).toHaveLength(1);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(5000);
  expect(backend.saved).toMatchObject([{ resources: { 1: 3 } }, { resources: { 1: 4 } }]);
  // The device has stored each of the four.
  expect(data._updateCount).toBeGreaterThanOrEqual(count + 4);
});

test('a caller can see whether a save would have to wait', async () => {
  const { manager } = await play();
  const saved = manager.save(manager.getCurrentUser()!);
  expect([manager.saving, manager.canSave]).toEqual([true, false]);
  await saved;
  expect([manager.saving, manager.canSave]).toEqual([false, true]);
});

test('changes made while a slow backend is still busy with a save are sent afterwards', async () => {
  const { adapter, data } = await play();
  backend.slowness = 3000;
  setCoins(data, 1);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(2000);
  setCoins(data, 2);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(20_000);
  expect(backend.saved.map(({ resources }) => resources)).toEqual([{ 1: 1 }, { 1: 2 }]);
});

test('a busy minute needs few requests, but a caller that waits for the backend is served at once', async () => {
  savingDelay = 10_000;
  const { adapter, data } = await play();
  const tap = async (coins: number) => {
    setCoins(data, coins);
    await adapter.save(data);
    await vi.advanceTimersByTimeAsync(1000);
  };
  for (let coins = 1; coins <= 60; coins++) await tap(coins);
  expect(backend.saved.length).toBeLessThan(8);
  expect(await onDevice()).toMatchObject({ resources: { 1: 60 } });

  backend.saved = [];
  backend.slowness = 500;
  await tap(61);
  const first = adapter.delivered();
  await tap(62);
  await Promise.all([first, adapter.delivered(), vi.advanceTimersByTimeAsync(1000)]);
  expect(backend.saved.at(-1)).toMatchObject({ resources: { 1: 62 } });
});

test('"delivered" waits for earlier saves, and not for what is played meanwhile', async () => {
  const { adapter, data } = await play();
  backend.failure = 0;
  setCoins(data, 1);
  await adapter.save(data);
  let isDelivered = false;
  void adapter.delivered().then(() => {
    isDelivered = true;
  });
  await vi.advanceTimersByTimeAsync(60_000);
  expect([isDelivered, backend.saved]).toEqual([false, []]);
  backend.failure = null;
  for (let coins = 2; !isDelivered; coins++) {
    setCoins(data, coins);
    await adapter.save(data);
    await vi.advanceTimersByTimeAsync(100);
  }
  expect(backend.saved).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(5000);
  // Also completes when nothing is left to send.
  await adapter.delivered();
});

test('goods and the note that they were given reach the backend in one save', async () => {
  const { adapter, data } = await play();
  for (const level of [1, 2]) {
    data.params = { level };
    await adapter.save(data);
  }
  setCoins(data, 7);
  data.params = { grantedPurchases: ['store:gems:1'] };
  void adapter.save(data);
  // The level is still to be sent. Its request begins while the goods are being saved.
  void adapter.delivered();
  await vi.advanceTimersByTimeAsync(0);
  expect(backend.saved[1]).toMatchObject({ resources: { 1: 7 }, params: data.params });
});

test('no two saves have the same count, however long the device takes for one', async () => {
  const { adapter, data, manager } = await play();
  const save = vi.spyOn(UserLocalStorage.prototype, 'save');
  setCoins(data, 7);
  await adapter.save(data);
  setCoins(data, 8);
  await adapter.save(data);
  save.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 3000));
    return true;
  });
  setCoins(data, 9);
  void adapter.save(data);
  await vi.advanceTimersByTimeAsync(10_000);
  const counts = backend.saved.map(({ _updateCount }) => _updateCount);
  expect(backend.saved.at(-1)).toMatchObject({ resources: { 1: 9 } });
  expect(new Set(counts).size).toBe(counts.length);
  expect(manager.saveConflict).toBe(false);
});

test('what the backend refused goes out again, later each time, and counts as a newer save', async () => {
  const { adapter, data } = await play();
  const tries = () => backend.asked.filter((route) => route.endsWith('save')).length;
  const before = tries();
  backend.failure = 1;
  setCoins(data, 1);
  await adapter.save(data);
  const count = data._updateCount!;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(tries() - before).toBeLessThan(7);
  backend.failure = null;
  data.params = { level: 2 };
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(backend.saved[0]).toMatchObject({ resources: { 1: 1 }, params: { level: 2 } });
  expect(backend.saved[0]!._updateCount).toBeGreaterThan(count + 1);
});

test('a silent backend holds up neither the start nor a save, and gets all of it later', async () => {
  const reply = backend.post;
  const silence = vi.spyOn(backend, 'post').mockReturnValue(new Promise(() => {}));
  const game = start();
  const loading = game.adapter.load(true);
  await vi.advanceTimersByTimeAsync(4000);
  const { data, backendAvail } = await loading;
  expect([backendAvail, data.resources]).toEqual([false, { 2: 50 }]);
  setCoins(data, 7);
  await game.adapter.save(data);
  expect(await onDevice()).toMatchObject({ resources: { 1: 7 } });
  silence.mockImplementation(reply);
  // A real request would time out and be repeated. This one never ends, so the next start sends the record.
  const next = await play();
  expect([...backend.records.values()]).toMatchObject([{ resources: { 1: 7 } }]);
  expect(next.data.resources).toEqual({ 1: 7 });
});

test('a player whose record the browser has deleted waits until the backend’s database is awake', async () => {
  system.wasErased = true;
  onTestFinished(() => {
    system.wasErased = false;
  });
  backend.records.set('old', { _id: 'old', _updateCount: 900, createdAt: 1, resources: { 1: 900 } });
  const reply = backend.post;
  let isAwake = false;
  vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    await new Promise((resolve) => setTimeout(resolve, 10_000));
    return isAwake ? reply(route, text) : backendFailure(0);
  });
  const loading = start().adapter.load(true);
  await vi.advanceTimersByTimeAsync(11_000);
  isAwake = true;
  await vi.advanceTimersByTimeAsync(15_000);
  expect((await loading).data.resources).toEqual({ 1: 900 });
});

test('a record that is found too late is not overwritten, and the next start offers it', async () => {
  const reply = backend.post;
  backend.records.set('old', { _id: 'old', _updateCount: 900, createdAt: 1, resources: { 1: 900 } });
  const post = vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return reply(route, text);
  });
  const { adapter, manager } = start();
  const loading = adapter.load(true);
  await vi.advanceTimersByTimeAsync(4000);
  const { data, backendAvail } = await loading;
  expect(backendAvail).toBe(false);
  setCoins(data, 7);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(120_000);
  expect([...backend.records.values()]).toMatchObject([{ _updateCount: 900, resources: { 1: 900 } }]);
  expect([backend.saved, manager.saveConflict]).toEqual([[], false]);

  post.mockImplementation(reply);
  expect((await coinsToChoose()).sort()).toEqual([7, 900]);
});

test('a game that began offline does not save over purchases that its record got meanwhile', async () => {
  await play();
  const [stored] = backend.records.values();
  stored!.params = { movedPurchases: ['store:gems:1'] };
  backend.failure = 0;
  const offline = await play();
  backend.failure = null;
  setCoins(offline.data, 7);
  await offline.adapter.save(offline.data);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([...backend.records.values()]).toMatchObject([{ params: { movedPurchases: ['store:gems:1'] } }]);
  const next = await play();
  expect(next.data).toMatchObject({ resources: { 1: 7 }, params: { movedPurchases: ['store:gems:1'] } });
});

test('a few minutes without the backend do not replace days played on another phone', async () => {
  const phone = new MemoryBacking();
  storage.setBacking(phone);
  await play();
  storage.setBacking(new MemoryBacking());
  const elsewhere = await play();
  // Forty saves are too many to be given up without asking; the five below are not.
  for (let coins = 861; coins <= 900; coins++) {
    setCoins(elsewhere.data, coins);
    await elsewhere.adapter.save(elsewhere.data);
  }
  await vi.advanceTimersByTimeAsync(4000);

  storage.setBacking(phone);
  backend.failure = 0;
  const offline = await play();
  for (const coins of [1, 2, 3, 4, 5]) {
    setCoins(offline.data, coins);
    await offline.adapter.save(offline.data);
  }
  // Presents and purchases would be given up for a record that only this phone has.
  const delivered = vi.fn();
  void offline.adapter.delivered().then(delivered);
  const heard = vi.fn();
  globalEvents.once('conflict', heard);
  await vi.advanceTimersByTimeAsync(60_000);
  backend.failure = null;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(delivered).not.toHaveBeenCalled();
  // The player learns of it without another save.
  expect([heard.mock.calls.length, offline.manager.saveConflict, backend.saved]).toEqual([1, true, []]);
  expect((await play()).data.resources).toEqual({ 1: 900 });
});

test('what an empty battery has cost the phone is not replaced unasked by long play without a connection', async () => {
  const game = await play();
  const written = storage.get('hMk7RecordB')!;
  await saveOften(game, 100);
  await vi.advanceTimersByTimeAsync(4000);

  storage.set('hMk7RecordB', written);
  backend.failure = 0;
  const offline = await play();
  await saveOften(offline, 200);
  await saveOften(offline, 300);
  backend.failure = null;
  expect(await coinsToChoose()).toEqual([300, 100]);
});

test('a copy that was not chosen does not come back unasked from the other phone', async () => {
  const [phone, other] = [new MemoryBacking(), new MemoryBacking()];
  const playOffline = async (backing: MemoryBacking, last: number) => {
    storage.setBacking(backing);
    backend.failure = 0;
    await saveOften(await play(), last);
    backend.failure = null;
  };
  storage.setBacking(phone);
  await play();
  storage.setBacking(other);
  await saveOften(await play(), 100);
  await vi.advanceTimersByTimeAsync(4000);
  await playOffline(phone, 200);
  const { manager } = start();
  vi.spyOn(manager['handler'], 'afterSync').mockImplementationOnce(() => manager.merge(DEVICE_COPY));
  await manager.sync();
  await vi.advanceTimersByTimeAsync(4000);

  await playOffline(other, 150);
  expect(await coinsToChoose()).toEqual([150, 200]);
});

test('a player on a slow line can go on here after he has played on another phone', async () => {
  const phone = new MemoryBacking();
  storage.setBacking(phone);
  await play();
  storage.setBacking(new MemoryBacking());
  const elsewhere = await play();
  for (let coins = 861; coins <= 900; coins++) {
    setCoins(elsewhere.data, coins);
    await elsewhere.adapter.save(elsewhere.data);
  }
  await vi.advanceTimersByTimeAsync(4000);

  storage.setBacking(phone);
  const reply = backend.post;
  vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return reply(route, text);
  });
  vi.stubGlobal('window', { sessionStorage: new MemoryBacking() });
  onTestFinished(() => void vi.unstubAllGlobals());
  const goOn = async () => {
    const { adapter, manager } = start();
    const loading = adapter.load(true);
    await vi.advanceTimersByTimeAsync(60_000);
    const { data, backendAvail: hasWaited } = await loading;
    return { coins: data.resources![1], conflict: manager.saveConflict, hasWaited };
  };
  expect(await goOn()).toMatchObject({ conflict: true });
  expect(await goOn()).toEqual({ coins: 900, conflict: false, hasWaited: true });
  expect(await goOn()).toEqual({ coins: 900, conflict: false, hasWaited: false });
});

test('a game that began without the backend ends once that no longer has it', async () => {
  await play();
  backend.failure = 0;
  const { adapter, data, manager } = await play();
  backend.records.clear();
  backend.failure = null;
  setCoins(data, 7);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(manager.saveConflict).toBe(true);
});

test('changes reach the backend even when the device is full, and the game is told of it', async () => {
  const { adapter, data } = await play();
  const full = vi.fn();
  globalEvents.once('deviceIsFull', full);
  storage.setBacking(new MemoryBacking(10));
  setCoins(data, 5);
  await expect(adapter.save(data)).rejects.toThrow('no room');
  expect(backend.saved).toMatchObject([{ resources: { 1: 5 } }]);
  expect(full).toHaveBeenCalledOnce();
  backend.failure = 1;
  setCoins(data, 6);
  await expect(adapter.save(data)).rejects.toThrow('no room');
  await vi.advanceTimersByTimeAsync(2000);
  backend.failure = null;
  await vi.advanceTimersByTimeAsync(3000);
  expect(backend.saved.at(-1)).toMatchObject({ resources: { 1: 6 } });
});

test.each([
  ['the backend had refused', 1],
  ['it saved after a refusal', 2],
])('a tab that was left for another one no longer sends what %s', async (_, saves) => {
  const older = await play();
  backend.failure = 1;
  for (let coins = 1; coins <= saves; coins++) {
    setCoins(older.data, coins);
    await older.adapter.save(older.data);
  }
  const newer = start();
  const { data } = await newer.adapter.load(true);
  setCoins(data, 50);
  await newer.adapter.save(data);
  backend.failure = null;
  await vi.advanceTimersByTimeAsync(10_000);
  expect([older.manager.saveConflict, newer.manager.saveConflict]).toEqual([true, false]);
  expect(backend.saved).toMatchObject([{ resources: { 1: 50 } }]);
});

test('after an hour without a connection the changes are sent as soon as it is back', async () => {
  const { adapter, data } = await play();
  backend.failure = 0;
  setCoins(data, 5);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(3_600_000);
  backend.failure = null;
  system.events.emit(SystemEvent.ONLINE);
  await vi.advanceTimersByTimeAsync(100);
  expect(backend.saved).toMatchObject([{ resources: { 1: 5 } }]);
});

test('after another copy of the game has saved, this one never does again', async () => {
  const { adapter, data, manager } = await play();
  backend.failure = 2;
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(4000);
  backend.failure = null;
  setCoins(data, 9);
  expect(await adapter.save(data)).toMatchObject({ conflict: true });
  await vi.advanceTimersByTimeAsync(10_000);
  expect([backend.saved, manager.saveConflict]).toEqual([[], true]);
  expect((await onDevice())!.resources).toEqual({ 2: 50 });
});

test('a reset right after a save is stored, and so are later changes', async () => {
  const { adapter, data } = await play();
  setCoins(data, 3);
  await adapter.save(data);
  adapter.save(data);
  const reset = adapter.reset();
  await vi.advanceTimersByTimeAsync(3000);
  const fresh = (await reset).data;
  expect(await onDevice()).toMatchObject({ _id: 'new0', resources: { 2: 50 }, _resetedCount: 1 });
  Object.assign(data, fresh);
  await vi.advanceTimersByTimeAsync(4000);
  data.params!['level'] = 1;
  await adapter.save(data);
  expect(backend.saved.at(-1)).toMatchObject({ params: { level: 1 } });
});

test('a record leaves the device once the backend has deleted it, and does not come back', async () => {
  const { adapter, data } = await play();
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(4000);
  backend.saved = [];
  backend.failure = 5;
  await expect(adapter.delete()).rejects.toMatchObject({ code: 5, message: 'user not found' });
  setCoins(data, 7);
  await adapter.save(data);
  expect(await onDevice()).toMatchObject({ resources: { 1: 7 } });
  backend.failure = null;
  const deleted = vi.fn();
  globalEvents.once('playerDeleted', deleted);
  await adapter.delete();
  expect(deleted).toHaveBeenCalledOnce();
  await expect(adapter.save(data)).rejects.toThrow('deleted');
  await vi.advanceTimersByTimeAsync(4000);
  expect([storage.keys(), backend.saved]).toEqual([[], []]);
});

test('a tab with a deleted game does not write over the game that was begun since', async () => {
  const older = await play();
  for (const coins of [1, 2, 3]) {
    setCoins(older.data, coins);
    await older.adapter.save(older.data);
  }
  await vi.advanceTimersByTimeAsync(4000);
  await (await play()).adapter.delete();
  backend.records.clear();
  const newer = await play();
  expect(await older.adapter.save(older.data)).toMatchObject({ conflict: true });
  expect((await onDevice())!.createdAt).toBe(newer.data.createdAt);
});

test('a deletion that is answered late leaves the game that another tab has begun since', async () => {
  const { adapter } = await play();
  const deletion = adapter.delete();
  writeDeviceRecords({ 'user-google-play': { createdAt: 7, _updateCount: 1 } });
  await deletion;
  expect(await onDevice()).toMatchObject({ createdAt: 7 });
});

test('a start goes on with what another tab saves while it waits for the backend', async () => {
  const older = await play();
  const reply = backend.post;
  vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    await new Promise((resolve) => setTimeout(resolve, 2000));
    return reply(route, text);
  });
  const newer = start();
  const loading = newer.adapter.load(true);
  await vi.advanceTimersByTimeAsync(1000);
  setCoins(older.data, 7);
  await older.adapter.save(older.data);
  await vi.advanceTimersByTimeAsync(3000);
  const { data } = await loading;
  expect(data.resources).toEqual({ 1: 7 });
  expect(await newer.adapter.save(data)).toMatchObject({ conflict: false });
});

test('a game is also deleted on the backend if only the answer to its creation was lost', async () => {
  const reply = backend.post;
  const post = vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    const answer = await reply(route, text);
    return route.endsWith('create') ? backendFailure(0) : answer;
  });
  const { adapter } = start();
  await adapter.load(true);
  post.mockImplementation(reply);
  await adapter.delete();
  expect(backend.asked.at(-1)).toMatch(/delete$/);
});

test('the choice between two records also ends on a full device', async () => {
  backend.records.set('a', { _id: 'a', _updateCount: 3 });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const { manager } = start();
  await manager.load();
  storage.setBacking(new MemoryBacking(10));
  await manager.merge('a');
  expect(manager.getCurrentUser()!.id).toBe('a');
});

test('the choice between two records ends if the chosen one was deleted on another phone', async () => {
  backend.records.set('a', { _id: 'a', _updateCount: 3 });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const game = start();
  let isOver = false;
  vi.spyOn(game.manager['handler'], 'afterSync').mockImplementationOnce(async () => {
    backend.records.delete('b');
    backend.failure = 5;
    await game.manager.merge('b').finally(() => {
      backend.failure = null;
    });
    isOver = true;
  });
  expect((await game.adapter.load(true)).data.id).toBe('a');
  expect(isOver).toBe(true);
});

test('the chosen record takes in the others, and the game played before does not write over it', async () => {
  // So long that the progress made below hasn't been sent yet when the player chooses.
  savingDelay = 10_000;
  const game = await play();
  backend.records.set('old', { _id: 'old', _updateCount: 90, resources: { 1: 900 }, createdAt: 1 });
  vi.spyOn(game.manager['handler'], 'afterSync').mockImplementationOnce(() => game.manager.merge('old'));

  setCoins(game.data, 1);
  await game.adapter.save(game.data);
  const sync = game.manager.sync();
  expect(game.manager.sync()).toBe(sync);
  await vi.advanceTimersByTimeAsync(4000);
  expect((await sync).userData.id).toBe('old');
  expect(backend.asked.indexOf('users/new0/save')).toBeLessThan(backend.asked.indexOf('users/merge'));
  expect(backend.saved[0]).toMatchObject({ resources: { 1: 1 } });
  await expect(game.adapter.save(game.data)).rejects.toThrow('another record');
  await vi.advanceTimersByTimeAsync(4000);
  expect(await onDevice()).toMatchObject({ _id: 'old', resources: { 1: 900 }, mergedIds: ['new0'] });
  expect(backend.records.get('old')!.resources).toEqual({ 1: 900 });
});

test('what was paid for in a new game follows a player who goes back to his old one, but nothing comes twice', async () => {
  const copy = (createdAt: number, id: string, device: string) => ({
    _id: id,
    createdAt,
    _updateCount: 90,
    activity: { savedBy: { [device]: 90 } } as never,
    params: {
      grantedPurchases: [`store:gems:${id} on ${device}`],
      movedPurchases: id === 'older' ? ['store:gems:owed'] : [],
      movedTickets: id === 'older' ? { 'store:gems:with a waiting ticket': 'pass' } : {},
    },
  });
  for (const [createdAt, id] of ['older', 'kept', 'new', 'sister’s'].entries())
    backend.records.set(id, copy(createdAt, id, 'another phone'));
  writeDeviceRecords({ 'user-google-play': copy(1, 'kept', 'old phone') });
  const { manager } = start();
  await manager.load();
  const post = backend.post;
  vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    const reply = await post<StoredUserRecord>(route, text);
    if (reply.success) reply.payload.mergedIds = ['older', 'new'];
    return reply as never;
  });
  await manager.merge('kept');
  const names = ['kept on old phone', 'owed', 'with a waiting ticket', 'new on another phone'];
  const movedPurchases = names.map((name) => `store:gems:${name}`);
  expect(await onDevice()).toMatchObject({ params: { movedPurchases } });
});

test('it follows him even if the game is closed before the answer to his choice arrives', async () => {
  const { adapter, data } = await play();
  data.params = { grantedPurchases: ['store:gems:1'] };
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(4000);
  backend.records.set('old', { _id: 'old', _updateCount: 90, createdAt: 1 });
  await backend.post('users/merge', JSON.stringify({ mainUserId: 'old' }));
  const next = await start().adapter.load(true);
  expect(next.data).toMatchObject({ id: 'old', params: { movedPurchases: ['store:gems:1'] } });
});

test('what was paid for in a copy that the start gave up comes, though the player then chooses between games', async () => {
  backend.records.set('kept', {
    _id: 'kept',
    _updateCount: 90,
    activity: { savedBy: { tablet: 90 } } as never,
  });
  backend.records.set('other', { _id: 'other', _updateCount: 3 });
  const params = { grantedPurchases: ['store:gems:1'] };
  writeDeviceRecords({ 'user-google-play': { _id: 'kept', _updateCount: 5, params } });
  const { manager } = start();
  await manager.load();
  await manager.merge('kept');
  expect(await onDevice()).toMatchObject({ params: { movedPurchases: ['store:gems:1'] } });
});

test('a choice between two records that reaches the backend late does not undo what was played since', async () => {
  backend.records.set('a', { _id: 'a', _updateCount: 3 });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const game = start();
  vi.spyOn(game.manager['handler'], 'afterSync').mockImplementationOnce(() => game.manager.merge('b'));
  backend.slowness = 20_000;
  const loading = game.adapter.load(true);
  await vi.advanceTimersByTimeAsync(5000);
  const { data } = await loading;
  setCoins(data, 7);
  await game.adapter.save(data);
  backend.failure = 1;
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await onDevice()).toMatchObject({ resources: { 1: 7 } });
  backend.failure = null;
  await vi.advanceTimersByTimeAsync(60_000);
  expect(backend.records.get('b')).toMatchObject({ resources: { 1: 7 } });
});

test('an account that is bound long after the choice of a record does not undo what was played since', async () => {
  signedIn.push({ type: 'google', userId: 'anna' });
  backend.records.set('a', { _id: 'a', _updateCount: 3 });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const reply = backend.post;
  vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    if (route.endsWith('bind') && text.includes('anna'))
      await new Promise((resolve) => setTimeout(resolve, 10_000));
    return reply(route, text);
  });
  const accounts = ['device', 'google'].map(
    (type) => new AuthConfig({ type, canBind: true, canAutoBind: true }),
  );
  const { adapter, manager } = start(new BindUserManagerHandler(new UserAuthConfig(accounts)));
  vi.spyOn(manager['handler'], 'afterSync').mockImplementationOnce(() => manager.merge('b'));
  const { data } = await adapter.load(true);
  for (const coins of [1, 2, 3, 4, 5]) {
    setCoins(data, coins);
    await adapter.save(data);
  }
  await vi.advanceTimersByTimeAsync(60_000);
  expect(manager.saveConflict).toBe(false);
  for (const copy of [await onDevice(), backend.records.get('b')])
    expect(copy).toMatchObject({ _id: 'b', resources: { 1: 5 } });
});

test('goods that come after a choice between two records reach the backend on a slow line, too', async () => {
  backend.records.set('a', { _id: 'a', _updateCount: 3 });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const { adapter, manager } = start();
  const reply = backend.post;
  vi.spyOn(backend, 'put').mockResolvedValueOnce(backendFailure(0));
  vi.spyOn(manager['handler'], 'afterSync').mockImplementationOnce(async () => {
    await manager.merge('b');
    vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
      await new Promise((resolve) => setTimeout(resolve, 10_000));
      return reply(route, text);
    });
  });
  const loading = adapter.load(true);
  // The game begins without an answer, while the save of the choice still waits for its turn.
  await vi.advanceTimersByTimeAsync(5000);
  const { data } = await loading;
  setCoins(data, 7);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(backend.records.get('b')).toMatchObject({ resources: { 1: 7 } });
});

test('if the player chooses none of two records, the game starts with the one that was played most', async () => {
  backend.records.set('a', { _id: 'a', _updateCount: 3 });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const activityTracker = new ActivityTracker();
  const sdks = { analytics: { event: async () => {} } };
  const { data } = await play(new ActivityUserManagerHandler({ activityTracker, sdks }));
  expect(data.id).toBe('b');
  // The player could have chosen three times.
  expect(backend.asked.filter((route) => route === 'users/load')).toHaveLength(3);
  expect(activityTracker.getActivity()).toMatchObject({ sessionNumber: 1 });
});

test('the last of the choices offered counts like the others', async () => {
  backend.records.set('a', { _id: 'a', _updateCount: 3, resources: { 1: 3 } });
  backend.records.set('b', { _id: 'b', _updateCount: 8 });
  const game = start();
  let choices = 0;
  vi.spyOn(game.manager['handler'], 'afterSync').mockImplementation(async () => {
    if (++choices === 3) await game.manager.merge('a');
  });
  const { data } = await game.adapter.load(true);
  expect(data.id).toBe('a');
  setCoins(data, 7);
  await game.adapter.save(data);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(game.manager.saveConflict).toBe(false);
  expect(backend.records.get('a')).toMatchObject({ resources: { 1: 7 }, mergedIds: ['b'] });
  expect(await onDevice()).toMatchObject({ resources: { 1: 7 }, mergedIds: ['b'] });
});

test.each([
  ['is not brought back while backends of two versions run', {}, { kid: 'a' }, { 2: 50 }],
  ['is not brought back when an older backend runs again', { kid: 'a' }, {}, { 2: 50 }],
  ['is brought along when the database is another one', { kid: 'a' }, { kid: 'b' }, { 1: 7 }],
])('a game that the backend no longer has %s', async (_, before, after, resources) => {
  onTestFinished(playerToken.forget);
  const answerWith = (header: object) =>
    playerToken.takeFrom({ token: `${btoa(JSON.stringify(header))}.x.x` });
  const binding = new BindUserManagerHandler(
    new UserAuthConfig([new AuthConfig({ type: 'device', canBind: true, canAutoBind: true })]),
  );
  answerWith(before);
  const { adapter, data } = await play(binding);
  setCoins(data, 7);
  await adapter.save(data);
  await vi.advanceTimersByTimeAsync(4000);
  backend.records.clear();
  answerWith(after);
  expect((await play()).data.resources).toEqual(resources);
});

test('a game that a new database takes in slowly keeps what is played meanwhile', async () => {
  onTestFinished(playerToken.forget);
  const nameDatabase = (kid: string) =>
    playerToken.takeFrom({ token: `${btoa(JSON.stringify({ kid }))}.x.x` });
  const accounts = [new AuthConfig({ type: 'device', canBind: true, canAutoBind: true })];
  const binding = () => new BindUserManagerHandler(new UserAuthConfig(accounts));
  nameDatabase('a');
  await play(binding());
  nameDatabase('b');
  // The player's other phone has begun a new game there.
  backend.records.clear();
  backend.records.set('other', { _id: 'other', createdAt: 1, _updateCount: 1 });
  backend.slowness = 60_000;
  const reply = backend.post;
  const post = vi.spyOn(backend, 'post').mockImplementation(async (route, text) => {
    const answer = await reply(route, text);
    if (route === 'users/create') await new Promise((resolve) => setTimeout(resolve, 9000));
    return answer;
  });
  const { adapter } = start(binding());
  const loading = adapter.load(true);
  await vi.advanceTimersByTimeAsync(10_000);
  const { data } = await loading;
  setCoins(data, 7);
  await adapter.save(data);
  post.mockImplementation(reply);
  expect((await play(binding())).data.resources).toEqual({ 1: 7 });
});

test('a start without any sign-in leaves the record of the device alone', async () => {
  const auth = [{ type: 'device', status: 1, id: 'phone' }];
  writeDeviceRecords({ 'user-google-play': { _id: 'a', _updateCount: 5, auth, resources: { 1: 5 } } });
  signedIn = [];
  expect((await play()).data).toMatchObject({ id: 'a', resources: { 1: 5 } });
  expect(await onDevice()).toMatchObject({ _id: 'a', resources: { 1: 5 } });
});

test('a failed load fails for every caller that waits, and the next one starts afresh', async () => {
  const broken = { beforeLoad: vi.fn().mockRejectedValueOnce(new Error('broken')) };
  const { manager } = start();
  Object.assign(manager['handler'], broken);
  const both = await Promise.allSettled([manager.sync(), manager.sync()]);
  expect(both.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect((await manager.sync()).userData).toMatchObject({ id: 'new0' });
});
