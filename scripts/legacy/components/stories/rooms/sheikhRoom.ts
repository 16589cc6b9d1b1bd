import { globals } from '@quorvane/stage';
import { ActionTasks } from '../../meta/RoomEvents';
import { aside, enter, exit, pause, tell, together } from '../cues';
import type { Story } from '../Story';
import { talk } from '../talk';

/**
 * Once this many tasks are listed as completed, the gift of tasks 20 and 21 is next. 19 tasks come before it,
 * but the last of them may be done and not listed yet.
 */
const LISTED_BEFORE_GIFT = 18;

const isGiftNext = (): boolean =>
  (globals.currentRoom?.completedTasksInTasksWindow?.length ?? 0) >= LISTED_BEFORE_GIFT;

export const sheikhRoom: Story = {
  sharedCounterStart: 112,
  // For furniture whose parts come and go with tasks. This room has none yet.
  always: tell(ActionTasks.COMPOSITE_ITEMS),
  steps: {
    112: {
      play: [
        exit('Karima'),
        aside(pause(1), enter('Sheikh')),
        talk('dialog_room9_entrance', { fromLine: { 6: enter('Karima'), 13: exit('Sheikh') } }),
        exit('Karima'),
      ],
      movesOn: 'atEnd',
    },
    113: {
      when: { group: 3, task: 4 },
      play: [talk('dialog_room9_curtains', { fromLine: { 2: enter('Karima') } }), exit('Karima')],
      movesOn: 'beforeScene',
    },
    114: {
      when: 'halfAward',
      play: [
        aside(pause(1), enter('Sheikh')),
        talk('dialog_room9_first_tasks_reward_custom', {
          fromLine: { 5: together(exit('Sheikh'), enter('Karima')) },
        }),
        exit('Karima'),
      ],
      movesOn: 'atEnd',
    },
    115: {
      when: [{ group: 10 }, isGiftNext],
      play: [enter('Sheikh'), 'dialog_room9_before_getting_gift'],
      movesOn: 'beforeScene',
      // No step has this number. The scene of task 21 sets the counter to the last step.
      next: 116,
    },
    117: {
      when: 'finished',
      play: [aside(pause(1), enter('Doravi', 'Robin')), 'dialog_room9_offer_next_room'],
      leaves: true,
      // The next room's story begins with the same number.
      next: 117,
    },
  },
};
