import { Random } from '@quorvane/corebits';
import { Task, TaskRegistry } from '@quorvane/tesselix/engine';
import { config } from '#scripts/configs/config';

/** An item that orders may ask for. */
export interface OrderableItem {
  /** Items of higher groups are ordered later in the game. */
  group: number;
  level: number;
  /** Money paid for one item. */
  reward?: number;
}

const defaults = {
  /** Orders get harder from this group on. */
  startTaskGroup: 0,
  /** Number of orders in a group. */
  minTasks: 6,
  maxTasks: 14,
  /** Chance of an order for a single item, in percent; grows with the number of orders. */
  minSinglePartProbability: 61,
  /** Item groups and levels that the first orders ask for. Both maxima grow later. */
  minPartGroup: 0,
  maxPartGroup: 2,
  minPartLevel: 3,
  maxPartLevel: 5,
  /** Number of order groups after which one more item group is used. */
  partGroupTaskProgression: 5,
  /** How many order groups each level lasts before the next one is added. */
  partLevelTaskProgressionSequence: [2, 4, 4, 4, 6, 6, 8, 8, 8, 10, 12],
  /** Groups that bring no new level go back by 1 to `maxPartLevelHistory + 1` levels. */
  maxPartLevelHistory: 2,
};

export type RandomTaskRegistryOptions = typeof defaults;

/** Endless orders that get harder and harder. A group always has the same ones. Not used yet. */
export class RandomTaskRegistry extends TaskRegistry {
  private readonly _options: RandomTaskRegistryOptions;

  constructor(
    private readonly _items: Readonly<Record<string, OrderableItem>>,
    options: Partial<RandomTaskRegistryOptions> = {},
  ) {
    super();
    this._options = { ...defaults, ...options };
  }

  override getTasks(group: number): Task[] {
    const random = new Random(String(group));
    const types = this._getTypes(group);
    if (types.length === 0) return [];
    const { minTasks, maxTasks } = this._options;
    const count = random.getInteger(minTasks, maxTasks + 1);
    const partCounts = Array.from({ length: count }, () => this._drawPartCount(random, count));
    let pool: string[] = [];
    return partCounts.map((partCount, index) => {
      const parts: Record<string, number> = {};
      for (let part = 0; part < partCount; part++) {
        if (pool.length === 0) pool = random.shuffle([...types]);
        const type = pool.shift()!;
        parts[type] = (parts[type] ?? 0) + 1;
      }
      return new Task({ type: `task-${index + 1}`, group, parts, reward: [this._getReward(parts)] });
    });
  }

  /** Returns 1 or 2; 2 is never the more likely one. */
  private _drawPartCount(random: Random, taskCount: number): number {
    const single = this._options.minSinglePartProbability + taskCount;
    return Number(random.getProbability({ 1: single, 2: Math.min(100 - single, single) }));
  }

  private _getTypes(group: number): string[] {
    const { minPartGroup, minPartLevel } = this._options;
    const maxGroup = this._getMaxPartGroup(group);
    const maxLevel = this._getUniqueLevel(group);
    return Object.entries(this._items)
      .filter(([, item]) => item.group >= minPartGroup && item.group <= maxGroup)
      .filter(([, item]) => item.level >= minPartLevel && item.level <= maxLevel)
      .map(([type]) => type);
  }

  private _getMaxPartGroup(group: number): number {
    const { startTaskGroup, maxPartGroup, partGroupTaskProgression } = this._options;
    return maxPartGroup + Math.floor(Math.max(group - startTaskGroup, 0) / partGroupTaskProgression);
  }

  private _getMaxPartLevel(group: number): number {
    const { startTaskGroup, maxPartLevel, partLevelTaskProgressionSequence: steps } = this._options;
    if (group <= startTaskGroup || steps.length === 0) return maxPartLevel;
    let end = startTaskGroup;
    for (const [index, step] of steps.entries()) {
      end += step;
      if (group < end) return maxPartLevel + index;
    }
    return maxPartLevel + steps.length + Math.floor((group - end) / steps.at(-1)!);
  }

  /**
   * Returns the highest item level in the group. Only the first group to reach a level uses it; later ones go
   * back, but not below `maxPartLevel`.
   */
  private _getUniqueLevel(group: number): number {
    const { startTaskGroup, maxPartLevel, maxPartLevelHistory } = this._options;
    const level = this._getMaxPartLevel(group);
    if (group <= startTaskGroup || level > this._getMaxPartLevel(group - 1)) return level;
    const back = ((group - startTaskGroup) % (maxPartLevelHistory + 1)) + 1;
    return Math.max(level - back, maxPartLevel);
  }

  private _getReward(parts: Record<string, number>) {
    const amounts = Object.entries(parts).map(([type, count]) => (this._items[type].reward ?? 0) * count);
    const amount = amounts.reduce((sum, each) => sum + each, 0);
    return { type: 'resource', resource: config.general.resources.money, amount };
  }
}
