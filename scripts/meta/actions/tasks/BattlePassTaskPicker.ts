import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { RoomInfo } from '#scripts/legacy/components/services/RoomSequence';
import {
  type BattlePassTask,
  type BattlePassTaskType,
  CREATE_COUNT,
  type ItemVariants,
  type TaskPassConfig,
} from './BattlePassTask';
import { beginCounting } from './createCounters';
import { type CountRange, pickAny, pickCount, usableTypes } from './draw';
import { type ProgressCounters, startCountOf } from './ProgressCounters';

interface Options {
  types: NonNullable<TaskPassConfig['tasksTypes']>;
  /** The player's current tasks. New ones ask for other items, if possible. */
  live: Set<BattlePassTask>;
  userStorage: Pick<UserStorage, 'getParam' | 'setParam' | 'save'>;
  metaHelper: { getLastOpenRoom(): Pick<RoomInfo, 'roomId'> | undefined };
}

type Chosen = Pick<BattlePassTask, 'count' | 'reward' | 'trackingData'>;

/** Draws the tasks for one update. Only tasks to create items can have the same type. */
export class BattlePassTaskPicker {
  private readonly used = new Set<BattlePassTaskType>();

  constructor(private readonly options: Options) {}

  /** Draws a task of one of the named types. Returns null if no unused one fits the player now. */
  draw(names: readonly string[] = [], isPremiumTask = false): BattlePassTask | null {
    const { types, userStorage, live } = this.options;
    const candidates = new Set(usableTypes(names, types, this.used));
    for (let type = pickAny([...candidates]); type; type = pickAny([...candidates])) {
      const chosen = this.choose(type);
      candidates.delete(type);
      if (!chosen) continue;
      const { trackingName } = type;
      if (trackingName !== CREATE_COUNT) this.used.add(type);
      const counters = userStorage.getParam<ProgressCounters>('progressTracking') ?? {};
      const startCount = startCountOf(counters, { trackingName, trackingData: chosen.trackingData });
      if (trackingName === CREATE_COUNT) beginCounting(userStorage, chosen.trackingData ?? []);
      const task = {
        trackingName,
        ...chosen,
        startCount,
        startDate: Date.now(),
        isComplete: false,
        isPremiumTask,
      };
      live.add(task);
      return task;
    }
    return null;
  }

  private choose({ count, reward, trackingData }: BattlePassTaskType): Chosen | null {
    const data = trackingData as BattlePassTask['trackingData'];
    if (!Array.isArray(count)) {
      const single = pickCount(count as number | CountRange);
      return { count: single, reward: reward as readonly RewardRecord[], trackingData: data };
    }
    const variant = pickAny([...count.keys()]) ?? 0;
    const chosen = { count: count[variant], reward: reward[variant] as readonly RewardRecord[] };
    if (!Array.isArray(trackingData?.[0])) return { ...chosen, trackingData: data };
    const item = this.chooseItem(trackingData[variant] as readonly ItemVariants[] | undefined);
    return item === undefined ? null : { ...chosen, trackingData: [item] };
  }

  /** Picks an item that no current task asks for, or any if there is none. */
  private chooseItem(variants: readonly ItemVariants[] = []): string | undefined {
    const room = this.options.metaHelper.getLastOpenRoom()?.roomId ?? 0;
    const items = variants.find(({ openRoom }) => openRoom <= room)?.dataVariants ?? [];
    const usedItems = new Set([...this.options.live].flatMap(({ trackingData = [] }) => trackingData));
    const unusedItems = items.filter((item) => !usedItems.has(item));
    return pickAny(unusedItems.length > 0 ? unusedItems : items);
  }
}
