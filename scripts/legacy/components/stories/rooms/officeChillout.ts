import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { aside, enter, exit, gather, hide, onSpots, pause, tell } from '../cues';
import type { Story } from '../Story';
import { talk } from '../talk';

const everybody = onSpots('Robin', 'Doravi', 'Rudur', 'Cat');

export const officeChillout: Story = {
  sharedCounterStart: 70,
  steps: {
    70: {
      play: talk('dialog_room3_entrance', { fromLine: { 2: enter('Rudur'), 14: exit('Rudur') } }),
      movesOn: 'atEnd',
    },
    71: {
      when: { group: 2 },
      formerNumbers: [72, 73, 74],
      play: [
        exit(),
        pause(0.4),
        enter('Robin', 'Doravi', 'Rudur'),
        'dialog_room3_cat',
        aside(pause(0.4), enter('Cat'), exit('Rudur')),
      ],
      movesOn: 'atEnd',
    },
    75: { when: { group: 4 }, before: gather(everybody), play: 'dialog_room3_group_4', after: hide('Rudur') },
    76: { when: { group: 8 }, before: gather(everybody), play: 'dialog_room3_ending' },
    77: {
      when: 'finished',
      play: 'dialog_room3_offer_next_room',
      formerNumbers: [80],
      after: tell(RoomSceneEvents.TUTORIAL_UPDATED),
      leaves: true,
      // The next room's story begins with this number.
      next: 90,
    },
  },
};
