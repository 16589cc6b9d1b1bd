import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { rooms } from '#scripts/configs/meta/rooms';
import {
  activeEvent,
  all,
  any,
  canPay,
  emptyCell,
  has,
  type ItemQuery,
  newBoard,
  not,
  noWindow,
  onBoard,
  state,
  taskDone,
} from '../tutorials/conditions';
import { firstOrder, firstTap, fromStorage, mergeIntoWeb, TARGET, toTheTask } from '../tutorials/lessons';
import {
  attach,
  cell,
  change,
  detach,
  dim,
  endTalk,
  free,
  handMoves,
  handTaps,
  hideHand,
  highlight,
  inTurn,
  items,
  itemsAt,
  keepOnBoard,
  LEFT_OR_TOP,
  light,
  lockInput,
  pin,
  SHOWN_LEFT_OR_TOP,
  say,
  steps,
  type TutorialsRecord,
  unlockInput,
  unpin,
  waitForReader,
  waitForTouch,
} from '../tutorials/steps';

const { christmasCourtyard: YARD } = rooms;
const SPRUCE = { type: 'closed-ny-spruce-1' } as const;
const SHINING_SPRUCE = { type: 'open-ny-spruce-1' } as const;
const STOVE = { type: 'closed-ny-stove-1' } as const;
const FRIDGE = { type: 'ny-fridge-3' } as const;
/** Neither locked nor empty. */
const FULL_FRIDGE: ItemQuery = { ...FRIDGE, enabledComponents: ['emitOnTap'] };
/** An ornament that can be dragged, as the lesson asks the player to do. */
const ORNAMENT = free('ny-decor-2');

const newYear = activeEvent('newYear');
/** The button that leads to the courtyard when the player can pay for a task there. */
const TO_THE_YARD = 'new-year-meta-tasks-available';
/** In the panel of the selected item: what has to be dragged onto it. */
const WANTED_ITEM = 'unlock-entity-icon';

export const NewYearTutorialsConfig: TutorialsRecord = {
  'new-year-start': {
    condition: all(noWindow, newBoard),
    steps: steps(
      {
        start: {
          // Otherwise the step would wait for `newBoard` after a restart, when the board is no longer new.
          when: noWindow,
          play: inTurn(
            dim,
            keepOnBoard('ny-decorbox-1'),
            highlight('selection', 'cursor', cell(2, 4), cell(3, 4)),
            handMoves(cell(2, 4), cell(3, 4)),
            detach(cell(3, 4)),
          ),
        },
        complete: { when: state('merge'), play: inTurn(light, hideHand) },
      },
      {
        start: {
          play: inTurn(
            lockInput,
            // The new box is in this cell, unless the player has already moved it.
            attach(cell(3, 4), items(free('ny-decorbox-2'))),
            keepOnBoard('ny-decorbox-2'),
            // The first merge has opened the box in this cell, and left what it held under a web.
            handMoves(items(free('ny-decorbox-2')), itemsAt(3, 5)),
          ),
        },
        complete: { when: state('merge'), play: inTurn(hideHand, unlockInput) },
      },
      firstTap('ny-decorbox-3', 'ny-decor-1', 'newYearTapToSeeTurorial'),
      mergeIntoWeb('ny-decor-1'),
      mergeIntoWeb('ny-decor-2'),
      firstOrder,
    ),
  },
  'new-year-task-start': {
    condition: all(noWindow, not(taskDone(YARD, 1)), canPay(YARD, 1)),
    steps: steps({
      start: {
        play: [
          // The hand of the lesson before may still be there.
          ...inTurn(hideHand, lockInput),
          // The button may have announced itself before the lesson. `RESOURCES_UPDATED` makes it do so again.
          [
            { type: 'gameEvent', action: 'wait', event: InterfaceEvents.META_TASK_INFO_SHOWN },
            { type: 'gameEvent', action: 'emit', event: InterfaceEvents.RESOURCES_UPDATED },
          ],
          ...inTurn(
            dim,
            highlight(TO_THE_YARD, 'cursor'),
            handTaps(TO_THE_YARD, { input: [TO_THE_YARD] }),
            say('newYearCelebrateTimeTurorial'),
            unlockInput,
          ),
        ],
      },
      complete: { when: any(state('exitGame'), taskDone(YARD, 1)), play: inTurn(endTalk(), light) },
    }),
  },
  secondTaskSnowflakes: toTheTask(YARD, 2, 'newYearPlantTreeTurorial'),
  newYearSpruceStorage: fromStorage('closed-ny-spruce-1', 'newYearDecorateTreeTutorial', newYear),
  newYearSpruceTutorial: {
    condition: all(noWindow, newYear, emptyCell, onBoard(ORNAMENT), onBoard(SPRUCE)),
    steps: steps(
      {
        async: true,
        start: {
          when: all(onBoard(SPRUCE), onBoard(ORNAMENT)),
          play: inTurn(
            dim,
            change(SPRUCE, { removeComponents: { drag: {} } }),
            highlight('cursor', 'selection', WANTED_ITEM, items(SPRUCE)),
            handTaps(items(SPRUCE)),
            say('newYearDecorateTreeTutorial', LEFT_OR_TOP),
            waitForTouch(items(SPRUCE)),
            hideHand,
            // The panel now shows the ornament that the spruce wants. A touch anywhere goes on.
            detach(items(SPRUCE), WANTED_ITEM),
            waitForReader,
            light,
            endTalk(SHOWN_LEFT_OR_TOP),
            lockInput,
            change(ORNAMENT, {
              addComponents: { tutorialTarget: {} },
              removeComponents: { inventoryItem: {}, merge: {} },
            }),
            attach(items(TARGET)),
            handMoves(items(TARGET), items(SPRUCE)),
          ),
        },
        complete: { when: state('unlockByEntity'), play: inTurn(hideHand, unlockInput) },
      },
      {
        // Energy may take long to come, and other lessons needn't wait for it.
        givesWay: true,
        start: {
          when: all(onBoard(SHINING_SPRUCE), emptyCell, has('eventEnergy', 1)),
          play: inTurn(
            dim,
            pin(SHINING_SPRUCE),
            highlight('selection', 'cursor', items(SHINING_SPRUCE)),
            handTaps(items(SHINING_SPRUCE), { hideOnTouchStart: true, input: [items(SHINING_SPRUCE)] }),
            say('newYearTapTreeTutorial', LEFT_OR_TOP),
          ),
        },
        complete: {
          when: state('emit'),
          play: inTurn(unpin(SHINING_SPRUCE), light, endTalk(SHOWN_LEFT_OR_TOP), hideHand),
        },
      },
    ),
  },
  newYearFridgeStorage: fromStorage('ny-fridge-3', 'newYearPrepareTreatsTutorial', newYear),
  newYearStoveStorage: fromStorage('closed-ny-stove-1', 'newYearPrepareTreatsTutorial', newYear),
  newYearStoveTap: {
    condition: all(noWindow, newYear, has('eventEnergy', 1), onBoard(STOVE), onBoard(FULL_FRIDGE), emptyCell),
    steps: steps({
      start: {
        play: inTurn(
          dim,
          change(STOVE, { removeComponents: { drag: {} } }),
          highlight('cursor', 'selection', WANTED_ITEM, items(STOVE)),
          handTaps(items(STOVE)),
          say('newYearCookTutorialTutorial', LEFT_OR_TOP),
          waitForTouch(items(STOVE)),
          change(STOVE, { addComponents: { drag: {} } }),
          // Ends the highlights of the stove, before the fridge gets its own.
          light,
          dim,
          pin(FRIDGE),
          highlight('selection', 'cursor', items(FRIDGE)),
          handTaps(items(FRIDGE), { hideOnTouchStart: true, input: [items(FRIDGE)] }),
          endTalk(SHOWN_LEFT_OR_TOP),
          say('newYearTakeFoodTutorial', LEFT_OR_TOP),
        ),
      },
      complete: {
        when: state('emit'),
        play: inTurn(unpin(FRIDGE), light, endTalk(SHOWN_LEFT_OR_TOP), hideHand),
      },
    }),
  },
};
