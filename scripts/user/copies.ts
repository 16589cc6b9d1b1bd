// Decides which copy of a record to continue, the device's or the backend's, and saves what was paid for in others.

import { unique } from '#scripts/utils/values';
import {
  GRANTED_PURCHASES,
  LAST_GIFT,
  LAST_PAYMENT,
  MAX_GRANTED,
  MOVED_PURCHASES,
  MOVED_TICKETS,
} from './paidParams';
import { UserData } from './UserData';
import type { DeviceSaves, StoredUserRecord } from './UserRecord';

/**
 * Fewer saves than this are given up without asking: a start alone makes some, and the last ones often stay
 * unsent.
 */
const NEGLIGIBLE_SAVES = 20;
/** Stands for all devices that saved before devices were told apart. */
const UNKNOWN_DEVICES = 'earlier';
/** With its start time, stands for a session of an older version, which leaves `savedBy` as it was. */
const SESSION_PREFIX = 'session ';

const countOf = ({ _updateCount }: StoredUserRecord): number => _updateCount ?? 0;

/**
 * Returns the save count at each device's last save. Saves by versions that don't note the device are listed
 * under one of the names above.
 */
function savesOf(record: StoredUserRecord): DeviceSaves {
  const count = countOf(record);
  const { savedBy, sessionStartedAt } = record.activity ?? {};
  if (!savedBy) return count > 0 ? { [UNKNOWN_DEVICES]: count } : {};
  const isLastSaveNoted = Math.max(0, ...Object.values(savedBy)) >= count;
  return isLastSaveNoted ? savedBy : { ...savedBy, [`${SESSION_PREFIX}${sessionStartedAt}`]: count };
}

/** Counts a save, and notes which device made it. */
export function countSave(record: UserData, device: string): void {
  const count = countOf(record.data) + 1;
  record.setActivity({
    ...record.getActivity(),
    savedBy: { ...savesOf(record.data), [device]: count },
  });
  record.set('_updateCount', count);
}

/**
 * Returns the copy that holds all that is worth keeping, or `both` if each has progress of its own. If both
 * have the same saves, it is the device's; if neither has any, the backend's.
 */
export function findNewer(
  device: StoredUserRecord,
  backend: StoredUserRecord,
): 'device' | 'backend' | 'both' {
  // Whether the backend's copy may have a purchase, gift or prize that the device's lacks. It won't come again.
  const hasOtherPaid = [LAST_PAYMENT, LAST_GIFT].some((name) => {
    const time = backend.params?.[name];
    return Boolean(time) && time !== device.params?.[name];
  });
  const [own, others] = [savesOf(device), savesOf(backend)];
  // What a device had saved up to the lower of its two counts is in both copies.
  const commonSaves = Object.keys(own).map((name) => {
    const [ownLast, otherLast] = [own[name]!, others[name] ?? 0];
    // If the activity is damaged, its start time no longer changes, and sessions of all devices share a name.
    // Such a name is only trusted if little would be lost by mistake.
    const isPaymentInIt = hasOtherPaid && otherLast === countOf(backend);
    const isDoubtful =
      name.startsWith(SESSION_PREFIX) && (isPaymentInIt || Math.abs(ownLast - otherLast) >= NEGLIGIBLE_SAVES);
    return isDoubtful ? 0 : Math.min(ownLast, otherLast);
  });
  const common = Math.max(0, ...commonSaves);
  const ownSaves = countOf(device) - common;
  const otherSaves = countOf(backend) - common;
  const isOtherSmall = otherSaves === 0 || (otherSaves < NEGLIGIBLE_SAVES && !hasOtherPaid);
  if (isOtherSmall && ownSaves >= otherSaves && countOf(device) > 0) return 'device';
  return ownSaves < NEGLIGIBLE_SAVES ? 'backend' : 'both';
}

/** Returns a record that continues one of the copies. Fields that only the backend's copy has are kept. */
export function continueFrom(
  chosen: 'device' | 'backend',
  device: StoredUserRecord,
  backend: StoredUserRecord,
): UserData {
  const record = new UserData(backend._id, backend);
  // The device may not have heard of a merge; forgetting it would bring the other record back.
  const mergedIds = unique(backend.mergedIds ?? [], device.mergedIds ?? []);
  if (chosen === 'device') record.setData({ ...device, mergedIds });
  const other = chosen === 'device' ? backend : device;
  takeOverCount(record, other, chosen === 'device');
  takeOverPurchases(record, other);
  return record;
}

/**
 * Adds the other copy's saves to the record's list of saves, so that no device takes that copy for newer. If the record
 * continues the device's copy, its own saves count as later than the other's from then on, because another device may go
 * on from the other copy.
 */
export function takeOverCount(record: UserData, other: StoredUserRecord, isDeviceCopy = true): void {
  const [own, savedBy] = [savesOf(record.data), { ...savesOf(other) }];
  const common = Math.max(0, ...Object.keys(own).map((name) => Math.min(own[name]!, savedBy[name] ?? 0)));
  const added = isDeviceCopy ? countOf(other) - common : 0;
  for (const [name, count] of Object.entries(own))
    savedBy[name] = Math.max(count > common ? count + added : count, savedBy[name] ?? 0);
  record.setActivity({ ...record.getActivity(), savedBy });
  record.set('_updateCount', Math.max(countOf(record.data) + added, countOf(other)));
}

/**
 * Notes the purchases of games that were merged into the record, so that their goods come. Of an older game, only
 * those that it was still owed: the others were used there, as before a reset. `isFirstTime` tells that the record
 * can't have got any of them yet.
 */
export function inheritPurchases(record: UserData, games: readonly UserData[], isFirstTime = false): void {
  const { mergedIds = [], createdAt = 0 } = record.data;
  for (const { id, data } of games) {
    if (!mergedIds.includes(id)) continue;
    const isNewer = (data.createdAt ?? 0) > createdAt;
    // A pass whose ticket still waits comes as a whole.
    const owed = [...listIn(data, MOVED_PURCHASES), ...Object.keys(data.params?.[MOVED_TICKETS] ?? {})];
    const params = isNewer ? data.params : { [MOVED_PURCHASES]: owed };
    takeOverPurchases(record, { params }, isFirstTime);
  }
}

/** Notes the other record's purchases that this one lacks, so that their goods come. */
export function takeOverPurchases(record: UserData, other: StoredUserRecord, isFirstTime = false): void {
  const missing = missingPurchases(record.data, other, isFirstTime);
  if (missing.length === 0) return;
  const moved = [...listIn(record.data, MOVED_PURCHASES), ...missing];
  record.setParams({ ...record.getParams(), [MOVED_PURCHASES]: moved });
}

/**
 * Returns the other record's purchases that this one lacks. The store may not bring them again. If this one's list
 * is full, it may have dropped some: then only those after the first one that both have are known to be missing.
 * With `isFirstTime`, it has dropped none.
 */
export function missingPurchases(
  record: StoredUserRecord,
  other: StoredUserRecord,
  isFirstTime = false,
): string[] {
  const [own, others] = [purchasesIn(record), purchasesIn(other)];
  const isDoubtful = !isFirstTime && listIn(record, GRANTED_PURCHASES).length >= MAX_GRANTED;
  const firstCommon = others.findIndex((key) => own.includes(key));
  const start = isDoubtful ? firstCommon : 0;
  return start < 0 ? [] : others.slice(start).filter((key) => !own.includes(key));
}

const purchasesIn = (record: StoredUserRecord): string[] => [
  ...listIn(record, GRANTED_PURCHASES),
  ...listIn(record, MOVED_PURCHASES),
];

const listIn = ({ params }: StoredUserRecord, name: string): string[] => (params?.[name] ?? []) as string[];
