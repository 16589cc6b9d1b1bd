// Two copies of one record, the device's and the backend's, and which of them goes on.

import { unique } from '../utils/values';
import { LAST_PAYMENT } from './paidParams';
import { UserData } from './UserData';
import type { DeviceSaves, StoredUserRecord } from './UserRecord';

/** So many saves are given up without a question: a start alone makes some, and the last ones often stay unsent. */
const FEW = 20;
/** Stands for all devices that saved before they were told apart. */
const EARLIER = 'earlier';

const countOf = ({ _updateCount }: StoredUserRecord): number => _updateCount ?? 0;

function savesOf(record: StoredUserRecord): DeviceSaves {
  const count = countOf(record);
  return record.activity?.savedBy ?? (count > 0 ? { [EARLIER]: count } : {});
}

/** Counts a save, and notes whose it is. */
export function countSave(record: UserData, device: string): void {
  const count = countOf(record.data) + 1;
  record.setActivity({
    ...record.getActivity(),
    savedBy: { ...savesOf(record.data), [device]: count },
  });
  record.set('_updateCount', count);
}

/**
 * Which copy holds all that is worth keeping, or `both` when they were played apart. The device's it is when both are
 * the same.
 */
export function findNewer(
  device: StoredUserRecord,
  backend: StoredUserRecord,
): 'device' | 'backend' | 'both' {
  const [own, others] = [savesOf(device), savesOf(backend)];
  const common = Math.max(0, ...Object.keys(own).map((name) => Math.min(own[name]!, others[name] ?? 0)));
  const ownSaves = countOf(device) - common;
  const otherSaves = countOf(backend) - common;
  // The store has let go of what the backend knows of, and brings it back no more.
  const otherPayment = backend.params?.[LAST_PAYMENT];
  const hasOtherPaid = Boolean(otherPayment) && otherPayment !== device.params?.[LAST_PAYMENT];
  const isOtherSmall = otherSaves === 0 || (otherSaves < FEW && !hasOtherPaid);
  if (isOtherSmall && ownSaves >= otherSaves && countOf(device) > 0) return 'device';
  return ownSaves < FEW ? 'backend' : 'both';
}

/** Goes on from one of the copies. What only the backend's holds stays. */
export function continueFrom(
  chosen: 'device' | 'backend',
  device: StoredUserRecord,
  backend: StoredUserRecord,
): UserData {
  const record = new UserData(backend._id, backend);
  if (chosen === 'backend') {
    takeOverCount(record, device);
    return record;
  }
  // The device may not have heard of a merge; forgetting it would bring the other record back.
  record.setData({ ...device, mergedIds: unique(backend.mergedIds ?? [], device.mergedIds ?? []) });
  takeOverCount(record, backend);
  return record;
}

/** What the other copy holds counts as known, so that no device takes it for newer. */
export function takeOverCount(record: UserData, other: StoredUserRecord): void {
  const savedBy = { ...savesOf(other) };
  for (const [name, count] of Object.entries(savesOf(record.data)))
    savedBy[name] = Math.max(count, savedBy[name] ?? 0);
  record.setActivity({ ...record.getActivity(), savedBy });
  record.set('_updateCount', Math.max(countOf(record.data), countOf(other)));
}
