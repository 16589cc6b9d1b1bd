import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { TutorialsRecord } from '#scripts/merge-game/configs/tutorials/steps';

/** Such as "x10Ticket": the multiplier, and whether the piece is the premium one. */
export type RewardKey = `x${number}` | `x${number}Ticket`;

export type RewardTable = Readonly<Record<RewardKey, readonly RewardRecord[]>>;

type Step = readonly [x: -1 | 0 | 1, y: -1 | 0 | 1];

/** A place of the ring. Where it is seen is up to the scene. */
export interface FieldCell {
  id: string;
  next: string;
  prev: string;
  cellType: string;
  /** Who stands beside it. */
  buildingType?: string;
  /** The way on to the next place: there the piece looks. */
  playerVector: Step;
  /** The way that has led here. */
  cellVector: Step;
}

/** What a cell is and what it does. "Ending" means: when a move ends on it. */
export interface CellType {
  type: string;
  decorators: readonly string[];
  giveRewardWhenPassing?: RewardTable;
  /** Without an effect where there is one for passing. */
  giveRewardWhenEnding?: RewardTable;
  isDiceRollAgain?: boolean;
  /** Ids of merge items, of which the player gets one. */
  giveRandomMergeItemWhenEnding?: Readonly<Record<string, readonly number[]>>;
  /** Below 0 they lead back. */
  addMoves?: number;
  /** The type of the building that rises. */
  addLevel?: string;
}

export interface Building {
  type: string;
  maxLevel: number;
  levelRewards: Readonly<Record<number, RewardTable>>;
}

/** Everything about one board: its ring begins at the place "1". */
export interface SeasonBoard {
  field: readonly FieldCell[];
  cells: readonly CellType[];
  buildings: readonly Building[];
  tutorials: TutorialsRecord;
}
