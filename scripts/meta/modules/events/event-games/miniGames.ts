import { RewardHelper } from '#scripts/common/RewardHelper';
import { service } from '#scripts/common/services';
import type { BaseEventGameConfig } from '#scripts/configs/event-games/BaseEventGameConfig';
import type { ThrowLevel } from '#scripts/configs/event-games/precise-throw/levels';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { EventGame, type EventGameOptions } from '../EventGame';

type Player = Pick<UserStorage, 'getResource' | 'setResource' | 'getParam' | 'setParam'>;

interface MiniGameConfig extends BaseEventGameConfig {
  /** The param of the player's record that lists the completed tutorials. They are kept from run to run. */
  readonly completedTutorialsParam: string;
}

export interface MiniGameOptions<Config> extends EventGameOptions {
  config?: Config & BaseEventGameConfig;
  userStorage: Player;
}

const LATE_MOVES = 'lateMoves';

/** An event with a game of its own, whose state is stored in the event's params. */
export abstract class MiniGameEventGame<
  Config extends MiniGameConfig,
  State extends object,
> extends EventGame<Config> {
  static readonly PARAM_STATE = 'state';

  /** The resource that the player spends on moves. */
  abstract readonly moves: number;
  protected readonly userStorage: Player;

  constructor(options: MiniGameOptions<Config>) {
    super(options);
    this.userStorage = options.userStorage;
  }

  /** Keeps moves that were paid for, but came only after the end: the next run begins with them. */
  keepMoves(amount: number): void {
    this.setParam(LATE_MOVES, this.lateMoves + amount, false);
  }
  protected get lateMoves(): number {
    return this.getParam<number>(LATE_MOVES) ?? 0;
  }

  saveState(state: State): void {
    this.setParam(MiniGameEventGame.PARAM_STATE, state);
  }

  getState(): Partial<State> {
    return this.getParam<State | null>(MiniGameEventGame.PARAM_STATE) ?? {};
  }

  getCompletedTutorials(): readonly string[] {
    return this.userStorage.getParam<readonly string[]>(this.config.completedTutorialsParam) ?? [];
  }

  addCompletedTutorial(key: string): void {
    const completed = this.getCompletedTutorials();
    if (completed.includes(key)) return;
    this.userStorage.setParam(this.config.completedTutorialsParam, [...completed, key]);
  }
}

export interface BoardGameConfig extends MiniGameConfig {
  readonly movesResource: number;
  /** The amount with which each run begins. */
  readonly movesResourceOnStart: number;
  /** Counts the player's tickets for the premium piece, for which some cells pay more. */
  readonly premiumPlayerResource: number;
}

/** The dice board: a piece moves around a ring of cells. `Game` is the game that the open scene runs. */
export class BoardEventGame<
  State extends object = Record<string, unknown>,
  Game extends object = object,
  Config extends BoardGameConfig = BoardGameConfig,
> extends MiniGameEventGame<Config, State> {
  /** Whether the scene was open since the game was started. Only the first time does it offer throws. */
  sceneOpened = false;
  private game: Game | null = null;

  get moves(): number {
    return this.config.movesResource;
  }

  override resetParams(save = true, keep: readonly string[] = []): void {
    const { movesResource, movesResourceOnStart, premiumPlayerResource } = this.config;
    this.userStorage.setResource(movesResource, movesResourceOnStart + this.lateMoves, false);
    super.resetParams(false, keep);
    this.userStorage.setResource(premiumPlayerResource, 0, save);
  }

  getConfig(): Config {
    return this.config;
  }

  getMovesAmount(): number {
    return this.userStorage.getResource(this.config.movesResource);
  }

  hasPremium(): boolean {
    return this.userStorage.getResource(this.config.premiumPlayerResource) > 0;
  }

  setBoardGame(game: Game | null): void {
    this.game = game;
  }
  getBoardGame(): Game | null {
    return this.game;
  }
}

export interface PreciseThrowConfig extends MiniGameConfig {
  readonly throwResource: number;
  /** The amount with which each run begins. */
  readonly throwResourceOnStart: number;
  /** Counts the levels that the player has passed. */
  readonly levelResource: number;
  readonly levels: readonly ThrowLevel[];
  /** A list for each level. */
  readonly rewards: readonly (readonly RewardRecord[])[];
}

export interface PreciseThrowState {
  /** Nothing until a level is laid out. */
  tiles?: object | null;
  goals?: readonly object[] | null;
  /** Levels whose reward was paid, from 0 on. */
  progress?: readonly number[];
  tutorial?: { key: string; currentStepIndex: number; isComplete: boolean };
}

/** The throwing game: darts pop balloons that hide toys, level after level. */
export class PreciseThrowEventGame extends MiniGameEventGame<PreciseThrowConfig, PreciseThrowState> {
  get moves(): number {
    return this.config.throwResource;
  }

  override resetParams(save = true, keep: readonly string[] = []): void {
    const { throwResource, throwResourceOnStart, levelResource } = this.config;
    this.userStorage.setResource(throwResource, throwResourceOnStart + this.lateMoves, false);
    super.resetParams(false, keep);
    // Stored as null until a level is laid out.
    this.setParam(PreciseThrowEventGame.PARAM_STATE, null, false);
    this.userStorage.setResource(levelResource, 0, save);
  }

  /** Returns the configuration without rewards that can't be won now, such as cards of a former season. */
  getConfig(): PreciseThrowConfig {
    const manager = service('RewardManager');
    const rewards = this.config.rewards.map((reward) => manager.get({ type: Rewards.Raw, reward }));
    return { ...this.config, rewards };
  }

  /** The next load lays out a new level. */
  resetLevelProgress(): void {
    this.saveState({ ...this.getState(), tiles: null, goals: null });
  }

  /** Returns the rewards of levels that were passed but not paid. */
  getPossibleRewards(): readonly RewardRecord[] {
    const { progress: paid = [] } = this.getState();
    const passed = this.getConfig().rewards.slice(0, this.userStorage.getResource(this.config.levelResource));
    return RewardHelper.sum(passed.filter((_, level) => !paid.includes(level)).flat());
  }
}
