import type { ScenarioStep } from '@quorvane/playrig';
import type { ConditionRecord } from '@quorvane/tesselix/engine';
import type { TextKey } from '#assets/locales/TextKey';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { ItemQuery } from './conditions';
import { all, any, canPay, emptyCell, firstInStorage, not, noWindow, state, taskDone } from './conditions';
import {
  activeOf,
  attach,
  CENTER_OR_TOP,
  change,
  dim,
  dimAfterLanding,
  endTalk,
  first,
  free,
  handMoves,
  handTaps,
  hideHand,
  highlight,
  inTurn,
  items,
  keepOnBoard,
  light,
  lockInput,
  pin,
  restore,
  SHOWN_CENTER_OR_TOP,
  say,
  steps,
  type TutorialEntry,
  unlockInput,
  unpin,
  waitForTouch,
  webbed,
} from './steps';

type Step = Parameters<typeof steps>[0];

// The second names are for layouts with a button of their own below the board. No scene has these now.
const STORAGE = ['storage', 'storage-bottom'];
const BACK = ['back', 'back-bottom'];
/** The card of the group's first order. */
const ORDER = { type: 'task', taskType: 'task-1' };

/** Matches the item that a step is about, whatever its type. */
export const TARGET: ItemQuery = { enabledComponents: ['tutorialTarget'] };

/** Teaches the player to merge a free item with one of the same type under a web. */
export const mergeIntoWeb = (type: MergeItemName): Step => ({
  start: {
    play: inTurn(
      lockInput,
      attach(items(free(type))),
      keepOnBoard(type),
      handMoves(items(free(type)), first(webbed(type))),
    ),
  },
  complete: { when: state('merge'), play: inTurn(hideHand, unlockInput) },
});

/** Teaches the first tap on a generator, which gives exactly what the next steps need. */
export const firstTap = (type: MergeItemName, gives: MergeItemName, text: TextKey): Step => ({
  start: {
    play: inTurn(
      dim,
      change(free(type), { addComponents: { tutorialTarget: {} } }),
      change(TARGET, {
        updateComponents: {
          emitOnTap: { type: 'random', target: 'emptyCell', entities: { [gives]: { amount: 1 } } },
        },
        removeComponents: { drag: {}, inventoryItem: {} },
      }),
      highlight('selection', 'cursor', items(TARGET)),
      handTaps(items(TARGET)),
      say(text),
    ),
  },
  complete: {
    when: state('emit'),
    play: inTurn(
      light,
      hideHand,
      endTalk(),
      unpin(TARGET),
      restore(TARGET),
      change(TARGET, { removeComponents: { tutorialTarget: {} } }),
    ),
  },
});

/** Teaches the player to hand in an order. */
export const firstOrder: Step = {
  async: true,
  start: {
    play: inTurn(
      dim,
      highlight(ORDER, 'cursor', 'selection'),
      handTaps('tasks-cursor-place', { hideOnTouchStart: true, input: [ORDER] }),
      waitForTouch(ORDER),
      hideHand,
      light,
    ),
  },
  complete: { when: state('completeTask'), play: [] },
};

/** Plays when `item` is next in the storage and the board has room for it. */
export const fromStorage = (item: MergeItemName, text: TextKey, event?: ConditionRecord): TutorialEntry => ({
  condition: all(noWindow, ...(event ? [event] : []), firstInStorage(item), emptyCell),
  steps: steps({
    start: {
      play: inTurn(
        dim,
        highlight(...STORAGE, 'cursor'),
        handTaps(activeOf(...STORAGE), { input: STORAGE }),
        say(text),
      ),
    },
    complete: {
      when: any(state('popFromStorage'), not(firstInStorage(item))),
      play: inTurn(light, endTalk(), hideHand),
    },
  }),
});

/** Shows the player the way back to the room. */
export const toTheRoom = (
  condition: ConditionRecord,
  done: ConditionRecord,
  text: TextKey,
): TutorialEntry => ({
  condition,
  steps: steps({
    start: {
      play: inTurn(
        dimAfterLanding,
        highlight(...BACK, 'cursor'),
        handTaps(activeOf(...BACK), { input: BACK }),
        say(text),
      ),
    },
    complete: { when: done, play: inTurn(endTalk(), hideHand, light) },
  }),
});

/** Sends the player back to the room when there is enough to pay for this room task. */
export const toTheTask = (roomConfigId: number, taskId: number, text: TextKey): TutorialEntry =>
  toTheRoom(
    all(noWindow, not(taskDone(roomConfigId, taskId)), canPay(roomConfigId, taskId)),
    any(state('exitGame'), taskDone(roomConfigId, taskId)),
    text,
  );

/** Asks for a tap on this item, which can't be moved until then. */
export const tapOn = (
  query: ItemQuery,
  done: ConditionRecord,
  text?: TextKey,
  begin: ScenarioStep = dim,
): Step => ({
  start: {
    play: inTurn(
      begin,
      // The item is marked because `query` may ask for components that are removed from it below.
      change(query, { addComponents: { tutorialTarget: {} } }),
      pin(TARGET),
      // Leaves out the selection, which may still be on another item.
      highlight('cursor', items(TARGET)),
      handTaps(items(TARGET)),
      ...(text ? [say(text, CENTER_OR_TOP)] : []),
    ),
  },
  complete: {
    when: done,
    play: inTurn(
      light,
      ...(text ? [endTalk(SHOWN_CENTER_OR_TOP)] : []),
      hideHand,
      unpin(TARGET),
      change(TARGET, { removeComponents: { tutorialTarget: {} } }),
    ),
  },
});
