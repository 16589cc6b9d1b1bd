import type { ActionId, ActionManager } from '@quorvane/playrig';
import {
  LoadSystem,
  type PipelineSystem,
  type StateKey,
  type SyncStateSystem,
  TutorialSystem,
  type World,
} from '@quorvane/tesselix/engine';
import type {
  GameActionBuilder,
  GameActionEntry,
  GameActionPipeline,
  ScenarioGameActionBuilder,
} from '@quorvane/tesselix/view';
import type { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import { TutorialAnalyticsActionBuilder } from '#scripts/merge-game/presentation/reports';
import { RunActionActionBuilder } from '#scripts/merge-game/presentation/wrappers/gameActions';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import type { Sdks } from '#scripts/sdks/sdks';
import { BoardGameCellEffectSystem } from '../cell-effects/BoardGameCellEffectSystem';
import { BoardGameDiceMultiplierSystem } from '../dice/BoardGameDiceMultiplierSystem';
import { BoardGameDiceRollSystem } from '../dice/BoardGameDiceRollSystem';
import type { MultiplierOptions } from '../dice/multiplierHandlers';
import { BoardGameMovePlayerSystem } from '../movement/BoardGameMovePlayerSystem';
import { BoardGameSkipPlayerAnimationSystem } from '../movement/skipAnimation';
import { SkinsSystem } from '../skins/SkinsSystem';
import {
  BoardGameDiceRollAnimationBuilder,
  BoardGameMultiplierChangeAnimationBuilder,
  BoardGameSkipPlayerAnimationAnimationBuilder,
  ChangePlayersSkinAnimationBuilder,
  UpdateEntitiesLevelAnimationBuilder,
  UpdatePlayersPositionAnimationBuilder,
  UpdatePlayersSkinAnimationBuilder,
} from './boardBuilders';
import { AddBuildingLevelCellEffectAnimationCreator } from './cell-effects/AddBuildingLevelCellEffectAnimationCreator';
import { AddMovesCellEffectAnimationCreator } from './cell-effects/AddMovesCellEffectAnimationCreator';
import {
  AnalyticsAddBuildingLevelCellEffectAnimationCreator,
  AnalyticsCellEffectAnimationCreator,
  AnalyticsMovesCellEffectAnimationCreator,
} from './cell-effects/analytics';
import {
  BoardGameCellEffectAnimationBuilder,
  type CellEffectAnimationCreator,
  type CellEffectCreators,
} from './cell-effects/BoardGameCellEffectAnimationBuilder';
import {
  GraphMoveCellEffectAnimationCreator,
  GraphSkipMoveCellEffectAnimationCreator,
} from './cell-effects/hops';
import {
  DiceRollAgainCellEffectAnimationCreator,
  GiveRandomRewardCellEffectAnimationCreator,
  GiveRewardCellEffectAnimationCreator,
} from './cell-effects/rewards';
import {
  BoardGamePlayerSkinResolver,
  DecoratorBoardGamePlayerCellPositionResolver,
  type PlayerResolvers,
  VectorBoardGamePlayerDirectionResolver,
} from './PlayerLook';
import { BoardGameLockAnimationBuilder } from './ScreenLock';
import type { BoardGameMultiplierViewComponent } from './views/BoardGameMultiplierViewComponent';
import type { BoardGameSkipPlayerAnimationViewComponent } from './views/BoardGameSkipPlayerAnimationViewComponent';

export interface BoardViews {
  diceViews: readonly SpineEntityViewComponent[];
  multiplierView: BoardGameMultiplierViewComponent | null;
  skipPlayerAnimationView: BoardGameSkipPlayerAnimationViewComponent | null;
}

export interface StageOptions extends MultiplierOptions, BoardViews {
  boardGame: { isLocked: boolean };
  world: World;
  eventGame: MultiplierOptions['eventGame'] & { hasPremium(): boolean };
  actionManager: Pick<ActionManager, 'run'>;
  rewardManager: Pick<RewardManager, 'get'>;
  sdks: Pick<Sdks, 'analytics'>;
  pipelineSystem: PipelineSystem;
  syncStateSystem: SyncStateSystem;
  /** Plays the lessons. */
  scenarios: ScenarioGameActionBuilder;
  showNoMovesWindowAction: ActionId;
}

const skins = {
  default: { skins: { front: 'standart_front', back: 'standart_back' } },
  premium: { skins: { front: 'prem_front', back: 'prem_back' }, loopedAnimations: ['idle_premium'] },
};

const LOAD = LoadSystem.STATE;
const { STATE_CHANGED, STATE_DO_SYNC } = SkinsSystem;

const on = (state: StateKey, builder: GameActionBuilder): GameActionEntry => ({ state, builder });

/** Creates what the player sees of a run of the rules, one stage after another. */
export function createStages(options: StageOptions): GameActionPipeline {
  const { world, boardGame } = options;
  const player: PlayerResolvers = {
    playerCellPositionResolver: new DecoratorBoardGamePlayerCellPositionResolver(),
    playerDirectionResolver: new VectorBoardGamePlayerDirectionResolver(),
    playerSkinResolver: new BoardGamePlayerSkinResolver({ skins }),
  };
  const onBoard = { world, ...player };
  const lock = new BoardGameLockAnimationBuilder({ boardGame, lock: true });
  const unlock = new BoardGameLockAnimationBuilder({ boardGame, lock: false });
  const dress = new UpdatePlayersSkinAnimationBuilder(onBoard);
  const report = new TutorialAnalyticsActionBuilder(options);
  const skip = new BoardGameSkipPlayerAnimationAnimationBuilder(options);
  const multiplier = new BoardGameMultiplierChangeAnimationBuilder(options);
  const noMoves = new RunActionActionBuilder({
    actionManager: options.actionManager,
    action: options.showNoMovesWindowAction,
  });
  const effects = new BoardGameCellEffectAnimationBuilder({
    ...options,
    creators: createCreators(options, player),
  });
  const decorators = ['building-stage', 'building-level'];
  return [
    [
      on(LOAD, new UpdatePlayersPositionAnimationBuilder(onBoard)),
      on(LOAD, new UpdateEntitiesLevelAnimationBuilder({ world, decorators })),
    ],
    [on(STATE_CHANGED, lock)],
    [on(STATE_CHANGED, new ChangePlayersSkinAnimationBuilder(onBoard))],
    // Starts the looped animations of the new skin.
    [on(STATE_CHANGED, dress)],
    [on(STATE_CHANGED, unlock)],
    [on(LOAD, dress)],
    [
      on(TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP, options.scenarios),
      on(TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP, report),
    ],
    [
      on(TutorialSystem.STATE_START_TUTORIAL_STEP, options.scenarios),
      on(TutorialSystem.STATE_START_TUTORIAL_STEP, report),
    ],
    [
      on(BoardGameDiceRollSystem.STATE_DICE_ROLL, lock),
      // If the player's piece moves on, the next cell's effects lock the board again.
      on(BoardGameCellEffectSystem.STATE_PROCESS_END, unlock),
    ],
    [
      on(
        BoardGameDiceRollSystem.STATE_DICE_ROLL,
        new BoardGameDiceRollAnimationBuilder({ views: options.diceViews }),
      ),
      on(BoardGameDiceRollSystem.STATE_ERROR, noMoves),
    ],
    [on(BoardGameCellEffectSystem.STATE_PROCESS, effects)],
    [on(BoardGameSkipPlayerAnimationSystem.STATE_PROCESS, skip), on(LOAD, skip)],
    [
      on(BoardGameDiceMultiplierSystem.STATE_PROCESS, multiplier),
      on(BoardGameMovePlayerSystem.STATE_PROCESSED, multiplier),
      // Sent when all windows are closed: the player may have bought throws.
      on(STATE_DO_SYNC, multiplier),
      on(LOAD, multiplier),
    ],
  ];
}

/** Creates the animations for what a cell does, and reports them: of a move, only the last hop. */
function createCreators(options: StageOptions, player: PlayerResolvers): CellEffectCreators {
  const { world, sdks } = options;
  const onBoard = { ...options, ...player };
  const reported = (creator: CellEffectAnimationCreator) =>
    new AnalyticsCellEffectAnimationCreator(creator, world, sdks);
  const reportedMove = (creator: CellEffectAnimationCreator) =>
    new AnalyticsMovesCellEffectAnimationCreator(creator, world, sdks);
  return {
    moveToCell: reportedMove(new GraphMoveCellEffectAnimationCreator(onBoard)),
    skipToCell: reportedMove(new GraphSkipMoveCellEffectAnimationCreator(onBoard)),
    addMoves: reported(new AddMovesCellEffectAnimationCreator(world)),
    giveReward: reported(new GiveRewardCellEffectAnimationCreator(options)),
    diceRollAgain: reported(new DiceRollAgainCellEffectAnimationCreator(world)),
    giveRandomReward: reported(new GiveRandomRewardCellEffectAnimationCreator(options)),
    addBuildingLevel: new AnalyticsAddBuildingLevelCellEffectAnimationCreator(
      new AddBuildingLevelCellEffectAnimationCreator(onBoard),
      world,
      sdks,
    ),
  };
}
