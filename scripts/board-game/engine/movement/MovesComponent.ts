import { Component, type Entity } from '@quorvane/tesselix/engine';

export type MovesType = 'forwardMoves' | 'backwardMoves';
/**
 * Stages of a step: it has started, the piece has moved, the cell's effects have been applied. "default" is
 * between steps.
 */
export type MovesStatus = 'default' | 'started' | 'moved' | 'processed';

export interface SavedMoves {
  type: MovesType;
  moves: number;
  status: MovesStatus;
  /** Ids of the places that the current step leaves and reaches. */
  path: readonly string[];
}

/** How many steps the player's piece still has to go in one direction, and how far the current one is. */
export class MovesComponent extends Component {
  /** `MovesStatus` as constants, for future boards. Today's code uses the plain words. */
  static readonly Status = {
    Default: 'default',
    Started: 'started',
    Moved: 'moved',
    Processed: 'processed',
  } as const;

  readonly type: MovesType;
  moves: number;
  status: MovesStatus;
  path: readonly string[];

  constructor(options: Partial<SavedMoves> = {}) {
    super();
    const { type = 'forwardMoves', moves = 0, status = 'default', path = [] } = options;
    this.type = type;
    this.moves = Math.max(0, moves);
    this.status = status;
    this.path = path;
  }

  /** In this step the cell applies the effects that it has for the end of a move. */
  get isLastStep(): boolean {
    return this.moves === 1;
  }

  completeMove(): void {
    this.moves = Math.max(0, this.moves - 1);
    this.status = 'default';
    this.path = [];
  }

  override serialize(): SavedMoves {
    const { type, moves, status, path } = this;
    return { type, moves, status, path };
  }
}

/** A moving entity, and the counter that drives it. */
export interface MoveRecord {
  entity: Entity;
  component: MovesComponent;
}
