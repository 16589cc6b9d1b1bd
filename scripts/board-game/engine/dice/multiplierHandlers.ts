import type { ResourceAdapter, World } from '@quorvane/tesselix/engine';
import { CellLinkComponent } from '../graph/links';
import { BoardGameMovePlayerSystem } from '../movement/BoardGameMovePlayerSystem';
import type { BoardGameDiceMultiplierComponent } from './BoardGameDiceMultiplierComponent';
import { BoardGameDiceMultiplierSystem } from './BoardGameDiceMultiplierSystem';

const UNLOCKED = 'isMultipliersUnlocked';

export interface MultiplierOptions {
  /** From the lowest up. */
  availableMultipliers: readonly number[];
  movesResource: number;
  resourceAdapter: Pick<ResourceAdapter, 'get'>;
  eventGame: { getParam(key: string): unknown; setParam(key: string, value: unknown): void };
}

/** Multipliers unlock once the player has saved up enough throws, also for all later runs of the event. */
export const areMultipliersUnlocked = ({ eventGame }: Pick<MultiplierOptions, 'eventGame'>): boolean =>
  eventGame.getParam(UNLOCKED) === true;

export abstract class BoardGameDiceMultiplierHandler {
  constructor(private readonly _options: MultiplierOptions) {}

  /** Returns true if the board has to be saved and the multiplier's button updated. */
  abstract handle(world: World, component: BoardGameDiceMultiplierComponent): boolean;

  protected get _throws(): number {
    return this._options.resourceAdapter.get(this._options.movesResource);
  }

  protected get _isUnlocked(): boolean {
    return areMultipliersUnlocked(this._options);
  }

  protected _unlock(): void {
    this._options.eventGame.setParam(UNLOCKED, true);
  }

  protected _isAffordable({ multiplier }: BoardGameDiceMultiplierComponent): boolean {
    return this._throws >= multiplier;
  }

  /** Returns the next higher multiplier that the player can pay for, or the first again. */
  protected _getNext({ multiplier }: BoardGameDiceMultiplierComponent): number {
    return this._pick(multiplier, (list, index) => list.slice(index + 1));
  }

  protected _getPrevious({ multiplier }: BoardGameDiceMultiplierComponent): number {
    return this._pick(multiplier, (list, index) => list.slice(0, index).reverse());
  }

  private _pick(
    current: number,
    candidates: (list: readonly number[], index: number) => readonly number[],
  ): number {
    const list = this._options.availableMultipliers;
    const index = list.indexOf(current);
    const first = list[0] || 1;
    if (!this._isUnlocked || index < 0) return first;
    return candidates(list, index).find((multiplier) => this._throws >= multiplier) ?? first;
  }
}

/** Switches to the next multiplier when the player asks for it. */
export class ChangeBoardGameDiceMultiplierHandler extends BoardGameDiceMultiplierHandler {
  override handle(world: World, component: BoardGameDiceMultiplierComponent): boolean {
    if (!world.hasState(BoardGameDiceMultiplierSystem.STATE_CHANGE_MULTIPLIER)) return false;
    component.multiplier = this._getNext(component);
    return true;
  }
}

interface MoveOptions extends MultiplierOptions {
  /** Types of cells that send the player's piece on: the multiplier still counts for the next cell. */
  ignoreCellTypes?: readonly string[];
}

/** After a move, lowers a multiplier that the player can no longer pay for. */
export class MoveBoardGameDiceMultiplierHandler extends BoardGameDiceMultiplierHandler {
  private readonly _ignoreCellTypes: readonly string[];

  constructor(options: MoveOptions) {
    super(options);
    this._ignoreCellTypes = options.ignoreCellTypes ?? [];
  }

  override handle(world: World, component: BoardGameDiceMultiplierComponent): boolean {
    const step = world.getState(BoardGameMovePlayerSystem.STATE_PROCESSED)?.data;
    if (step?.component.moves !== 0) return false;
    const cell = step.entity.getEnabledComponentByClass(CellLinkComponent)?.cell;
    if ((cell && this._ignoreCellTypes.includes(cell.type)) || this._isAffordable(component)) return false;
    component.multiplier = this._getPrevious(component);
    return true;
  }
}

interface SyncOptions extends MultiplierOptions {
  /** How many unused throws the player must have at one time. */
  movesResourceToUnlockMultipliers: number;
}

/** Runs when the number of throws may have changed, and unlocks the multipliers if there are enough. */
export class SyncBoardGameDiceMultiplierHandler extends BoardGameDiceMultiplierHandler {
  private readonly _unlockThreshold: number;

  constructor(options: SyncOptions) {
    super(options);
    this._unlockThreshold = options.movesResourceToUnlockMultipliers;
  }

  override handle(world: World): boolean {
    if (!world.hasState(BoardGameDiceMultiplierSystem.STATE_SYNC_MULTIPLIER)) return false;
    if (!this._isUnlocked && this._throws >= this._unlockThreshold) this._unlock();
    return true;
  }
}
