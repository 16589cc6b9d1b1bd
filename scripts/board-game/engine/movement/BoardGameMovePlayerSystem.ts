import {
  Component,
  type ComponentKey,
  type Entity,
  PipelineProcessSystem,
  type StateKey,
  type SystemKey,
  type World,
} from '@quorvane/tesselix/engine';
import { findEntity, PLAYER } from '../graph/EntityRepositoryComponent';
import { type MoveRecord, MovesComponent, type MovesType } from './MovesComponent';

/** Marks the entity that is the player's piece. */
export class BoardGamePlayerComponent extends Component {
  static override readonly KEY: ComponentKey<BoardGamePlayerComponent> = 'player';
}

interface MoveRequest {
  /** Steps to add. */
  moves: number;
  movesComponentName?: MovesType;
  /** The multiplier of the throw. Not needed here: the rewards follow the multiplier that the board has. */
  multiplier?: number;
}

/** Leads the piece through its steps: each starts, reaches a cell, waits for its effects, and ends. */
export class BoardGameMovePlayerSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<BoardGameMovePlayerSystem> = 'BoardGameMovePlayerSystem';
  /** The piece must go some steps. */
  static readonly STATE_DO_MOVE: StateKey<MoveRequest> = 'BoardGameMovePlayerSystemStateDoMove';
  /** A step begins: `GraphMovementSystem` must move the piece. */
  static readonly STATE_STARTED: StateKey<MoveRecord> = 'BoardGameMovePlayerSystemStateStarted';
  /** A step has begun, but the piece couldn't be moved. Nothing reacts to this. */
  static readonly STATE_MOVE: StateKey<MoveRecord> = 'BoardGameMovePlayerSystemStateMove';
  /** The piece has reached a cell, whose effects must be applied. */
  static readonly STATE_PROCESS: StateKey<MoveRecord> = 'BoardGameMovePlayerSystemStateProcess';
  /** The step is over. */
  static readonly STATE_PROCESSED: StateKey<MoveRecord> = 'BoardGameMovePlayerSystemStateProcessed';

  constructor(
    private readonly _world: World,
    private readonly _defaultMoves: MovesType = 'forwardMoves',
  ) {
    super();
  }

  /** From the throw of the dice until the piece stands still. */
  get isMoving(): boolean {
    return this._counters.some(({ moves, status }) => moves > 0 || status !== 'default');
  }

  override process(): boolean {
    const player = this._player;
    if (!player) return false;
    const request = this._world.getState(BoardGameMovePlayerSystem.STATE_DO_MOVE)?.data;
    if (request) {
      const { moves, movesComponentName = this._defaultMoves } = request;
      const counter = player.getComponent<MovesComponent>(movesComponentName);
      if (counter) counter.moves += moves;
      return true;
    }
    const running = this._counters.find(({ status }) => status !== 'default');
    return running ? this._goOn(player, running) : this._start(player);
  }

  private get _player(): Entity | null {
    return findEntity(this._world, PLAYER);
  }

  private get _counters(): MovesComponent[] {
    return this._player?.getEnabledComponentsByClass(MovesComponent) ?? [];
  }

  private _goOn(entity: Entity, component: MovesComponent): boolean {
    const { STATE_MOVE, STATE_PROCESS, STATE_PROCESSED } = BoardGameMovePlayerSystem;
    const record = { entity, component };
    if (component.status !== 'processed') {
      this._world.setState(component.status === 'started' ? STATE_MOVE : STATE_PROCESS, record);
      return false;
    }
    component.completeMove();
    this._world.setState(STATE_PROCESSED, record);
    return true;
  }

  private _start(entity: Entity): boolean {
    const component = this._counters.find(({ moves }) => moves > 0);
    if (!component) return false;
    component.status = 'started';
    this._world.setState(BoardGameMovePlayerSystem.STATE_STARTED, { entity, component });
    return true;
  }
}
