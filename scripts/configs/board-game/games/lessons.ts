import type { ScenarioStep } from '@quorvane/playrig';
import type { ConditionRecord } from '@quorvane/tesselix/engine';
import type { TextKey } from '#assets/locales/TextKey';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { all, has, not, noWindow, state } from '#scripts/merge-game/configs/tutorials/conditions';
import {
  CENTER,
  dim,
  dimAgain,
  endTalk,
  handTaps,
  hideHand,
  highlight,
  light,
  type Scenario,
  say as sayAs,
  steps,
  type TutorialsRecord,
  unlockInput,
  waitForReader,
  waitForTouch,
  wakeBoard,
} from '#scripts/merge-game/configs/tutorials/steps';
import type { CalendarSeason } from '../../constants/CalendarSeasons';
import { type TaskId, TaskIds } from '../../constants/TaskIds';
import { WINDOWS } from '../../constants/WindowConstants';
import { type EventName, EventNames } from '../../event-games/EventNames';
import type { ResourceName } from '../../general/resourcesEnum';

interface SeasonNames {
  battlePass: EventName;
  battlePassWindow: string;
  /** Counts the throws of the dice that the player has left. */
  diceRoll: ResourceName;
  /** 1 if the player has bought the premium piece. */
  premiumPiece: ResourceName;
  /** The id of the scripted scene that shows the player the rules of the dice board. */
  infoTask: TaskId;
}

function namesOf(season: Lowercase<CalendarSeason>): SeasonNames {
  const key = season.toUpperCase() as Uppercase<CalendarSeason>;
  return {
    battlePass: EventNames[`${key}_BOARD_GAME_BATTLE_PASS`],
    battlePassWindow: WINDOWS[`${key}_BOARD_GAME_BATTLE_PASS_MAIN`],
    diceRoll: `${season}BoardGameDiceRoll`,
    premiumPiece: `${season}BoardGamePremiumPlayer`,
    infoTask: TaskIds[`SHOW_${key}_BOARD_GAME_INFO_WINDOW`],
  };
}

export const seasonNames = {
  /** The dice board from before the seasons. */
  default: {
    battlePass: EventNames.BOARD_GAME_BATTLE_PASS,
    battlePassWindow: WINDOWS.BOARD_GAME_BATTLE_PASS_MAIN,
    diceRoll: 'boardGameDiceRoll',
    premiumPiece: 'boardGamePremiumPlayer',
    infoTask: TaskIds.SHOW_BOARD_GAME_INFO_WINDOW,
  },
  spring: namesOf('spring'),
  summer: namesOf('summer'),
  autumn: namesOf('autumn'),
  winter: namesOf('winter'),
} satisfies Record<string, SeasonNames>;

const say = (text: TextKey, holder: unknown = CENTER): ScenarioStep => sayAs(text, holder, 'robin');
const emit = (event: string, options: unknown): ScenarioStep => ({
  type: 'gameEvent',
  action: 'emit',
  event,
  options,
});
const hotKeysOff = emit(InterfaceEvents.HOT_KEYS_DISABLED, true);
const hotKeysOn = emit(InterfaceEvents.HOT_KEYS_DISABLED, false);
/** Holds back the remaining effects of the cell that the piece has reached, also the one that is due next. */
const holdEffects: ScenarioStep = { type: 'cellEffects', setEnable: false, immediately: true };
const releaseEffects: ScenarioStep = { type: 'cellEffects', setEnable: true };

/** Things on the board: the piece, the cell it stands on and the building it raises. */
const piece = { type: 'entity', entity: 'player' };
const pieceCell = { type: 'cellLink', entity: 'player' };
const pieceBuilding = { type: 'cellBuilding', entity: 'player' };
/** A target to which the scene or a window has given a name. */
const place = (holder: string) => ({ type: 'targetComponent', holder });
const passButton = place('boardGame.battlePass');
type PassPart = 'freeReward' | 'buyButton';
/** A part of the battle pass's window while that is open. */
const inPass = (part: PassPart) => ({ type: 'openPass', part });
/** A hand that fades out would stay until it appears in its next place. */
const hideHandAtOnce: ScenarioStep = { ...hideHand, animate: false };
/** Shows the pointing hand in front of windows. */
const liftHand: ScenarioStep = { type: 'highlight', group: 'topCamera', targets: ['cursor'] };
const DIALOG_TOP_LEFT = 'dialog-top-left';

const done = (tutorial: string): ConditionRecord => ({ type: 'tutorialState', tutorial, isCompleted: true });
const applied = (hasAppliedEffect: string): ConditionRecord => ({ type: 'cellEffects', hasAppliedEffect });
const noEffects: ConditionRecord = { type: 'cellEffects', hasEffects: false };
const touched = { when: state('input'), play: [] };

/** Throws two of the three dice, with a fixed result. */
const throwSix = {
  type: 'inputSystem',
  input: {
    type: 'BoardGameDiceRollInputHandler',
    data: {
      moves: [
        { type: 'center', value: 3 },
        { type: 'right', value: 3 },
      ],
    },
  },
};

const changeMultiplier = {
  type: 'inputSystem',
  input: { type: 'BoardGameDiceMultiplierChangeInputHandler' },
};

const firstThrow: Scenario = [
  [dim],
  [highlight(piece, pieceCell), say('boardGameTutorialStep1')],
  [waitForReader],
  [endTalk()],
  [say('boardGameTutorialStep2'), highlight('dices', 'cursor'), handTaps('dices'), waitForTouch('dices')],
  [dimAgain('dices', piece, pieceCell), throwSix, endTalk(), light, hideHand],
];

const firstPoints: Scenario = [
  [dim],
  [highlight(piece, pieceCell), say('boardGameTutorialStep4')],
  [waitForReader],
  [wakeBoard, endTalk(), dimAgain(piece, pieceCell), light],
];

/** Points at a part of the pass until the player touches it or one of the `others`, or closes the window. */
const pointAt = (window: string, part: PassPart, text: TextKey, ...others: unknown[]): Scenario => [
  [
    liftHand,
    say(text, DIALOG_TOP_LEFT),
    handTaps(inPass(part)),
    { type: 'windowTouch', window, targets: [inPass(part), ...others] },
  ],
  [endTalk(DIALOG_TOP_LEFT), hideHandAtOnce],
  [wakeBoard],
];

/**
 * Leads the player to the first reward of the pass. Needs no `light` at the end, as the screen lights up when
 * the last window closes.
 */
const firstReward = (window: string): Scenario => [
  [dim, hotKeysOff],
  // The window opens in front of the hand.
  [highlight(passButton, 'cursor'), handTaps(passButton), say('dialog_board_game_battlepass_1')],
  [{ type: 'windowOpening', window, targets: [passButton] }],
  [endTalk(), dimAgain(passButton, 'cursor'), hideHandAtOnce],
  ...pointAt(window, 'freeReward', 'dialog_board_game_battlepass_2'),
];

/** The building gains its level after the player has read the text. */
const firstBuilding: Scenario = [
  [holdEffects],
  [dim],
  [highlight(piece, pieceCell, pieceBuilding), say('boardGameTutorialStep5')],
  [waitForReader],
  [releaseEffects, wakeBoard, endTalk(), dimAgain(piece, pieceCell, pieceBuilding), light],
];

/** The five lessons of a board. */
export function seasonLessons(season: keyof typeof seasonNames): TutorialsRecord {
  const { battlePass, battlePassWindow, diceRoll, premiumPiece, infoTask } = seasonNames[season];
  return {
    start: {
      steps: steps(
        { start: { play: firstThrow }, complete: { when: state('doDiceRoll'), play: [] } },
        {
          start: {
            // Where `throwSix` leads from the start.
            when: all({ type: 'entityVertex', entityType: 'player', vertexId: '7' }, noEffects),
            play: firstPoints,
          },
          complete: touched,
        },
      ),
    },
    battlePass_part1: {
      steps: steps({
        start: {
          when: all(done('start'), { type: 'BattlePassRewardCheck', battlePassEventGameName: battlePass }),
          play: firstReward(battlePassWindow),
        },
        // `dim` has also locked the touches. The window that closes releases only its own lock.
        complete: { when: state('input'), play: [[unlockInput, hotKeysOn]] },
      }),
    },
    battlePass_part2: {
      condition: { type: 'currentWindow', window: battlePassWindow },
      steps: steps({
        start: {
          when: all(done('battlePass_part1'), not(has(premiumPiece, 1))),
          // A tap on the words is enough, so that nobody has to look at the price.
          play: pointAt(battlePassWindow, 'buyButton', 'dialog_board_game_battlepass_3', DIALOG_TOP_LEFT),
        },
        complete: touched,
      }),
    },
    multipliers: {
      // Not during a move: its cells would pay at the new multiplier.
      condition: all(noWindow, noEffects, has(diceRoll, 10), { type: 'executedGameTask', taskId: infoTask }),
      steps: steps({
        start: {
          play: [
            [dim],
            [
              highlight('multiplier', 'cursor'),
              say('boardGameMultiplierTutorial'),
              handTaps('multiplier'),
              waitForTouch('multiplier'),
            ],
            [changeMultiplier],
          ],
        },
        complete: { when: state('multiplierChange'), play: [[endTalk(), light, hideHand]] },
      }),
    },
    building: {
      condition: all(
        { type: 'lastPlayerMove' },
        { type: 'entityCell', entityType: 'player', hasComponent: 'addBuildingLevel' },
        // The piece has arrived: one of these two effects moves it to the cell, and the other does nothing.
        applied('skipToCell'),
        applied('moveToCell'),
      ),
      steps: steps({ start: { play: firstBuilding }, complete: touched }),
    },
  };
}
