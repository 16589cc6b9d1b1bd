import {
  DataLoader,
  type EntitySystem,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { Milestone } from './Milestone';
import { ProgressBarComponent } from './ProgressBarComponent';

/** Tells which reward is due, one in each run of the board's rules. */
export class ProgressBarMilestoneSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ProgressBarMilestoneSystem> = Symbol('ProgressBarMilestoneSystem.KEY');
  static readonly STATE_GET_REWARD: StateKey<{ entity: Milestone }> = Symbol(
    'ProgressBarMilestoneSystem.STATE_GET_REWARD',
  );

  constructor(private readonly _world: World) {
    super();
  }

  override process(): boolean {
    const entity = this._world.getComponent(ProgressBarComponent.KEY)?.updateAvailableMilestone();
    if (entity) this._world.setState(ProgressBarMilestoneSystem.STATE_GET_REWARD, { entity });
    return false;
  }
}

export interface ProgressRecord {
  levelsAmount: number;
  currentLevel: number;
  /** Levels whose reward has been paid. */
  rewarded: readonly number[];
}

export interface ShownProgress {
  entities: readonly Milestone[];
  currentLevel: number;
  levelsAmount: number;
}

/** Creates the rewards when the window opens. With each later level, it only updates the progress. */
export class ProgressBarDataLoader extends DataLoader {
  static readonly STATE: StateKey<ShownProgress> = 'load.progress';

  constructor(
    private readonly _world: World,
    private readonly _entitySystem: EntitySystem,
    private readonly _event: Pick<PreciseThrowEventGame, 'getConfig'>,
  ) {
    super();
  }

  override load(key: typeof ProgressBarComponent.KEY, record: ProgressRecord): void {
    const progress = this._world.getComponent(key);
    if (!progress) return;
    const { levelsAmount, currentLevel } = record;
    if (progress.entities.length === 0) this._makeMilestones(progress, record);
    progress.setCurrentLevel(currentLevel);
    // The reward that is due looks available as soon as it is shown.
    progress.updateAvailableMilestone();
    const { entities } = progress;
    this._world.setState(ProgressBarDataLoader.STATE, { entities, currentLevel, levelsAmount });
  }

  private _makeMilestones(progress: ProgressBarComponent, { levelsAmount, rewarded }: ProgressRecord): void {
    progress.setRewarded(rewarded);
    const { rewards } = this._event.getConfig();
    for (let id = 0; id < levelsAmount; id++) {
      const options = {
        id,
        rewarded: rewarded.includes(id),
        last: id === levelsAmount - 1,
        rewards: rewards[id] ?? [],
      };
      progress.addMilestone(this._entitySystem.createEntity('gift', options, true) as Milestone);
    }
  }
}
