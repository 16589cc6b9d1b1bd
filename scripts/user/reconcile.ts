import { boundAccounts } from './AuthConfig';
import { continueFrom, findNewer, takeOverCount } from './copies';
import { UserData } from './UserData';
import { NEW_RECORD, type StoredUserRecord, type StoredUserRecords } from './UserRecord';

/**
 * Combines the device's and the backend's copies into one list of records. `backend` is null if it isn't
 * known what it holds. `isAnotherDatabase` tells that the device's record was stored in another database.
 */
export function reconcile(
  device: StoredUserRecords,
  backend: StoredUserRecords | null,
  isAnotherDatabase = false,
): UserData[] {
  const mergedAway = [...(backend?.values() ?? [])].flatMap(({ mergedIds }) => mergedIds ?? []);
  const own = backend && isAnotherDatabase ? broughtAlong(device, backend, mergedAway) : device;
  const onDevice = withKnownIds(own, backend);
  const records: UserData[] = [];
  for (const [id, record] of onDevice) {
    const [isNew, isBound] = [id === NEW_RECORD, boundAccounts(record).length > 0];
    const isMergedAway = mergedAway.includes(id);
    console.debug('UserManager', { isMergedAway, isBackendAvailable: backend !== null, isNew, isBound });
    if (isMergedAway || backend?.has(id)) continue;
    // A bound record that the backend doesn't return was deleted, or belongs to somebody who isn't signed in.
    if (backend && !isNew && isBound) continue;
    // Accounts that wait to be bound are added again, from the current sign-ins.
    const data = isBound ? record : { ...record, auth: [] };
    // Without an id, the record is created on the backend: that has never had it, or has lost it.
    records.push(onlyCopy(backend || isNew ? '' : id, data));
  }
  for (const [id, record] of backend ?? []) records.push(...copiesOf(id, record, onDevice.get(id)));
  return records;
}

/**
 * Returns the device's record as it enters another database: new if its id isn't known there, and only with the accounts
 * that are bound there.
 */
function broughtAlong(
  device: StoredUserRecords,
  backend: StoredUserRecords,
  mergedAway: readonly string[],
): StoredUserRecords {
  return new Map(
    [...device].map(([id, record]) => {
      const isKnown = backend.has(id) || mergedAway.includes(id);
      return [isKnown ? id : NEW_RECORD, { ...record, auth: backend.get(id)?.auth ?? [] }];
    }),
  );
}

/**
 * If the answer to a record's creation was lost, or another device has created it, the device doesn't know the record's
 * id. This finds it by the time of creation. Otherwise, the player would be asked to choose between two copies of one game.
 */
function withKnownIds(device: StoredUserRecords, backend: StoredUserRecords | null): StoredUserRecords {
  const { createdAt } = device.get(NEW_RECORD) ?? {};
  const known = createdAt && [...(backend ?? [])].find(([, record]) => record.createdAt === createdAt);
  return known ? new Map([[known[0], device.get(NEW_RECORD)!]]) : device;
}

/**
 * Returns a record of which there is only one copy. Older versions don't note which device saves: their saves
 * are noted here under the start time of their session, before the next session replaces it.
 */
function onlyCopy(id: string, stored: StoredUserRecord): UserData {
  const record = new UserData(id, stored);
  takeOverCount(record, stored);
  return record;
}

/** Returns the copy to continue, or both if each has progress of its own that is worth keeping. */
function copiesOf(id: string, stored: StoredUserRecord, device?: StoredUserRecord): UserData[] {
  if (!device) return [onlyCopy(id, stored)];
  const newer = findNewer(device, stored);
  if (newer === 'device') console.debug('UserManager backendUserData updated by local');
  const copy = (from: 'device' | 'backend') => continueFrom(from, device, { ...stored, _id: id });
  if (newer === 'backend') return [copy('backend')];
  const own = copy('device');
  own.deviceCopy = newer === 'both' ? 'apart' : 'newer';
  return newer === 'both' ? [own, copy('backend')] : [own];
}
