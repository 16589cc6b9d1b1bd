import { globals } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { isTaskDone } from '../../room-scene/currentRoom';
import { FrontYardEvents } from '../../room-scene/rooms/FrontYardEvents';
import { find, take } from '../actors';
import { act, aside, calm, hideAtOnce, join, keep, pause, recover, request, startle, tell } from '../cues';
import { besideButton, leadInTasks, leadTo, leadToTask } from '../lead';
import type { Condition, Cue, Story, StoryStep } from '../Story';
import { talk } from '../talk';

const { ANIMATE_TRUCK, BREAK_DOORPLATE, SHOW_BOXES } = FrontYardEvents;
const CLEANING_TASK = 2;
/** Target ids of the button that leads to the board: one for each time that the story points at it. */
const PLAY_BUTTON = { first: -9, second: -6 };
/** Target id, in the tasks window, of the tasks that are work and not furniture. */
const WORK = -7;

const canPay = (task: number): Condition => ({
  resource: 'money',
  atLeast: Number(config.meta.roomsConfig[config.meta.rooms.officeFrontYard].tasks[task].price ?? 0),
});

const turnRound: Cue = () => {
  const scaleX = Math.abs(find('Doravi')?.data?.scaleX || 1);
  take('Doravi', { scaleX: -scaleX });
};

const afterTheBoard: readonly StoryStep[] = [
  {
    when: [
      { tutorial: 'secondTaskMoney' },
      // Otherwise the window would open again and again for a player who can't pay for the task.
      canPay(CLEANING_TASK),
      () => !isTaskDone(CLEANING_TASK) && !globals.currentRoom?.firstCleanComplete,
    ],
    play: leadInTasks('dialog_room0_cleaning_2', WORK),
    movesOn: 'beforeScene',
    rests: true,
    // The characters begin to clean at once, and then the buttons come back.
    keepsHudHidden: true,
    next: -4,
  },
  {
    when: { group: 4, task: 5 },
    play: [
      hideAtOnce('Doravi'),
      pause(0.4),
      join('Doravi', { position: { x: 300, y: -70 }, scaleRatio: 1.05, scaleX: 1 }),
      'dialog_room0_mailbox',
    ],
    movesOn: 'atEnd',
    next: -2,
  },
];

export const officeFrontYard: Story = {
  // The game begins here, so the counter never has to be raised.
  sharedCounterStart: Number.NEGATIVE_INFINITY,
  steps: {
    [-10]: {
      play: [
        tell(SHOW_BOXES, false),
        'dialog_room0_entrance_part_1',
        startle('Doravi'),
        aside(pause(1), turnRound),
        aside(pause(2.2), tell(SHOW_BOXES, true)),
        request(ANIMATE_TRUCK),
      ],
      keepsHudHidden: true,
    },
    [-9]: {
      play: talk('dialog_room0_entrance_part_2', {
        ...besideButton,
        anchor: 0,
        fromLine: { 2: recover('Doravi') },
        afterLine: { 2: leadTo('playMerge', PLAY_BUTTON.first) },
      }),
      keepsHudHidden: true,
      rests: true,
    },
    [-8]: {
      // -7 is the counter during the second dialog, where a visit may end.
      formerNumbers: [-7],
      when: canPay(1),
      play: leadToTask({
        dialogs: ['dialog_room0_fixGarage_1', 'dialog_room0_fixGarage_2'],
        steps: [-8, -7],
        target: WORK,
      }),
      keepsHudHidden: true,
    },
    [-6]: [
      { when: { tutorial: 'secondTaskMoney' }, next: -5 },
      {
        when: { task: 1 },
        play: talk('dialog_room0_entrance_part_3', {
          ...besideButton,
          anchor: 0,
          afterLine: { 1: leadTo('playMerge', PLAY_BUTTON.second) },
        }),
        keepsHudHidden: true,
        rests: true,
      },
    ],
    [-5]: afterTheBoard,
    // Until the yard is clean, later visits may lead the player to the cleaning again.
    [-4]: afterTheBoard,
    [-2]: [
      // Once the new doorplate hangs, the old one can't break any more.
      { formerNumbers: [-3], when: { group: 5 } },
      {
        when: { group: 4 },
        play: [
          startle('Doravi'),
          keep('Robin', 'think'),
          request(BREAK_DOORPLATE),
          talk('dialog_room0_breakDoorplate', { isUnskippable: true }),
          calm('Doravi'),
          aside(act('Robin', 'idle')),
        ],
      },
    ],
    // Old saves may lack `tasksComplete` until the room's checks set it.
    [-1]: { when: ['finished', () => globals.currentRoom?.tasksComplete === true], leaves: true },
  },
};
