import { globals } from '@quorvane/stage';
import { userStorage } from '../../saved-data/userStorage';
import { aside, enter, exit, pause } from '../cues';
import type { Cue, Story } from '../Story';
import { talk } from '../talk';

/** The next room's story begins with this number, too. */
const LAST_STEP = 109;

/** In a finished room, skips the story to its last step. */
const skipAhead: Cue = () => {
  const { tasksAwardReceived, openNewRoomTaskCompleted } = globals.currentRoom ?? {};
  const isFinished = tasksAwardReceived && openNewRoomTaskCompleted;
  if (isFinished && (userStorage.getTutorial() ?? 0) < LAST_STEP) userStorage.setTutorial(LAST_STEP);
};

export const richladyKitchen: Story = {
  sharedCounterStart: 105,
  always: skipAhead,
  steps: {
    105: { play: [enter('Amber'), 'dialog_room7_entrance', exit('Amber')], movesOn: 'atEnd' },
    105.1: {
      when: { group: 2 },
      play: [
        enter('Amber'),
        talk('dialog_room7_wall', { fromLine: { 2: enter('Ravadu') } }),
        exit('Amber', 'Ravadu'),
      ],
      movesOn: 'atEnd',
    },
    106: { when: { group: 3, task: 3 }, play: 'dialog_room7_window', movesOn: 'beforeScene' },
    107: { when: { group: 5, task: 8 }, play: 'dialog_room7_stove', movesOn: 'beforeScene' },
    108: {
      when: 'halfAward',
      play: [
        enter('Amber', 'Ravadu'),
        talk('dialog_room7_first_tasks_reward_part_2', { fromLine: { 6: exit('Amber', 'Ravadu') } }),
        // Again, for players who skip the dialog.
        exit('Amber', 'Ravadu'),
      ],
      movesOn: 'atEnd',
    },
    108.1: { when: { group: 10, task: 20 }, play: 'dialog_room7_coffee', movesOn: 'beforeScene' },
    109: {
      when: 'finished',
      play: [
        aside(pause(1), enter('Robin', 'Doravi')),
        'dialog_room7_offer_next_room',
        exit('Robin', 'Doravi'),
      ],
      leaves: true,
      next: LAST_STEP,
    },
  },
};
