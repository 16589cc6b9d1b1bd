import { unique } from '../utils/values';
import { AuthConfig } from './AuthConfig';
import { UserData } from './UserData';
import { NEW_RECORD, type StoredUserRecord, type StoredUserRecords } from './UserRecord';

/**
 * Brings the device's and the backend's copies together into one list of records. `backend` is null when
 * nobody could tell what it holds.
 */
export function reconcile(device: StoredUserRecords, backend: StoredUserRecords | null): UserData[] {
  const onDevice = withKnownIds(device, backend);
  const mergedAway = [...(backend?.values() ?? [])].flatMap(({ mergedIds }) => mergedIds ?? []);
  const records: UserData[] = [];
  for (const [id, record] of onDevice) {
    const [isNew, isBound] = [id === NEW_RECORD, hasBoundAccount(record)];
    const isMergedAway = mergedAway.includes(id);
    console.debug('UserManager', { isMergedAway, isBackendAvailable: backend !== null, isNew, isBound });
    if (isMergedAway || backend?.has(id)) continue;
    // A bound record that the backend doesn't return belongs to somebody who isn't signed in.
    if (backend && !isNew && isBound) continue;
    const data = isBound ? record : { ...record, auth: [] };
    records.push(new UserData(backend || isNew ? '' : id, data));
  }
  for (const [id, record] of backend ?? []) records.push(newerCopy(id, record, onDevice.get(id)));
  return records;
}

/**
 * When the answer to its creation was lost, the device doesn't know that its record is on the backend. The
 * moment of creation tells: without it the player would be asked to choose between two copies of one game.
 */
function withKnownIds(device: StoredUserRecords, backend: StoredUserRecords | null): StoredUserRecords {
  const { createdAt } = device.get(NEW_RECORD) ?? {};
  const known = createdAt && [...(backend ?? [])].find(([, record]) => record.createdAt === createdAt);
  return known ? new Map([[known[0], device.get(NEW_RECORD)!]]) : device;
}

function hasBoundAccount({ auth }: StoredUserRecord): boolean {
  return Array.isArray(auth) && auth.some(({ status }) => Number(status) === AuthConfig.BINDED_STATUS);
}

/** The copy that was saved more often, the device's if both were. What only the backend's holds stays. */
function newerCopy(id: string, stored: StoredUserRecord, device?: StoredUserRecord): UserData {
  const record = new UserData(id, stored);
  // A counter of 0 is never sent, so the backend's may be missing.
  if (!device?._updateCount || device._updateCount < (stored._updateCount ?? 0)) return record;
  console.debug('UserManager backendUserData updated by local');
  // The device may not have heard of a merge; forgetting it would bring the other record back.
  record.setData({ ...device, mergedIds: unique(stored.mergedIds ?? [], device.mergedIds ?? []) });
  return record;
}
