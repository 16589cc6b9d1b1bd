/*
 * Holds what stays the same for a championship: its resources, its room, the interval of the
 * finish check and the prizes by final place. It sets no dates; ChampionshipConfig is the type
 * that joins these fields with a full event config.
 */
import { eventFollowUps } from '../../constants/eventFollowUps';
import { resourcesEnum } from '../../general/resourcesEnum';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import type { MergeItemName } from '../../merge/mergeItemsEnum';
import { rooms } from '../../meta/rooms';
import type { BaseEventGameConfig } from '../BaseEventGameConfig';
import { crystals, type EventGameRecord, energy, gifts } from './entry';

export interface PlaceReward {
  /** One place, or the first and the last that get it. */
  place: number | readonly [first: number, last: number];
  reward: readonly RewardRecord[];
}

interface ChampionshipFields {
  /** What the player competes with. */
  scoreResourceType: number;
  /** What he keeps of it afterwards. */
  trophyResourceType: number;
  /**
   * Both ends of a range belong to it, so [4, 10] covers seven places. The ranges below join
   * without gap or overlap up to 50; place 51 has no entry.
   */
  rewards: readonly PlaceReward[];
  /** Milliseconds. */
  finishCheckUpdateInterval: number;
  /** What a bubble leaves when it bursts. */
  entityOnExpiredBubble: MergeItemName;
}

export type ChampionshipConfig = BaseEventGameConfig & ChampionshipFields;

/**
 * Makes a single record, which goes into a reward list as it is, like energy; gifts makes a list
 * and has to be spread.
 */
const trophies = (amount: number): RewardRecord => pay('trophy', amount);

export const championship: EventGameRecord & ChampionshipFields = {
  scoreResourceType: resourcesEnum.cup,
  trophyResourceType: resourcesEnum.trophy,
  relatedRoomConfigId: rooms.officeTrophy,
  openEventRoomAction: eventFollowUps.ENTER_CHAMPIONSHIP,
  finishCheckUpdateInterval: 10_000,
  entityOnExpiredBubble: 'cup-1',
  rewards: [
    { place: 1, reward: [trophies(3), ...gifts(crystals(150), 'magic-chest-2')] },
    { place: 2, reward: [trophies(2), ...gifts(crystals(100), 'chest-2')] },
    { place: 3, reward: [trophies(1), ...gifts(crystals(70), 'chest-1')] },
    { place: [4, 10], reward: [...gifts(crystals(30), 'choice-chest-1')] },
    { place: [11, 25], reward: [...gifts(crystals(10), 'energy-bar-2')] },
    { place: [26, 50], reward: [energy(100)] },
  ],
};
