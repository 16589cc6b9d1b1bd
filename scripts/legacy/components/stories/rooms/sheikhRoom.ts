import { globals } from '@quorvane/stage';
import { ActionTasks } from '../../meta/RoomEvents';
import { aside, enter, exit, pause, tell, together } from '../cues';
import type { Story } from '../Story';
import { talk } from '../talk';

/** Number of tasks before the two about the gift, which tell their own part and go on to the end. */
const TASKS_BEFORE_GIFT = 18;

/** The window may have listed the next one already. */
const isGiftNext = (): boolean =>
  (globals.currentRoom?.completedTasksInTasksWindow?.length ?? 0) >= TASKS_BEFORE_GIFT;

/** A portrait, a gift and a secret. */
export const sheikhRoom: Story = {
  sharedCounterStart: 112,
  always: tell(ActionTasks.COMPOSITE_ITEMS),
  steps: {
    112: {
      play: [
        exit('Karima'),
        aside(pause(1), enter('Sheikh')),
        talk('dialog_room9_entrance', { rows: { 5: enter('Karima'), 12: exit('Sheikh') } }),
        exit('Karima'),
      ],
      pace: 'early',
    },
    113: {
      when: { group: 3, task: 4 },
      play: [talk('dialog_room9_curtains', { rows: { 1: enter('Karima') } }), exit('Karima')],
      pace: 'first',
    },
    114: {
      when: 'halfAward',
      play: [
        aside(pause(1), enter('Sheikh')),
        talk('dialog_room9_first_tasks_reward_custom', {
          rows: { 4: together(exit('Sheikh'), enter('Karima')) },
        }),
        exit('Karima'),
      ],
      pace: 'early',
    },
    115: {
      when: [{ group: 10 }, isGiftNext],
      play: [enter('Sheikh'), 'dialog_room9_before_getting_gift'],
      pace: 'first',
      next: 116,
    },
    117: {
      when: 'finished',
      play: [aside(pause(1), enter('Doravi', 'Robin')), 'dialog_room9_offer_next_room'],
      leaves: true,
      next: 117,
    },
  },
};
