import { Component, type ComponentKey } from '@quorvane/tesselix/engine';
import type { RewardTable } from '#scripts/configs/board-game/SeasonBoard';

/** The level of a building on the dice board. */
export class LevelComponent extends Component {
  static override readonly KEY: ComponentKey<LevelComponent> = 'entityLevel';

  readonly maxLevel: number;
  private _level: number;

  constructor({ maxLevel = 0, level = 0 }: { maxLevel?: number; level?: number } = {}) {
    super();
    this.maxLevel = maxLevel;
    this._level = level;
  }

  get level(): number {
    return this._level;
  }
  set level(level: number) {
    this._level = Math.min(level, this.maxLevel);
  }

  get canLevelUp(): boolean {
    return this.level < this.maxLevel;
  }

  override serialize(): { level: number } {
    return { level: this.level };
  }
}

/** What each level of a building pays. */
export class LevelRewardComponent extends Component {
  static override readonly KEY: ComponentKey<LevelRewardComponent> = 'entityLevelReward';

  private readonly _rewards: Readonly<Record<number, RewardTable>>;

  constructor({ rewards = {} }: { rewards?: Readonly<Record<number, RewardTable>> } = {}) {
    super();
    this._rewards = rewards;
  }

  getRewardsByLevel(level: number): RewardTable {
    return this._rewards[level] ?? {};
  }
}
