import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { aside, exit, forcedOnSpots, hide, pause, show, tell } from '../cues';
import type { Story } from '../Story';

const atOnce = { ...forcedOnSpots, isInstant: true };

export const richladyGarden: Story = {
  sharedCounterStart: 50,
  steps: {
    50: { play: ['dialog_50_actressintro', hide('Ravadu')], keepsHudHidden: true },
    51: { play: 'dialog_51_actressintro', movesOn: 'atEnd' },
    55: {
      formerNumbers: [52, 53, 54],
      setsCounter: true,
      when: 'cleaned',
      play: 'dialog_55_actressintro',
      movesOn: 'atEnd',
    },
    56: {
      // Despite the dialog's name, it is the fourth group.
      when: { group: 4 },
      play: [show(['Amber'], atOnce), 'dialog_room2_complete_task_group_three', exit('Amber')],
      movesOn: 'atEnd',
    },
    57: { when: { group: 6, task: 10 }, play: 'dialog_room2_flowers', movesOn: 'beforeScene' },
    58: {
      when: { group: 7 },
      play: [show(['Amber'], atOnce), 'dialog_room2_complete_task_group_seven', exit('Amber')],
      movesOn: 'atEnd',
    },
    // No step has the number 59. The others keep theirs, since saved games contain them.
    60: {
      when: 'finished',
      play: [
        aside(pause(0.4), show(['Doravi', 'Robin'], atOnce)),
        'dialog_room2_offer_next_room',
        exit('Robin', 'Doravi'),
      ],
      after: tell(RoomSceneEvents.TUTORIAL_UPDATED),
      leaves: true,
      // The next room's story begins with this number.
      next: 70,
    },
  },
};
