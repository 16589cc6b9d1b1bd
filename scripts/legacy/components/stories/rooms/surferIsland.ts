import { globals } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { ActionTasks } from '../../meta/RoomEvents';
import { NightEvents } from '../../room-scene/rooms/NightEvents';
import { at } from '../actors';
import { enter, exit, keep, pause, pose, request, tell, together, unlock } from '../cues';
import type { Cue, Story } from '../Story';

/** The task with which Kiana takes off her mask. */
const UNMASKING = 28;

/** Earlier versions could leave Kiana's animation locked after that task. */
const freeKiana: Cue = () => {
  if (globals.currentRoom?.tasks?.[UNMASKING]?.completed) unlock('Kiana')();
};

export const surferIsland: Story = {
  // Furniture with parts that depend on tasks, such as the sandcastle, shows what has been done.
  always: together(tell(ActionTasks.COMPOSITE_ITEMS), freeKiana),
  steps: {
    1: { play: 'dialog_surfer_island_intro' },
    2: { when: 'cleaned', play: [enter('Surfer'), 'dialog_surfer_island_after_cleaning', exit('Surfer')] },
    3: { when: { group: 7 }, play: [enter('Surfer'), 'dialog_surfer_island_hammock'] },
    4: {
      when: { group: 9 },
      play: [
        enter('Turtle'),
        pose({ Turtle: at(386, -194, 1, -1) }),
        keep('Turtle', 'eat'),
        tell(InterfaceEvents.PLAY_SOUND, 'surferIslandTurtleEating'),
        pause(4),
        'dialog_surfer_island_kenny_fed',
        keep('Turtle', 'idle'),
      ],
    },
    5: { when: { group: 12 }, play: 'dialog_surfer_island_spirit_statue' },
    6: {
      when: { group: 14, task: 17 },
      play: [request('actionTasks:destroySandcastle', (onEnd) => [{ onEnd }]), 'dialog_surfer_island_plant'],
    },
    7: {
      when: { group: 15 },
      play: [
        // Night falls when this group is done.
        tell(NightEvents.CHECK_TIME, { animate: true }),
        enter('Surfer'),
        'dialog_surfer_island_armchairs',
      ],
    },
    8: { when: 'finished', leaves: true },
  },
};
