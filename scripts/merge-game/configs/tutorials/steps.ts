import type { CursorStep, EntityStep, ScenarioStep } from '@quorvane/playrig';
import type { ConditionRecord, TutorialStepOptions } from '@quorvane/tesselix/engine';
import type { TextKey } from '#assets/locales/TextKey';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { ItemQuery } from './conditions';

/** Groups play one after another; the steps of a group play together. */
export type Scenario = readonly (readonly ScenarioStep[])[];

export interface TutorialEntry {
  /** Without a condition, the tutorial may begin at any time. */
  condition?: ConditionRecord;
  steps: readonly TutorialStepOptions[];
}

/** Tutorials in the order in which they are offered to the player. */
export type TutorialsRecord = Readonly<Record<string, TutorialEntry>>;

interface Phase {
  /** Without it, the phase plays at once. */
  when?: ConditionRecord;
  play: Scenario;
}

interface Step extends Pick<TutorialStepOptions, 'async' | 'completeImmediately' | 'givesWay'> {
  start: Phase;
  complete: Phase;
}

/** Numbers the steps of a tutorial from 1. */
export const steps = (...list: Step[]): TutorialStepOptions[] =>
  list.map(({ start, complete, ...options }, index) => ({
    key: String(index + 1),
    type: 'scenario',
    ...options,
    data: { start: phase(start), complete: phase(complete) },
  }));

const phase = ({ when, play }: Phase) => ({ ...(when && { condition: when }), scenario: play });

/** Plays the steps one after another. */
export const inTurn = (...list: readonly ScenarioStep[]): Scenario => list.map((step) => [step]);

// Targets of steps. Places in the scene are given by their names, such as 'cursor' for the hand and
// 'selection' for the frame around the selected item; cells and items like this:

export const cell = (row: number, col: number) => ({ type: 'grid', grid: 'tiles', cells: [{ row, col }] });
export const itemsAt = (row: number, col: number) => ({ ...cell(row, col), only: 'entities' });
export const items = (entity: ItemQuery) => ({ type: 'grid', grid: 'tiles', entity, only: 'entities' });
/** Only one of several matching items. */
export const first = (entity: ItemQuery) => ({ ...items(entity), index: 0 });
/** The one of several places that is on the screen now. */
export const activeOf = (...targets: string[]) => ({ type: 'filtering', filter: 'active', targets });

/** An item that can be dragged, so it isn't under a web. */
export const free = (type: MergeItemName): ItemQuery => ({ type, enabledComponents: ['drag'] });
export const webbed = (type: MergeItemName): ItemQuery => ({ type, disabledComponents: ['drag'] });

export const dim: ScenarioStep = { type: 'backdrop', action: 'show' };
/** Waits until the player has seen an order's coins land in the purse, or an item on the board. */
export const dimAfterLanding: ScenarioStep = { ...dim, delay: 1.2 };
export const light: ScenarioStep = { type: 'backdrop', action: 'hide' };
export const highlight = (...targets: unknown[]): ScenarioStep => ({ type: 'highlight', targets });
export const dimAgain = (...targets: unknown[]): ScenarioStep => ({
  type: 'highlight',
  action: 'unhighlight',
  targets,
});

const input =
  (action: string) =>
  (...targets: unknown[]): ScenarioStep => ({
    type: 'input',
    action,
    ...(targets.length > 0 && { targets }),
  });
export const lockInput: ScenarioStep = input('lock')();
export const unlockInput: ScenarioStep = input('unlock')();
/** Lets touches reach the targets while the input is locked or the screen is dimmed. */
export const attach = input('attach');
/** Keeps touches from highlighted targets. */
export const detach = input('detach');
/** Waits for a touch on one of the targets or, without targets, anywhere. */
export const waitForTouch = input('wait');
/** Waits for a touch anywhere, but not for a hasty one that would dismiss words as soon as they appear. */
export const waitForReader: ScenarioStep = { ...waitForTouch(), delay: 1 };

export const hideHand: ScenarioStep = { type: 'cursor', cursor: 'cursor', action: 'hide' } as CursorStep;
/** Moves the hand from one target to the other, and hides it while the player drags on `watches`. */
export const handMoves = (from: unknown, to: unknown, watches: unknown = 'grid'): ScenarioStep =>
  ({ type: 'cursor', cursor: 'cursor', path: [[from], [to]], input: [watches] }) as CursorStep;
export const handTaps = (target: unknown, more: Partial<CursorStep> = {}): ScenarioStep =>
  ({ type: 'cursor', cursor: 'cursor', path: [[target]], state: 'tap', ...more }) as CursorStep;

const DIALOG_PREFAB = 'resources/merge/dialogs/default';
/** In the middle of the lower edge. */
export const CENTER = 'dialog-center';
const LEFT_AND_TOP = ['dialog-left', 'dialog-top-center'];
/** Places the dialog box on the left, or at the top if it would cover something highlighted there. */
export const LEFT_OR_TOP = { type: 'filtering', filter: 'notOverlaps', targets: LEFT_AND_TOP };
/** The one of these two places where the dialog box is now, for `endTalk`. */
export const SHOWN_LEFT_OR_TOP = { type: 'filtering', filter: 'shownDialog', targets: LEFT_AND_TOP };
const CENTER_AND_TOP = [CENTER, 'dialog-top-center'];
/** Places the dialog box at the bottom as usual, or at the top if it would cover something highlighted. */
export const CENTER_OR_TOP = { type: 'filtering', filter: 'notOverlaps', targets: CENTER_AND_TOP };
/** The one of these two places where the dialog box is now, for `endTalk`. */
export const SHOWN_CENTER_OR_TOP = { type: 'filtering', filter: 'shownDialog', targets: CENTER_AND_TOP };

export const say = (translation: TextKey, holder: unknown = CENTER, speaker = 'doravi'): ScenarioStep => ({
  type: 'dialog',
  holder,
  prefab: DIALOG_PREFAB,
  // The next step doesn't wait for a tap on the text, which stays until `endTalk`.
  state: 'skip',
  dialog: { translation, speech: { speaker } },
});
export const endTalk = (holder: unknown = CENTER): ScenarioStep => ({
  type: 'dialog',
  holder,
  state: 'close',
});

/** Changes what the first matching item can do. It is fine if none matches. */
export const change = (query: ItemQuery, changes: Partial<EntityStep>): ScenarioStep =>
  ({
    type: 'entity',
    action: 'update',
    grid: 'tiles',
    entity: query,
    findEntityInRuntime: true,
    ...changes,
  }) as EntityStep;

/** Makes a merge with the item in this cell leave its result there, even if the player drags this item. */
export const stays = (row: number, col: number): ScenarioStep =>
  ({
    type: 'entity',
    action: 'update',
    grid: 'tiles',
    cell: { row, col },
    findEntityInRuntime: true,
    addComponents: { tutorialTarget: {} },
  }) as EntityStep;

/** Keeps the player from putting the item into the inventory instead. */
export const keepOnBoard = (type: MergeItemName): ScenarioStep =>
  change(free(type), { removeComponents: { inventoryItem: {} } });
/** Keeps the item in its cell until `unpin`. */
export const pin = (query: ItemQuery): ScenarioStep =>
  change(query, { removeComponents: { drag: {}, inventoryItem: {} } });
export const unpin = (query: ItemQuery): ScenarioStep =>
  change(query, { addComponents: { drag: {}, inventoryItem: {} } });
/** Brings back the components that `updateComponents` has replaced. */
export const restore = (query: ItemQuery): ScenarioStep => change(query, { action: 'restore' });

/** Gives the board an input without effect, so that it runs its rules and a step can end without a touch. */
export const wakeBoard = { type: 'inputSystem', input: { type: 'MockInputHandler' } } as ScenarioStep;

const column = (action: string, options?: object) =>
  ({ type: 'taskCollection', action, options }) as ScenarioStep;
/** Moves one part of the column beside the board above another. Both are given by their names. */
export const moveAbove = (target: string, other: string): ScenarioStep =>
  column('changeElementIndex', { target, moveAbove: other });
export const toTopOfColumn: ScenarioStep = column('updateScroll');

/** Runs a method of `EventBarComponent`, such as "scrollTo", for the element with the key `holderKey`. */
export const eventBar = (action: string, holderKey: string) =>
  ({ type: 'eventBar', action, options: { holderKey } }) as ScenarioStep;
