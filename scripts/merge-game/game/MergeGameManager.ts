import type { AdService } from '@quorvane/hostlink';
import type { Configurator } from '#scripts/configurator/Configurator';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { BoardParams } from '../configs/BoardParams';
import type { BoardConfig } from './BoardConfig';
import { MergeGame } from './MergeGame';
import type { BoardAdditions } from './MergeGameOptions';

export interface MergeGameManagerOptions extends BoardAdditions {
  eventGameManager: EventGameManager;
  adService: Pick<AdService, 'hasAd'>;
  defaultGameKey: string;
  defaultGameTasksKey: string;
  /** Fills an empty record with the `BoardConfig` of the current board. */
  configConfigurator: Configurator;
  /** The same for its `BoardParams`. */
  paramsConfigurator: Configurator;
}

/**
 * The game's access to the merge board: which board is played, with which orders, and the running
 * `MergeGame`.
 */
export class MergeGameManager {
  private readonly _options: MergeGameManagerOptions;
  private _gameKey: string;
  private _tasksKey: string;
  private _game: MergeGame | null = null;

  constructor(options: MergeGameManagerOptions) {
    this._options = options;
    this._gameKey = options.defaultGameKey;
    this._tasksKey = options.defaultGameTasksKey;
  }

  setCurrentGameKey(key: string): void {
    this._gameKey = key;
  }

  getCurrentGameKey(): string {
    return this._gameKey;
  }

  setCurrentGameTasksKey(key: string): void {
    this._tasksKey = key;
  }

  /**
   * Key of the orders on the board: those that an active event has for this board, or else those set when a
   * room or a board was last loaded, usually the last open room's.
   */
  getCurrentGameTasksKey(): string {
    const events = this._options.eventGameManager.getActiveEvents();
    const event = events.find((each) => each.mergeGameKey === this._gameKey && each.mergeGameTasksKey);
    const key = event?.mergeGameTasksKey || this._tasksKey;
    if (!key) throw new Error('No current game tasks key');
    return key;
  }

  /** Built anew on every call, because it depends on the events and the player's rooms. */
  getCurrentGameConfig(): BoardConfig {
    return this._configure(this._options.configConfigurator) as BoardConfig;
  }

  getCurrentGameParams(): BoardParams & { minLevelForEnableBubbles: number } {
    const params = this._configure(this._options.paramsConfigurator) as BoardParams;
    return { ...params, minLevelForEnableBubbles: params.minLevelForEnableBubbles ?? 0 };
  }

  /** Number of cells on the start board. */
  getCurrentFieldCellCount(): number {
    return this.getCurrentGameConfig().state?.tiles?.cells?.length ?? 0;
  }

  /** The caller has to pass the new game to `setCurrentGame`. */
  createCurrentGame(): MergeGame {
    const { eventGameManager, adService, entityPoolHandler, eventLevels } = this._options;
    return new MergeGame({
      config: this.getCurrentGameConfig(),
      mergeGameManager: this,
      eventGameManager,
      adService,
      entityPoolHandler,
      eventLevels,
    });
  }

  setCurrentGame(game: MergeGame | null): void {
    this._game = game;
  }

  getCurrentGame(): MergeGame | null {
    return this._game;
  }

  private _configure(configurator: Configurator): object {
    if (!this._gameKey) throw new Error('No current game');
    return configurator.configure({}, { mergeGameKey: this._gameKey }).config;
  }
}

declare module '#scripts/common/services' {
  interface Services {
    MergeGameManager: MergeGameManager;
  }
}
