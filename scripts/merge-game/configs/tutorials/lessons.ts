import type { ScenarioStep } from '@quorvane/playrig';
import type { ConditionRecord } from '@quorvane/tesselix/engine';
import type { TextKey } from '#assets/locales/TextKey';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { ItemQuery } from './conditions';
import { all, any, canPay, emptyCell, firstInStorage, not, noWindow, state, taskDone } from './conditions';
import {
  activeOf,
  attach,
  CLEAR,
  change,
  dim,
  dimAfterOrder,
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
  SHOWN_CLEAR,
  say,
  steps,
  type TutorialEntry,
  unlockInput,
  unpin,
  waitForTouch,
  webbed,
} from './steps';

type Step = Parameters<typeof steps>[0];

const STORAGE = ['storage', 'storage-bottom'];
const BACK = ['back', 'back-bottom'];
const ORDER = { type: 'task', taskType: 'task-1' };

/** The item that a step is about, whatever it is called. */
export const TARGET: ItemQuery = { enabledComponents: ['tutorialTarget'] };

/** The free one onto its like under a web. */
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

/** The first tap gives just what the next steps need. */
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

/** Something waits in the storage, and there is room for it. */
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

/** The hand shows the way back to the room. */
export const toTheRoom = (
  condition: ConditionRecord,
  done: ConditionRecord,
  text: TextKey,
): TutorialEntry => ({
  condition,
  steps: steps({
    start: {
      play: inTurn(
        dimAfterOrder,
        highlight(...BACK, 'cursor'),
        handTaps(activeOf(...BACK), { input: BACK }),
        say(text),
      ),
    },
    complete: { when: done, play: inTurn(endTalk(), hideHand, light) },
  }),
});

/** There is enough for the next piece of decoration. */
export const toTheTask = (roomConfigId: number, taskId: number, text: TextKey): TutorialEntry =>
  toTheRoom(
    all(noWindow, not(taskDone(roomConfigId, taskId)), canPay(roomConfigId, taskId)),
    any(state('exitGame'), taskDone(roomConfigId, taskId)),
    text,
  );

/** The hand asks for a tap on this item, which stays where it is until then. */
export const tapOn = (
  query: ItemQuery,
  done: ConditionRecord,
  text?: TextKey,
  begin: ScenarioStep = dim,
): Step => ({
  start: {
    play: inTurn(
      begin,
      // Marked, because the query may ask for what the item must do without for now.
      change(query, { addComponents: { tutorialTarget: {} } }),
      pin(TARGET),
      // Without the selection: it may still be on another item.
      highlight('cursor', items(TARGET)),
      handTaps(items(TARGET)),
      ...(text ? [say(text, CLEAR)] : []),
    ),
  },
  complete: {
    when: done,
    play: inTurn(
      light,
      ...(text ? [endTalk(SHOWN_CLEAR)] : []),
      hideHand,
      unpin(TARGET),
      change(TARGET, { removeComponents: { tutorialTarget: {} } }),
    ),
  },
});
