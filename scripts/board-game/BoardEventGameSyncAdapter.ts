import { deepMerge } from '@quorvane/corebits';
import { type Options, type SavedTutorial, SyncAdapter, type World } from '@quorvane/tesselix/engine';
import type { BoardEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import type { InitialState } from './engine/boardEntities';

/** The components of the world that are saved, by their keys. */
export interface SavedBoard {
  tutorial?: SavedTutorial;
  entities?: Readonly<Record<string, object>>;
  cellEffects?: readonly object[];
  multiplier?: object;
  skipPlayerAnimation?: object;
}

type Event = Pick<BoardEventGame<SavedBoard>, 'getState' | 'saveState' | 'addCompletedTutorial'>;

/** Saves a dice board in the record of its event. The ring of cells always comes from the tables. */
export class BoardEventGameSyncAdapter extends SyncAdapter {
  constructor(
    private readonly _eventGame: Event,
    private readonly _initialState: InitialState,
  ) {
    super();
  }

  /** Drops buildings that the board no longer has; new ones start in their initial state. */
  override load(): Options {
    const { entities: saved = {}, cellEffects = [], ...state } = this._eventGame.getState();
    const { graph, tutorial, entities } = this._initialState;
    const merged = Object.entries(entities).map(([type, initial]) => [
      type,
      deepMerge(initial, saved[type] ?? {}),
    ]);
    return { tutorial, ...state, graph, entities: Object.fromEntries(merged), cellEffects };
  }

  override save(world: World): boolean {
    const board: SavedBoard = world.serialize().components;
    this._eventGame.saveState(board);
    if (board.tutorial?.isComplete) this._eventGame.addCompletedTutorial(board.tutorial.key);
    return true;
  }
}
