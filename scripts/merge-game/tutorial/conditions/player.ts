// Tutorial conditions about the player's record: resources, offers, events and rooms.

import { type ConditionRecord, TutorialStepCondition, type UnlockResource } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { appTime } from '#scripts/legacy/components/services/appTime';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { BattlePassEventGame } from '#scripts/meta/modules/events/event-games/BattlePassEventGame';
import type { StoredTasks } from '#scripts/meta/modules/tasks/taskGameStorage';

export interface ResourceRecord extends ConditionRecord {
  resource: UnlockResource;
}

/** True when the player has at least this much. */
export class HasResourceCondition extends TutorialStepCondition {
  override check({ resource }: ResourceRecord): boolean {
    return service('userStorage').getResource(resource.type) >= resource.amount;
  }
}

/** True when the player has exactly this much. */
export class ResourceAmountCondition extends TutorialStepCondition {
  override check({ resource }: ResourceRecord): boolean {
    return service('userStorage').getResource(resource.type) === resource.amount;
  }
}

/** True when no new energy comes within so many seconds. */
export class EnergyPauseCondition extends TutorialStepCondition {
  override check({ seconds }: ConditionRecord & { seconds: number }): boolean {
    const recovery = service('userStorage').getParam<{ startTime: number }>('energyRecoveryData');
    const wait = 1000 * (config.general.energyRecoveryTimeout - seconds);
    return !recovery || recovery.startTime + wait > appTime.now;
  }
}

/** True when this is the next item in the storage. */
export class FirstItemStorageCondition extends TutorialStepCondition {
  override check({ item }: ConditionRecord & { item: string }): boolean {
    const first = service('userStorage').getFirstItemFromStorage();
    return first !== undefined && first.id === config.merge.items[item];
  }
}

/** True when the player has taken the reward for reaching the level. */
export class LevelUpRewardReceivedCondition extends TutorialStepCondition {
  override check({ level }: ConditionRecord & { level: number }): boolean {
    const received = service('userStorage').getParam<Record<number, unknown>>('levelUpRewardReceived');
    return Boolean(received?.[level]);
  }
}

interface StoredOffer {
  data?: { totalPurchasedCount?: number };
}

type ShopState = Record<string, { offers?: Record<string, StoredOffer | undefined> } | undefined>;

/** Returns what the player's record holds about a shop offer. */
const findOffer = (categoryId: string, offerId: string): StoredOffer | undefined =>
  service('userStorage').getParam<ShopState>('shopState')?.[categoryId]?.offers?.[offerId];

export interface OfferRecord extends ConditionRecord {
  offerCategoryId: string;
  offerId: string;
}

/** True while the shop has the offer. */
export class HasOfferCondition extends TutorialStepCondition {
  override check({ offerCategoryId, offerId }: OfferRecord): boolean {
    return Boolean(findOffer(offerCategoryId, offerId));
  }
}

/** Checks whether the offer has been bought, or hasn't. One that the shop doesn't have is neither. */
export class OfferPurchasedCondition extends TutorialStepCondition {
  override check({ offerCategoryId, offerId, purchased }: OfferRecord & { purchased: boolean }): boolean {
    const data = findOffer(offerCategoryId, offerId)?.data;
    return data !== undefined && (data.totalPurchasedCount ?? 0) > 0 === purchased;
  }
}

export interface EventRecord extends ConditionRecord {
  event: string;
}

/** True when the event is running. */
export class ActiveEventTutorialStepCondition extends TutorialStepCondition {
  private readonly _eventGameManager: Pick<EventGameManager, 'getEventByName'>;

  constructor({ eventGameManager }: { eventGameManager: Pick<EventGameManager, 'getEventByName'> }) {
    super();
    this._eventGameManager = eventGameManager;
  }

  override check({ event: name }: EventRecord): boolean {
    const event = this._eventGameManager.getEventByName(name);
    return Boolean(event?.enabled && event.isActive);
  }
}

/** True when the event is running, or when its `availableCondition` holds or is missing. */
export class AvailableEventTutorialStepCondition extends TutorialStepCondition {
  private readonly _eventGameManager: Pick<EventGameManager, 'getEventByName'>;

  constructor({ eventGameManager }: { eventGameManager: Pick<EventGameManager, 'getEventByName'> }) {
    super();
    this._eventGameManager = eventGameManager;
  }

  override check({ event: name }: EventRecord): boolean {
    const event = this._eventGameManager.getEventByName(name);
    return Boolean(event?.enabled && event.isAvailable);
  }
}

interface PassRewardRecord extends ConditionRecord {
  battlePassEventGameName: string;
  /** The reward's level, which is also its index in the pass's list. */
  rewardNumber?: number;
}

/** Checks whether a free reward of the pass can be taken. */
export class BattlePassRewardCheckStepCondition extends TutorialStepCondition {
  constructor(private readonly _eventGameManager: Pick<EventGameManager, 'getEventByName'>) {
    super();
  }

  override check({ battlePassEventGameName, rewardNumber = 0 }: PassRewardRecord): boolean {
    const pass = this._eventGameManager.getEventByName<BattlePassEventGame>(battlePassEventGameName);
    if (!pass?.getConfig().rewards?.[rewardNumber]?.default) return false;
    return !pass.getRewardsState()[rewardNumber].default && pass.getLevel() >= rewardNumber;
  }
}

/** True when the player has unlocked the room. Never true for the first one, which is open from the start. */
export class RoomOpenedTutorialStepCondition extends TutorialStepCondition {
  override check({ roomId }: ConditionRecord & { roomId: number }): boolean {
    const room = service('userStorage').getRoomByConfigId(roomId);
    return room !== false && Boolean(room['lockRemoved']);
  }
}

interface RoomTaskRecord extends ConditionRecord {
  roomConfigId: number;
  taskId: number;
}

export class RoomTaskCompletedTutorialStepCondition extends TutorialStepCondition {
  override check({ roomConfigId, taskId }: RoomTaskRecord): boolean {
    const room = service('userStorage').getRoomByConfigId(roomConfigId);
    return room !== false && Boolean(room.tasks?.[taskId]?.completed);
  }
}

/** True when the scripted scene (`TaskGame`) has been played. */
export class ExecutedGameTaskCondition extends TutorialStepCondition {
  constructor(private readonly _taskGameStorageAdapter: StoredTasks) {
    super();
  }

  override check({ taskId }: ConditionRecord & { taskId: string }): boolean {
    return Boolean(this._taskGameStorageAdapter.load(taskId).executed);
  }
}

interface TutorialStateRecord extends ConditionRecord {
  /** The tutorial's key. */
  tutorial: string;
  isCompleted: boolean;
}

/** Checks whether another tutorial of this board has been played, or hasn't. */
export class TutorialStateTutorialStepCondition extends TutorialStepCondition {
  override check({ tutorial, isCompleted }: TutorialStateRecord): boolean {
    return service('userStorage').getMergeCompletedTutorials().includes(tutorial) === isCompleted;
  }
}
