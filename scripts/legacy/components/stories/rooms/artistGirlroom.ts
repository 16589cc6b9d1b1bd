import { RoomEvents } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { act, aside, exit, forcedOnSpots, hide, join, keep, pause, pose, show, tell } from '../cues';
import type { Cue, Story } from '../Story';
import { calmEve } from '../scenes/artistGirlroom';
import { talk } from '../talk';

const LAST_STEP = 104;

const cheerUp = act('Eve', 'idle');

/** After a restart Eve would still be jumping for joy, as her animation is saved with the room. */
const stopEveJumping: Cue = () => {
  if (userStorage.getTutorial() === LAST_STEP) calmEve();
};

export const artistGirlroom: Story = {
  sharedCounterStart: 99,
  always: stopEveJumping,
  steps: {
    99: { play: ['dialog_room6_entrance_part_1', hide('Eve')], keepsHudHidden: true },
    100: { play: 'dialog_room6_entrance_part_2', movesOn: 'atEnd' },
    // This step and 103 play nothing. They stay because saved games may have reached them.
    101: { when: 'cleaned', rests: true },
    102: {
      when: 'halfAward',
      play: [
        join('Eve'),
        'dialog_room6_half_done',
        keep('Eve', 'sad'),
        talk('dialog_room6_first_tasks_reward_part_2', { fromLine: { 6: aside(cheerUp), 9: hide('Eve') } }),
        aside(cheerUp),
        hide('Eve'),
      ],
      movesOn: 'atEnd',
    },
    103: { when: { group: 9 }, rests: true },
    104: {
      when: 'finished',
      before: [
        exit(),
        pause(0.5),
        show(['Doravi', 'Robin', 'Annette', 'Eve'], forcedOnSpots),
        aside(cheerUp),
        pose({ Eve: { position: { x: -83, y: -76 }, scaleRatio: 1.6 } }),
        // Everybody turns to the middle of the room.
        tell(RoomEvents.LOOK_TO_POINT, true),
      ],
      play: 'dialog_room6_offer_next_room',
      leaves: true,
      // The next room's story begins with this number.
      next: 105,
    },
  },
};
