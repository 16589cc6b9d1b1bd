import type { ScenarioStep } from '@quorvane/playrig';
import { Button, type RenderGroup } from '@quorvane/stage';
import { LAYER_DEFAULT } from '@quorvane/tesselix/engine';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { opensDuring } from '#scripts/common/opensDuring';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import {
  dimAgain,
  endTalk,
  handTaps,
  say,
  steps,
  type TutorialsRecord,
  waitForReader,
  waitForTouch,
  wakeBoard,
} from '#scripts/merge-game/configs/tutorials/steps';

/** A place that the window's prefabs have named. */
const place = (holder: string) => ({ type: 'targetComponent', holder });
const part = (name: string) => place(`preciseThrow.${name}`);
const balloonAt = (row: number, col: number) => ({ type: 'gridEntity', row, col, layer: LAYER_DEFAULT });

const hand = part('cursor');
const talk = part('dialog');
/** Above the shade, which covers the board. */
const ABOVE_SHADE: RenderGroup = 'topCamera';

const emit = (event: string, options?: unknown): ScenarioStep => ({
  type: 'gameEvent',
  action: 'emit',
  event,
  options,
});
const show = (isShown: boolean, ...targets: unknown[]): ScenarioStep => ({
  type: 'toggleNode',
  status: isShown,
  targets,
});
const enableButtons = (isEnabled: boolean, ...targets: unknown[]): ScenarioStep => ({
  type: 'toggleComponent',
  name: Button,
  status: isEnabled,
  targets,
});
/** With `false`, disables the info button and the targets, and hides the close button. */
const allowLeaving = (isAllowed: boolean, ...targets: unknown[]): ScenarioStep[] => [
  enableButtons(isAllowed, part('info'), ...targets),
  show(isAllowed, place('windowCloseButton')),
];
const lift = (...targets: unknown[]): ScenarioStep => ({ type: 'highlight', group: ABOVE_SHADE, targets });

const pointAt = (target: unknown): ScenarioStep =>
  handTaps(target, { cursor: hand, input: [target], hideOnTouchStart: true });
const hideHand: ScenarioStep = { type: 'cursor', cursor: hand, action: 'hide' };
const speak = (step: 1 | 2 | 3 | 4 | 5): ScenarioStep[] => [
  emit(InterfaceEvents.PLAY_SOUND, 'emitEntity'),
  say(`preciseThrowTutorialStep${step}`, talk),
];
/** Throws a dart for the player, who has just touched this balloon. */
const pop = (row: number, col: number): ScenarioStep => ({
  type: 'gridInputSystem',
  input: { type: 'raw', row, col, layer: LAYER_DEFAULT },
});

const holdKeys = emit(InterfaceEvents.HOT_KEYS_DISABLED, true);
const freeKeys = emit(InterfaceEvents.HOT_KEYS_DISABLED, false);
const dim = show(true, part('shade'));
const light = show(false, part('shade'));

/**
 * A step is complete when the board's rules run with this state: after any input, or when an entity has left
 * the board.
 */
const state = (name: 'input' | 'remove') => ({ type: 'state', state: name });

/**
 * The player learns where the game is found, pops the balloons over the first toy, and hears about the
 * rewards.
 */
export const DefaultPreciseThrowGameTutorial: TutorialsRecord = {
  start: {
    steps: steps(
      {
        start: {
          play: [
            [
              holdKeys,
              show(false, part('content')),
              emit(InterfaceEvents.SHOW, { force: true, items: ['eventIcons'] }),
              // A copy of the button that opens the game.
              show(true, part('icon')),
              lift(part('icon'), hand),
              ...speak(1),
              pointAt(part('icon')),
              waitForTouch(part('icon')),
            ],
            [endTalk(talk), emit(InterfaceEvents.SHOW, { force: true }), wakeBoard],
          ],
        },
        complete: {
          when: state('input'),
          play: [
            [
              show(true, part('content')),
              show(false, part('icon')),
              hideHand,
              dimAgain(part('icon')),
              freeKeys,
            ],
          ],
        },
      },
      {
        start: {
          play: [
            [
              ...allowLeaving(false, part('offerButton')),
              holdKeys,
              dim,
              lift(part('goals'), hand),
              ...speak(2),
              waitForReader,
            ],
            [
              dimAgain(part('goals')),
              lift(balloonAt(0, 0)),
              ...speak(3),
              pointAt(balloonAt(0, 0)),
              waitForTouch(balloonAt(0, 0)),
            ],
            [light, endTalk(talk), pop(0, 0)],
          ],
        },
        complete: {
          when: state('remove'),
          play: [[hideHand, freeKeys, ...allowLeaving(true, part('offerButton'))]],
        },
      },
      {
        start: {
          play: [
            [
              // From here on, the button that sells darts works.
              ...allowLeaving(false),
              holdKeys,
              dim,
              lift(balloonAt(1, 0), hand),
              ...speak(4),
              pointAt(balloonAt(1, 0)),
              waitForTouch(balloonAt(1, 0)),
            ],
            [light, endTalk(talk), pop(1, 0)],
          ],
        },
        complete: {
          when: state('remove'),
          play: [[hideHand, freeKeys, ...allowLeaving(true)]],
        },
      },
      {
        start: {
          play: [
            [
              ...allowLeaving(false),
              holdKeys,
              dim,
              lift(part('gift'), hand),
              ...speak(5),
              pointAt(part('giftReward')),
              waitForReader,
            ],
            [light, endTalk(talk), dimAgain(part('gift')), wakeBoard],
          ],
        },
        complete: {
          when: state('input'),
          play: [
            [
              hideHand,
              freeKeys,
              ...allowLeaving(true),
              {
                type: 'action',
                key: ACTIONS.SHOW_PRECISE_THROW_INFO_WINDOW,
                // The room's checks, which have opened the game, may still be waiting for it.
                options: opensDuring.roomUpdate,
              },
            ],
          ],
        },
      },
    ),
  },
};
