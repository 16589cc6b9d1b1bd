import { globals } from '@quorvane/stage';
import { find, take } from '../actors';
import { aside, enter, exit, pause } from '../cues';
import type { Cue, Story } from '../Story';
import { talk } from '../talk';

const turnRobin: Cue = () => {
  take('Robin', { scaleX: -(find('Robin')?.data?.scaleX ?? 1) });
};

export const sheikhGarden: Story = {
  sharedCounterStart: 109,
  steps: {
    109: {
      play: [
        talk('dialog_room8_entrance', { fromLine: { 10: exit('Sheikh') } }),
        // Again, for players who skip the dialog.
        exit('Sheikh'),
      ],
      movesOn: 'atEnd',
    },
    110: { when: 'cleaned', play: [turnRobin, 'dialog_room8_after_cleaning'], movesOn: 'atEnd' },
    // Nothing is played here: the story only waits for the last reward.
    111: {
      when: () => Boolean(globals.currentRoom?.tasksComplete && globals.currentRoom.tasksAwardReceived),
    },
    112: {
      when: 'finished',
      play: [aside(pause(1), enter('Sheikh', 'Doravi', 'Robin')), 'dialog_room8_offer_next_room'],
      leaves: true,
      // The next room's story begins with the same number.
      next: 112,
    },
  },
};
