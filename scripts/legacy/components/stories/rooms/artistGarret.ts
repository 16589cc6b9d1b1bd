import { globals } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { ActionTasks } from '../../meta/RoomEvents';
import { userStorage } from '../../saved-data/userStorage';
import { find, take } from '../actors';
import { aside, enter, exit, pause, tell } from '../cues';
import type { Cue, Story } from '../Story';
import { talk } from '../talk';

const STEP_AFTER_ENTRANCE = 118;

/** Tom may still be turned to his easel. Eve is here on each visit until the second task is done. */
const lookAfterRoom: Cue = () => {
  // For furniture with parts that change with tasks. The garret has none yet.
  tell(ActionTasks.COMPOSITE_ITEMS)();
  const { scaleX, scaleY = 1 } = find('Tom')?.data ?? {};
  if (scaleX !== undefined && scaleX !== scaleY) take('Tom', { scaleX: scaleY });
  const done = Object.values(globals.currentRoom?.tasks ?? {}).filter(({ completed }) => completed);
  const isEarly = userStorage.getTutorial() === STEP_AFTER_ENTRANCE && done.length < 2;
  if (isEarly) aside(pause(1.2), enter('Eve'))();
};

export const artistGarret: Story = {
  sharedCounterStart: 117,
  always: lookAfterRoom,
  steps: {
    117: { play: [aside(pause(1.2), enter('Eve')), 'dialog_artistgarret_entrance'], movesOn: 'atEnd' },
    118: {
      when: 'cleaned',
      // The event is only there to be safe: after each dialog, the room checks by itself what is due.
      play: ['dialog_artistgarret_second_after_cleaning', tell(GameEvents.ROOM_MANAGER_UPDATE_STATE)],
      movesOn: 'atEnd',
    },
    119: {
      when: { group: 6 },
      play: [
        aside(pause(1), enter('Eve', 'Tom')),
        talk('dialog_artistgarret_easel', { fromLine: { 8: exit('Eve') } }),
        exit('Tom', 'Eve'),
      ],
      movesOn: 'beforeScene',
    },
    120: {
      when: 'halfAward',
      play: [enter('Tom'), 'dialog_artistgarret_before_work', exit('Tom')],
      movesOn: 'atEnd',
    },
    121: {
      when: 'finished',
      play: [enter('Robin', 'Doravi'), 'dialog_artist_garret_offer_next_room'],
      leaves: true,
    },
  },
};
