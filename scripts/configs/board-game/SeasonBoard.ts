import type { TutorialsRecord } from '#scripts/merge-game/configs/tutorials/steps';
import type { RewardRecord } from '../general/rewardRecord';

/** Such as "x10Ticket": the multiplier, and whether the piece is the premium one. */
export type RewardKey = `x${number}` | `x${number}Ticket`;

export type RewardTable = Readonly<Record<RewardKey, readonly RewardRecord[]>>;

type Step = readonly [x: -1 | 0 | 1, y: -1 | 0 | 1];

/** A cell of the ring. The scene decides where it is drawn. */
export interface FieldCell {
  id: string;
  next: string;
  prev: string;
  cellType: string;
  /** The building beside it. */
  buildingType?: string;
  /** The step to the next cell, which is also where the piece looks. */
  playerVector: Step;
  /** The step that led here from the previous cell. */
  cellVector: Step;
}

/** What a cell is and does. "Ending" refers to a move that ends on it. */
export interface CellType {
  type: string;
  /** The parts of its picture, by their names in `createEntityRenderer`. */
  decorators: readonly string[];
  /** Also paid when a move ends here. */
  giveRewardWhenPassing?: RewardTable;
  /** Ignored if there is a reward for passing. Beside a building, only paid once that is finished. */
  giveRewardWhenEnding?: RewardTable;
  /** Another throw follows at once, for free. */
  isDiceRollAgain?: boolean;
  /** For each multiplier, such as "x10", the ids of merge items, of which the player gets one. */
  giveRandomMergeItemWhenEnding?: Readonly<Record<string, readonly number[]>>;
  /** Negative values move the piece back. */
  addMoves?: number;
  /** The type of the building that gains a level. */
  addLevel?: string;
}

export interface Building {
  type: string;
  maxLevel: number;
  /** Paid for reaching each level, from 1 on. */
  levelRewards: Readonly<Record<number, RewardTable>>;
}

/** Everything about one dice board. Its ring begins at the cell "1". */
export interface SeasonBoard {
  field: readonly FieldCell[];
  cells: readonly CellType[];
  buildings: readonly Building[];
  tutorials: TutorialsRecord;
}
