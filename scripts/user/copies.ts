// Two copies of one record, the device's and the backend's, and which of them goes on.

import { unique } from '../utils/values';
import { LAST_PAYMENT } from './paidParams';
import { UserData } from './UserData';
import type { DeviceSaves, StoredUserRecord } from './UserRecord';

/** So many saves are given up without a question: a start alone makes some, and the last ones often stay unsent. */
const FEW = 20;
/** Stands for all devices that saved before they were told apart. */
const EARLIER = 'earlier';
/** With its beginning: a session of a version that counts its saves and doesn't note whose they are. */
const SESSION = 'session ';

const countOf = ({ _updateCount }: StoredUserRecord): number => _updateCount ?? 0;

function savesOf(record: StoredUserRecord): DeviceSaves {
  const count = countOf(record);
  const { savedBy, sessionStartedAt } = record.activity ?? {};
  if (!savedBy) return count > 0 ? { [EARLIER]: count } : {};
  const isNoted = Math.max(0, ...Object.values(savedBy)) >= count;
  return isNoted ? savedBy : { ...savedBy, [`${SESSION}${sessionStartedAt}`]: count };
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
  // The store has let go of what the backend knows of, and brings it back no more.
  const otherPayment = backend.params?.[LAST_PAYMENT];
  const hasOtherPaid = Boolean(otherPayment) && otherPayment !== device.params?.[LAST_PAYMENT];
  const [own, others] = [savesOf(device), savesOf(backend)];
  const commonSaves = Object.keys(own).map((name) => {
    const [ownLast, otherLast] = [own[name]!, others[name] ?? 0];
    // Where the activity is damaged, all devices name the same old session.
    const isPaymentInIt = hasOtherPaid && otherLast === countOf(backend);
    const isDoubtful = name.startsWith(SESSION) && (isPaymentInIt || Math.abs(ownLast - otherLast) >= FEW);
    return isDoubtful ? 0 : Math.min(ownLast, otherLast);
  });
  const common = Math.max(0, ...commonSaves);
  const ownSaves = countOf(device) - common;
  const otherSaves = countOf(backend) - common;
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
