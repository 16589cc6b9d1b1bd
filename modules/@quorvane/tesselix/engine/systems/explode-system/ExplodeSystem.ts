import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { CombinationSystem } from '../combination-system/CombinationSystem';
import type { Input } from '../input-system/Input';
import { PipelineProcessSystem, PipelineSystem } from '../pipeline-system/PipelineSystem';
import { type Cause, ChainReaction } from './ChainReaction';
import type { ExplodeStateModel } from './ExplodeStateModel';
import { AffectNeighborStrategy, type ExplosionRule } from './ExplosionRule';

const KEYS = SystemKeys.ExplodeSystem;
const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export interface ExplodeRequest {
  cell: Cell;
  input?: Input | null;
}

export interface ExplodeOptions {
  retrieverFactory: RetrieverFactory;
  /** Each of them is called for every entity that is hit. True means that it did something to the entity. */
  handlers?: readonly ExplosionRule[];
  /** Called in order until one of them wants the entity removed. */
  testers?: readonly ExplosionRule[];
  /**
   * These decide whether an explosion sets a neighbour off. The keys are the names in the `strategies` of the
   * neighbour's components. "default" always agrees, unless it is replaced here.
   */
  affectNeighborStrategies?: Readonly<Record<string, AffectNeighborStrategy>>;
}

/** Explodes what the game requests and what combines, along with everything that this sets off. */
export class ExplodeSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<ExplodeSystem> = KEYS.KEY;
  /** A list with one element: the list of all explosions of the pass. */
  static readonly STATE: StateKey<[ExplodeStateModel[]]> = KEYS.STATE;
  /** Requests to explode. They come from a game's own rules. */
  static readonly DO_STATE_KEY: StateKey<ExplodeRequest[]> = KEYS.DO_STATE_KEY;
  /**
   * What the rules get as the `kind` of an explosion: "blast" if another entity's blast hit this one, or else
   * "explode", also for a blast that counts as a combination.
   */
  static readonly TYPE_EXPLODE = 'explode';
  static readonly TYPE_BLAST = 'blast';

  private readonly _options: ExplodeOptions;

  constructor(
    private readonly _world: World,
    options: ExplodeOptions,
  ) {
    super();
    this._options = options;
  }

  override process(): boolean {
    const grid = this._world.getEnabledComponent(TILES)?.grid;
    if (!grid) return false;
    const { retrieverFactory, handlers = [], testers = [], affectNeighborStrategies } = this._options;
    const requests = this._world.getRecords(ExplodeSystem.DO_STATE_KEY);
    const combined = this._getCombined();
    const protectedCells = new Set(requests.map(({ cell }) => cell));
    for (const { cell } of combined) protectedCells.delete(cell);
    const reaction = new ChainReaction({
      grid,
      retrieverFactory,
      handlers,
      testers,
      strategies: new Map(
        Object.entries({ default: new AffectNeighborStrategy(), ...affectNeighborStrategies }),
      ),
      protectedCells,
      loopIndex: this._world.getState(PipelineSystem.STATE)?.data.loopIndex ?? null,
    });
    for (const { cell, input } of requests) reaction.start(cell, { input });
    for (const { cell, cause } of combined) reaction.start(cell, cause);
    if (reaction.models.length === 0) return false;
    this._world.setState(ExplodeSystem.STATE, [reaction.models]);
    return true;
  }

  private _getCombined(): { cell: Cell; cause: Cause }[] {
    const combinations = this._world.getState(CombinationSystem.STATE)?.data.combinations ?? [];
    return combinations.flatMap(({ type, chunk }) =>
      chunk.map(({ cell }) => ({
        cell,
        cause: { isCombination: true, combination: chunk, combinationType: type },
      })),
    );
  }
}
