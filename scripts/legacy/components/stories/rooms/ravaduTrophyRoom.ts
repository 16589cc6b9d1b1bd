import { at } from '../actors';
import { gather, hide, join, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(277, -104, 1.62, -1);
const Robin = at(143, -88, 1.58, -1);
const Ravadu = at(-11, -87, 1.59, 1);
const Hakim = at(-174, -111, 1.59, 1);
const William = at(-181, -94, 1.63, 1);

/** The dialogs are named after Brooks, but are about this room, which is Ravadu's. */
export const ravaduTrophyRoom: Story = {
  steps: {
    1: {
      before: open({ Robin, Doravi, Ravadu }),
      play: 'dialog_brooks_hall_beginning',
      after: hide('Ravadu'),
    },
    2: { when: { group: 1 }, play: 'dialog_brooks_hall_carpets' },
    3: { when: { group: 2 }, play: 'dialog_brooks_hall_left_old_trophy' },
    4: { when: { group: 4 }, play: 'dialog_brooks_hall_left_trophy' },
    5: {
      when: { group: 6 },
      before: gather({ Robin, Doravi, Ravadu }),
      play: 'dialog_brooks_hall_floor',
      after: hide('Ravadu'),
    },
    6: { when: { group: 7 }, play: 'dialog_brooks_hall_fireplace' },
    7: {
      when: { group: 8 },
      before: gather({ Robin, Doravi, Ravadu }),
      play: [
        'dialog_brooks_hall_fireplace_cleanup_part1',
        'dialog_brooks_hall_fireplace_cleanup_part2',
        hide('Ravadu'),
      ],
    },
    8: { when: { group: 9 }, play: 'dialog_brooks_hall_letter' },
    9: { when: { group: 10 }, play: 'dialog_brooks_hall_fireplace_renovation' },
    10: {
      when: { group: 11 },
      play: ['dialog_brooks_hall_chairs_part1', hide('Doravi'), 'dialog_brooks_hall_chairs_part2'],
    },
    11: { when: { group: 12 }, play: 'dialog_brooks_hall_table' },
    12: {
      when: { group: 13 },
      before: gather({ Robin, Ravadu }),
      play: 'dialog_brooks_hall_right_old_trophy',
    },
    13: {
      when: { group: 15 },
      before: gather({ Robin, Ravadu }),
      play: [
        'dialog_brooks_hall_right_trophy_part1',
        join('William', William),
        'dialog_brooks_hall_right_trophy_part2',
        'dialog_brooks_hall_right_trophy_part3',
        hide('William'),
      ],
    },
    14: { when: { group: 16 }, play: 'dialog_brooks_hall_shell' },
    15: { when: { group: 18 }, play: 'dialog_brooks_hall_paintings' },
    16: { when: { group: 19 }, play: 'dialog_brooks_hall_walls' },
    17: {
      when: { group: 20 },
      before: gather({ Robin, Ravadu: { ...Ravadu, scaleX: -1 }, Hakim }),
      play: ['dialog_brooks_hall_bookshelf', hide('Hakim')],
    },
    18: { when: { group: 21 }, play: ['dialog_brooks_hall_carpet', hide('Ravadu')] },
    19: { when: { group: 23 }, play: 'dialog_brooks_hall_lights' },
    20: { when: { group: 24 }, play: 'dialog_brooks_hall_plants' },
    21: {
      when: { group: 25 },
      before: gather({ Robin, Ravadu }),
      play: 'dialog_brooks_hall_fireplace_decor',
    },
    22: { when: { group: 26 }, play: 'dialog_brooks_hall_new_paintings' },
    23: { when: { group: 27 }, play: ['dialog_brooks_hall_rose', hide('Robin')] },
    24: { when: 'finished', leaves: true },
  },
};
