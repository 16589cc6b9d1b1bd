import { Random } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import {
  PipelineProcessSystem,
  type ResourceAdapter,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import { HudEvents } from '#scripts/common/HudEvents';
import { BoardGameMovePlayerSystem } from '../movement/BoardGameMovePlayerSystem';
import { BoardGameDiceMultiplierComponent, multiplierOf } from './BoardGameDiceMultiplierComponent';

export interface Die {
  /** The die's name, such as "left". Its first letter begins the names of its animations. */
  type: string;
  value: number;
}

export interface DiceRollRequest {
  /** What the dice show, when that is settled already. */
  moves?: readonly Die[];
  /** How many dice are thrown if `moves` is left out. */
  dices?: number;
  /**
   * How many throws this one costs; by default the multiplier that the player has chosen. The rewards of
   * cells always depend on the chosen one.
   */
  multiplier?: number;
  /** False allows a throw even when none is left. */
  validate?: boolean;
  /** Makes the throw free. */
  disableSubstractResource?: boolean;
}

export interface DiceRoll {
  moves: readonly Die[];
  multiplier: number;
}

export interface DiceRollOptions {
  /** The number of the resource that counts the throws that the player has left. */
  movesResource: number;
  resourceAdapter: ResourceAdapter;
  availableMultipliers?: readonly number[];
  /** The dice from which those of a throw are taken. */
  dieNames?: readonly string[];
  /** What a die can show: at least the first number, and less than the second. */
  valueBounds?: readonly [from: number, below: number];
  random?: Random;
}

/** Throws two of the dice, takes what it costs and sends the player's piece on its way. */
export class BoardGameDiceRollSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<BoardGameDiceRollSystem> = 'BoardGameDiceRollSystem';
  /** A throw is requested. */
  static readonly STATE_DO_DICE_ROLL: StateKey<DiceRollRequest> = 'BoardGameDiceRollSystemStateDoDiceRoll';
  /** The dice have been thrown. */
  static readonly STATE_DICE_ROLL: StateKey<DiceRoll> = 'BoardGameDiceRollSystemStateDiceRoll';
  /** The player has no throw left. */
  static readonly STATE_ERROR: StateKey = 'BoardGameDiceRollSystemStateError';

  private readonly _random: Random;

  constructor(
    private readonly _world: World,
    private readonly _options: DiceRollOptions,
  ) {
    super();
    this._random = _options.random ?? new Random();
  }

  override process(): boolean {
    const { STATE_DO_DICE_ROLL, STATE_DICE_ROLL, STATE_ERROR } = BoardGameDiceRollSystem;
    const request = this._world.getState(STATE_DO_DICE_ROLL)?.data;
    if (!request) return false;
    const { movesResource, resourceAdapter } = this._options;
    const { validate = true, disableSubstractResource: isFree = false } = request;
    if (validate && !resourceAdapter.has(movesResource)) {
      this._world.setState(STATE_ERROR);
      return true;
    }
    const moves = request.moves ?? this._throw(request.dices);
    const requested = request.multiplier || multiplierOf(this._world);
    const multiplier = isFree ? requested : this._lowerToBalance(requested);
    const total = moves.reduce((sum, { value }) => sum + value, 0);
    this._world.setState(STATE_DICE_ROLL, { moves, multiplier });
    this._world.setState(BoardGameMovePlayerSystem.STATE_DO_MOVE, { moves: total, multiplier });
    if (!isFree) resourceAdapter.substract(movesResource, multiplier);
    globalEvents.emit(HudEvents.UPDATE_COUNTERS);
    return true;
  }

  private _throw(count = 2): Die[] {
    const { dieNames = ['left', 'center', 'right'], valueBounds = [1, 7] } = this._options;
    const dice = [...dieNames];
    const thrown: Die[] = [];
    while (thrown.length < count && dice.length > 0) {
      const type = this._random.sample(dice)!;
      thrown.push({ type, value: this._random.getInteger(...valueBounds) });
      dice.splice(dice.indexOf(type), 1);
    }
    return thrown;
  }

  /**
   * Lowers the multiplier to what the player can pay for. A throw that isn't covered would cost nothing, yet
   * earn the full multiple.
   */
  private _lowerToBalance(wanted: number): number {
    const { movesResource, resourceAdapter, availableMultipliers = [] } = this._options;
    const balance = resourceAdapter.get(movesResource);
    if (balance >= wanted) return wanted;
    const covered = Math.max(1, ...availableMultipliers.filter((one) => one <= balance));
    const component = this._world.getComponent(BoardGameDiceMultiplierComponent.KEY);
    if (component && component.multiplier > covered) component.multiplier = covered;
    return covered;
  }
}
