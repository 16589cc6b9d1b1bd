import { type Options, type ResourceAdapter, SyncAdapter, type World } from '@quorvane/tesselix/engine';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type {
  PreciseThrowEventGame,
  PreciseThrowState,
} from '#scripts/meta/modules/events/event-games/miniGames';
import type { LevelAdapter } from './LevelAdapter';

/** Saves the board with its event. A level that hasn't begun yet is laid out here. */
export class PreciseThrowEventGameSyncAdapter extends SyncAdapter {
  constructor(
    private readonly _event: PreciseThrowEventGame,
    private readonly _resources: ResourceAdapter,
    private readonly _player: Pick<UserStorage, 'getParam'>,
    private readonly _levels: LevelAdapter,
  ) {
    super();
  }

  override load(): Options {
    const { tutorial, progress, ...saved } = this._event.getState();
    const { levels, levelResource, completedTutorialsParam, rewards } = this._event.getConfig();
    const currentLevel = this._resources.get(levelResource);
    const hasLearnt = (this._player.getParam<readonly string[]>(completedTutorialsParam) ?? []).length > 0;
    return {
      ...(saved.goals?.length ? { tiles: saved.tiles, goals: saved.goals } : this._layOut(currentLevel)),
      progress: { levelsAmount: levels.length, currentLevel, rewards, rewarded: progress ?? [] },
      // When the event introduces the game, it saves where the tutorial begins (`preciseThrowHooks`). Players
      // who missed that have opened the game by its icon, and don't need the first step, which points at it.
      tutorial: tutorial ?? (hasLearnt ? {} : { key: 'start', isComplete: false, currentStepIndex: 1 }),
    };
  }

  override save(world: World): boolean {
    const { goals, tiles, progress, tutorial } = world.serialize().components as PreciseThrowState;
    this._event.saveState({ goals, tiles, progress, tutorial });
    // Players who already know the game get a tutorial without a key.
    if (tutorial?.isComplete && tutorial.key) this._event.addCompletedTutorial(tutorial.key);
    return true;
  }

  private _layOut(index: number): Pick<PreciseThrowState, 'tiles' | 'goals'> {
    const level = this._event.getConfig().levels[index];
    if (!level) throw new Error(`There is no level ${index + 1} of the throw game`);
    const { entities, size, presets } = level;
    return {
      tiles: this._levels.loadTiles(entities, size, presets),
      goals: this._levels.loadGoals(entities, presets),
    };
  }
}
