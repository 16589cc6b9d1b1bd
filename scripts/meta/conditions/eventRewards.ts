// What an event has given, and still has to give or to show.

import type { DI } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { DailyTask } from '../actions/tasks/DailyTask';
import type { EventGameManager } from '../modules/events/EventGameManager';
import { type EventLevelTable, getDueLevels, isLevelDue } from '../modules/events/EventLevel';
import type { EventRecord } from '../modules/events/EventState';
import type { ArtGalleryEventGame } from '../modules/events/event-games/ArtGalleryEventGame';
import type { BattlePassEventGame } from '../modules/events/event-games/BattlePassEventGame';
import type { BoardEventGame } from '../modules/events/event-games/miniGames';
import type { StoredTasks } from '../modules/tasks/taskGameStorage';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

interface NamedEventOptions {
  di: Pick<DI, 'create'>;
  eventName: string;
}

/** The event has paid its one-time reward. */
export class IsRewardReceivedCondition extends ConditionWithOptions<NamedEventOptions> {
  override check(): boolean {
    const event = this.options.di
      .create<EventGameManager>('EventGameManager')
      .getEventByName(this.options.eventName);
    return event?.getParam('isRewardsReceived') === true;
  }
}

interface AreLevelsPaidOptions {
  di: Pick<DI, 'create'>;
  eventName: string;
  levelsConfig: EventLevelTable;
  userStorage: Pick<UserStorage, 'getResource'>;
}

/** The player has taken all prizes that his points are worth. Until then the event mustn't end. */
export class AreLevelsPaidCondition extends ConditionWithOptions<AreLevelsPaidOptions> {
  override check(): boolean {
    const { di, eventName, levelsConfig, userStorage } = this.options;
    const event = di.create<EventGameManager>('EventGameManager').getEventByName(eventName);
    if (!event) return true;
    const { levelResourceType, pointsResourceType } = event.config;
    const reached = userStorage.getResource(levelResourceType!);
    const canClimb = Boolean(levelsConfig[reached]?.pointsNeededForNextLevel);
    if (canClimb && isLevelDue(event, userStorage.getResource(pointsResourceType!))) return false;
    return getDueLevels(event, levelsConfig, reached).length === 0;
  }
}

/** A reward of the battle pass is waiting to be taken. Not used yet. */
export class BattlePassHasRewardCondition extends MetaCondition {
  private readonly eventGame: BattlePassEventGame | null;

  constructor(eventGameManager: Pick<EventGameManager, 'getEventByName'>, eventName: string) {
    super();
    this.eventGame = eventGameManager.getEventByName(eventName);
  }

  override check(): boolean {
    const { eventGame } = this;
    return Boolean(eventGame?.data.startedAt) && eventGame!.getPossibleRewards().length > 0;
  }
}

interface CollectionGameRewardReceivedOptions {
  repository?: { getProgress(): { isRewardReceived(): boolean } | null | undefined } | null;
}

/** The whole album is full and paid. */
export class CollectionGameRewardReceivedCondition extends ConditionWithOptions<CollectionGameRewardReceivedOptions> {
  override check(): boolean {
    return this.options.repository?.getProgress()?.isRewardReceived() ?? false;
  }
}

const galleryOf = ({ di, eventName }: NamedEventOptions): ArtGalleryEventGame | null =>
  di.create<EventGameManager>('EventGameManager').getEventByName<ArtGalleryEventGame>(eventName);

/** The last picture is finished and paid. */
export class ArtGalleryEventGameCompletionCondition extends ConditionWithOptions<NamedEventOptions> {
  override check(): boolean {
    const gallery = galleryOf(this.options);
    const stages = gallery?.getRewardsState();
    return Boolean(stages) && gallery!.isLastPainting() && Object.values(stages!).every(Boolean);
  }
}

/** Every stage that the player has reached in the current picture has paid its reward. */
export class ArtGalleryStagesPaidCondition extends ConditionWithOptions<NamedEventOptions> {
  override check(): boolean {
    const gallery = galleryOf(this.options);
    const { progress = 0 } = gallery?.getComputedValues() ?? {};
    return gallery?.getRewardIndexToConsume(progress) === undefined;
  }
}

/** Every task of the day is done and paid, and so is the day itself. Never holds after the end date. */
export class DailyTasksComplete extends ConditionWithOptions<NamedEventOptions> {
  override check(): boolean {
    const event = this.options.di
      .create<EventGameManager>('EventGameManager')
      .getEventByName(this.options.eventName);
    if (!event || Date.now() > event.endDate.getTime()) return false;
    const tasks = event.getParam<readonly DailyTask[]>('tasks');
    if (!tasks?.every(({ isComplete, isRewarded }) => isComplete && isRewarded)) return false;
    return event.getParam('isRewardsReceived') === true;
  }
}

interface EventEndTaskCompleteOptions {
  di: Pick<DI, 'create'>;
  taskStorageAdapter: StoredTasks;
  eventName: string;
  /** The scenes that may close the event; one of them plays. */
  endTasksIds: readonly string[];
}

/**
 * No final scene is due: the event isn't over yet, or one of its final scenes has been played. Not used yet.
 */
export class EventEndTaskCompleteCondition extends ConditionWithOptions<EventEndTaskCompleteOptions> {
  override check(): boolean {
    const { di, taskStorageAdapter, eventName, endTasksIds } = this.options;
    if (!di.create<EventGameManager>('EventGameManager').getEventByName(eventName)?.isEnded) return true;
    return endTasksIds.some((id) => taskStorageAdapter.load(id).executed === true);
  }
}

interface CompleteBoardGameTutorialOptions {
  eventName: string;
  tutorialId: string;
  eventGameManager: Pick<EventGameManager, 'getEventByName'>;
}

export class CompleteBoardGameTutorialCondition extends ConditionWithOptions<CompleteBoardGameTutorialOptions> {
  override check(): boolean {
    const { eventName, tutorialId, eventGameManager } = this.options;
    const event = eventGameManager.getEventByName(eventName) as BoardEventGame | null | undefined;
    if (!event) throw new Error(`Not found event: ${eventName}`);
    return event.getCompletedTutorials().includes(tutorialId);
  }
}

interface LevelRewardReceivedOptions {
  eventName: string;
  maxLevel: number;
  userStorage: Pick<UserStorage, 'getEventGameData'>;
}

/** All levels below the given one have paid their rewards. Not used yet. */
export class LevelRewardReceivedCondition extends ConditionWithOptions<LevelRewardReceivedOptions> {
  override check(): boolean {
    const { eventName, maxLevel, userStorage } = this.options;
    const { params } = userStorage.getEventGameData<EventRecord>(eventName);
    const received = (params?.['levelUpRewardReceived'] ?? {}) as Readonly<Record<number, boolean>>;
    for (let level = 1; level < maxLevel; level++) if (received[level] !== true) return false;
    return true;
  }
}
