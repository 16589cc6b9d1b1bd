import { Random } from '@quorvane/corebits';
import { record, type SpriteFrame } from '@quorvane/stage';
import { config } from '#scripts/configs/config';

/** One picture of a customer. A customer can have several, for different looks. */
@record
export class KeyCharacterIcon {
  character = 'Doravi';
  /** Id of the first room in which this look is used. */
  availableStartingFrom: number = config.meta.rooms.officeFrontYard;
  spriteFrame: SpriteFrame | null = null;
  /** Shown while the ordered items arrive. */
  happyFrame: SpriteFrame | null = null;

  constructor(fields: Partial<KeyCharacterIcon> = {}) {
    Object.assign(this, fields);
  }
}

/** The customers of an event. */
@record
export class EventInfo {
  event = '';
  icons: SpriteFrame[] = [];

  constructor(fields: Partial<EventInfo> = {}) {
    Object.assign(this, fields);
  }
}

/** An order's group. The customers are chosen in advance for the whole group. */
export interface TaskGroupInfo {
  groupIdx: number;
  groupSize: number;
}

/** What `portraitSequence` has returned for the groups of `sequencesRoom`. */
const sequences = new Map<number, readonly number[]>();
let sequencesRoom = -1;

/**
 * Returns the pictures for the orders of a group, as indexes into `portraits`. The same group in the same
 * room always has the same customers; they take turns, and come back with another look.
 */
export function portraitSequence(
  portraits: readonly KeyCharacterIcon[],
  { groupIdx, groupSize }: TaskGroupInfo,
  room: number,
): readonly number[] {
  if (room !== sequencesRoom) sequences.clear();
  sequencesRoom = room;
  const length = Math.max(1, groupSize);
  const drawn = sequences.get(groupIdx);
  if (drawn && drawn.length >= length) return drawn.slice(0, length);
  const sequence = drawSequence(portraits, groupIdx, length, room);
  sequences.set(groupIdx, sequence);
  return sequence;
}

function drawSequence(
  portraits: readonly KeyCharacterIcon[],
  group: number,
  length: number,
  room: number,
): number[] {
  const isAvailable = ({ availableStartingFrom }: KeyCharacterIcon): boolean => room >= availableStartingFrom;
  if (!portraits.some(isAvailable)) return [];
  const looks = new Map<string, number[]>();
  portraits.forEach(({ character }, index) => {
    looks.set(character, [...(looks.get(character) ?? []), index]);
  });
  const customers = [...looks.values()];
  const sequence: number[] = [];
  // Groups start with different customers, but each group always with the same one. "bca" has no meaning.
  let turn = group === 0 ? 0 : new Random(`bca${group}`).getInteger(0, 100);
  for (; sequence.length < length; turn++) {
    const customer = customers[turn % customers.length];
    const index = customer[Math.floor(turn / customers.length) % customer.length];
    if (isAvailable(portraits[index])) sequence.push(index);
  }
  return sequence;
}
